import { usePublished } from '@/core/navigation';
import { useShareMenu } from '@/phone/sharing/useShareMenu';
import { HeaderButtons } from '@/shared/favorites/HeaderButtons';

export default function MusicPackageHeaderRight() {
  const musicPackage = usePublished<object>('musicPackage');
  const { showMenu, menu } = useShareMenu('musicPackage', musicPackage);
  return <HeaderButtons onShare={musicPackage && showMenu}>{menu}</HeaderButtons>;
}
