import { useEffect } from 'react';
import { useAct } from '@/core/acting';
import { AppEvents, listen } from '@/core/events';
import type { PageLoad } from '@/core/kit/page/load';
import { refreshProfile } from '@/core/session';
import { useMyAlbums } from './albums/useMyAlbums';
import { useMyMusic } from './music/useMyMusic';
import { useJoinedThemes } from './projects/useJoinedThemes';

/** What the listener's own page shows beside the profile, and how pulling it down asks for all. */
export function useMyPage() {
  const music = useMyMusic();
  const albums = useMyAlbums();
  const themes = useJoinedThemes();
  const { run, isBusy } = useAct();

  useEffect(() => listen(AppEvents.onUpdateMyProfile, () => void refreshProfile()), []);

  const load: PageLoad = {
    status: 'loaded',
    isRefreshing: isBusy,
    refresh: async () => {
      await run(() => {
        // These say for themselves how long they take.
        for (const list of [music, albums, themes]) void list.refresh();
        return refreshProfile();
      });
    },
  };
  return { music, albums, themes, load };
}
