import { usePageParams } from '@/core/navigation';
import { useAppState } from '@/core/state';
import { albumAudios, albums } from '@/shared/search/kinds';
import { SearchPage } from '@/shared/search/SearchPage';
import { titles } from '@/shared/search/sections';

const sections = [
  { title: titles.music, kinds: [albumAudios] },
  { title: titles.albums, kinds: [albums] },
];

export default function WorkSearch() {
  const { searchText } = usePageParams('WorkSearch');
  const words = useAppState((state) => state.work_search_words);
  return <SearchPage sections={sections} words={words} searchText={searchText} />;
}
