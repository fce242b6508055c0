import { usePageParams } from '@/core/navigation';
import { showCode } from '@/shared/sharing/share';
import { HeaderButtons } from '@/shared/favorites/HeaderButtons';

export default function MusicPackageHeaderRightButton() {
  const { id } = usePageParams('MusicPackage');
  return <HeaderButtons onShare={() => showCode('musicPackage', { music_package_id: id })} />;
}
