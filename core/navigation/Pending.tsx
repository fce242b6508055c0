/*
 * Fills the place of a page whose screen can't be drawn, with a look chosen by the reason. While a
 * screen loads there is a loading sign, and an unbuilt page shows its title. Whatever other reason
 * comes in becomes a message that can be pressed. Only that message uses `retry`, and the caller
 * decides what it does: after a fault it draws the screen again, otherwise it comes from the lazy
 * loading.
 */
import { useRoute } from '@react-navigation/native';
import { Pressable, StyleSheet, View } from 'react-native';
import { info } from '@/core/device/info';
import { PageLoading } from '@/core/kit/PageLoading';
import { sized } from '@/core/kit/sized';
import { StatePicture } from '@/core/kit/StatePicture';
import { Text } from '@/core/kit/Text';
import { colors, type } from '@/core/kit/theme';
import { textsFor, useLanguage, useTexts } from '@/core/state/language';
import type { PendingProps } from './table';
import { texts } from './texts';

/** Stands in place of a page that can't be drawn: not yet, not now, or not in this version. */
export function Pending({ row, reason, retry }: PendingProps) {
  // Read before the early returns, since hooks must run in the same order at each drawing and one
  // page can go from `loading` to `failed` in the same place.
  const words = useTexts(texts);
  if (reason === 'loading') return <PageLoading style={styles.middle} />;
  if (reason === 'unbuilt') return <QuietPage row={row} />;
  // PageContent lets `failed`, `broken` and `signedOut` get here. The reason is also the key of
  // its message, so a new one needs an entry of that name in `texts`.
  return (
    <Pressable role="button" onPress={retry} style={styles.middle}>
      <StatePicture name="offline" />
      <Text style={styles.note}>{words[reason]}</Text>
    </Pressable>
  );
}

/** What a route shows until its page is built: its name. */
function QuietPage({ row }: Pick<PendingProps, 'row'>) {
  const { name } = useRoute();
  // A row without a title shows the route's name, the same in each entry of the title.
  const title = textsFor({ title: row.title ?? [name, name, name] }, useLanguage()).title;
  return (
    <View style={styles.middle}>
      <StatePicture name="welcome" />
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
  title: { fontSize: sized(isPhone ? 17 : 20), fontWeight: '600', color: colors.inkSoft },
});
