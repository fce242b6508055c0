import { openRoute } from '@/core/navigation';
import type { PlaylistEntry } from '@/core/state/records';
import { openNamedContent } from '@/shared/content/openContent';

/** Opens what an entry's music comes from. Not everything that plays has a page. */
export const openSource = ({
  music_source,
  music_source_id,
  album,
  album_cht,
  album_eng,
}: PlaylistEntry) =>
  music_source === 'Update'
    ? openRoute('Updates')
    : openNamedContent(music_source, {
        id: music_source_id,
        title: album,
        title_cht: album_cht,
        title_eng: album_eng,
      });
