/** My room with all that the world shop has for it, and the boxes in which the things lie. */
import { readFileSync } from 'node:fs';
import { layer, touch } from '../draw/layers.mjs';
import { picture } from '../draw/svg.mjs';
import { furnishings } from './furnishings.mjs';
import * as myRoom from './myRoom.mjs';

const table = JSON.parse(
  readFileSync(new URL('../../../server/content/furnishings.json', import.meta.url)),
);
const W = 1200;
const boxes = table.map(({ picture: file, configs: { left, top, width, height } }) => ({
  name: file.replace('.svg', ''),
  at: [left * W, top * W, width * W, height * W],
}));

const room = () => [
  layer(myRoom.background(), 0, 0, W, 2048),
  layer(myRoom.girl(), 0.62 * W, 0.34 * W, 0.2 * W, (0.2 * W * 325) / 220),
  boxes.map(({ name, at }) => layer(furnishings[name](), ...at)),
];

export const page = () => picture(W, 2048, room());
export const areas = () =>
  picture(W, 2048, [room(), boxes.map(({ name, at }) => touch(name, ...at))]);
