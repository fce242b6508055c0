import { useNavigationState, useRoute } from '@react-navigation/native';
import type { TabRouterProps } from '@/core/kit/tabs/useTabRouter';
import { closePagesOfTab, returnToTab } from '@/core/navigation/open';

type Router = TabRouterProps<object>;

/**
 * How the tabs answer their bar: pressing the one that is shown leads to its first page. A page that
 * `staysBelow` has tabs of its own upon it, which hold what it led to. Their bar leads to the first
 * ones, and the way back to that page.
 */
export function useTabs(backBehavior: Router['backBehavior']) {
  const { key } = useRoute();
  const isAbove = useNavigationState((state) => state.routes[0]?.key !== key);
  const screenListeners: Router['screenListeners'] = ({ route }) => ({
    tabPress(event) {
      if (isAbove) {
        event.preventDefault();
        returnToTab(route.name);
      }
      if (event.data?.isAlreadyFocused) closePagesOfTab();
    },
  });
  return { isAbove, router: { screenListeners, backBehavior: isAbove ? 'none' : backBehavior } };
}
