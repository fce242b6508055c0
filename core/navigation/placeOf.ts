/** What is open, as the navigators keep it. */
export interface State {
  key?: string;
  type?: string;
  index?: number;
  routes: { key?: string; state?: State }[];
}

interface PlaceOfPage {
  /** Nothing covers it, in the tab that is shown. */
  isShown: boolean;
  /** The stack that it lies in, itself or by the page that holds it, and its place there. */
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
