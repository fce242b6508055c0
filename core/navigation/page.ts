import { useFocusEffect, useIsFocused, useRoute } from '@react-navigation/native';
import { use } from 'react';
import { RowContext } from './row';
import type { Params } from './table';

export { useFocusEffect };

/** What the page was opened with; from links these are texts. Its row in the table may add some. */
export const usePageParams = <Expected extends Params>() =>
  ({ ...use(RowContext).params, ...useRoute().params }) as Partial<Expected>;

/** Whether the page is the one that is shown. */
export const usePageFocus = useIsFocused;
