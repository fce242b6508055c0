/** A navigator's state, with those of the navigators that its pages hold. */
export interface NavigationTree {
  index?: number;
  routes: readonly OpenRoute[];
}

export interface OpenRoute {
  name: string;
  params?: object;
  /** None until the page has shown a navigator of its own. */
  state?: NavigationTree;
}

export const focusedRoute = (tree: NavigationTree | undefined) => tree?.routes[tree.index ?? 0];

/** The page that is shown, however deep it lies. */
export function getDeepestRouteName(tree: NavigationTree | undefined): string | undefined {
  const route = focusedRoute(tree);
  return route?.state?.routes.length ? getDeepestRouteName(route.state) : route?.name;
}
