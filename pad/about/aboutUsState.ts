import { focusedRoute, type NavigationTree } from '@/pad/shell/navigationTree';

/** The tabs' own state while the page about the company is what the Home section shows. */
export function getAboutUsNestedTabState(tree: NavigationTree | undefined) {
  let state = tree;
  for (const name of ['BottomTab', 'Home', 'AboutUs']) {
    const route = focusedRoute(state);
    if (route?.name !== name) return undefined;
    state = route.state;
  }
  return state;
}
