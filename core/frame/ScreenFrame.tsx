import { useNavigation, useRoute } from '@react-navigation/native';
import { createContext, use, useState } from 'react';
import { StyleSheet, View, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { TopTabBarInsetContext, useTopTabBarInset } from '@/core/kit/glass/TopTabBarInset';
import { FrameContext } from '@/core/kit/page/frame';
import { colors, levels } from '@/core/kit/theme';
import { PageChannel, PageChannelProvider } from '@/core/navigation/channel';
import { useUnanswered } from '@/core/navigation/handOver';
import { useRouteTable } from '@/core/navigation/open';
import { PageContent } from '@/core/navigation/PageContent';
import { RowContext } from '@/core/navigation/row';
import type { Params } from '@/core/navigation/params';
import { rowFor, type StackTable } from '@/core/navigation/table';
import { HidesTopBarContext } from '@/core/navigation/topBar';

/** The stack that a page stands in; its table says how it shows the page. */
export const StackTableContext = createContext<StackTable>({ routes: [], except: {} });

/** A page with its header, as its route's row describes it. */
export function ScreenFrame() {
  const route = useRoute();
  const params = (route.params ?? {}) as Params;
  const table = useRouteTable();
  const stack = use(StackTableContext);
  const row = rowFor(table, stack, route.name, params);
  useUnanswered();
  const [channel] = useState(() => new PageChannel());
  const [onScroll] = useState(() => reportTo(channel));
  const isFirst = route.name === stack.routes[0];
  const { barInset, isBarHidden } = useBar();
  const { ground = colors.page, isNight, topBar, hasOwnTop } = row;
  const isBuilt = Boolean(row.screen ?? row.component);
  // A page that isn't built yet would have no way back, nor would one that counts on the floating
  // bar, which a page below has hidden. It gets a plain header.
  const isLost = isBuilt ? isBarHidden && !topBar && !hasOwnTop : !barInset;
  const look = row.header ?? (isLost && !isFirst ? bareHeader(isNight) : undefined);

  // An overlay has no ground, so that the page below stays visible.
  const isOverlay = row.presentation === 'overlay';

  if (table.loadAll && !row.component) return <View style={[styles.page, levels.ground]} />;
  return (
    <RowContext value={row}>
      <PageChannelProvider channel={channel}>
        <View style={[styles.page, !isOverlay && { backgroundColor: ground }]}>
          {table.PageName && <table.PageName row={row} params={params} />}
          {look && table.Header && (
            <table.Header
              look={look}
              row={row}
              params={params}
              topInset={barInset || undefined}
              // The tablet's top bar has the way back, where it is shown.
              hasBack={!barInset && !isFirst}
            />
          )}
          <TopTabBarInsetContext value={row.header ? 0 : barInset}>
            <FrameContext value={{ ground, isNight, onScroll }}>
              <PageContent row={row} />
            </FrameContext>
          </TopTabBarInsetContext>
        </View>
      </PageChannelProvider>
    </RowContext>
  );
}

/** The header draws its line while something lies beneath it. */
function reportTo(channel: PageChannel) {
  return ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const scrollOffset = nativeEvent.contentOffset.y;
    channel.publish({ scrollOffset, isScrolled: scrollOffset > 0 });
  };
}

/** How far the tablet's top bar reaches over this page, and whether it leaves the page alone. */
function useBar() {
  const { key, name, params } = useRoute();
  const navigation = useNavigation();
  // Read once, as the pages below a page stay the same while it is open.
  const [below] = useState(() => {
    const routes = navigation.getState()?.routes ?? [];
    return routes.slice(
      0,
      routes.findIndex((route) => route.key === key),
    );
  });
  const isHidden = use(HidesTopBarContext)([...below, { name, params }]);
  const inset = useTopTabBarInset();
  return { barInset: isHidden ? 0 : inset, isBarHidden: isHidden && inset > 0 };
}

const bareHeader = (isNight = false) => ({
  background: 'transparent',
  tint: isNight ? colors.onNight : 'black',
  height: 44,
  hasLine: false,
});

const styles = StyleSheet.create({ page: { flex: 1 } });
