/*
 * Turns a kind and a key into a complete SVG string. The key seeds the random numbers and usually
 * supplies a number; from these come the subject, then a palette that suits its light, then the
 * sheet on which the subject and the title are drawn. The random source is shared along this path,
 * so one more or one fewer draw early on changes what follows.
 */
import { seededRandom, type Random } from '@/server/random';

import { frame } from './frame';
import { goodScene } from './goods';
import { setTitle } from './lettering';
import { dayPalettes, nightPalettes, whitePalette, type Palette } from './palettes';
import { placeScene } from './places';
import { chooseSubject, type Subject } from './scenes';
import { calmScenes } from './scenes/calm';
import { portrait } from './scenes/portrait';
import { newSheet, shape } from './sheet';
import { buyerPhoto } from './workshop/buyers';
import { workshopScene } from './workshop';

export type PictureKind =
  | 'album'
  | 'package'
  | 'smart'
  | 'avatar'
  | 'photo'
  | 'banner'
  | 'article'
  | 'video'
  | 'product'
  | 'workshop'
  | 'buyer'
  | 'place';

/**
 * With both texts given, about decides the subject and title is still what gets written.
 */
interface PictureOptions {
  /** A title to be written on the picture, as on a record's sleeve. */
  title?: string;
  /** What the picture should show, without any words on it. */
  about?: string;
  /** Draws it in pale colours on white. */
  isWhite?: boolean;
  /** Size, if it isn't the usual one of its kind. */
  size?: { width: number; height: number };
}

const ratios: Record<PictureKind, number> = {
  album: 1,
  package: 1,
  smart: 1,
  avatar: 1,
  product: 1,
  photo: 3 / 2,
  article: 4 / 3,
  video: 16 / 9,
  workshop: 4 / 3,
  buyer: 4 / 3,
  banner: 5 / 2,
  place: 4 / 3,
};

export const pictureKinds = Object.keys(ratios) as PictureKind[];

/**
 * Looks at own keys only, so inherited names such as "toString" are refused.
 */
export const isPictureKind = (kind: string): kind is PictureKind => Object.hasOwn(ratios, kind);

/** Draws the picture that belongs to a key, as SVG. Keys that end in neighbouring numbers look different. */
export function drawPicture(kind: PictureKind, key: string, options: PictureOptions = {}): string {
  const random = seededRandom(`${kind} ${key}`);
  // A product's further pictures have keys such as "12v1".
  const [, id, view = '0'] = /(\d+)(?:v(\d))?$/.exec(key) ?? [];
  // The key "12v1" gives number 12 and view 1. A key without digits at its end takes a number from
  // the seeded source, so it too repeats.
  const number = Number(id ?? random.whole(0, 999));
  const { draw, light }: Subject =
    kind === 'product'
      ? { draw: goodScene(number, Number(view)), light: 'day' }
      : choose(kind, random, number, options.about ?? options.title);
  const palettes = options.isWhite ? [whitePalette] : palettesFor(light);
  const height = 600;
  const { size } = options;
  const width = Math.round(height * (size ? size.width / size.height : ratios[kind]));
  // For eight palettes the numbers 0, 1, 2 and 8 give the indexes 0, 5, 2 and 1. The step of 5
  // shares no factor with 8, 6 or 14, so a full run uses each palette once; a list whose length is
  // a multiple of 5 would lose that.
  const sheet = newSheet({
    random,
    palette: palettes[(number * 5 + Math.floor(number / palettes.length)) % palettes.length]!,
    width,
    height,
    quiet: random.pick(['left', 'right']),
  });

  const isPackage = kind === 'package';
  const art = isPackage ? frame(sheet, draw, options.title) : draw(sheet);
  const title = options.title && !isPackage ? setTitle(sheet, options.title) : '';
  // Joined only after art and title are drawn, because drawing may add gradients to the sheet.
  const definitions = shape('defs', {}, sheet.definitions.join(''));
  // A given size changes the outer measures, while the drawing stays 600 units high.
  const attributes = {
    xmlns: 'http://www.w3.org/2000/svg',
    viewBox: `0 0 ${width} ${height}`,
    ...(size ?? { width, height }),
  };
  return shape('svg', attributes, definitions + art + title);
}

function choose(kind: PictureKind, random: Random, number: number, title?: string): Subject {
  if (kind === 'avatar') return { draw: portrait, light: 'day' };
  if (kind === 'workshop') return { draw: workshopScene(number), light: 'day' };
  if (kind === 'buyer') return { draw: buyerPhoto(number), light: 'day' };
  if (kind === 'place') return placeScene(number);
  if (kind === 'smart') return { draw: calmScenes[number % calmScenes.length]! };
  return chooseSubject(random, number, title);
}

/**
 * A subject without a light, such as the calm scenes, may get any of the day or night palettes.
 */
function palettesFor(light: Subject['light']): readonly Palette[] {
  if (light === 'day') return dayPalettes;
  return light === 'night' ? nightPalettes : [...dayPalettes, ...nightPalettes];
}
