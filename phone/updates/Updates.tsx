import { AppThemeUpdatesBackground } from '@/phone/skins/AppTheme';
import { UpdatesPage } from '@/shared/updates/UpdatesPage';

export default function Updates() {
  return <UpdatesPage behind={<AppThemeUpdatesBackground />} />;
}
