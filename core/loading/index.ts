/**
 * What a page shows comes in one of two ways, read at the door by its feature's reader:
 *
 *     export const readSong = record({ song_id: id(), title: text(), plays: number(0) });
 *     export type SongRecord = Read<typeof readSong>;
 *
 *     const song = useRecord({ request: { path: ['song', id] }, read: readSong });
 *     const songs = useList({ request: { path: ['song'] }, read: readSong, idOf });
 *
 * What is under way on the server is followed while the page is in front:
 *
 *     useRecord({ request, read, follow: { every: 2000, while: (task) => task.status < 2 } });
 *
 * What runs outside of pages asks by `loadRecord` and `loadPage` in `./ask`.
 */
export type { Loading, LoadStatus } from './queries';
export { useList, type LoadedList } from './useList';
export { useRecord, type LoadedRecord } from './useRecord';
