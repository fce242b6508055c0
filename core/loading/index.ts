export type { Loading, LoadStatus } from './queries';
export { useList, type LoadedList } from './useList';
export { useRecord, type LoadedRecord } from './useRecord';
