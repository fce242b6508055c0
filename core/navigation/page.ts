import { useFocusEffect, useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { use, useEffect } from 'react';
import { RowContext } from './row';
import type { AnyPageParams, PageName, PageParams } from './pages';
import { readParams, type Params } from './params';

export { useFocusEffect };

/**
 * What the page was opened with, as its row's kinds say. Parts that stand in several pages leave
 * the name out, and find whatever their page has.
 */
export function usePageParams<Name extends PageName>(name: Name): PageParams<Name>;
export function usePageParams(): AnyPageParams;
export function usePageParams(): object {
  return readParams(use(RowContext).params, useRoute().params);
}

/** Changes what the page was opened with, so that it shows the same after a reload. */
export function useParamChange() {
  const navigation = useNavigation<{ setParams: (changes: Params) => void }>();
  return (changes: Params) => navigation.setParams(changes);
}

/** What the page's row tells its screen besides, such as which of several pages it is. */
export const usePageExtras = <Expected extends Params>() =>
  (use(RowContext).extras ?? {}) as Partial<Expected>;

/** Lets a page that came up from below be closed by pulling it down, or keeps it from that. */
export function usePullToClose(isAllowed: boolean) {
  const navigation = useNavigation();
  useEffect(() => navigation.setOptions({ gestureEnabled: isAllowed }), [navigation, isAllowed]);
}

/** Whether the page is the one that is shown. */
export const usePageFocus = useIsFocused;
