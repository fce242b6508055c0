import { mix, type Palette } from '../palettes';
import { mountains, moonOverWater } from '../scenes/landscapes';
import { bamboo, blossom, lotus } from '../scenes/plants';
import { lighthouse, waves } from '../scenes/water';
import { circle, line, path, place, shape, type Scene, type Sheet } from '../sheet';
import { albumsAround, surprise } from './blindBox';
import { bag, card, fan, notebook, teacup } from './everyday';
import { albumBox, incense, lantern, postcards, print, printed, scoreBook, teaTin } from './house';
import {
  flutes,
  guqin,
  headphones,
  kalimba,
  musicBox,
  ocarina,
  record,
  speaker,
  turntable,
} from './listening';
import { figure } from './tolvane';
import type { Good } from './types';

/** Drawings by the products' ids. */
const goods: Record<number, Good> = {
  1: figure,
  2: card,
  3: surprise,
  11: record,
  12: notebook,
  13: musicBox,
  14: teacup,
  15: teaTin,
  16: turntable,
  17: guqin,
  18: flutes,
  19: print(lighthouse),
  20: albumBox,
  21: headphones,
  22: speaker,
  23: fan,
  24: bag,
  25: card,
  26: kalimba,
  27: ocarina,
  28: incense,
  29: lantern,
  30: postcards([blossom, lotus, bamboo]),
  31: scoreBook,
};
const known = Object.values(goods);

const goodOf = (number: number) => goods[number] ?? known[number % known.length]!;

function wallOf({ palette, gradient }: Sheet) {
  return gradient([
    [0, mix(palette.sky[0], palette.far, 0.25)],
    [1, mix(palette.sky[1], palette.far, 0.15)],
  ]);
}

const shadow = ({ near }: Palette, x: number, y: number, width: number) =>
  shape('ellipse', { cx: x, cy: y, rx: width, ry: width * 0.115, fill: near, opacity: 0.28 });

/** The goods alone, on a stand. */
const shown =
  (good: Good, around: Scene = () => ''): Scene =>
  (sheet) => {
    const { palette, width, height } = sheet;
    const x = width / 2;
    const isWide = width > 1.5 * height;
    return (
      shape('rect', { width, height, fill: wallOf(sheet) }) +
      circle(x, 280, 222, palette.light, { opacity: 0.28 }) +
      (isWide ? around(sheet) : '') +
      shape('ellipse', {
        cx: x,
        cy: 486,
        rx: 232,
        ry: 40,
        fill: mix(palette.light, palette.far, 0.25),
      }) +
      path(
        `M${x - 232} 486V${height}H${x + 232}V486A232 40 0 0 1 ${x - 232} 486Z`,
        mix(palette.light, palette.far, 0.5),
      ) +
      shadow(palette, x, 484, 165) +
      place(x, 484, isWide ? 1.42 : 1.22, good(sheet))
    );
  };

const views: readonly Scene[] = [mountains, moonOverWater, waves];

