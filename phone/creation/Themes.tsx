import { useEffect, useEffectEvent } from 'react';
import { listen } from '@/core/events';
import { usePageExtras } from '@/core/navigation';
import { useTexts, type Texts } from '@/core/state/language';
import { ThemeList } from '@/shared/themes/ThemeList';
import { PENDING, useThemes } from '@/shared/themes/useThemes';

const texts = {
  empty: ['暂无内容，敬请期待', '暫無內容，敬請期待', 'Content coming soon, stay tuned.'],
} satisfies Texts;

/** The themes of one type, as the page's row names it. */
export default function Themes() {
  const { themeType = PENDING } = usePageExtras<{ themeType: number }>();
  const themes = useThemes(themeType, { approved: 'theme_approved_preview_only_can_view' });
  const reload = useEffectEvent(() => void themes.refresh());
  useEffect(() => listen('reloadThemes', () => reload()), []);

  return <ThemeList load={themes} empty={useTexts(texts).empty} refreshMs={MARK_MS} />;
}

/** The sign of refreshing shows briefly, whatever the server takes. */
const MARK_MS = { minMs: 280, maxMs: 280 };
