/*
 * Draws ten pictures, each as one string of drawing markup made for a given sheet. Later pieces of
 * a string paint over earlier ones, so the order of the terms is what puts a figure on its shadow
 * or inside a box. Horizontal places mostly follow the sheet's width, while heights are mostly
 * fixed numbers that have to agree with each other. The exported function picks from the fixed
 * list by remainder, so step 12 gives the third scene; a step has to be a whole number from 0 up.
 */
import { tolvane, tolvaneModel, tolvaneSketch } from '../goods/tolvane';
import { teacup } from '../goods/everyday';
import { mix } from '../palettes';
import { circle, line, path, place, repeat, shape, stars, type Scene } from '../sheet';
import { lampLight, room, under } from './rooms';

const WOOD = '#b98f62';
const PAPER = '#fbf7ec';
const PENCIL = '#4d5a52';

/**
 * Everything on the paper goes into one place call, so sketch, lines and notes tilt together by
 * the final -4. The dark rectangle has the paper's size but lies 10 right and 12 down, which
 * leaves only a rim of shadow showing.
 */
const firstDrawing: Scene = (sheet) => {
  const { width, height } = sheet;
  const x = width * 0.46;
  return (
    shape('rect', { width, height, fill: mix(WOOD, '#ffffff', 0.12) }) +
    line(`M0 120H${width}M0 318H${width}M0 512H${width}`, mix(WOOD, '#3a2a1a', 0.25), 3) +
    place(
      x,
      300,
      1,
      shape('rect', { x: -226, y: -238, width: 460, height: 490, fill: '#3a2a1a', opacity: 0.18 }) +
        shape('rect', { x: -236, y: -250, width: 460, height: 490, fill: PAPER }) +
        place(-40, 182, 1.18, tolvaneSketch(PENCIL)) +
        line('M108 -196V186M98 -196h20M98 186h20', '#b8432f', 2.5) +
        line(
          'M-214 210H-150M-214 196H-120M132 -120h62M132 -104h48M132 40h62M132 56h40',
          PENCIL,
          3,
        ) +
        path('M150 -40c16 10 18 30 0 44c-18 -14 -16 -34 0 -44Z', '#8fbf77'),
      -4,
    ) +
    place(
      width * 0.86,
      330,
      1,
      path('M-9 -190H9V120L0 150L-9 120Z', '#d9a441') +
        path('M-9 120H9L0 150Z', '#f3e3c8') +
        path('M-9 -190H9V-214H-9Z', '#b8432f'),
      24,
    )
  );
};

const models: Scene = (sheet) => {
  const { width } = sheet;
  const clays = [
    ['#e9dfce', '#b5a78e'],
    ['#d9b48c', '#9c7049'],
    ['#cfd4cc', '#8f9a90'],
  ] as const;
  return (
    room(sheet, '#dfe5da', mix(WOOD, '#ffffff', 0.15)) +
    clays
      .map(([light, dark], index) => {
        // The three figures stand at 0.2, 0.5 and 0.8 of the width; a fourth pair of clays would
        // land at 1.1, past the right edge.
        const x = width * (0.2 + index * 0.3);
        // Grows with the index: 0.78, 0.96, 1.14. The shadow takes the same factor and so keeps
        // fitting its figure.
        const size = 0.78 + index * 0.18;
        return under(x, 500, 100 * size) + place(x, 500, size, tolvaneModel(sheet, light, dark));
      })
      .join('')
  );
};

