/**
 * Hides what should show at once when its turn comes. Its pictures load meanwhile, as they do not
 * below `display: 'none'` on phones. `visibility` keeps the browser's tab key away.
 */
export const unseen = { opacity: 0, pointerEvents: 'none', visibility: 'hidden' } as object;
