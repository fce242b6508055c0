/*
 * Composes four indoor scenes that fill the whole sheet, painted from back to front. Positions
 * across are measured from the middle, x = width / 2, so the main motif stays centred at any
 * width, while heights are fixed numbers for a sheet 600 high. Larger motifs are first drawn
 * around their own origin and then put in position with place().
 */
import { mix } from '../palettes';
import { backdrop, circle, line, path, place, repeat, ridge, shape, type Scene } from '../sheet';
import { dark, WOOD } from './tones';

/** A workbench with what grows on it: a zither, paper, a brush and a pot. */
export const workbench: Scene = (sheet) => {
  const { palette, width, height } = sheet;
  const { accent, near, light } = palette;
  const x = width / 2;
  // The strings draw together to the right: they are 9 apart at the left end, from -38 to 16, and
  // 7 apart at the right, from -30 to 12.
  const strings = repeat(7, (index) =>
    line(`M-236 ${-38 + index * 9}L236 ${-30 + index * 7}`, '#f4e3bd', 2),
  );
  const zither =
    path(
      'M-270 -58C-180 -74 150 -70 262 -46C280 -20 280 14 262 36C150 54 -180 58 -270 42C-286 10 -286 -26 -270 -58Z',
      dark('#7a3f26', 0.2),
    ) +
    strings +
    repeat(9, (index) => circle(-180 + index * 44, -48, 4, light)) +
    path('M-236 -50h10v90h-10zM226 -44h10v76h-10z', '#e2c48f');
  const pot =
    path('M-60 -96C-104 -60 -92 0 -46 8H46C92 0 104 -60 60 -96Z', mix(accent, '#7a4a35', 0.3)) +
    shape('ellipse', { cy: -96, rx: 60, ry: 15, fill: dark(accent, 0.55) }) +
    line('M-84 -54Q0 -36 84 -54', light, 5, { opacity: 0.5 });
  // The bench top begins at y = 300 and covers the lower part of the ridge; the zither comes last
  // because it lies nearest.
  return (
    backdrop(sheet) +
    circle(x + 60, 170, 120, palette.accent, { opacity: 0.25 }) +
    path(ridge(sheet, 300, 100, 4), mix(palette.far, light, 0.4)) +
    shape('rect', { y: 300, width, height: height - 300, fill: WOOD }) +
    line(`M0 372H${width}M0 452H${width}M0 536H${width}`, dark(WOOD, 0.22), 3) +
    place(x - 160, 318, 1.05, pot) +
    place(
      x + 150,
      292,
      1,
      shape('rect', { x: -96, y: -66, width: 192, height: 118, fill: '#fffaf0' }) +
        path(
          'M-70 30C-40 -30 -20 -40 0 0C14 26 34 -32 66 -36C50 4 40 34 -70 30Z',
          mix(near, '#fffaf0', 0.3),
        ) +
        circle(52, -40, 9, '#b23a2b') +
        line('M30 66L104 -96', dark(WOOD, 0.5), 9) +
        path('M22 86L24 58L38 64Z', near),
      -5,
    ) +
    place(x, 462, 1, zither, -4)
  );
};

