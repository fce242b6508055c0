import { useEffect, useState } from 'react';
import { requestPage } from '@/core/server/request';
import { useAppState } from '@/core/state';
import type { AlbumRecord } from '@/shared/albums/records';
import { fetchRecommendContentData } from './recommended';

async function albumCover(type: number) {
  const page = await requestPage<AlbumRecord>({
    path: ['album'],
    query: { album_type: type, limit: 1 },
  });
  return page?.objects[0]?.album_image_url;
}

const loads = {
  soundtracks: () => albumCover(0),
  originals: () => albumCover(1),
  packages: async () => (await fetchRecommendContentData('smart_label'))?.[0]?.cover_image_url,
};

type Covers = Partial<Record<keyof typeof loads, string>>;

/** The newest cover of each kind of works; a kind whose cover doesn't come goes without. */
export function useWorkCovers(): Covers {
  const [covers, setCovers] = useState<Covers>({});
  const host = useAppState((state) => state.host);
  const version = useAppState((state) => state.version);

  useEffect(() => {
    if (!host || !version) return;
    for (const [kind, load] of Object.entries(loads)) {
      void load().then((cover) => {
        if (cover) setCovers((held) => ({ ...held, [kind]: cover }));
      });
    }
  }, [host, version]);
  return covers;
}
