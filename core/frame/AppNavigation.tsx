import { DefaultTheme, NavigationContainer, type LinkingOptions } from '@react-navigation/native';
import { useEffect, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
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
  loadAllRoutes,
  navigationRef,
  openPlace,
  openWaiting,
  useRouteTable,
} from '@/core/navigation/open';
import { Pages } from './Pages';

const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: 'white' } };

/**
 * Opens the page that a link names. Other apps hand their answers back by links like ours, which
 * name none and must leave open what waits for them.
 */
function follow(address: string) {
  const place = findPlace(getRouteTable(), address);
  if (place) openPlace(place);
}

/** Addresses and links on one side, the pages that they mean on the other. */
const linking: LinkingOptions<ReactNavigation.RootParamList> = {
  prefixes: links.prefixes,
  getStateFromPath(address) {
    const table = getRouteTable();
    // Browsers may go back or forward before the table of all pages is there. The framework leaves
    // a state alone whose route it doesn't know.
    if (table.loadAll && !opensHome(address)) {
      void loadAllRoutes().then(() => follow(address));
      return { routes: [{ name: 'unknown yet' }] };
    }
    return toState(table, readAddress(table, address)) as ReturnType<LinkState>;
  },
  getPathFromState: (state) => writeAddress(getRouteTable(), state as PartialState),
  getInitialURL: links.askFirst,
  subscribe: () => links.listen(follow),
};

type LinkState = NonNullable<LinkingOptions<ReactNavigation.RootParamList>['getStateFromPath']>;

interface AppNavigationProps {
  children: ReactNode;
  /** Called once, when the first page stands. */
  onReady?: () => void;
}

export function AppNavigation({ children, onReady }: AppNavigationProps) {
  const isWhole = !useRouteTable().loadAll;
  const isCovered = useIsCovered();
  useEffect(() => {
    if (isWhole) openWaiting();
  }, [isWhole]);

  return (
    <NavigationContainer
      ref={navigationRef}
      onReady={onReady}
      theme={theme}
      linking={linking}
      documentTitle={{ enabled: false }}
    >
      {/*
       * Keeps screen readers of devices out of the pages behind a window; browsers need no help
       * with that.
       */}
      <Pages
        accessibilityElementsHidden={isCovered}
        importantForAccessibility={isCovered ? 'no-hide-descendants' : 'auto'}
        style={styles.fill}
      >
        {children}
      </Pages>
    </NavigationContainer>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
