import { useEffect, useState } from 'react';
import { MusicCache, unsigned } from '@/core/server/musicCache';
import { sourceUrl } from '@/shared/playback/entries';
import type { AudioRecord } from '@/shared/playback/records';

/** Whether the file of an audio is on the device; follows downloads that end meanwhile. */
export function useIsCached(audio: AudioRecord): boolean {
  // Stays the same when the list is loaded anew.
  const url = unsigned(sourceUrl(audio));
  const [cachedUrl, setCachedUrl] = useState('');
  useEffect(() => {
    if (!url) return;
    let isShown = true;
    const show = () => isShown && setCachedUrl(url);
    MusicCache.hasCache(url).then(
      ({ exists }) => exists && show(),
      // An address that names no file can't be kept.
      () => {},
    );
    const stop = MusicCache.listen((kept) => kept === url && show());
    return () => {
      isShown = false;
      stop();
    };
  }, [url]);
  return url !== '' && cachedUrl === url;
}
