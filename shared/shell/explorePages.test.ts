import { expect, it } from 'vitest';
import { isExploreAppActive } from './explorePages';

const stack = (index: number | undefined, ...names: string[]) => ({
  index,
  routes: names.map((name) => ({ name })),
});

it.each([
  [undefined, false],
  [stack(0), false],
  [stack(0, 'Discover'), false],
  [stack(1, 'Discover', 'ChatYinyin'), true],
  [stack(2, 'Discover', 'MusicCards', 'Album'), true],
  [stack(0, 'Discover', 'Bazi'), false],
  [stack(undefined, 'GameHall'), true],
])('%j has an explore app open: %s', (state, isOpen) => {
  expect(isExploreAppActive(state)).toBe(isOpen);
});
