import { HeaderButtons } from '@/shared/favorites/HeaderButtons';

export default function AlbumHeaderRight() {
  return <HeaderButtons onShare={() => {}} />;
}