const board: Scene = (sheet) => {
  const { width, height } = sheet;
  const x = width * 0.42;
  const gold = '#e3bd70';
  // Left and top count from the board's origin, not the sheet's, because the chips go into the
  // same place call as the board and turn with it.
  const chip = (left: number, top: number, wide: number, high: number) =>
    shape('rect', { x: left, y: top, width: wide, height: high, rx: 5, fill: '#1f2723' });
  // The gold dots are strokes of no length (h0), which SVG paints only with round or square line
  // ends. Nine of them, 37 apart, run from -152 to 144 in each of two rows.
  return (
    shape('rect', { width, height, fill: '#2f3d3a' }) +
    line(
      repeat(12, (index) => `M${(index * width) / 11} 0V${height}`) +
        repeat(8, (index) => `M0 ${(index * height) / 7}H${width}`),
      '#3c4d49',
      2,
    ) +
    place(
      x,
      300,
      1,
      shape('rect', { x: -190, y: -196, width: 392, height: 404, rx: 24, fill: '#141b19' }) +
        shape('rect', { x: -200, y: -208, width: 392, height: 404, rx: 24, fill: '#2f7048' }) +
        line(
          'M-50 -30H-120L-160 -70V-150M-50 -6H-170M-50 18H-110L-150 58V150M46 -30H110L150 -70V-120M46 -6H166M46 18H100L140 58V110M-20 -66V-130L-50 -160M0 -66V-170M20 -66V-130L60 -166M-20 56V130M4 56V166M26 56V120L60 150',
          '#86c694',
          4,
        ) +
        chip(-56, -70, 108, 130) +
        path('M-2 -34c18 12 20 36 0 52c-20 -16 -18 -40 0 -52Z', '#8fcb6f') +
        circle(-140, 138, 34, '#1f2723') +
        circle(-140, 138, 22, 'none', { stroke: gold, 'stroke-width': 4 }) +
        chip(66, 128, 74, 26) +
        shape('rect', { x: 108, y: -160, width: 44, height: 30, fill: '#d9dcd6' }) +
        line(
          repeat(9, (index) => `M${-152 + index * 37} -190h0M${-152 + index * 37} 178h0`),
          gold,
          14,
        ),
      -6,
    ) +
    place(
      width * 0.83,
      250,
      1,
      path('M-15 -230H15L19 40H-19Z', '#d8783f') +
        path('M-12 40H12L5 110H-5Z', '#c9ced0') +
        path('M-5 110H5L0 160Z', '#f0f2f2'),
      42,
    )
  );
};

const listening: Scene = (sheet) => {
  const { width, height } = sheet;
  const wedge = width / 9;
  const x = width * 0.34;
  // The triangles fill four rows of 112, and the surface below them begins at 448, which is 4 *
  // 112; change one and the other has to follow. Row plus index, odd or even, sets the shade, so
  // neighbours differ across and down. The four arcs fade from 0.8 to 0.29.
  return (
    shape('rect', { width, height, fill: '#45505a' }) +
    repeat(4, (row) =>
      repeat(9, (index) =>
        path(
          `M${index * wedge} ${(row + 1) * 112}L${(index + 0.5) * wedge} ${row * 112}L${(index + 1) * wedge} ${(row + 1) * 112}Z`,
          (row + index) % 2 ? '#525f6a' : '#394349',
        ),
      ),
    ) +
    path(`M0 448H${width}V${height}H0Z`, '#2b3238') +
    lampLight(sheet, x, 320, 290) +
    repeat(4, (index) =>
      line(
        `M${x + 96 + index * 44} ${372 - index * 34}q${30 + index * 8} ${44 + index * 30} 0 ${84 + index * 62}`,
        '#cfe8bf',
        6,
        { opacity: 0.8 - index * 0.17 },
      ),
    ) +
    under(x, 530, 110) +
    place(x, 530, 1.06, tolvane(sheet)) +
    line(`M${width * 0.8} 560V330`, '#c9ced0', 9) +
    place(
      width * 0.8,
      330,
      1,
      shape('rect', { x: -112, y: -34, width: 128, height: 58, rx: 29, fill: '#dfe3e4' }) +
        line('M-84 -30V20M-64 -33V23M-44 -33V23', '#8c979d', 5),
      6,
    )
  );
};

