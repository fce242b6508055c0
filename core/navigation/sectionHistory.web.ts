import {
  CommonActions,
  type NavigationAction,
  type NavigationState,
  type Router,
} from '@react-navigation/native';
import { readAddress } from './links';
import { getRouteTable, navigationRef } from './open';

/** A browser's own back button leads through everything that was shown. */
export const sectionHistory = 'fullHistory';

/** The section that the browser goes back to, if it is another than the one that shows. */
let section: string | undefined;

/** The section that shows; undefined while a page lies above the sections. */
function shownSection() {
  const tabs = navigationRef.getRootState()?.routes.at(-1)?.state;
  return tabs?.routes[tabs.index ?? 0]?.name;
}

// Registered before the framework's own listener, by which the innermost navigator would go back.
addEventListener('popstate', () => {
  const table = getRouteTable();
  if (table.loadAll || !navigationRef.isReady()) return;
  const { tab } = readAddress(table, location.pathname + location.search);
  const shown = shownSection();
  section = shown === undefined || tab === shown ? undefined : tab;
  setTimeout(() => (section = undefined));
});

/** Leaves a step back to another section to the navigator that holds the sections. */
export const withinSection =
  <Options, State extends NavigationState, Action extends NavigationAction>(
    createRouter: (options: Options) => Router<State, Action>,
  ) =>
  (options: Options): Router<State, Action> => {
    const router = createRouter(options);
    return {
      ...router,
      getStateForAction(state, action, known) {
        const isBeyond = section !== undefined && !state.routeNames.includes(section);
        if (isBeyond && action.type === 'GO_BACK') return null;
        return router.getStateForAction(state, action, known);
      },
    };
  };

/**
 * Closes what lies above the sections before another page opens there. If both came at once, the
 * browser would forget the page between them.
 */
export function closeFirst(open: () => void) {
  const [sections = ''] = getRouteTable().root.routes;
  navigationRef.dispatch(CommonActions.navigate(sections, undefined, { pop: true }));
  setTimeout(open);
}
