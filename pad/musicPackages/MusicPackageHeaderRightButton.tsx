import { usePageParams } from '@/core/navigation';
import { shareMusicPackage } from '@/pad/shell/share';
import { HeaderButtons } from '@/shared/favorites/HeaderButtons';

export default function MusicPackageHeaderRightButton() {
  const { id = '' } = usePageParams<{ id: string }>();
  return <HeaderButtons onShare={() => shareMusicPackage(id)} />;
}
