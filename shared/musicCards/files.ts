import { cardExporter } from '@/core/device/cardExporter';
import { now } from '@/core/device/clock';
import { files } from '@/core/device/files';
import { unsigned } from '@/core/server/musicCache';
import type { CardTrack } from './tracks';

/** Why a card couldn't be made. */
export type CardProblem = 'unavailable' | 'network' | 'duration' | 'image' | 'export';

export class CardError extends Error {
  constructor(readonly problem: CardProblem) {
    super(`music card: ${problem}`);
  }
}

const folder = `${files.cache}/MusicCards`;
/** Where the exporter writes. */
const exports = `${folder}/NativeExports`;

const WEEK = 7 * 24 * 3600 * 1000;
const PATIENCE = 45_000;
const SMALLEST_AUDIO = 256;
const LARGEST_AUDIO = 80 * 1024 * 1024;
const LARGEST_IMAGE = 16 * 1024 * 1024;

/** When each file was used last since the app started; infinity while it is in use. */
const usedAt = new Map<string, number>();
let asked = 0;

async function whileUsed<Result>(paths: readonly string[], work: () => Promise<Result>) {
  paths.forEach((path) => usedAt.set(path, Infinity));
  try {
    return await work();
  } finally {
    paths.forEach((path) => usedAt.set(path, now()));
  }
}

/** Two short sums of a text, by which the file of a track is known. */
function hashOf(text: string) {
  let [one, two] = [2_166_136_261, 5381];
  for (let index = 0; index < text.length; index++) {
    const unit = text.charCodeAt(index);
    one = Math.imul(one ^ unit, 16_777_619) >>> 0;
    two = (Math.imul(two, 33) ^ unit) >>> 0;
  }
  return one.toString(16) + two.toString(16);
}

export const audioPathFor = ({ id, url }: Pick<CardTrack, 'id' | 'url'>) =>
  `${folder}/audio-${hashOf(`${id}|${unsigned(url)}`)}.mp3`;

async function hasAudio(path: string) {
  const entry = (await files.list(folder)).find(({ name }) => path === `${folder}/${name}`);
  return entry !== undefined && entry.size >= SMALLEST_AUDIO && entry.size <= LARGEST_AUDIO;
}

async function download(url: string, path: string) {
  const unfinished = `${path}.${++asked}.downloading`;
  const abort = new AbortController();
  const timer = setTimeout(() => abort.abort(), PATIENCE);
  try {
    await files.download(
      url,
      unfinished,
      (received, total) => {
        if (Math.max(received, total) > LARGEST_AUDIO) abort.abort();
      },
      abort.signal,
    );
    await files.move(unfinished, path);
    if (!(await hasAudio(path))) throw new CardError('network');
  } catch {
    await Promise.all([files.delete(unfinished), files.delete(path)]);
    throw new CardError('network');
  } finally {
    clearTimeout(timer);
  }
}

const downloads = new Map<string, Promise<string>>();

/** The track as a file on this device. Preview and film share it, also while it is on its way. */
export function prepareCardAudio(track: CardTrack): Promise<string> {
  const path = audioPathFor(track);
  const running = downloads.get(path);
  if (running) return running;
  const loading = whileUsed([path], async () => {
    if (!(await hasAudio(path))) await download(track.url, path);
    return path;
  }).finally(() => downloads.delete(path));
  downloads.set(path, loading);
  return loading;
}

/** Forgets a track's file that turned out to be no music. */
export const dropCardAudio = (track: CardTrack) => files.delete(audioPathFor(track));

const isPng = (data: string) =>
  data.startsWith('iVBORw0KGgo') &&
  data.length <= LARGEST_IMAGE &&
  /^[A-Za-z0-9+/]+={0,2}$/.test(data);

