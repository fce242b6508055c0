import { focusedRoute, type NavigationTree } from '@/core/navigation/tree';

/** State of the tabs within the page about the company, while the Home section shows that page. */
export function getAboutUsNestedTabState(tree: NavigationTree | undefined) {
  let state = tree;
  for (const name of ['BottomTab', 'Home', 'AboutUs']) {
    const route = focusedRoute(state);
    if (route?.name !== name) return undefined;
    state = route.state;
  }
  return state;
}