/** Shelves in which a door of light stands ajar. */
export const library: Scene = (sheet) => {
  const { random, palette, width, height } = sheet;
  const { accent, near, far } = palette;
  const x = width / 2;
  const tones = [accent, mix(near, far, 0.4), '#d9a441', '#6f8f62', '#e9dcc0', near, '#a65a45'];
  // Here y is the upper edge of the board, and books stand on it. Shelves are 138 apart and a
  // board is 12 thick, so the tallest book, 116, fits into the gap of 126.
  const shelf = (y: number) => {
    let books = '';
    for (let at = 6; at < width;) {
      const thick = random.whole(15, 34);
      const tall = random.whole(74, 116);
      // True when the book would overlap the doorway, which has 6 units to spare on each side.
      // With x = 400 the gap is 316 to 484, so a book from 300 to 320 is left out.
      const isDoor = at + thick > x - 84 && at < x + 84;
      if (!isDoor) {
        books +=
          shape('rect', {
            x: at,
            y: y - tall,
            width: thick - 2,
            height: tall,
            rx: 2,
            fill: random.pick(tones),
          }) + line(`M${at + 4} ${y - tall + 16}h${thick - 10}`, '#fff4dc', 2.5, { opacity: 0.6 });
      }
      // Moves on even where no book was drawn; otherwise the loop would stay at the door until a
      // draw happened to fit, or for ever.
      at += thick;
    }
    return books + shape('rect', { y, width, height: 12, fill: dark(WOOD, 0.3) });
  };
  const glow = sheet.gradient(
    [
      [0, '#fff0b8', 0.9],
      [1, '#fff0b8', 0],
    ],
    'round',
  );
  // The glow lies over the books but under the doorway, so it lights the shelves around it. The
  // door leaf follows the bright opening and covers its left part, and the cat-sized shape in
  // front comes last.
  return (
    shape('rect', { width, height, fill: dark(WOOD, 0.58) }) +
    repeat(4, (row) => shelf(130 + row * 138)) +
    circle(x, 380, 330, glow) +
    path(`M${x - 78} 560V244Q${x - 78} 166 ${x} 166Q${x + 78} 166 ${x + 78} 244V560Z`, '#fff6d6') +
    path(`M${x - 78} 560V420Q${x - 20} 380 ${x + 78} 430V560Z`, '#a7cf9c') +
    circle(x + 26, 262, 26, '#f6b04e') +
    path(`M${x - 78} 560V244Q${x - 78} 166 ${x} 166L${x - 34} 204V596Z`, dark(WOOD, 0.15)) +
    circle(x - 46, 400, 6, '#f3d48a') +
    path(`M${x - 78} 560H${x + 78}L${x + 170} 600H${x - 170}Z`, '#fff0b8', { opacity: 0.6 }) +
    place(
      x + 46,
      546,
      0.9,
      path('M-30 0q-8 -52 14 -62l-2 -24l16 14l16 -12l4 26q14 26 2 58Z', near) +
        line('M20 -4q34 4 30 -36', near, 9),
    )
  );
};

/** The curtain opens on a drawing that has begun to fly. */
export const stage: Scene = (sheet) => {
  const { palette, width, height } = sheet;
  const { near } = palette;
  const x = width / 2;
  const red = '#b53a30';
  const curtain = (side: 1 | -1) =>
    repeat(7, (fold) => {
      // Side is -1 for the left curtain and 1 for the right. At width 800 the right one starts at
      // 810, just outside the picture, and its last fold is at 630. Folds are 34 wide at the top
      // but only 30 apart, so no gap shows there.
      const at = x + side * (width / 2 + 10 - fold * 30);
      // Grows towards the middle, so the inner folds swing back further at the bottom.
      const wave = fold * 5;
      return path(
        `M${at} 0h${-side * 34}C${at - side * 34} 260 ${at + side * wave} 420 ${at + side * (wave + 8)} 540H${at + side * 24}Z`,
        mix(red, fold % 2 ? '#5f1518' : '#e0644c', 0.28),
      );
    });
  const bird =
    path('M-110 10L-10 -26L120 -96L40 6L118 40L10 34L-46 72L-34 26Z', '#fffdf4') +
    path('M-10 -26L40 6L10 34L-34 26Z', '#d8e3e6') +
    path('M40 6L118 40L10 34Z', '#b9cdd3');
  const clouds = [
    [-150, 330, 1],
    [130, 380, 1.3],
    [10, 440, 1.1],
  ] as const;
  // The curtains hang down to 540 and the floor, painted later, starts at 536, which hides their
  // hems. The valance is one path whose eight arcs run from right to left; at width 800 the first
  // goes from 800 to 700 and dips towards 104.
  return (
    shape('rect', {
      width,
      height,
      fill: sheet.gradient([
        [0, '#7fb6cc'],
        [1, '#fbe3b4'],
      ]),
    }) +
    circle(x + 20, 250, 128, '#fff3c9') +
    clouds
      .map(([dx, y, size]) =>
        place(
          x + dx,
          y,
          size,
          path('M-90 30q-30 -42 18 -48q16 -44 62 -20q50 -18 56 26q44 8 20 42Z', '#ffffff', {
            opacity: 0.85,
          }),
        ),
      )
      .join('') +
    place(x, 250, 1.35, bird) +
    line(`M${x - 120} 300q-60 40 -30 80t-40 90`, '#fffdf4', 3, { 'stroke-dasharray': '2 12' }) +
    curtain(-1) +
    curtain(1) +
    path(
      `M0 0H${width}V54${repeat(8, (index) => `Q${width - ((index + 0.5) * width) / 8} 104 ${width - ((index + 1) * width) / 8} 54`)}Z`,
      dark(red, 0.2),
    ) +
    shape('rect', { y: 536, width, height: 64, fill: dark(WOOD, 0.3) }) +
    shape('rect', { y: 536, width, height: 8, fill: mix(WOOD, near, 0.1) })
  );
};

