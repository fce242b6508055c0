import { expect, test } from 'vitest';
import { fallOf, spritesOf } from './falling';
import { placeLayer, type LayerName, type Room } from './placement';

const room: Room = { width: 400, topInset: 30, header: 80, bars: 48, os: 'android' };
const configs = (name: string, slot: object) => ({
  components: { [name]: slot },
  resources: { moon: 'file:///moon.svg' },
});
const moon = { resource_id: 'moon', width: 0.5, height: 0.25 };

test.each<[LayerName, object, object]>([
  ['home_elements', { left: 0.1, top: 0.2 }, { left: 40, top: 80 }],
  ['home_elements', { top: 0.2, offsetBase: 'content' }, { left: 0, top: 160 }],
  ['home_elements', { offsetBase: 'content' }, { left: 0, top: 0 }],
  ['shop_elements', { top: 0.2, bottom: 0.1 }, { left: 0, bottom: 88 }],
  ['space_on_rooms', { top: 0.2, bottom: 0.1 }, { left: 0, bottom: 40 }],
  ['space_under_rooms', { offsetBase: 'content' }, { left: 0, top: 0 }],
  ['ip_background', {}, { left: 0, top: 0 }],
  ['shop_background', { offsetBase: 'content' }, { left: 0, top: 80 }],
  ['products_background', {}, { left: 0, top: 80 }],
  ['products_background', { offsetBase: 'content' }, { left: 0, top: 160 }],
  ['shop_foreground', { offsetBase: 'top', top: 0.1 }, { left: 0, top: 70 }],
  ['shop_foreground', { offsetBase: 'content', top: 0.1 }, { left: 0, top: 120 }],
  ['products_foreground', {}, { left: 0, top: 0 }],
  [
    'smartlist_background',
    { top: 0, topOffsetBase: 'content', right: 0.1 },
    { top: 80, right: 40 },
  ],
  ['smartlist_background', { bottom: -0.1 }, { bottom: 8 }],
  ['updates_background', { bottom: 0.1 }, { bottom: 88 }],
  ['workhub_decoration', {}, { left: 0, bottom: 48 }],
])('%s with %o stands at %o', (name, slot, at) => {
  const isList = /elements|rooms/.test(name);
  const one = { ...moon, ...slot };
  const layer = placeLayer(name, configs(name, isList ? { elements: [one] } : one), room);
  expect(layer?.pictures).toEqual([
    { source: 'file:///moon.svg', frame: { width: 200, height: 100, ...at } },
  ]);
});

test('a layer shows nothing without its slot, and an empty one for a slot without pictures', () => {
  expect(placeLayer('home_elements', {}, room)).toBeUndefined();
  expect(placeLayer('home_elements', configs('home_elements', {}), room)?.pictures).toEqual([]);
  expect(placeLayer('ip_background', configs('ip_background', moon), room)?.statusBarColor).toBe(
    'white',
  );
});

test('a sprite falls from out of sight to out of sight, and always drifts to the right', () => {
  const flow = { elements: [{ ...moon, width: 0.1, height: 0.1, delay: 1000, duration: 3000 }] };
  const [sprite] = spritesOf(configs('flow_layer', flow), 400);
  expect(sprite).toMatchObject({ source: 'file:///moon.svg', width: 40, height: 40 });
  for (const random of [() => 0, () => 0.999]) {
    const fall = fallOf(sprite!, { width: 400, height: 800 }, random);
    expect(fall).toMatchObject({ roundMs: 4000, waits: 0.25, to: { y: 880 } });
    expect(fall.from.y).toBeLessThan(-40);
    const drift = (fall.to.x - fall.from.x) / 400;
    expect(drift).toBeGreaterThanOrEqual(0.3);
    expect(drift).toBeLessThanOrEqual(0.8);
  }
});
