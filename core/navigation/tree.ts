/** A navigator's state, with the states of the navigators within its pages. */
export interface NavigationTree {
  index?: number;
  routes: readonly OpenRoute[];
}

export interface OpenRoute {
  name: string;
  params?: object;
  /** Missing until the page has drawn a navigator of its own. */
  state?: NavigationTree;
}

export const focusedRoute = (tree: NavigationTree | undefined) => tree?.routes[tree.index ?? 0];

/** Name of the page that shows, in whatever navigator it is. */
export function getDeepestRouteName(tree: NavigationTree | undefined): string | undefined {
  const route = focusedRoute(tree);
  return route?.state?.routes.length ? getDeepestRouteName(route.state) : route?.name;
}
