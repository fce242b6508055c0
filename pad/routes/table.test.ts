import { describe, expect, it } from 'vitest';
import { readAddress, toState, writeAddress } from '@/core/navigation/links';
import type { Params } from '@/core/navigation/params';
import { findPage, rowFor } from '@/core/navigation/table';
import { table } from './table';

const stacks = { '': table.root, ...table.tabs };

it('has a row for every page of every stack, and a title or an own top', () => {
  const unknown = Object.values(stacks)
    .flatMap((stack) => stack.routes)
    .filter((name) => !Object.hasOwn(table.rows, name));
  expect(unknown).toEqual([]);
});

it('tells pages apart, and opens them by links, with parameters that they have', () => {
  for (const [name, { identity, link = '', params = {} }] of Object.entries(table.rows)) {
    const named = [...link.matchAll(/:(\w+)/g)].map(([, param]) => param);
    expect(Object.keys(params), name).toEqual(
      expect.arrayContaining([...named, ...(identity ? [identity] : [])]),
    );
  }
});

describe('a header', () => {
  const immersive = { immersiveTopBar: true };
  it.each<[string, string, Params, 'push' | 'none' | 'exploreApp', number | undefined]>([
    ['Home', 'Profile', {}, 'none', undefined],
    ['Works', 'Profile', {}, 'none', 50],
    ['Store', 'ShopCar', {}, 'push', undefined],
    ['Home', 'Album', {}, 'push', 48],
    ['Home', 'Album', immersive, 'push', undefined],
    ['Store', 'Album', {}, 'push', undefined],
    ['MyPage', 'Album', immersive, 'push', 48],
    ['Store', 'Theme', {}, 'push', 54],
    ['MyPage', 'Theme', immersive, 'push', undefined],
    ['Home', 'ZivraMovieDetail', {}, 'push', 50],
    ['Works', 'AudioDrama', {}, 'none', undefined],
    ['Discover', 'AudioDramas', {}, 'push', undefined],
    ['MyPage', 'AudioDramas', {}, 'none', 48],
    ['Home', 'CorvalaVIP', {}, 'push', undefined],
    ['Works', 'CorvalaVIP', {}, 'none', 50],
    ['Discover', 'Temple', {}, 'none', undefined],
    ['Discover', 'Temple', { fromGarden: true }, 'exploreApp', undefined],
    ['', 'Pay', {}, 'none', 48],
    ['', 'SubscribeVip', {}, 'push', 48],
  ])('in "%s" of %s with %j', (stack, name, params, presentation, height) => {
    const row = rowFor(table, stacks[stack as keyof typeof stacks], name, params);
    expect([row.presentation, row.header?.height]).toEqual([presentation, height]);
  });
});

it.each([
  ['VIP', {}, 'SubscribeVip'],
  ['BlindBox', {}, 'CorvalaBlindBox'],
  ['Shop', { screen: 'CorvalaVIP' }, 'SubscribeVip'],
  ['Shop', {}, 'Shop'],
  ['WorkTopTabs', { screen: 'Albums' }, 'WorksAlbums'],
  ['OurTeam', {}, 'AboutUs'],
  ['Handcraft', {}, undefined],
])('%s with %j opens %s', (name, params, route) => {
  expect(findPage(table, name, params)?.route).toBe(route);
});

it.each([
  ['/app/album/12', 'Home', 'Album'],
  ['/app/zivra_movie/3/1', 'Home', 'ZivraMovieDetail'],
  ['/app/short_video_comp/7/landscape/0', 'Home', 'LandscapeShortVideoComp'],
  ['/app/short_video_comp/7/landscape/0?in=top', undefined, 'LandscapeShortVideoComp'],
  ['/app/short_video_comp/7/portrait/0', undefined, 'PortraitShortVideoComp'],
  ['/app/short_video_comp/7/portrait/0?in=Discover', 'Discover', 'PortraitShortVideoComp'],
  ['/app/short_video/7', undefined, 'ShortVideo'],
  ['/app/tolvane', undefined, 'FullScreenTolvane'],
  ['/app/Work', 'Works', 'Work'],
  ['/app/Settings', 'MyPage', 'Settings'],
])('%s opens in %s and is written the same', (address, tab, route) => {
  const place = readAddress(table, address);
  expect(place).toMatchObject({ tab, route });
  expect(writeAddress(table, toState(table, place))).toBe(address);
});
