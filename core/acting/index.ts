export { act, type Act, type Acted } from './act';
export { useAct } from './useAct';
export { whileLoading } from './whileLoading';
