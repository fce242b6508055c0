import { seededRandom } from '@/server/random';

import { setTitle } from './lettering';
import { dayPalettes, nightPalettes } from './palettes';
import { chooseSubject } from './scenes';
import { shape, type Sheet } from './sheet';

export type PictureKind =
  'album' | 'package' | 'smart' | 'avatar' | 'photo' | 'banner' | 'article' | 'video' | 'product';

export interface PictureOptions {
  /** Set on the picture, as on a record's sleeve. */
  title?: string;
  /** Width divided by height, if not the one that is usual for the kind. */
  ratio?: number;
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
  banner: 5 / 2,
};

/** Draws the picture that belongs to a key, as SVG. Keys that end in neighbouring numbers look different. */
export function drawPicture(kind: PictureKind, key: string, options: PictureOptions = {}): string {
  const random = seededRandom(`${kind} ${key}`);
  const number = Number(/\d+$/.exec(key)?.[0] ?? random.whole(0, 999));
  const subject = chooseSubject(random, number, options.title);
  const palettes =
    subject.light === 'day'
      ? dayPalettes
      : subject.light === 'night'
        ? nightPalettes
        : [...dayPalettes, ...nightPalettes];
  const palette = palettes[(number * 5 + Math.floor(number / palettes.length)) % palettes.length]!;
  const height = 600;
  const width = Math.round(height * (options.ratio ?? ratios[kind]));
  const quiet = random.pick(['left', 'right'] as const);

  const definitions: string[] = [];
  const sheet: Sheet = {
    random,
    palette,
    width,
    height,
    quiet,
    across: (part) => (quiet === 'left' ? part * width : (1 - part) * width),
    gradient(stops, direction = 'down') {
      const id = `d${definitions.length}`;
      const written = stops.map(
        ([offset, colour, opacity]) =>
          `<stop offset="${offset}" stop-color="${colour}"${opacity === undefined ? '' : ` stop-opacity="${opacity}"`}/>`,
      );
      const tag = direction === 'round' ? 'radialGradient' : 'linearGradient';
      const turn = direction === 'down' ? ' x2="0" y2="1"' : '';
      definitions.push(`<${tag} id="${id}"${turn}>${written.join('')}</${tag}>`);
      return `url(#${id})`;
    },
    reuse(drawing) {
      const id = `d${definitions.length}`;
      definitions.push(shape('g', { id }, drawing));
      return shape('use', { href: `#${id}` });
    },
    clip(outline) {
      const id = `d${definitions.length}`;
      definitions.push(shape('clipPath', { id }, outline));
      return `url(#${id})`;
    },
  };
  const art = subject.draw(sheet) + (options.title ? setTitle(sheet, options.title) : '');
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width}" height="${height}"><defs>${definitions.join('')}</defs>${art}</svg>`;
}
