import { expect, it } from 'vitest';
import { placeOf, type State } from './placeOf';

const stack = (key: string, ...routes: (string | { key: string; state: State })[]) => ({
  key,
  type: 'stack',
  index: routes.length - 1,
  routes: routes.map((route) => (typeof route === 'string' ? { key: route } : route)),
});

/** Two tabs, of which the second shows, with the given pages above them. */
const open = (...above: string[]) =>
  stack(
    'root',
    {
      key: 'tabs',
      state: {
        key: 'tab bar',
        type: 'tab',
        index: 1,
        routes: [
          { key: 'Home', state: stack('home', 'start', 'album') },
          { key: 'Shop', state: stack('shop', 'goods', { key: 'product', state: inner }) },
          { key: 'Never opened' },
        ],
      },
    },
    ...above,
  );
const inner = { key: 'panes', type: 'tab', index: 0, routes: [{ key: 'about' }, { key: 'price' }] };

it.each([
  ['Pay', ['Pay'], true, 'root', 'Pay', 1],
  ['Pay', ['Pay', 'rules'], false, 'root', 'Pay', 1],
  ['goods', [], false, 'shop', 'goods', 0],
  ['about', [], true, 'shop', 'product', 1],
  ['price', [], false, 'shop', 'product', 1],
  ['about', ['Pay'], false, 'shop', 'product', 1],
  ['album', [], false, 'home', 'album', 1],
])('finds %s below %j', (page, above, isShown, key, held, position) => {
  const place = { isShown, stack: { key, page: held, position } };
  expect(placeOf(page, open(...above))).toEqual(place);
});

it('finds no page that has closed', () => {
  expect(placeOf('Pay', open())).toBeUndefined();
  expect(placeOf('Pay', undefined)).toBeUndefined();
});
