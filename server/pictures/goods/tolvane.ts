/*
 * Draws one small figure in three ways: in full colour, as a bare outline and in a single
 * material. The three share the same path data, so a changed outline shows in each drawing that
 * uses it. The coloured and the single-material versions ask the sheet for gradients and therefore
 * need the sheet of the picture they end up in; the sketch needs just an ink colour.
 */
import { line, path, place, shape, type Sheet } from '../sheet';
import type { Good } from './types';

/**
 * Coordinates lie in a box of 400 by 642 with x = 200 as the middle, y downwards. The arms mirror
 * each other about that middle, and the brim repeats the scalloped lower edge of the cap, so these
 * pairs must be edited together. Each path starts with an absolute M, which lets the sketch join
 * several into one.
 */
const outlines = {
  feet: 'M134 600h54v24c0 11-8 18-20 18h-26c-13 0-21-8-21-19 0-10 5-18 13-23m78 0h54c8 5 13 13 13 23 0 11-8 19-21 19h-26c-12 0-20-7-20-18z',
  leftArm: 'M86 440c-24 16-36 46-30 74 3 15 24 15 27 0 3-16 9-28 19-36z',
  rightArm: 'M314 440c24 16 36 46 30 74-3 15-24 15-27 0-3-16-9-28-19-36z',
  body: 'M200 250c76 0 116 42 116 104 0 34-2 52 4 84 18 98-26 180-120 180S62 536 80 438c6-32 4-50 4-84 0-62 40-104 116-104',
  speaker: 'M167 469a37 37 0 0 1 66 0 37 37 0 0 1 0 66 37 37 0 0 1-66 0 37 37 0 0 1 0-66z',
  holes:
    'M192 463h0m15 0h0m-22 13h0m15 0h0m15 0h0m-52 13h0m15 0h0m15 0h0m15 0h0m15 0h0m15 0h0M170 502h0m15 0h0m15 0h0m15 0h0m15 0h0m-68 13h0m15 0h0m15 0h0m15 0h0m15 0h0m15 0h0M185 528h0m15 0h0m15 0h0m-22 13h0m15 0h0',
  shade: 'M84 318v30c34 14 74 18 116 18s82-4 116-18v-30z',
  stalk: 'M200 140c-2-26 0-44 8-62',
  leaf: 'M207 84c4-36 34-56 76-52-4 38-36 60-76 52',
  smallLeaf: 'M204 96c-8-28-34-40-66-34 8 32 36 46 66 34',
  cap: 'M14 302c-4-104 86-172 186-172s190 68 186 172c-1 18-24 26-44 18-18 16-46 20-66 8-22 14-54 14-76 2-22 12-54 12-76-2-20 12-48 8-66-8-20 8-43 0-44-18',
  ribs: 'M200 138c-70 30-122 88-142 172m142-172c-36 44-58 110-64 186m64-186c36 44 58 110 64 186m-64-186c70 30 122 88 142 172M200 138v188',
  brim: 'M386 302c-1 18-24 26-44 18-18 16-46 20-66 8-22 14-54 14-76 2-22 12-54 12-76-2-20 12-48 8-66-8-20 8-43 0-44-18 22 6 34 0 46-6 18 14 44 16 64 4 22 14 54 14 76 2 22 12 54 12 76-2 20 12 46 10 64-4 12 6 24 10 44 8z',
};

const faces = {
  awake: 'M156 372v9m88-9v9',
  asleep: 'M146 378q10 8 20 0m68 0q10 8 20 0',
};

type Look = {
  /** Light, middle and dark tone of its cap. */
  cap?: readonly [string, string, string];
  /**
   * Follows the keys of faces, so a new face there is allowed here at once.
   */
  face?: keyof typeof faces;
};

/**
 * The const assertion makes this a tuple of three, as the cap type demands; the order is light,
 * middle, dark.
 */
