import { useEffect, useEffectEvent } from 'react';
import { listen } from '@/core/events';
import { ListPage } from '@/core/kit/page/ListPage';
import { useList } from '@/core/loading';
import { usePageExtras } from '@/core/navigation';
import { useTexts, type Texts } from '@/core/state/language';
import { idOfTheme, readThemePreview } from './records';
import { QuietTheme, ThemePreview } from './ThemePreview';

const texts = {
  empty: ['暂无内容，敬请期待', '暫無內容，敬請期待', 'Content coming soon, stay tuned.'],
} satisfies Texts;

/** In place of a theme's type: those that staff has yet to approve. */
const PENDING = -1;

const themesRequest = (themeType: number) =>
  themeType === PENDING
    ? { path: ['theme_to_be_approved_preview'] }
    : { path: ['theme_approved_preview_only_can_view'], query: { theme_type: themeType } };

/** The themes of one type, as the page's row names it. */
export default function Themes() {
  const { themeType = PENDING } = usePageExtras<{ themeType: number }>();
  const themes = useList({
    request: themesRequest(themeType),
    read: readThemePreview,
    idOf: idOfTheme,
  });
  const reload = useEffectEvent(() => void themes.refresh());
  useEffect(() => listen('reloadThemes', () => reload()), []);

  return (
    <ListPage
      load={themes}
      idOf={idOfTheme}
      quiet={<QuietTheme />}
      renderItem={({ item }) => <ThemePreview theme={item} />}
      empty={useTexts(texts).empty}
      refreshMs={MARK_MS}
    />
  );
}

/** The sign of refreshing shows briefly, whatever the server takes. */
const MARK_MS = { minMs: 280, maxMs: 280 };
