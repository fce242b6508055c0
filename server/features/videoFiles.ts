import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { KEPT, text } from '../http/reply';
import { serveRanges } from '../http/ranges';
import { route, type Call } from '../http/router';
import { forSigned } from '../http/signatures';
import { films, type FilmName } from '../videos';
import { playlistFor } from '../videos/playlists';

const folder = join(__dirname, '../videos/files');
const kept = new Map<string, Buffer>();

function read(file: string): Buffer {
  const found = kept.get(file) ?? readFileSync(join(folder, file));
  kept.set(file, found);
  return found;
}

const isFilm = (name: string): name is FilmName => Object.hasOwn(films, name);

function serveFile({ params: { file = '' }, headers }: Call) {
  const [, film = '', ending] = /^([a-z]+)(?:-[a-z0-9-]+)?\.(mp4|m4s)$/.exec(file) ?? [];
  if (!isFilm(film) || !existsSync(join(folder, file))) return text('Not found', 404);
  const bytes = read(file);
  const source = {
    type: ending === 'mp4' ? 'video/mp4' : 'video/iso.segment',
    size: bytes.length,
    read: (start: number, end: number) => bytes.subarray(start, end),
  };
  return serveRanges(source, headers.range);
}

function servePlaylist({ params, query }: Call) {
  const { film = '', seconds = '', language = '', file = '' } = params;
  const length = Number(seconds);
  const isKnown = isFilm(film) && 'hasQualities' in films[film] && length > 0 && length <= 7200;
  if (!isKnown || (language !== 'zh' && language !== 'en')) return text('Not found', 404);
  const sounds = 'characterInEnglish' in films[film] ? film : 'mountains';
  const playlist = playlistFor({
    name: file.replace(/\.m3u8$/, ''),
    seconds: length,
    language,
    isTall: films[film].isTall,
    read: (part) => read(`${part.startsWith(language) ? sounds : film}-${part}.m3u8`).toString(),
  });
  if (playlist === undefined) return text('Not found', 404);
  // What a playlist names is signed as it is itself.
  const signed = playlist.replace(/\.(m3u8|m4s)/g, `$&?${query}`);
  return text(signed, 200, { 'Content-Type': 'application/vnd.apple.mpegurl', ...KEPT });
}

/** Moving pictures, to everybody who has the address. */
export const videoFileRoutes = [
  route('GET', '/media/videos/:file', forSigned(serveFile)),
  route('GET', '/media/videos/:film/:seconds/:language/:file', forSigned(servePlaylist)),
];
