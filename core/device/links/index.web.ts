import type { Links } from './types';

export type * from './types';

/** A browser opens a link by loading the page, so none arrives while the app runs. */
export const links: Links = { prefixes: [], listen: () => () => {} };
