import { load, succeeded } from '@/core/server/request';
import { getState } from '@/core/state';
import { readAlbum, type AlbumRecord } from '@/shared/albums/records';
import { albumRequest } from '@/shared/albums/requests';
import { containerOf } from '@/shared/albums/rules';
import { isPlayable, sourceUrl } from '@/shared/playback/entries';
import { playFrom, toggleRepeat, type PlayRequest } from '@/shared/playback/play';
import type { ListedAudio } from '@/shared/playback/records';
import { audioIn, toWork } from './find';
import type { CatalogWork } from './records';

/**
 * Why a work can't be heard. `vip`: it takes a membership. `gone`: the library has it no more.
 * `unavailable`: it has no recording.
 */
type Refusal = 'vip' | 'gone' | 'unavailable';

/** `outdone`: a later press took over, or nobody waits for the music any more. */
export type PlayedWorks =
  | { outcome: 'playing'; works: CatalogWork[]; skipped: Refusal[] }
  | { outcome: 'refused'; skipped: Refusal[] }
  | { outcome: 'outdone' | 'failed' };

interface Options {
  source: 'Yinyin' | 'Garden';
  /** Position of the work to start with; the next one that can be heard takes its place. */
  startIndex?: number;
  /** Whether the page that asked still wants the music. */
  isCurrent?: () => boolean;
}

async function loadAlbum(id: string, source: Options['source']): Promise<AlbumRecord | Refusal> {
  const { status, data } = await load({ ...albumRequest(id), cache: 'no-store', patience: 20_000 });
  if (status === 404) return 'gone';
  // The companion's lists pass over an album that is closed to the listener.
  if (source === 'Yinyin' && (status === 401 || status === 403)) return 'vip';
  const album = succeeded(status) ? readAlbum(data) : undefined;
  if (!album) throw new Error(`no album (${status})`);
  return String(album.album_id) === id ? album : 'gone';
}

function findIn(album: AlbumRecord | Refusal, { id }: CatalogWork): ListedAudio | Refusal {
  if (typeof album === 'string') return album;
  const audio = audioIn(album, id);
  if (!audio) return 'gone';
  if (!isPlayable(audio)) return 'vip';
  if (!sourceUrl(audio)) return 'unavailable';
  return { audio, container: containerOf(album), source: 'Album', sourceId: album.album_id };
}

/**
 * Looks each work up in its album, as what can be heard changes with memberships and time.
 * Undefined when the library can't be reached.
 */
async function lookUp(works: readonly CatalogWork[], source: Options['source']) {
  const ids = [...new Set(works.map(({ albumId }) => albumId))];
  const loading = Promise.all(ids.map((id) => loadAlbum(id, source)));
  const albums = await loading.catch(() => undefined);
  return albums && works.map((work) => findIn(albums[ids.indexOf(work.albumId)]!, work));
}

const isHeard = (found: ListedAudio | Refusal): found is ListedAudio => typeof found !== 'string';
const isRefused = (found: ListedAudio | Refusal): found is Refusal => !isHeard(found);

/** Plays works one after another, without those that this listener can't hear. */
export async function playYinyinPlaylist(
  given: readonly CatalogWork[],
  { source, startIndex = 0, isCurrent = () => true }: Options,
): Promise<PlayedWorks> {
  const works = [...new Map(given.map((work) => [work.id, work])).values()];
  const looking = lookUp(works, source);

  async function load(): Promise<PlayRequest | undefined> {
    const found = await looking;
    const list = found?.filter(isHeard) ?? [];
    if (!found || list.length === 0 || !isCurrent()) return undefined;
    const pressed = works.findIndex(({ id }) => id === given[startIndex]?.id);
    const next = found.findIndex((one, index) => index >= pressed && isHeard(one));
    const position = next < 0 ? 0 : found.slice(0, next).filter(isHeard).length;
    return {
      source,
      sourceId: list[position]!.sourceId,
      list,
      position,
      reload: async () => (await lookUp(works, source))?.filter(isHeard),
    };
  }

  const outcome = await playFrom(load());
  if (outcome === 'failed' && !isCurrent()) return { outcome: 'outdone' };
  if (outcome === 'outdone' || outcome === 'stopped') return { outcome: 'outdone' };
  const found = await looking;
  if (!found) return { outcome: 'failed' };
  const skipped = found.filter(isRefused);
  const list = found.filter(isHeard);
  if (list.length === 0) return { outcome: 'refused', skipped };
  if (outcome !== 'playing') return { outcome: 'failed' };
  // The companion's lists go round, whatever was repeated before.
  if (source === 'Yinyin' && getState().play_mode !== 0) toggleRepeat();
  return {
    outcome,
    works: list.flatMap(
      ({ audio, container, sourceId }) => toWork(audio, sourceId, container) ?? [],
    ),
    skipped,
  };
}

/** Plays one work, over and over. */
export const playYinyinWork = (work: CatalogWork, options: Omit<Options, 'startIndex'>) =>
  playYinyinPlaylist([work], options);
