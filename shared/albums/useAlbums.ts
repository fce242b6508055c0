import { usePagedList } from '@/core/server/usePagedList';
import type { AlbumRecord } from './records';
import { albumListRequest } from './requests';

/** The albums of one type, or of all: the last visit's first page, then the server's. */
export const useAlbums = (type?: number) =>
  usePagedList<AlbumRecord>({
    request: albumListRequest(type),
    idOf: (album) => album.album_id,
    cached: true,
    marker: 'Album',
  });
