import { useFocusEffect, useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { use } from 'react';
import { back } from './open';
import { RowContext } from './row';
import type { Params } from './table';

export { useFocusEffect };

/** What the page was opened with; from links these are texts. Its row in the table may add some. */
export const usePageParams = <Expected extends Params>() =>
  ({ ...use(RowContext).params, ...useRoute().params }) as Partial<Expected>;

/** Closes the page that calls it, whichever of its tabs is shown, unless it has gone already. */
export function useClosePage() {
  const navigation = useNavigation();
  const { key } = useRoute();
  return () => {
    if (!navigation.getState()?.routes.some((route) => route.key === key)) return;
    if (navigation.canGoBack()) navigation.goBack();
    else back();
  };
}

/** Whether the page is the one that is shown. */
export const usePageFocus = useIsFocused;
