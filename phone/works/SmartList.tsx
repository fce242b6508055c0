import { AppThemeSmartListBackground } from '@/phone/skins/AppTheme';
import { SmartListPage } from '@/shared/smartList/SmartListPage';

export default function SmartList() {
  return <SmartListPage behind={<AppThemeSmartListBackground />} />;
}