/**
 * Each triple runs from light to dark and goes whole to tolvane as its cap. Five entries fill the
 * row; a sixth would stand at 1.085 of the width, outside the sheet.
 */
const greens = [
  ['#dcebb0', '#b5cf6b', '#84a040'],
  ['#b3d49f', '#85bf6a', '#5c9650'],
  ['#a9d8c4', '#5faf92', '#357f67'],
  ['#f3c9a0', '#df8f57', '#a95d30'],
  ['#f0b9bd', '#d77e8a', '#a34f5e'],
] as const;

const colours: Scene = (sheet) =>
  room(sheet, '#f1e8d8', '#d9c3a0') +
  greens
    .map((cap, index) => {
      const x = sheet.width * (0.11 + index * 0.195);
      const y = index % 2 ? 470 : 540;
      // Keeps y beside the finished string for the sort below, which puts the back row at 470
      // first so that the front row overlaps it. Equal heights keep their order, which gives the
      // indexes 1, 3, 0, 2, 4.
      return { y, drawing: under(x, y, 70) + place(x, y, 0.74, tolvane(sheet, { cap })) };
    })
    .sort((a, b) => a.y - b.y)
    .map(({ drawing }) => drawing)
    .join('');

/** What is inside, part above part. */
const parts: Scene = (sheet) => {
  const { width, height } = sheet;
  const x = width / 2;
  // Side is multiplied into each horizontal distance, so -1 mirrors to the left what 1 draws on
  // the right. On a sheet 1000 wide, side 1 puts the dot at 596 and the end of its line at 820.
  const note = (y: number, side: 1 | -1) =>
    line(`M${x + side * 96} ${y}H${x + side * width * 0.32}`, '#8fb6a6', 2.5) +
    circle(x + side * 96, y, 6, '#cfe8bf') +
    line(
      `M${x + side * width * 0.32} ${y - 12}h${side * 74}M${x + side * width * 0.32} ${y + 8}h${side * 48}`,
      '#8fb6a6',
      5,
    );
  // The heights given to note are matched by hand to the parts: 267 is the middle of the bar that
  // starts at 256 and is 22 high, and 512 is the centre of the circle. A part that moves needs its
  // note moved too.
  return (
    shape('rect', { width, height, fill: '#20443d' }) +
    line(
      repeat(16, (index) => `M${(index * width) / 15} 0V${height}`) +
        repeat(11, (index) => `M0 ${index * 60}H${width}`),
      '#2b544c',
      2,
    ) +
    line(`M${x} 60V560`, '#cfe8bf', 2.5, { 'stroke-dasharray': '9 9' }) +
    place(
      x,
      210,
      0.62,
      path(
        'M-186 0c-4-104 86-172 186-172s190 68 186 172c-1 18-24 26-44 18-18 16-46 20-66 8-22 14-54 14-76 2-22 12-54 12-76-2-20 12-48 8-66-8-20 8-43 0-44-18',
        '#85bf6a',
      ) +
        line(
          'M0 -168V20M0 -168C-70 -130 -120 -60 -140 4M0 -168C70 -130 120 -60 140 4',
          '#dff0d3',
          4,
        ),
    ) +
    shape('rect', { x: x - 62, y: 256, width: 124, height: 22, rx: 5, fill: '#3d8a5a' }) +
    shape('rect', { x: x - 22, y: 246, width: 44, height: 14, rx: 2, fill: '#14211d' }) +
    shape('rect', { x: x - 44, y: 306, width: 88, height: 46, rx: 8, fill: '#e0b95f' }) +
    path(`M${x - 30} 380H${x + 30}L${x + 62} 424H${x - 62}Z`, '#c9ced0') +
    shape('ellipse', { cx: x, cy: 424, rx: 62, ry: 13, fill: '#31383b' }) +
    path(
      `M${x - 76} 456H${x + 76}C${x + 92} 510 ${x + 62} 566 ${x} 566C${x - 62} 566 ${x - 92} 510 ${x - 76} 456Z`,
      PAPER,
    ) +
    circle(x, 512, 24, '#33291f', { stroke: '#8c6949', 'stroke-width': 6 }) +
    note(150, 1) +
    note(267, -1) +
    note(330, 1) +
    note(404, -1) +
    note(512, 1)
  );
};

