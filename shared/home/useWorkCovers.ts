import { useList, useRecord } from '@/core/loading';
import { readAlbum } from '@/shared/albums/records';
import { readSection, recommendsRequest } from './recommended';

function useNewestCover(type: number) {
  const { items } = useList({
    request: { path: ['album'], query: { album_type: type, limit: 1 } },
    read: readAlbum,
    idOf: (album) => album.album_id,
  });
  return items[0]?.album_image_url;
}

/** The newest cover of each kind of works; undefined where it can't be loaded. */
export const useWorkCovers = () => ({
  soundtracks: useNewestCover(0),
  originals: useNewestCover(1),
  packages: useRecord({ request: recommendsRequest('smart_label'), read: readSection }).record
    ?.data[0]?.cover_image_url,
});
