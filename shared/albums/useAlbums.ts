import { useList } from '@/core/loading';
import { readAlbum } from './records';
import { albumListRequest } from './requests';

/** The albums of one type, or of all: the last visit's first page, then the server's. */
export const useAlbums = (type?: number) =>
  useList({
    request: albumListRequest(type),
    read: readAlbum,
    idOf: (album) => album.album_id,
    isCached: true,
    marker: 'Album',
  });
