import { HeaderButtons } from '@/shared/favorites/HeaderButtons';

export default function MusicPackageHeaderRight() {
  return <HeaderButtons onShare={() => {}} />;
}
