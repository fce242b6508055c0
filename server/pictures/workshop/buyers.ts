/*
 * Composes pictures that look like buyers' snapshots of a box, on a table, laid out from above,
 * beside a cat or at night. The exported function uses the remainder of the index by six to choose
 * the arrangement, then passes the whole index on, so that pictures with the same arrangement can
 * still differ in room, objects and sides. The index has to be a whole number from zero up,
 * because a negative remainder finds no arrangement and the call throws. Shadows are placed just
 * before the things that cast them.
 */
import { drawnOnce, sleeve, surprise, wrapped } from '../goods/blindBox';
import { notebook, teacup } from '../goods/everyday';
import { albumBox, lantern, printed, scoreBook } from '../goods/house';
import { guqin, headphones, kalimba, musicBox, speaker, turntable } from '../goods/listening';
import type { Good } from '../goods/types';
import { mix } from '../palettes';
import { mountains, moonOverWater } from '../scenes/landscapes';
import { bamboo, blossom, lotus } from '../scenes/plants';
import { lighthouse, waves } from '../scenes/water';
import { circle, line, path, place, repeat, shape, type Scene, type Sheet } from '../sheet';
import { lampLight, room, under } from './rooms';

/**
 * There are seven fronts and the flat arrangement takes two that are three places apart, so its
 * two pictures are always different.
 */
const fronts = [lotus, mountains, lighthouse, blossom, moonOverWater, bamboo, waves] as const;

const rooms: readonly (readonly [wall: string, table: string])[] = [
  ['#efe6d6', '#b98f62'],
  ['#cfdcd8', '#8f6f52'],
  ['#f3dcc9', '#d9c3a0'],
  ['#d8d3e2', '#7c6a62'],
  ['#dfe5da', '#a9825c'],
];

/** Other things on the table. */
const beside: readonly Good[] = [
  teacup,
  headphones,
  lantern,
  kalimba,
  turntable,
  notebook,
  musicBox,
  speaker,
  guqin,
  albumBox,
];

const paper = '#cfae82';

/**
 * The cat sits on y 0, like the goods it is placed among, and its tail is a single thick stroke in
 * the same colour.
 */
const cat = (colour: string) =>
  path(
    'M-118 0C-140 -70 -84 -128 0 -124C30 -122 52 -116 66 -104C70 -150 76 -176 84 -178C94 -178 104 -160 112 -150C122 -152 134 -152 144 -148C152 -160 164 -174 172 -172C180 -160 178 -120 172 -100C168 -72 146 -58 126 -58C134 -30 130 -10 124 0Z',
    colour,
  ) +
  line('M104 -112q8 8 16 0M140 -110q8 8 16 0M126 -94h5', '#2b2320', 4.5) +
  line('M-116 -6C-170 -2 -186 -40 -160 -62', colour, 22);

const onTable =
  (index: number): Scene =>
  (sheet) => {
    const { width } = sheet;
    // Lists of different lengths are indexed separately, so room and companion drift apart: index
    // 6 pairs the second room with the seventh object.
    const [wall, table] = rooms[index % rooms.length]!;
    const thing = beside[index % beside.length]!;
    // Even indexes put the box left of the middle at 0.38 and the other object at 0.82. Odd ones
    // mirror this to 0.62 and 0.18.
    const isLeft = index % 2 === 0;
    const box = width * (isLeft ? 0.38 : 0.62);
    const other = width * (isLeft ? 0.82 : 0.18);
    return (
      room(sheet, wall, table) +
      under(other, 492, 110) +
      place(other, 492, 0.82, thing(sheet)) +
      under(box, 548, 190) +
      place(box, 548, 1.22, surprise(sheet))
    );
  };

