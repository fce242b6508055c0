import { existsSync, readFileSync } from 'node:fs';
import { albumOf, audioById } from '../content';
import { episodeById } from '../content/audioDramas';
import { demoById } from '../content/themes';
import type { Audio } from '../content/types';
import { serveRanges } from '../http/ranges';
import { KEPT, svg, text } from '../http/reply';
import { route, type Call } from '../http/router';
import { forSigned } from '../http/signatures';
import { drawPicture, isPictureKind } from '../pictures';
import { drawPendant } from '../pictures/pendant';
import { openPreview, openTape, type Piece } from '../sound';
import { plainTone } from '../sound/recording';

const LARGEST_SIDE = 4000;

function readSize(value: string | null) {
  const [width = 0, height = 0] = (value ?? '').split('x').map(Number);
  const fits = (side: number) => side > 0 && side <= LARGEST_SIDE;
  return fits(width) && fits(height) ? { width, height } : undefined;
}

function servePicture({ params: { kind = '', file = '' }, query }: Call) {
  const key = /^(\w+)\.svg$/.exec(file)?.[1];
  if (!key || !isPictureKind(kind)) return text('Not found', 404);
  const title = query.get('title') ?? undefined;
  const about = query.get('about') ?? undefined;
  const isWhite = query.get('paper') === 'white';
  return svg(drawPicture(kind, key, { title, about, isWhite, size: readSize(query.get('size')) }));
}

const drawnKinds = { svg: 'image/svg+xml', webp: 'image/webp' };

function serveDrawn({ params: { place = '', file = '' } }: Call) {
  const [, kind] = /^[\w-]+\.(svg|webp)$/.exec(file) ?? [];
  const path = `${__dirname}/../pictures/drawn/${place}/${file}`;
  if (!kind || !/^\w+$/.test(place) || !existsSync(path)) return text('Not found', 404);
  const type = drawnKinds[kind as keyof typeof drawnKinds];
  return { status: 200, headers: { 'Content-Type': type, ...KEPT }, body: readFileSync(path) };
}

function serveAudio({ state, params: { folder, file = '' }, headers }: Call) {
  const [, name, clip] = /^(\d+)(-preview)?\.wav$/.exec(file) ?? [];
  const id = Number(name);
  const audio = folder
    ? audioById.get(Number(folder) * 1000 + id)
    : (episodeById.get(id) ?? demoById.get(id));
  if (!audio || (clip && !audio.preview)) return text('Not found', 404);
  const pieceOf = ({ id: key, seconds, character, setting }: Audio): Piece => ({
    key: state.hasPlainSound ? plainTone : `audio-${key}`,
    seconds,
    character,
    setting,
  });
  if (clip && audio.preview) {
    const { offset, length } = audio.preview;
    return serveRanges(openPreview(pieceOf(audio), offset, length), headers.range);
  }
  // The master tape of an album holds all its tracks, one after the other.
  const album = audioById.has(audio.id) ? albumOf(audio) : undefined;
  const tracks = album && audio === album.master ? album.audios : [audio];
  return serveRanges(openTape(tracks.map(pieceOf)), headers.range);
}

/** Pictures for people and music that have none of their own. */
const substitute = (name: string) => () =>
  svg(readFileSync(`${__dirname}/../../assets/pictures/${name}.svg`, 'utf8'));

/** Sounds and pictures. As in object storage, everybody who has the address gets them. */
export const mediaRoutes = [
  route('GET', '/media/audio/:file', forSigned(serveAudio)),
  route('GET', '/media/audio/:folder/:file', forSigned(serveAudio)),
  route('GET', '/media/pictures/:kind/:file', servePicture),
  route('GET', '/media/drawn/:place/:file', serveDrawn),
  ...['vip', 'music'].map((kind) =>
    route('GET', `/media/pictures/pendant/${kind}.svg`, () => svg(drawPendant(kind === 'vip'))),
  ),
  route('GET', '/media/pictures/tolvane.svg', substitute('home/tolvane')),
  route('GET', '/media/default-avatar.png', substitute('avatar')),
  route('GET', '/media/empty-cover.png', substitute('cover')),
  route('GET', '/image/theme.jpg', substitute('cover')),
];
