import { audioById } from './content';
import type { PictureKind } from './pictures';

/** An album's tracks are numbered files in a folder of its own, other sounds lie side by side. */
export function audioUrl(origin: string, id: number, isPreview = false) {
  const file = audioById.has(id)
    ? `${Math.floor(id / 1000)}/${String(id % 1000).padStart(2, '0')}`
    : id;
  return `${origin}/media/audio/${file}${isPreview ? '-preview' : ''}.wav`;
}

type PictureShape = {
  /** A title to be written on the picture, which then also fits it. */
  title?: string;
  /** What the picture should show, without any words on it. */
  about?: string;
  /** Left out for coloured paper. */
  paper?: 'white';
  /** Width and height; left out for the usual ones of its kind. */
  size?: `${number}x${number}`;
};

/** The address of a picture that is drawn for this key, always the same one. */
export function pictureUrl(
  origin: string,
  kind: PictureKind,
  key: string | number,
  shape: PictureShape = {},
) {
  const query = new URLSearchParams(shape).toString();
  return `${origin}/media/pictures/${kind}/${key}.svg${query && `?${query}`}`;
}

/** The address of a finished picture in `pictures/drawn`, such as "furnishings/desk.svg". */
export const drawnUrl = (origin: string, file: string) => `${origin}/media/drawn/${file}`;
