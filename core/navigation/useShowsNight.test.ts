import { expect, test } from 'vitest';
import { buildTable } from './table';
import type { NavigationTree } from './tree';
import { shownRow } from './useShowsNight';

const table = buildTable({
  home: 'Tabs',
  tabs: { First: 'Home', Second: 'List' },
  rows: {
    Tabs: { in: ['top'] },
    Home: { in: ['First'] },
    List: { in: ['Second'] },
    Cinema: { in: ['Second'], isNight: true },
    Player: { in: ['top'], presentation: 'overlay' },
    Film: { in: ['top'], isNight: true },
  },
});

/** The first tab shows its home; the second has these pages open. */
const tabs = (index: number, ...open: string[]) => ({
  name: 'Tabs',
  state: {
    index,
    routes: [
      { name: 'First', state: { routes: [{ name: 'Home' }] } },
      { name: 'Second', state: { routes: open.map((name) => ({ name })) } },
    ],
  },
});

test.each<[string, boolean, NavigationTree['routes']]>([
  ['a dark page of a tab', true, [tabs(1, 'List', 'Cinema')]],
  ['the page below it', false, [tabs(1, 'List')]],
  ['another tab', false, [tabs(0, 'List', 'Cinema')]],
  ['a tab that has drawn nothing yet', false, [{ name: 'Tabs' }]],
  ['an overlay on a dark page', true, [tabs(1, 'List', 'Cinema'), { name: 'Player' }]],
  ['a dark page above the tabs', true, [tabs(0), { name: 'Film' }]],
])('over %s it is night: %s', (_, isNight, routes) => {
  expect(Boolean(shownRow(table, { routes })?.isNight)).toBe(isNight);
});
