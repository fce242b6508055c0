/** A navigator's state as the framework keeps it. */
export interface State {
  key?: string;
  type?: string;
  index?: number;
  routes: { key?: string; state?: State }[];
}

interface PlaceOfPage {
  /** True when nothing covers the page, in the tab that shows. */
  isShown: boolean;
  /**
   * The stack in which the page lies (or the page that holds it as a tab), with its position there.
   */
  stack?: { key: string; page: string; position: number };
}

/** Finds the page with this key among all that are open. */
export function placeOf(page: string, state: State | undefined): PlaceOfPage | undefined {
  for (const [position, route] of (state?.routes ?? []).entries()) {
    const place = route.key === page ? { isShown: true } : placeOf(page, route.state);
    if (!place) continue;
    const { key, type, index } = state!;
    const ownStack = type === 'stack' && key && route.key;
    return {
      isShown: place.isShown && position === index,
      stack: place.stack ?? (ownStack ? { key, page: route.key!, position } : undefined),
    };
  }
  return undefined;
}
