/*
 * Draws one page of a stack: a header if the row has one, and the screen below it. The row comes
 * from the route's name and parameters, together with the stack table in the context, so a single
 * component can serve many routes. Header and screen share one channel, through which the screen
 * publishes and the header reads. Inside the frame, the content is the screen itself, a loading
 * sign, a message to retry or the bare title, depending on how far the screen's code has come.
 */
import { useNavigationState, useRoute } from '@react-navigation/native';
import { createContext, use, useState, type ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { info } from '@/core/device/info';
import { useTopTabBarInset } from '@/core/kit/glass/TopTabBarInset';
import { PageLoading } from '@/core/kit/PageLoading';
import { Text } from '@/core/kit/Text';
import { colors, type } from '@/core/kit/theme';
import { sized } from '@/core/kit/sized';
import { textsFor, useLanguage, useTexts } from '@/core/state/language';
import { PageChannel, PageChannelProvider } from './channel';
import { Guard } from './Guard';
import { Header } from './Header';
import { getRouteTable } from './open';
import { rowFor, type Params, type RouteRow, type StackTable } from './table';
import { texts } from './texts';
import { useLazy } from './useLazy';

/** The stack that a page stands in; its table says how it shows the page. */
export const StackTableContext = createContext<StackTable>({ routes: [] });

/** A page with its header, as its route's row describes it. */
export function ScreenFrame() {
  const route = useRoute();
  const params = (route.params ?? {}) as Params;
  // The parameters take part in choosing the row, so the same route name can give another row when
  // they differ.
  const row = rowFor(getRouteTable(), use(StackTableContext), route.name, params);
  // Made once for each mounted page. A new channel at each drawing would lose what the page has
  // published and leave its readers subscribed to the old one.
  const [channel] = useState(() => new PageChannel());
  // Compares keys, not names, because one route name can stand in a stack more than once.
  const isFirst = useNavigationState((state) => state.routes[0]?.key === route.key);
  const barInset = useTopTabBarInset();

  // The guard encloses the screen only, so a fault there leaves the header and its way back in
  // place. A bar inset of 0 is passed on as undefined, as if there were none.
  return (
    <PageChannelProvider channel={channel}>
      <View style={styles.page}>
        {row.header && (
          <Header
            look={row.header}
            row={row}
            params={params}
            topInset={barInset || undefined}
            // The tablet's top bar has the way back, where it is shown.
            hasBack={!barInset && !isFirst}
          />
        )}
        <Guard fallback={(retry) => <Retry onPress={retry} reason="broken" />}>
          <Content row={row} />
        </Guard>
      </View>
    </PageChannelProvider>
  );
}

/**
 * A component in the row wins over a loaded one. Failure has to be tested before `row.screen`,
 * which is still set after a failed load: the other way round, the page would show the loading
 * sign for good and offer no retry.
 */
function Content({ row }: { row: RouteRow }): ReactNode {
  const { component: Loaded, hasFailed, retry } = useLazy(row.screen);
  const Screen = row.component ?? Loaded;
  if (Screen) return <Screen />;
  if (hasFailed) return <Retry onPress={retry} reason="failed" />;
  if (row.screen) return <PageLoading style={styles.middle} />;
  return <QuietPage row={row} />;
}

/**
 * For `broken` the press resets the guard, which draws the screen anew; for `failed` it runs the
 * retry of the lazy loading.
 */
function Retry({ onPress, reason }: { onPress: () => void; reason: 'failed' | 'broken' }) {
  const words = useTexts(texts);
  return (
    <Pressable role="button" onPress={onPress} style={styles.middle}>
      <Text style={styles.note}>{words[reason]}</Text>
    </Pressable>
  );
}

/** What a route shows until its page is built: its name. */
function QuietPage({ row }: { row: RouteRow }) {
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
  page: { flex: 1 },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: sized(24) },
  note: { ...type.body, fontSize: sized(14.5), color: colors.inkSoft, textAlign: 'center' },
  title: { fontSize: sized(isPhone ? 20 : 24), fontWeight: '600', color: colors.inkFaint },
});
