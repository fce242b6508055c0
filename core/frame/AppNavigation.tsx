import { DefaultTheme, NavigationContainer, type LinkingOptions } from '@react-navigation/native';
import { useEffect, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { links } from '@/core/device/links';
import { useIsCovered } from '@/core/kit/overlay';
import {
  findPlace,
  readAddress,
  toState,
  writeAddress,
  type PartialState,
} from '@/core/navigation/links';
import { opensHome } from '@/core/navigation/opensHome';
import {
  getRouteTable,
  knowAllPages,
  navigationRef,
  openLater,
  openPlace,
  openWaiting,
  useRouteTable,
} from '@/core/navigation/open';
import { AroundPages } from './AroundPages';

const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: 'white' } };

/**
 * Opens the page that a link names. Other apps hand their answers back by links like ours, which
 * name none and must leave open what waits for them.
 */
function follow(address: string) {
  const place = findPlace(getRouteTable(), address);
  if (place) openPlace(place);
}

/** The address that the navigation has read last. */
let lastRead: string | undefined;

/**
 * Follows the step that a browser took while the first page was being drawn: the navigation read the
 * address before that, and hears of steps only afterwards.
 */
function EarlyStep() {
  useEffect(() => {
    const address = links.address?.();
    if (address !== undefined && address !== lastRead) openLater(() => follow(address));
  }, []);
  return null;
}

/** Addresses and links on one side, the pages that they mean on the other. */
const linking: LinkingOptions<ReactNavigation.RootParamList> = {
  prefixes: links.prefixes,
  getStateFromPath(address) {
    lastRead = address;
    const table = getRouteTable();
    // Browsers may go back or forward before the navigators know all pages. The framework leaves a
    // state alone whose route it doesn't know.
    const isEarly = table.loadAll || (navigationRef.isReady() && !knowAllPages());
    if (isEarly && !opensHome(address)) {
      openLater(() => follow(address));
      return { routes: [{ name: 'unknown yet' }] };
    }
    return toState(table, readAddress(table, address));
  },
  getPathFromState: (state) => writeAddress(getRouteTable(), state as PartialState),
  getInitialURL: links.askFirst,
  subscribe: () => links.listen(follow),
};

interface AppNavigationProps {
  children: ReactNode;
  /** Called once, when the first page stands. */
  onReady?: () => void;
}

export function AppNavigation({ children, onReady }: AppNavigationProps) {
  const table = useRouteTable();
  const isCovered = useIsCovered();
  useEffect(() => openWaiting(table), [table]);

  return (
    <AroundPages>
      <NavigationContainer
        ref={navigationRef}
        onReady={() => {
          openWaiting(table);
          onReady?.();
        }}
        theme={theme}
        linking={linking}
        documentTitle={{ enabled: false }}
      >
        <EarlyStep />
        {/*
         * Keeps screen readers of devices out of the pages behind a window; browsers need no help
         * with that.
         */}
        <View
          accessibilityElementsHidden={isCovered}
          importantForAccessibility={isCovered ? 'no-hide-descendants' : 'auto'}
          style={styles.fill}
        >
          {children}
        </View>
      </NavigationContainer>
    </AroundPages>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
