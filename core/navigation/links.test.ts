import { describe, expect, it } from 'vitest';
import { findPlace, readAddress, toState, writeAddress } from './links';
import { buildTable } from './table';

const table = buildTable({
  home: 'Tabs',
  tabs: { HomeTab: 'Home', WorkTab: 'Works', MyTab: 'My' },
  rows: {
    Works: { in: ['WorkTab'] },
    Album: {
      in: ['HomeTab', 'WorkTab'],
      params: { id: 'digits' },
      link: 'album/:id',
      alsoCalled: ['Lists/Albums'],
    },
    Profile: {
      in: ['HomeTab', 'top'],
      params: { username: 'text' },
      link: 'profile/:username',
    },
    Series: {
      in: ['top'],
      params: { id: 'digits', initPage: 'digits?' },
      link: 'series/:id/portrait/:initPage',
    },
    Settings: { in: ['MyTab'], params: { id: 'digits?' }, alsoCalled: ['Preferences'] },
    Login: { in: ['top'], params: { screenType: 'text?' } },
    Checkout: { in: ['top'], handedBy: 'Works' },
  },
});

const home = { route: 'Home', params: {}, tab: 'HomeTab' };

describe('an address', () => {
  it.each([
    ['/app/album/15', { route: 'Album', params: { id: 15 }, tab: 'HomeTab' }],
    ['/album/15', { route: 'Album', params: { id: 15 }, tab: 'HomeTab' }],
    ['/app/album/15?in=WorkTab', { route: 'Album', params: { id: 15 }, tab: 'WorkTab' }],
    ['/app/profile/%E5%B2%9A', { route: 'Profile', params: { username: '岚' }, tab: 'HomeTab' }],
    ['/app/series/7/portrait/3', { route: 'Series', params: { id: 7, initPage: 3 } }],
    ['/app/Preferences', { route: 'Settings', params: {}, tab: 'MyTab' }],
    ['/app/Settings?device=tablet&os=ios', { route: 'Settings', params: {}, tab: 'MyTab' }],
    ['/app/Lists?screen=Albums&id=1', { route: 'Album', params: { id: 1 }, tab: 'HomeTab' }],
    ['/app/album/15?in=constructor', { route: 'Album', params: { id: 15 }, tab: 'HomeTab' }],
    ['/app/Checkout?id=1', { route: 'Works', params: {}, tab: 'WorkTab' }],
    ['/app/Login?screenType=full', { route: 'Login', params: { screenType: 'full' } }],
  ])('%s opens its page', (address, place) => {
    expect(readAddress(table, address)).toMatchObject(place);
  });

  it.each(['', '/', '/app', '/app/?device=tablet'])('%s names the home page', (address) => {
    expect(findPlace(table, address)).toEqual(home);
  });

  it.each([
    '/app/nothing',
    // The answer of another app that has signed somebody in.
    '/wx0123/oauth?code=a&state=b',
    '/app/?code=a',
    '/app/album/..%2Fuser%2Flogin_status',
    '/app/album/15x',
    '/app/album/%E0%A4%A',
    '/app/series/7/portrait/-1',
    '/app/Settings?id=1%2F2',
    '/app/Album',
  ])('%s names no page, so the app would start on its home page', (address) => {
    expect(findPlace(table, address)).toBeUndefined();
    expect(readAddress(table, address)).toEqual(home);
  });

  it.each([
    '/app',
    '/app/album/15',
    '/app/album/15?in=WorkTab',
    '/app/Works',
    '/app/Settings',
    '/app/Login?screenType=full',
    '/app/series/7/portrait/3',
    '/app/profile/lan',
    '/app/profile/lan?in=top',
  ])('%s is the address of the page that it opens', (address) => {
    expect(writeAddress(table, toState(table, readAddress(table, address)))).toBe(address);
  });
});

it('leaves a way back beneath a linked page', () => {
  const state = toState(table, readAddress(table, '/app/album/15'));
  expect(state.routes[0]?.state?.routes[0]?.state?.routes.map((route) => route.name)).toEqual([
    'Home',
    'Album',
  ]);
});
