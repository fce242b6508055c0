import { use, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TopTabBarInsetContext, useTopTabBarInset } from '@/core/kit/glass/TopTabBarInset';
import { IconButton } from '@/core/kit/IconButton';
import { useTopInset } from '@/core/kit/safeArea';
import { PageTitle } from '@/core/kit/PageTitle';
import { colors, corners, space, TOUCH } from '@/core/kit/theme';
import { back } from '@/core/navigation';
import { RowContext } from '@/core/navigation/row';
import { getLayout } from '@/core/state';
import { columns, useLanguage, useTexts } from '@/core/state/language';
import { texts } from './texts';

/** The page's title above the list, where no header shows it. */
export function Heading() {
  const { header, title } = use(RowContext);
  const language = useLanguage();
  if (header) return null;
  return (
    <PageTitle look="title" style={styles.heading}>
      {title?.[columns[language]] ?? title?.[0]}
    </PageTitle>
  );
}

/** Adds a button to close a phone's page that came up over the others. */
export function WithClose({ children }: { children: ReactNode }) {
  const { header } = use(RowContext);
  const bar = useTopTabBarInset();
  const top = useTopInset();
  const t = useTexts(texts);
  if (header || getLayout() === 'tablet') return children;
  return (
    <View style={styles.page}>
      <TopTabBarInsetContext value={bar + top}>{children}</TopTabBarInsetContext>
      <IconButton
        icon="close"
        label={t.close}
        size={20}
        onPress={back}
        style={[styles.close, { top: top + space[8] }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  heading: { paddingBottom: space[16], paddingRight: TOUCH },
  close: {
    position: 'absolute',
    right: space[8],
    width: TOUCH,
    height: TOUCH,
    borderRadius: corners.pill,
    backgroundColor: colors.page,
  },
});
