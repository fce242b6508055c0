import type { Links } from './types';

export type * from './types';

// Shared links may name their page behind a "#", which the address then takes as its own.
if (typeof location !== 'undefined' && location.hash.startsWith('#/')) {
  history.replaceState(history.state, '', location.hash.slice(1));
}

/** A browser opens a link by loading the page, so none arrives while the app runs. */
export const links: Links = {
  prefixes: [],
  address: () =>
    typeof location === 'undefined' ? undefined : location.pathname + location.search,
  listen: () => () => {},
};
