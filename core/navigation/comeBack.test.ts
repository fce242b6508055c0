/*
 * Checks `hasComeBack` against pairs of navigation states, one before and one after a move. A
 * helper nests the pages of a tab as the navigators do, so the cases cover pages within a tab and
 * above the tabs.
 */
import { expect, it } from 'vitest';
import { hasComeBack } from './comeBack';
import type { State } from './placeOf';

/** Pages above one another; those of a tab stand in an array. */
const open = (...pages: (string | string[])[]): State => ({
  index: pages.length - 1,
  routes: pages.map((page) =>
    typeof page === 'string'
      ? { key: page }
      : { key: 'tabs', state: { index: 0, routes: [{ key: 'tab', state: open(...page) }] } },
  ),
});

// In the first case `album` showed and is gone, and `start` was below it: true. With `score` in
// its place, the page that shows is new: false. When b closes below c, c still shows, so what
// showed hasn't closed.
it.each([
  ['a page closes', open(['start', 'album']), open(['start']), true],
  ['several close at once', open(['start', 'album', 'artist']), open(['start']), true],
  ['what covered the tabs closes', open(['start'], 'player'), open(['start']), true],
  ['a page opens', open(['start']), open(['start', 'album']), false],
  [
    'a page opens in the place of another',
    open(['start', 'album']),
    open(['start', 'score']),
    false,
  ],
  ['a page closes below the one that shows', open('a', 'b', 'c'), open('a', 'c'), false],
  ['nothing moves', open(['start']), open(['start']), false],
  ['the app starts', undefined, open(['start']), false],
])('when %s, a page has come back: %4$s', (_, before, now, isBack) => {
  expect(hasComeBack(before, now)).toBe(isBack);
});