/** A sealed envelope from which a tune rises. */
export const envelope: Scene = (sheet) => {
  const { palette, width } = sheet;
  const { accent } = palette;
  const x = width / 2;
  // Both heads and the stem are drawn around 0 and scaled together, so size also changes the
  // thickness of the lines.
  const note = (dx: number, y: number, size: number, fill: string) =>
    place(
      x + dx,
      y,
      size,
      line('M-14 0V-62L26 -72V-10', fill, 6) +
        shape('ellipse', { cx: -24, cy: 2, rx: 13, ry: 9, fill }) +
        shape('ellipse', { cx: 16, cy: -8, rx: 13, ry: 9, fill }),
    );
  // The shadow comes first and sits slightly lower than the paper. The flap is painted over the
  // two lower folds, and the seal over the flap's tip.
  const letter =
    shape('rect', {
      x: -190,
      y: -110,
      width: 390,
      height: 260,
      rx: 12,
      fill: '#3a2a1a',
      opacity: 0.14,
    }) +
    shape('rect', { x: -196, y: -124, width: 392, height: 262, rx: 12, fill: '#fffaf0' }) +
    line('M-190 132L-30 10M190 132L30 10', '#d7c6a6', 4) +
    path('M-192 -118Q0 96 192 -118Z', '#f3e6cc') +
    line('M-192 -118Q0 96 192 -118', '#d7c6a6', 4) +
    circle(0, 4, 42, '#a8402f') +
    circle(0, 4, 33, 'none', { stroke: '#c9614d', 'stroke-width': 3 }) +
    line('M-7 20V-10L13 -15V14', '#ffeccd', 4) +
    circle(-11, 20, 6, '#ffeccd') +
    circle(9, 15, 6, '#ffeccd');
  // Fixed arithmetic scatters the petals, so the pattern is the same in each picture. They are 66
  // apart across, while the remainder mixes the heights: 90, 227, 364, 501, then 208. It also
  // keeps them between 90 and 519.
  const petals = repeat(11, (index) =>
    place(
      x - 330 + index * 66,
      90 + ((index * 137) % 430),
      0.7 + (index % 3) * 0.25,
      path('M0 -16C16 -10 14 10 0 18C-14 10 -16 -10 0 -16Z', accent, { opacity: 0.35 }),
      index * 41,
    ),
  );
  return (
    backdrop(sheet) +
    petals +
    place(x, 362, 1, letter, -7) +
    note(-96, 176, 0.9, mix(accent, '#5d755b', 0.6)) +
    note(20, 128, 1.25, accent) +
    note(130, 188, 0.8, '#5d755b')
  );
};
