import { usePageParams } from '@/core/navigation';
import { shareAlbum } from '@/pad/shell/share';
import { HeaderButtons } from '@/shared/favorites/HeaderButtons';

export default function AlbumHeaderRightButton() {
  const { id = '', albumType } = usePageParams<{ id: string; albumType: string }>();
  return <HeaderButtons onShare={() => shareAlbum(id, albumType)} />;
}
