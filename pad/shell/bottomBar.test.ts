import { expect, it } from 'vitest';
import { getDeepestRouteName, type NavigationTree } from '@/core/navigation/tree';
import { table } from '@/pad/routes/table';
import { showsBottomBar } from './bottomBar';

const section = (...pages: string[]): NavigationTree => ({
  index: 1,
  routes: [
    { name: 'Home' },
    {
      name: 'Works',
      state: { index: pages.length - 1, routes: pages.map((name) => ({ name })) },
    },
  ],
});
const sections = (...pages: string[]): NavigationTree => ({
  routes: [{ name: 'BottomTab', state: section(...pages) }],
});
const above = (name: string): NavigationTree => ({
  index: 1,
  routes: [{ name: 'BottomTab', state: section('Work') }, { name }],
});

it.each<[string, NavigationTree | undefined, boolean]>([
  ['before anything is open', undefined, true],
  ['in a section', sections('Work', 'Album'), true],
  ['on a video in a section', sections('Work', 'MusicVideo'), false],
  ['above a video in a section', sections('Work', 'MusicVideo', 'Album'), true],
  ['on a product over all', above('FullScreenProduct'), true],
  ['on the Tolvane over all', above('FullScreenTolvane'), true],
  ['at the sign-in', above('FullScreenLogin'), false],
  ['on a video over all', above('ShortVideo'), false],
])('the mini player %s: shown %s', (_, tree, isShown) => {
  expect(showsBottomBar(table, tree)).toBe(isShown);
});

it.each([
  [{ routes: [] }, undefined],
  [{ routes: [{ name: 'A' }, { name: 'B' }] }, 'A'],
  [{ routes: [{ name: 'A', state: { routes: [] } }] }, 'A'],
  [sections('Work', 'Album'), 'Album'],
])('finds the page that shows, however deep (%#)', (tree, name) => {
  expect(getDeepestRouteName(tree)).toBe(name);
});