const LEAVES = ['#b3d49f', '#85bf6a', '#5c9650'] as const;

/** Moves a drawing of 400 by 642 so that its feet stand at 0. */
const onFeet = (drawing: string) => place(-100, -321, 0.5, drawing);

/** The little music partner in its leaf cap, 321 high. */
export function tolvane(sheet: Sheet, { cap = LEAVES, face = 'awake' }: Look = {}) {
  const [bright, middle, dark] = cap;
  const shell = sheet.gradient(
    [
      [0, '#fffefb'],
      [0.55, '#f9f5eb'],
      [1, '#d6cdb8'],
    ],
    'across',
  );
  const wood = sheet.gradient([
    [0, '#a8825c'],
    [1, '#775539'],
  ]);
  const leaves = sheet.gradient([
    [0, bright],
    [0.5, middle],
    [1, dark],
  ]);
  // The order is from back to front. The shade falls on body and face before the cap is added, and
  // the cap covers the foot of the stalk, which starts at y = 140, below the cap's top at 130.
  // Open eyes are short strokes and need the width of 14, closed ones are thin arcs.
  return onFeet(
    path(outlines.feet, wood) +
      path(outlines.leftArm, shell) +
      path(outlines.rightArm, '#e3dccb') +
      path(outlines.body, shell) +
      path(outlines.speaker, '#33291f', { stroke: wood, 'stroke-width': 12 }) +
      line(outlines.holes, '#d9bd95', 6) +
      line(faces[face], '#26302a', face === 'awake' ? 14 : 6) +
      line('M188 392q12 11 24 0', '#26302a', 5.5) +
      [128, 272]
        .map((cx) =>
          shape('ellipse', { cx, cy: 402, rx: 15, ry: 9, fill: '#e39a7c', opacity: 0.36 }),
        )
        .join('') +
      path(outlines.shade, '#8b8062', { opacity: 0.2 }) +
      line(outlines.stalk, dark, 8) +
      path(outlines.leaf, leaves) +
      path(outlines.smallLeaf, middle) +
      path(outlines.cap, leaves) +
      line(outlines.ribs, '#f1f8e8', 4, { opacity: 0.34 }) +
      path(outlines.brim, dark, { opacity: 0.42 }),
  );
}

/** The outline alone, as on a sketch. */
export const tolvaneSketch = (ink: string) =>
  onFeet(
    [outlines.feet, outlines.leftArm, outlines.rightArm]
      .map((outline) => line(outline, ink, 5))
      .join('') +
      line(outlines.body, ink, 6) +
      line(outlines.speaker, ink, 5) +
      line(`${faces.awake}M188 392q12 11 24 0`, ink, 6) +
      line(outlines.stalk + outlines.leaf + outlines.smallLeaf, ink, 5) +
      path(outlines.cap, '#ffffff', { stroke: ink, 'stroke-width': 6 }) +
      line(outlines.ribs, ink, 3, { opacity: 0.6 }),
  );

/** The shape in a single material, such as clay. */
export function tolvaneModel(sheet: Sheet, light: string, dark: string) {
  const clay = sheet.gradient(
    [
      [0, light],
      [1, dark],
    ],
    'across',
  );
  const { feet, leftArm, rightArm, body, leaf, smallLeaf, cap } = outlines;
  // Cap and body have the same fill, so the shade and the ribs are what sets them apart.
  return onFeet(
    [feet, leftArm, rightArm, body, leaf, smallLeaf]
      .map((outline) => path(outline, clay))
      .join('') +
      line(outlines.stalk, dark, 10) +
      path(outlines.shade, '#000000', { opacity: 0.14 }) +
      path(cap, clay) +
      line(outlines.ribs, dark, 4, { opacity: 0.5 }),
  );
}

/**
 * Passes on the sheet alone, which leaves the default leaf colours and open eyes.
 */
export const figure: Good = (sheet) => tolvane(sheet);
