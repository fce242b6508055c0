import { useRoute } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { info } from '@/core/device/info';
import { PageLoading } from '@/core/kit/PageLoading';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, type } from '@/core/kit/theme';
import { textsFor, useLanguage, useTexts } from '@/core/state/language';
import { Guard } from './Guard';
import type { PageRow } from './table';
import { texts } from './texts';
import { useLazy } from './useLazy';

/** The screen that a row names. What goes wrong with it stays on its page. */
export function PageContent({ row }: { row: PageRow }) {
  return (
    <Guard fallback={(retry) => <Retry onPress={retry} reason="broken" />}>
      <Content row={row} />
    </Guard>
  );
}

function Content({ row }: { row: PageRow }): ReactNode {
  const { component: Loaded, hasFailed, retry } = useLazy(row.screen);
  const Screen = row.component ?? Loaded;
  if (Screen) return <Screen />;
  if (hasFailed) return <Retry onPress={retry} reason="failed" />;
  if (row.screen) return <PageLoading style={styles.middle} />;
  return <QuietPage row={row} />;
}

function Retry({ onPress, reason }: { onPress: () => void; reason: 'failed' | 'broken' }) {
  const words = useTexts(texts);
  return (
    <Pressable role="button" onPress={onPress} style={styles.middle}>
      <Text style={styles.note}>{words[reason]}</Text>
    </Pressable>
  );
}

/** What a route shows until its page is built: its name. */
function QuietPage({ row }: { row: PageRow }) {
  const { name } = useRoute();
  const title = textsFor({ title: row.title ?? [name, name, name] }, useLanguage()).title;
  return (
    <View style={styles.middle}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
    </View>
  );
}

const isPhone = info.layout === 'phone';

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: sized(24) },
  note: { ...type.body, fontSize: sized(14.5), color: colors.inkSoft, textAlign: 'center' },
  title: { fontSize: sized(isPhone ? 20 : 24), fontWeight: '600', color: colors.inkFaint },
});
