import { readFileSync } from 'node:fs';
import type { IncomingHttpHeaders } from 'node:http';
import { albumById, audioById, musicPackages } from './content';
import { serveRanges } from './http/ranges';
import { text, type Reply } from './http/reply';
import { drawPendant } from './pendant';
import { drawPicture, pictureKinds, type PictureKind } from './pictures';
import { skinPicture } from './skins';
import { openAudio, openPreview } from './sound';
import { plainTone } from './sound/recording';

const KEPT = { 'Cache-Control': 'public, max-age=86400' };
const SVG = { 'Content-Type': 'image/svg+xml', ...KEPT };

/** Shapes of a picture other than its usual one, by the word after its key. */
const RATIOS: Record<string, number> = {
  wide: 1200 / 860,
  broad: 55 / 35,
  tight: 230 / 181,
  tall: 1 / 1.4,
  page: 16 / 9,
};

const PICTURE_KINDS: ReadonlySet<string> = new Set(pictureKinds);

function titleOf(kind: string, key: string) {
  if (kind === 'album') return albumById.get(Number(key))?.title[0];
  if (kind === 'package') return musicPackages.find(({ id }) => id === Number(key))?.title[0];
  return undefined;
}

function servePicture(kind: string, key: string, shape: string | undefined): Reply | null {
  if (kind === 'pendant') return { status: 200, headers: SVG, body: drawPendant(key === 'vip') };
  if (!PICTURE_KINDS.has(kind)) return null;
  const ratio = shape === undefined ? undefined : RATIOS[shape];
  if (shape !== undefined && ratio === undefined) return null;
  const title = titleOf(kind, key);
  return {
    status: 200,
    headers: SVG,
    body: drawPicture(kind as PictureKind, key, { title, ratio }),
  };
}

function serveAudio(
  id: number,
  isPreview: boolean,
  range: string | undefined,
  isPlain: boolean,
): Reply | null {
  const audio = audioById.get(id);
  if (!audio || (isPreview && !audio.preview)) return null;
  const key = isPlain ? plainTone : `audio-${id}`;
  const sound =
    isPreview && audio.preview
      ? openPreview(key, audio.seconds, audio.preview.offset, audio.preview.length)
      : openAudio(key, audio.seconds);
  return serveRanges(sound, range, KEPT);
}

function serveSkin(productId: string, name: string): Reply | null {
  const body = skinPicture(productId, name);
  return body === null ? null : { status: 200, headers: SVG, body };
}

/** What the app shows for people and music without a picture of their own. */
const substitutes: Record<string, string> = {
  '/media/default-avatar.png': 'avatar',
  '/media/empty-cover.png': 'cover',
};

function serveSubstitute(path: string): Reply | undefined {
  const name = substitutes[path];
  if (!name) return undefined;
  const body = readFileSync(`${__dirname}/../assets/pictures/${name}.svg`, 'utf8');
  return { status: 200, headers: SVG, body };
}

/**
 * Sounds and pictures, as object storage would serve them: to everybody who has the address. Plain
 * sound is one tone in place of composed music, which takes work.
 */
export function serveMedia(
  path: string,
  { range }: IncomingHttpHeaders,
  hasPlainSound = false,
): Reply {
  const parts = (pattern: RegExp) => pattern.exec(path)?.slice(1);
  const sound = parts(/^\/media\/audio\/(\d+)(-preview)?\.wav$/);
  const picture = parts(/^\/media\/pictures\/([a-z]+)\/(\w+)(?:-([a-z]+))?\.svg$/);
  const skin = parts(/^\/media\/skins\/(\w+)\/(\w+)\.svg$/);
  const reply =
    (sound && serveAudio(Number(sound[0]), sound[1] !== undefined, range, hasPlainSound)) ??
    (picture && servePicture(picture[0] ?? '', picture[1] ?? '', picture[2])) ??
    (skin && serveSkin(skin[0] ?? '', skin[1] ?? '')) ??
    serveSubstitute(path);
  return reply ?? text('Not found', 404);
}

export function audioUrl(origin: string, id: number, isPreview = false) {
  return `${origin}/media/audio/${id}${isPreview ? '-preview' : ''}.wav`;
}

export function pictureUrl(
  origin: string,
  kind: PictureKind,
  key: string | number,
  shape?: keyof typeof RATIOS,
) {
  return `${origin}/media/pictures/${kind}/${key}${shape ? `-${shape}` : ''}.svg`;
}
