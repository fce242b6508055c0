import { serif } from '../lettering';
import { dayPalettes, mix } from '../palettes';
import { lighthouse } from '../scenes/water';
import { lotus } from '../scenes/plants';
import { mountains } from '../scenes/landscapes';
import { circle, line, path, place, repeat, shape, type Scene, type Sheet } from '../sheet';
import { printed } from './house';
import type { Good } from './types';

const fronts: readonly Scene[] = [lotus, mountains, lighthouse];

/** A record's sleeve with its disc coming out at the top. */
export const sleeve = (sheet: Sheet, side: number, front: Scene) =>
  circle(0, -side * 0.62, side * 0.47, '#1d1c1e') +
  circle(0, -side * 0.62, side * 0.34, 'none', { stroke: '#3b393d', 'stroke-width': 3 }) +
  circle(0, -side * 0.62, side * 0.42, 'none', { stroke: '#3b393d', 'stroke-width': 2 }) +
  printed(sheet, front, side, side) +
  path(`M${-side / 2} ${-side}h${side * 0.09}v${side}h${-side * 0.09}Z`, '#ffffff', {
    opacity: 0.2,
  });

/** An album's front. It is drawn once, as it shows at several places. */
export function drawnOnce(sheet: Sheet, draw: Scene): Scene {
  const drawing = sheet.reuse(
    draw({
      ...sheet,
      width: 600,
      height: 600,
      across: (part) => (sheet.quiet === 'left' ? part : 1 - part) * 600,
    }),
  );
  return () => drawing;
}

/** The surprise: a record in paper, tied up and sealed. */
export function wrapped(side: number, paper: string, seal: string) {
  const half = side / 2;
  return (
    shape('rect', { x: -half, y: -side, width: side, height: side, rx: 3, fill: paper }) +
    path(`M${-half} ${-side}H${half}L${half * 0.2} ${-side * 0.72}Z`, mix(paper, '#ffffff', 0.3)) +
    line(`M0 ${-side}V0M${-half} ${-side * 0.5}H${half}`, mix(paper, '#5a3a20', 0.55), 4) +
    circle(0, -side * 0.5, side * 0.17, seal) +
    shape(
      'text',
      {
        x: 0,
        y: -side * 0.5 + side * 0.085,
        'font-size': side * 0.25,
        'font-weight': 700,
        'text-anchor': 'middle',
        'font-family': serif,
        fill: '#fff6e6',
      },
      '?',
    )
  );
}

/** An open box of handmade paper: one record to be seen, one under wraps. */
export const surprise: Good = (sheet) => {
  const { palette } = sheet;
  const board = mix(palette.accent, palette.near, 0.16);
  const dark = mix(board, '#000000', 0.45);
  const paper = '#cfae82';
  const front = fronts[sheet.random.whole(0, fronts.length - 1)]!;
  const glow = sheet.gradient(
    [
      [0, '#fff3cf', 0.85],
      [1, '#fff3cf', 0],
    ],
    'round',
  );
  const spark = (x: number, y: number, size: number) =>
    place(x, y, size, path('M0 -14Q2 -2 14 0Q2 2 0 14Q-2 2 -14 0Q-2 -2 0 -14Z', '#ffe7a3'));
  return (
    shape('ellipse', { cx: 0, cy: -180, rx: 240, ry: 200, fill: glow }) +
    path('M-142 -128L-176 -176H134L152 -128Z', mix(board, '#ffffff', 0.22)) +
    path('M-142 -128H152V-40H-142Z', dark) +
    place(60, -92, 1, wrapped(172, paper, '#b23a2b'), 9) +
    place(-56, -78, 1, sleeve(sheet, 178, front), -7) +
    path('M-152 -132H152L144 0H-144Z', board) +
    path('M-152 -132H152L151 -116H-151Z', mix(board, '#ffffff', 0.25)) +
    path('M96 -132H152L144 0H92Z', '#000000', { opacity: 0.1 }) +
    shape('rect', { x: -146.5, y: -84, width: 293, height: 40, fill: palette.light }) +
    circle(0, -64, 33, palette.light) +
    circle(0, -64, 27, 'none', { stroke: board, 'stroke-width': 2.5 }) +
    path('M0 -84c15 10 17 27 0 41c-17 -14 -15 -31 0 -41Z', '#6fae58') +
    line('M0 -78V-40', '#f1f8e8', 2) +
    repeat(2, (index) =>
      line(`M${-128 + index * 172} -64h84`, mix(palette.light, board, 0.45), 2.5),
    ) +
    spark(-176, -262, 1.3) +
    spark(176, -286, 1) +
    spark(34, -322, 0.8) +
    spark(200, -190, 0.6)
  );
};

/** The albums that may be in the box, fanned out behind it. */
export const albumsAround: Scene = (sheet) => {
  const x = sheet.width / 2;
  const shown = [lotus, mountains, lighthouse].map((draw, index) =>
    drawnOnce({ ...sheet, palette: dayPalettes[1 + index * 3]! }, draw),
  );
  return [3, 2, 1]
    .flatMap((step) => [-step, step])
    .map((step) => {
      const distance = Math.abs(step);
      const front = shown[(step + 3) % 3]!;
      const side = 250 - distance * 18;
      return place(
        x + step * 172 - Math.sign(step) * 8,
        440 - distance * 14,
        1,
        step === 2 ? wrapped(side, '#cfae82', '#b23a2b') : sleeve(sheet, side, front),
        step * 6,
      );
    })
    .join('');
};