/** The goods at home, on a table at the window. */
const atHome =
  (good: Good, number: number): Scene =>
  (sheet) => {
    const { palette, width, height } = sheet;
    const wood = mix('#b98a5a', palette.far, 0.3);
    const glass = { x: width * 0.3, wide: width * 0.42, high: 330 };
    const frame = mix(palette.light, palette.far, 0.12);
    const vase = { x: width * 0.12, y: 500 };
    return (
      shape('rect', {
        width,
        height,
        fill: mix(palette.sky[0], palette.far, 0.16),
      }) +
      shape('rect', {
        x: glass.x - glass.wide / 2 - 14,
        y: 46,
        width: glass.wide + 28,
        height: glass.high + 28,
        rx: 6,
        fill: frame,
      }) +
      place(
        glass.x,
        60 + glass.high,
        1,
        printed(sheet, views[number % 3]!, glass.wide, glass.high),
      ) +
      line(`M${glass.x} 60V${60 + glass.high}`, frame, 9) +
      path(
        `M${glass.x + glass.wide * 0.62} 0L${width} 60V${height}H${width * 0.62}Z`,
        palette.light,
        { opacity: 0.16 },
      ) +
      path(`M0 470H${width}V${height}H0Z`, wood) +
      path(`M0 470H${width}V482H0Z`, mix(wood, '#ffffff', 0.3)) +
      line(
        `M${width * 0.1} 540H${width * 0.5}M${width * 0.4} 572H${width * 0.9}`,
        mix(wood, '#5a3a20', 0.3),
        3,
        { opacity: 0.4 },
      ) +
      shadow(palette, vase.x, vase.y + 10, 46) +
      line(
        `M${vase.x} ${vase.y - 80}C${vase.x - 6} ${vase.y - 170} ${vase.x + 30} ${vase.y - 210} ${vase.x + 46} ${vase.y - 262}M${vase.x + 8} ${vase.y - 160}L${vase.x - 28} ${vase.y - 214}`,
        mix('#4b5b39', palette.near, 0.3),
        6,
      ) +
      [
        [46, -262],
        [28, -216],
        [-28, -214],
        [18, -178],
        [-8, -184],
      ]
        .map(([x = 0, y = 0]) => circle(vase.x + x, vase.y + y, 13, palette.accent))
        .join('') +
      path(
        `M${vase.x - 14} ${vase.y - 92}H${vase.x + 14}L${vase.x + 34} ${vase.y - 30}Q${vase.x + 34} ${vase.y + 8} ${vase.x} ${vase.y + 8}Q${vase.x - 34} ${vase.y + 8} ${vase.x - 34} ${vase.y - 30}Z`,
        palette.light,
      ) +
      shadow(palette, width * 0.68, 530, 150) +
      place(width * 0.68, 530, 1.08, good(sheet))
    );
  };

/** The goods from close by. */
const near =
  (good: Good): Scene =>
  (sheet) => {
    const { palette, width, height } = sheet;
    return (
      shape('rect', { width, height, fill: wallOf(sheet) }) +
      circle(width * 0.2, 130, 280, palette.light, { opacity: 0.32 }) +
      place(width * 0.56, 700, 2.35, good(sheet), -7) +
      path(`M0 0H${width * 0.34}L0 ${height * 0.8}Z`, palette.light, { opacity: 0.14 })
    );
  };

/** The goods as they arrive: in front of their box, with a card. */
const packed =
  (good: Good): Scene =>
  (sheet) => {
    const { palette, width, height } = sheet;
    const board = mix('#c9a477', palette.far, 0.22);
    const x = width * 0.34;
    return (
      shape('rect', { width, height, fill: mix(palette.light, palette.far, 0.3) }) +
      path(`M0 430H${width}V${height}H0Z`, mix(palette.light, palette.far, 0.5)) +
      shadow(palette, x, 520, 220) +
      path(
        `M${x - 170} 210L${x - 130} 176H${x + 196}L${x + 160} 210Z`,
        mix(board, '#ffffff', 0.3),
      ) +
      path(`M${x + 160} 210L${x + 196} 176V486L${x + 160} 520Z`, mix(board, '#000000', 0.22)) +
      shape('rect', { x: x - 170, y: 210, width: 330, height: 310, fill: board }) +
      shape('rect', { x: x - 34, y: 210, width: 30, height: 310, fill: palette.accent }) +
      shape('rect', { x: x - 170, y: 330, width: 330, height: 26, fill: palette.accent }) +
      circle(x - 19, 343, 32, palette.light) +
      path(`M${x - 19} 322c16 10 18 28 0 42c-18 -14 -16 -32 0 -42Z`, '#6fae58') +
      shadow(palette, width * 0.68, 552, 130) +
      place(width * 0.68, 552, 0.98, good(sheet))
    );
  };

/** The goods without a background, for pages that have their own. */
const alone =
  (good: Good): Scene =>
  (sheet) => {
    const x = sheet.width / 2;
    return shadow(sheet.palette, x, 548, 180) + place(x, 548, 1.3, good(sheet));
  };

/**
 * One of a product's pictures: alone, at home, from close by, as it arrives, or without a
 * background.
 */
export function goodScene(number: number, view: number): Scene {
  const good = goodOf(number);
  return [
    shown(good, number === 3 ? albumsAround : undefined),
    atHome(good, number),
    near(good),
    packed(good),
    alone(good),
  ][view % 5]!;
}
