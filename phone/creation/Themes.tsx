import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { listen } from '@/core/events';
import { given } from '@/core/kit/given';
import { scale } from '@/core/kit/scale';
import { space } from '@/core/kit/theme';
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
  const [hasSearch, setSearch] = useState(false);
  useEffect(() => listen('toggleWorkhubSearchBar', ({ visible }) => setSearch(visible)), []);

  return (
    <ThemeList
      load={themes}
      header={<View style={{ marginTop: hasSearch ? starts.belowSearch : starts.alone }} />}
      empty={useTexts(texts).empty}
      refreshMs={MARK_MS}
    />
  );
}

/** Where the list starts, less the room that every page has at its top. */
const starts = given({ alone: scale(19.5) - space[16], belowSearch: scale(15) - space[16] });

/** The sign of refreshing shows briefly, whatever the server takes. */
const MARK_MS = { minMs: 280, maxMs: 280 };
