import { describe, expect, it } from 'vitest';
import { readAddress, toState, writeAddress } from '@/core/navigation/links';
import { findPage, identify, rowFor } from '@/core/navigation/table';
import { table } from './table';

const { root, tabs, rows } = table;
const stacks = { root, ...tabs };

describe('the stacks', () => {
  it('have a row for each of their routes, and every row stands in one', () => {
    const standing = new Set(Object.values(stacks).flatMap(({ routes }) => routes));
    expect([...standing].sort()).toEqual(Object.keys(rows).sort());
  });

  it.each(Object.entries(stacks))(
    '%s names no route twice, and changes only its own',
    (_, stack) => {
      expect(stack.routes).toHaveLength(new Set(stack.routes).size);
      for (const name of Object.keys(stack.except)) expect(stack.routes).toContain(name);
    },
  );

  it.each(['PurchaseRecord', 'AfterSale', 'BlindBox', 'AnimationImages', 'Album', 'ShopCar'])(
    '%s opens within each tab',
    (name) => {
      for (const stack of Object.values(tabs)) expect(stack.routes).toContain(name);
    },
  );

  it('give every header with a fixed title its text in three languages', () => {
    for (const stack of Object.values(stacks)) {
      for (const name of stack.routes) {
        const { header, title, isTitledByPage, hasBackText } = rowFor(table, stack, name);
        if (header && !isTitledByPage && !hasBackText) expect(title, name).toHaveLength(3);
      }
    }
  });
});

describe('a name that others ask for', () => {
  it.each([
    ['CorvalaVIP', 'VIP'],
    ['CorvalaBlindBox', 'BlindBox'],
    ['WorkhubSearch', 'WorkhubSearch'],
    ['MyPageTab', 'MyPageTab'],
    ['Nothing', undefined],
    ['constructor', undefined],
    ['', undefined],
  ])('%s opens %s', (name, route) => {
    expect(findPage(table, name)?.route).toBe(route);
  });

  it('of a tab opens the page that holds it', () => {
    const originals = { route: 'WorkTopTabs', params: { screen: 'OSTAlbums' } };
    expect(findPage(table, 'Albums')).toEqual(originals);
    expect(findPage(table, 'WorkTopTabs', { screen: 'Albums' })).toEqual(originals);
    expect(findPage(table, 'SmartList')).toMatchObject({ params: { screen: 'SmartList' } });
  });
});

it('tells pages apart, and opens them by links, with parameters that they have', () => {
  for (const [name, { identity, link = '', params = {} }] of Object.entries(table.rows)) {
    const named = [...link.matchAll(/:(\w+)/g)].map(([, param]) => param);
    expect(Object.keys(params), name).toEqual(
      expect.arrayContaining([...named, ...(identity ? [identity] : [])]),
    );
  }
});

it('tells orders apart in every tab, and profiles by their user name', () => {
  for (const stack of Object.values(tabs)) {
    expect(identify(rowFor(table, stack, 'PurchaseRecord'), { id: 7 })).toBe('7');
    expect(identify(rowFor(table, stack, 'Profile'), { username: 'lan' })).toBe('lan');
  }
});

it.each([
  [{ fromGarden: true }, 'exploreApp'],
  [{ fromGarden: 'true' }, 'exploreApp'],
  [{ fromGarden: false }, 'push'],
  [{}, 'push'],
])('lets the temple opened with %o come in as %s', (params, presentation) => {
  expect(rowFor(table, tabs.DiscoverTab!, 'Temple', params).presentation).toBe(presentation);
});

describe('links', () => {
  it.each([
    ['profile/lan', 'HomeTab', 'HomeTopTabs Profile', { username: 'lan' }],
    ['album/15', 'HomeTab', 'HomeTopTabs Album', { id: 15 }],
    ['music_package/15', 'HomeTab', 'HomeTopTabs MusicPackage', { id: 15 }],
    ['score/15', 'HomeTab', 'HomeTopTabs Score', { id: 15 }],
    ['book/15', 'HomeTab', 'HomeTopTabs Book', { id: 15 }],
    ['article/15', 'HomeTab', 'HomeTopTabs Article', { id: 15 }],
    ['theme/15', 'HomeTab', 'HomeTopTabs Theme', { id: 15 }],
    ['audio_drama_comp/15', 'HomeTab', 'HomeTopTabs AudioDrama', { id: 15 }],
    ['animation/15', 'HomeTab', 'HomeTopTabs Animation', { id: 15 }],
    ['music_video/15', 'HomeTab', 'HomeTopTabs MusicVideo', { id: 15 }],
    ['product/15', 'HomeTab', 'HomeTopTabs Product', { id: 15 }],
    ['tolvane', 'HomeTab', 'HomeTopTabs Tolvane', {}],
    [
      'short_video_comp/7/landscape/3',
      'HomeTab',
      'HomeTopTabs LandscapeShortVideoComp',
      { id: 7, initPage: 3 },
    ],
    ['zivra_movie/4/0', 'DiscoverTab', 'Discover ZivraMovie', { id: 4, initPage: 0 }],
    ['music_cards', 'DiscoverTab', 'Discover MusicCards', {}],
  ])('%s opens in %s as %s', (path, tab, pages, params) => {
    const state = toState(table, readAddress(table, `/app/${path}`));
    const shown = state.routes[0]?.state?.routes[0];
    expect(shown?.name).toBe(tab);
    expect(shown?.state?.routes.map(({ name }) => name).join(' ')).toBe(pages);
    expect(shown?.state?.routes.at(-1)?.params).toEqual(params);
  });

  it.each([
    ['short_video_comp/7/portrait/3', 'PortraitShortVideoComp', { id: 7, initPage: 3 }],
    ['short_video/9', 'ShortVideo', { id: 9 }],
  ])('%s covers the tabs with %s', (path, route, params) => {
    expect(toState(table, readAddress(table, `/app/${path}`)).routes).toEqual([
      { name: 'BottomTab' },
      { name: route, params },
    ]);
  });
});

it('opens every page of every tab by its address, and the page writes that address again', () => {
  for (const [tab, { routes }] of Object.entries(tabs)) {
    for (const route of routes) {
      const needed = Object.entries(rows[route]!.params ?? {}).filter(
        ([, kind]) => !/\?/.test(kind),
      );
      const params = Object.fromEntries(
        needed.map(([name, kind]) => [name, kind === 'digits' ? 7 : 'lan']),
      );
      const address = writeAddress(table, toState(table, { route, params, tab }));
      expect(readAddress(table, address), address).toMatchObject({ route, params, tab });
    }
  }
});
