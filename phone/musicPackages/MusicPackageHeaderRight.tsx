import { usePublished } from '@/core/navigation';
import { useShareMenu } from '@/phone/sharing/useShareMenu';
import { HeaderButtons } from '@/shared/favorites/HeaderButtons';

export default function MusicPackageHeaderRight() {
  const { showMenu, menu } = useShareMenu('musicPackage', usePublished<object>('musicPackage'));
  return <HeaderButtons onShare={showMenu}>{menu}</HeaderButtons>;
}
