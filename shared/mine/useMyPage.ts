import { useAct } from '@/core/acting';
import type { PageLoad } from '@/core/kit/page/load';
import { refreshProfile } from '@/core/session';
import { useMyAlbums } from './albums/useMyAlbums';
import { useMyMusic } from './music/useMyMusic';
import { useJoinedThemes } from './projects/useJoinedThemes';

/** The lists of the My page, and the refresh that loads the profile and all of them. */
export function useMyPage() {
  const music = useMyMusic();
  const albums = useMyAlbums();
  const themes = useJoinedThemes();
  const { run, isBusy } = useAct();

  const load: PageLoad = {
    status: 'loaded',
    isRefreshing: isBusy,
    refresh: async () => {
      await run(() => {
        // Not awaited: each list shows its own state of loading.
        for (const list of [music, albums, themes]) void list.refresh();
        return refreshProfile();
      });
    },
  };
  return { music, albums, themes, load };
}
