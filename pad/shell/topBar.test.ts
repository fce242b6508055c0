import { describe, expect, it } from 'vitest';
import type { NavigationTree, OpenRoute } from '@/core/navigation/tree';
import { table } from '@/pad/routes/table';
import { resolveMainTopBarState, topBarColor } from './topBar';

type Page = string | [name: string, params: object];

const open = (page: Page): OpenRoute =>
  typeof page === 'string' ? { name: page } : { name: page[0], params: page[1] };

/** The state of a section with these pages, of which the last one shows. */
const inSection = (section: string, ...pages: Page[]): NavigationTree => {
  const state = { index: pages.length - 1, routes: pages.map(open) };
  return { routes: [{ name: 'BottomTab', state: { routes: [{ name: section, state }] } }] };
};

const immersive = { id: 1, immersiveTopBar: true };
const hidden = { hideTopTabBar: true };
const withBack = { showBack: true };

/** Names of the parts that the bar shows. */
const shown = (tree: NavigationTree | undefined) =>
  Object.fromEntries(
    Object.entries(resolveMainTopBarState(table, tree)).filter(([, isSet]) => isSet),
  );

describe('the top bar', () => {
  it.each<[string, NavigationTree | undefined, object]>([
    ['before anything is open', undefined, {}],
    ['without pages', { routes: [] }, {}],
    ['below a page that covers the sections', { routes: [{ name: 'Pay' }] }, hidden],
    ['before the sections are there', { routes: [{ name: 'BottomTab' }] }, {}],
    [
      'of a section that is about to show',
      { routes: [{ name: 'BottomTab', state: { routes: [{ name: 'MyPage' }] } }] },
      { showSettings: true },
    ],
    ['of the home page', inSection('Home', 'Home'), {}],
    ['of an album', inSection('Home', 'Home', 'Album'), { ...withBack, useAlbumBg: true }],
    [
      'of an album up to the edge',
      inSection('Home', 'Home', ['Album', immersive]),
      { ...hidden, useAlbumBg: true },
    ],
    [
      'of an album whose address asks for the edge',
      inSection('Works', 'Work', ['Album', { immersiveTopBar: 'true' }]),
      hidden,
    ],
    ['of an album in the shop', inSection('Store', 'Shop', ['Album', immersive]), withBack],
    ['of a book in the shop', inSection('Store', 'Shop', ['Book', immersive]), hidden],
    [
      'of the pages about the company',
      inSection('Home', 'Home', 'AboutUs'),
      { ...withBack, showAboutUsCenterTabs: true },
    ],
    ['of the works', inSection('Works', 'Work'), { showWorksSearch: true }],
    [
      'of a list of works',
      inSection('Works', 'Work', 'WorksAlbums'),
      { ...withBack, showWorksSearch: true },
    ],
    ['of the search', inSection('Works', 'Work', 'WorkSearch'), withBack],
    ['of the discoveries', inSection('Discover', 'Discover'), { showDiscoverEpigraph: true }],
    ['of a discovery', inSection('Discover', 'Discover', 'LifeSpace'), withBack],
    ['of an app in there', inSection('Discover', 'Discover', 'ChatYinyin'), hidden],
    ['above such an app', inSection('Discover', 'Discover', 'MusicCards', 'Album'), hidden],
    ['of the same app elsewhere', inSection('Home', 'Home', 'GameHall'), withBack],
    ['of my page', inSection('MyPage', 'MyPage'), { showSettings: true }],
    ['of the settings', inSection('MyPage', 'MyPage', 'Settings'), withBack],
    ['of a product in the shop', inSection('Store', 'Shop', 'Product'), withBack],
    [
      'of a product elsewhere',
      inSection('MyPage', 'MyPage', 'Product'),
      { ...withBack, ...hidden },
    ],
    [
      'of a video series',
      inSection('Home', 'Home', 'LandscapeShortVideoComp'),
      { ...withBack, ...hidden },
    ],
  ])('%s', (_, tree, flags) => {
    expect(shown(tree)).toEqual(flags);
  });

  it.each([
    [inSection('Home', 'Home'), 'rgb(255, 253, 248)'],
    [inSection('Home', 'Home', 'Album'), 'rgb(255, 253, 248)'],
    [inSection('Works', 'Work', 'Album'), 'rgb(255, 253, 248)'],
    [inSection('Works', 'Work', 'SmartLabel'), 'rgb(255, 253, 248)'],
    [inSection('Home', 'Home', 'MusicVideo'), 'rgb(0, 0, 0)'],
  ])('fades from the colour of the page below it (%#)', (tree, color) => {
    expect(topBarColor(table, tree)).toBe(color);
  });
});