async function writeImage(png: string, name: string) {
  if (!isPng(png)) throw new CardError('image');
  const path = `${folder}/${name}-${now()}-${++asked}.png`;
  try {
    await files.writeBase64(path, png);
  } catch {
    throw new CardError('image');
  }
  usedAt.set(path, now());
  return path;
}

/** Writes the card's picture and answers with its path. */
export async function saveCardImage(png: string): Promise<string> {
  await cleanupMusicCardCache();
  return writeImage(png, 'card');
}

/** Whether a path from outside names a file of ours. */
function isCardFile(path: unknown, ending: string): path is string {
  if (typeof path !== 'string' || !path.startsWith(`${folder}/`) || path.includes('\\'))
    return false;
  const parts = path.slice(folder.length + 1).split('/');
  const isPlain = parts.every((part) => part !== '' && part !== '.' && part !== '..');
  const isHere = parts.length === 1 || (parts.length === 2 && parts[0] === 'NativeExports');
  return isPlain && isHere && path.toLowerCase().endsWith(ending);
}

/** Whether there is nothing at a path; the system may clear a film away. */
export async function isEmpty(path: string) {
  const [, place = '', name] = path.match(/^(.*)\/([^/]+)$/) ?? [];
  const entry = (await files.list(place)).find((one) => one.name === name);
  return !entry || entry.size === 0;
}

/** Length of the music on a card, in seconds. */
export const CARD_SECONDS = 15;

/**
 * Makes a film of the card's picture and a part of a track, in seconds: its beginning unless said
 * otherwise. Answers with its path.
 */
export async function exportCardVideo(
  png: string,
  track: CardTrack,
  { duration = CARD_SECONDS, startTime = 0 } = {},
): Promise<string> {
  if (!(await cardExporter.canExport())) throw new CardError('unavailable');
  const isWithin = startTime >= 0 && startTime < (track.duration || Infinity);
  if (!(duration >= 1 && duration <= 30 && isWithin)) throw new CardError('duration');
  if (!isPng(png)) throw new CardError('image');
  await cleanupMusicCardCache();
  const audioPath = await prepareCardAudio(track);
  const imagePath = await writeImage(png, 'render');
  try {
    const path = await whileUsed([audioPath, imagePath, exports], () =>
      cardExporter.exportVideo({ imagePath, audioPath, duration, startTime }),
    );
    if (!isCardFile(path, '.mp4') || (await isEmpty(path))) throw new CardError('export');
    usedAt.set(path, now());
    return path;
  } catch (error) {
    // What came may be no music; the next press asks the server again.
    await dropCardAudio(track);
    throw error;
  } finally {
    await files.delete(imagePath);
  }
}

const endings = { 'image/png': '.png', 'video/mp4': '.mp4' };

/** Opens the system's share sheet for the picture or the film of a card. */
export async function shareCardFile(path: string, type: keyof typeof endings) {
  if (!isCardFile(path, endings[type])) throw new CardError('export');
  if (!(await cardExporter.canShare())) throw new CardError('unavailable');
  if (await isEmpty(path)) throw new CardError('export');
  await whileUsed([path, exports], () => cardExporter.shareFile(path, type));
}

const isOurs = {
  [folder]: /\.(mp3|png|mp4|downloading)$/i,
  [exports]: /^(card|share)-.*\.(png|mp4)$/i,
};

/** Deletes what nobody has used for a week. Whatever fails waits for the next time. */
export async function cleanupMusicCardCache() {
  const since = now() - WEEK;
  const isIdle = (path: string) => (usedAt.get(path) ?? 0) < since;
  for (const [place, pattern] of Object.entries(isOurs)) {
    if (usedAt.get(place) === Infinity) continue;
    const entries = await files.list(place).catch(() => []);
    for (const { name, modified } of entries) {
      const path = `${place}/${name}`;
      if (!pattern.test(name) || modified <= 0 || modified >= since || !isIdle(path)) continue;
      await files.delete(path).catch(() => console.warn('music cards: a file stays'));
    }
  }
}
