import { usePageParams } from '@/core/navigation';
import { ThemeList } from '@/shared/themes/ThemeList';
import { useThemes } from '@/shared/themes/useThemes';

/** The themes of one type. */
export default function Themes() {
  const { themeType } = usePageParams('Themes');
  const options = { approved: 'theme_approved_preview', isCached: true };
  return <ThemeList load={useThemes(themeType, options)} empty={null} endThreshold={0.5} />;
}