const children: Scene = (sheet) => {
  const { width } = sheet;
  // The drawing uses coordinates around the middle of the paper, which reaches from -76 to 76
  // across and -60 to 62 down; strokes have to stay inside these numbers. The pin comes last to
  // lie on top.
  const sheetOf = (x: number, y: number, turn: number, drawing: string) =>
    place(
      x,
      y,
      1,
      shape('rect', { x: -76, y: -60, width: 152, height: 122, fill: '#ffffff' }) +
        drawing +
        circle(0, -52, 6, '#d8783f'),
      turn,
    );
  const crayon = (d: string, colour: string) => line(d, colour, 7);
  // The table starts at 450 here, not at room's usual 430. The four pencils turn by 19 more each
  // time: -24, -5, 14, 33.
  return (
    room(sheet, '#f6e3c4', '#c99d6b', 450) +
    sheetOf(
      width * 0.17,
      130,
      -6,
      crayon('M-44 -6C-40 -44 40 -44 44 -6Z', '#6fae58') +
        crayon('M-26 -4V40H26V-4', '#8c6949') +
        crayon('M-9 12v2M9 12v2M-6 24q6 6 12 0', '#33291f'),
    ) +
    sheetOf(
      width * 0.42,
      108,
      4,
      crayon('M-50 34q24 -40 50 0t50 0', '#4a86a8') +
        crayon('M30 -24h1', '#e0793c') +
        crayon('M-40 -16l12 -14l12 14M-34 -16v24h14v-24', '#b8432f'),
    ) +
    sheetOf(
      width * 0.67,
      138,
      -3,
      crayon('M-34 30V-20L10 -30V20', '#5a4a8a') +
        crayon('M-42 30h6M2 20h6', '#5a4a8a') +
        crayon('M40 -20v40M28 0h24', '#e0a03c'),
    ) +
    under(width * 0.52, 540, 120) +
    place(width * 0.52, 540, 1.1, tolvane(sheet)) +
    ['#e0793c', '#4a86a8', '#6fae58', '#d77e8a']
      .map((colour, index) =>
        place(
          width * (0.14 + index * 0.06),
          520 + (index % 2) * 30,
          1,
          path('M-42 -8H34L50 0L34 8H-42Z', colour),
          -24 + index * 19,
        ),
      )
      .join('') +
    under(width * 0.84, 545, 60) +
    place(width * 0.84, 545, 0.56, teacup(sheet))
  );
};

const night: Scene = (sheet) => {
  const { width, height } = sheet;
  const x = width * 0.6;
  // The stars get a copy of the sheet with a smaller width, and the real sheet stays as it is. The
  // moon is a crescent because a second circle in the window's colour covers part of the first, so
  // both have to change together. The lamp light follows the table in order to brighten it.
  return (
    shape('rect', { width, height, fill: '#1b2740' }) +
    shape('rect', { x: 56, y: 50, width: width * 0.3, height: 300, rx: 8, fill: '#2b3d60' }) +
    stars({ ...sheet, width: width * 0.3 + 40 }, 26, 300) +
    circle(width * 0.24, 140, 36, '#fdf1d6') +
    circle(width * 0.24 + 15, 130, 31, '#2b3d60') +
    line(`M${56 + width * 0.15} 50V350`, '#1b2740', 8) +
    path(`M0 470H${width}V${height}H0Z`, '#4a3a3a') +
    lampLight(sheet, x, 330, 330) +
    under(x, 540, 120) +
    place(x, 540, 1.16, tolvane(sheet, { face: 'asleep' })) +
    path(
      `M0 ${height}V520C${width * 0.1} 470 ${width * 0.24} 480 ${width * 0.36} 530L${width * 0.42} ${height}Z`,
      '#8296b8',
    ) +
    line(`M${width * 0.08} 520q60 20 40 76M${width * 0.2} 506q50 30 36 90`, '#6b7fa3', 5)
  );
};