/** The box and its contents from above. */
const laidOut =
  (index: number): Scene =>
  (sheet) => {
    const { width, height } = sheet;
    const cloth = mix(rooms[(index + 2) % rooms.length]![0], '#b7a58a', 0.2);
    const front = drawnOnce(sheet, fronts[index % fronts.length]!);
    const other = drawnOnce(sheet, fronts[(index + 3) % fronts.length]!);
    // The shadow has the same turn as its object but is moved by 8 and 10 in sheet directions, so
    // it falls the same way for every object. This helper reads a constant declared after it,
    // which works only because its first call comes later.
    const lying = (x: number, y: number, turn: number, drawing: string) =>
      place(x + 8, y + 10, 1, `<g opacity=".16">${shadowOf}</g>`, turn) +
      place(x, y, 1, drawing, turn);
    const shadowOf = shape('rect', { x: -118, y: -236, width: 236, height: 236 });
    // Leaves are scattered anywhere on the sheet, with the two colours alternating. They are
    // painted before the albums, which may cover them.
    const leaves = repeat(7, (at) =>
      place(
        sheet.random.between(0, width),
        sheet.random.between(0, height),
        sheet.random.between(0.7, 1.5),
        path('M0 -20c16 10 18 28 0 42c-18 -14 -16 -32 0 -42Z', at % 2 ? '#8fbf77' : '#c9a45c'),
        sheet.random.between(0, 360),
      ),
    );
    // The nine stripes are an eighth of the width apart, so the first and last are centred on the
    // sheet's edges and show only half their width.
    return (
      shape('rect', { width, height, fill: cloth }) +
      line(
        repeat(9, (at) => `M${(at * width) / 8} 0V${height}`),
        mix(cloth, '#ffffff', 0.35),
        10,
        { opacity: 0.5 },
      ) +
      leaves +
      lying(width * 0.31, 330, -8, sleeve(sheet, 236, front)) +
      lying(
        width * 0.68,
        300,
        7,
        index % 3 ? sleeve(sheet, 236, other) : wrapped(236, paper, '#b23a2b'),
      ) +
      place(width * 0.5, 580, 0.72, scoreBook(sheet), -3) +
      place(width * 0.16, 500, 1, card(sheet, front), 9) +
      place(width * 0.86, 490, 1, card(sheet, other), -11)
    );
  };

/**
 * The print is 16 units narrower and 20 shorter than the card, which leaves a pale border.
 */
const card = (sheet: Sheet, front: Scene) =>
  shape('rect', { x: -52, y: -72, width: 104, height: 146, rx: 7, fill: '#fffaf0' }) +
  place(0, 64, 1, printed(sheet, front, 88, 126));

const withCat =
  (index: number): Scene =>
  (sheet) => {
    const { width } = sheet;
    const [wall, table] = rooms[(index + 1) % rooms.length]!;
    return (
      room(sheet, wall, mix(table, '#ffffff', 0.2), 400) +
      under(width * 0.23, 512, 130) +
      place(width * 0.23, 512, 0.86, cat(index % 2 ? '#e0a15e' : '#5a5452')) +
      under(width * 0.7, 552, 180) +
      place(width * 0.7, 552, 1.16, surprise(sheet))
    );
  };

/**
 * This arrangement sets its own wall and table colours instead of taking a room from the list. The
 * light is centred on the lantern's x and painted first, so it stays behind both lantern and box.
 */
const atNight =
  (index: number): Scene =>
  (sheet) => {
    const { width, height } = sheet;
    const x = width * 0.58;
    return (
      shape('rect', { width, height, fill: '#28304a' }) +
      path(`M0 440H${width}V${height}H0Z`, '#4d3b36') +
      lampLight(sheet, width * 0.2, 250, 420) +
      under(width * 0.2, 490, 80) +
      place(width * 0.2, 490, 0.9, lantern(sheet)) +
      under(x, 552, 190) +
      place(x, 552, 1.24, surprise(sheet)) +
      circle(width * 0.92, 90, 30, '#fdf1d6', { opacity: index % 2 ? 0.9 : 0.4 })
    );
  };

/** A buyer's own photo of the box with two albums. */
export const buyerPhoto = (index: number): Scene =>
  [onTable, laidOut, withCat, onTable, atNight, laidOut][index % 6]!(index);
