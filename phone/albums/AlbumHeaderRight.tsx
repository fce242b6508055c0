import { usePublished } from '@/core/navigation';
import { useShareMenu } from '@/phone/sharing/useShareMenu';
import { HeaderButtons } from '@/shared/favorites/HeaderButtons';

export default function AlbumHeaderRight() {
  const { showMenu, menu } = useShareMenu('album', usePublished<object>('album'));
  return <HeaderButtons onShare={showMenu}>{menu}</HeaderButtons>;
}