const packing: Scene = (sheet) => {
  const { width } = sheet;
  const x = width * 0.5;
  const card = '#cfae82';
  // The order puts the figure into the box: flaps and dark inside first, then figure and leaves,
  // then the front, which hides what reaches below 406. The inside goes down to 420, so the two
  // overlap by 14 and no gap opens. The leaves are evenly spaced; changing heights and turns make
  // them look scattered.
  return (
    room(sheet, '#e2ebdd', '#c7a87c', 410) +
    under(x, 560, 230) +
    path(`M${x - 196} 330L${x - 262} 262H${x - 40}L${x - 10} 330Z`, mix(card, '#ffffff', 0.25)) +
    path(`M${x + 196} 330L${x + 262} 262H${x + 40}L${x + 10} 330Z`, mix(card, '#ffffff', 0.32)) +
    path(`M${x - 196} 330H${x + 196}V420H${x - 196}Z`, mix(card, '#000000', 0.42)) +
    place(x, 486, 1.06, tolvane(sheet)) +
    repeat(11, (index) =>
      place(
        x - 180 + index * 36,
        398 + (index % 3) * 9,
        1.5,
        path('M0 -20c16 10 18 28 0 42c-18 -14 -16 -32 0 -42Z', index % 2 ? '#8fbf77' : '#a9d192'),
        -50 + index * 33,
      ),
    ) +
    path(`M${x - 196} 406H${x + 196}L${x + 186} 560H${x - 186}Z`, card) +
    circle(x, 484, 44, PAPER) +
    path(`M${x} 456c21 14 24 38 0 56c-24 -18 -21 -42 0 -56Z`, '#6fae58')
  );
};

const rain: Scene = (sheet) => {
  const { width, height, random } = sheet;
  const x = width * 0.64;
  // Takes its 180 random numbers, two for a drop, before the picture is put together, so another
  // count shifts any later draws from the same source. The lowest drop starts at 420 and falls 26,
  // ending at 446, just above the sill at 452.
  const drops = repeat(
    90,
    () => `M${Math.round(random.between(20, width))} ${Math.round(random.between(20, 420))}l-7 26`,
  );
  return (
    shape('rect', { width, height, fill: '#a9bfc0' }) +
    path(
      `M0 330C${width * 0.16} 210 ${width * 0.26} 240 ${width * 0.4} 300C${width * 0.56} 200 ${width * 0.76} 190 ${width} 320V480H0Z`,
      '#87a5a2',
    ) +
    path(`M0 400C${width * 0.2} 330 ${width * 0.5} 390 ${width} 350V480H0Z`, '#6b8d86') +
    line(drops, '#e6f0ee', 3, { opacity: 0.7 }) +
    line(`M${width * 0.36} 0V460M0 12H${width}`, PAPER, 18) +
    path(`M0 452H${width}V${height}H0Z`, '#e6d6b8') +
    path(`M0 452H${width}v12H0Z`, '#ffffff', { opacity: 0.6 }) +
    under(x, 540, 130) +
    place(x, 540, 1.28, tolvane(sheet)) +
    under(width * 0.22, 545, 90) +
    place(width * 0.22, 545, 0.78, teacup(sheet))
  );
};

/** From the first line on paper to the finished thing. */
const steps: readonly Scene[] = [
  firstDrawing,
  models,
  board,
  listening,
  colours,
  parts,
  children,
  night,
  packing,
  rain,
];

/** How the music partner comes into being, step by step. */
export const workshopScene = (step: number) => steps[step % steps.length]!;
