import { usePageParams } from '@/core/navigation';
import { showCode } from '@/shared/sharing/share';
import { HeaderButtons } from '@/shared/favorites/HeaderButtons';

export default function AlbumHeaderRightButton() {
  const { id, albumType } = usePageParams('Album');
  return (
    <HeaderButtons onShare={() => showCode('album', { album_id: id, album_type: albumType })} />
  );
}
