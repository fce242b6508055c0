import { useFocusEffect, useIsFocused, useRoute } from '@react-navigation/native';
import type { Params } from './table';

export { useFocusEffect };

/** The parameters that the page was opened with; from links they are texts. */
export const usePageParams = <Expected extends Params>() =>
  (useRoute().params ?? {}) as Partial<Expected>;

/** Whether the page is the one that is shown. */
export const usePageFocus = useIsFocused;
