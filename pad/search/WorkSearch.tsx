import { usePageParams } from '@/core/navigation';
import * as kinds from '@/shared/search/kinds';
import { SearchPage } from '@/shared/search/SearchPage';
import { titles } from '@/shared/search/sections';

const sections = [
  { title: titles.music, kinds: [kinds.packageAudios, kinds.albumAudios] },
  { title: titles.musicPackages, kinds: [kinds.musicPackages] },
  { title: titles.albums, kinds: [kinds.albums] },
  { title: titles.books, kinds: [kinds.books] },
  { title: titles.articles, kinds: [kinds.articles] },
  { title: titles.musicVideos, kinds: [kinds.musicVideos] },
  { title: titles.scores, kinds: [kinds.scores] },
];

export default function WorkSearch() {
  const { searchText } = usePageParams('WorkSearch');
  return <SearchPage sections={sections} searchText={searchText} autoFocus={!searchText} />;
}
