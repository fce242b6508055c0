import { openRoute } from '@/core/navigation';
import { getState } from '@/core/state';
import type { PlaylistEntry } from '@/core/state/records';
import { kindNamed } from '@/shared/content/kinds';
import { openNamedContent } from '@/shared/content/openContent';
import { openSeason } from '@/shared/content/openSeason';

/** Opens what an entry's music comes from. Not everything that plays has a page. */
export function openSource(entry: PlaylistEntry) {
  const { music_source, music_source_id: id, album, album_cht, album_eng } = entry;
  const titles = { title: album, title_cht: album_cht, title_eng: album_eng };
  if (music_source === 'Update') openRoute('Updates');
  // Updates name the season of an audio drama, where its own page names the drama.
  else if (music_source === 'AudioDrama' && getState().music_source === 'Update')
    void openSeason({ ...titles, id: Number(id) });
  else {
    // On tablets, a music package has its star and its share button in its header alone.
    const hasHeader = kindNamed(music_source) === 'musicPackage';
    openNamedContent(music_source, { ...titles, id }, hasHeader);
  }
}
