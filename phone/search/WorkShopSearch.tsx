import { useAppState } from '@/core/state';
import { themeAudios, themes } from '@/shared/search/kinds';
import { SearchPage } from '@/shared/search/SearchPage';
import { titles } from '@/shared/search/sections';

const sections = [
  { title: titles.music, kinds: [themeAudios] },
  { title: titles.themes, kinds: [themes] },
];

/** The search in the workshop: creation themes, and music that belongs to them. */
export default function WorkShopSearch() {
  const words = useAppState((state) => state.workshop_search_words);
  return <SearchPage sections={sections} words={words} maxLength={20} autoFocus canClear={false} />;
}
