import { usePublished } from '@/core/navigation';
import { useShareMenu } from '@/phone/sharing/useShareMenu';
import { HeaderButtons } from '@/shared/favorites/HeaderButtons';

export default function AlbumHeaderRight() {
  const album = usePublished<object>('album');
  const { showMenu, menu } = useShareMenu('album', album);
  return <HeaderButtons onShare={album && showMenu}>{menu}</HeaderButtons>;
}
