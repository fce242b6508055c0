import { info } from '@/core/device/info';
import { player } from '@/core/device/player';
import { settings } from '@/core/device/settings';
import { dispatch, getState } from '@/core/state';
import {
  setAudioInformation,
  setMusicSourceAndId,
  setPlaylist,
  setPlaylistIndex,
  setPlayMode,
  setTargetPlaylistIndex,
} from '@/core/state/actions';
import { localized } from '@/core/state/language';
import type { MusicSourceId, PlaylistEntry } from '@/core/state/records';
import {
  findContinuation,
  isPlayable,
  isSameQueue,
  keyOf,
  startPosition,
  toEntries,
  toTrack,
  trackTitle,
  withCachedFiles,
} from './entries';
import type { ListedAudio, MusicSource } from './records';

export interface PlayRequest {
  source: MusicSource;
  sourceId: MusicSourceId;
  /** The whole list, with the audios that can't be played. */
  list: readonly ListedAudio[];
  /** Position of the pressed audio in `list`; the first playable one when left out. */
  position?: number;
  /**
   * Loads the list again, with what the listener may hear by then, and from where. Without it, a new
   * member goes on hearing the previews in the queue, and tracks whose addresses have run out are
   * passed over.
   */
  reload?: () => Promise<ListedAudio[] | undefined>;
  /** Whether the source holds more than `list`. The rest follows once the music sounds, by `reload`. */
  hasMore?: boolean;
  /** Starts from the beginning, even if this queue is playing already. */
  anew?: boolean;
}

/**
 * `locked`: this user may not hear the audio. `stopped`: the listener stopped it while it was
 * loading. `outdone`: a later press took over, or another user.
 */
export type PlayOutcome = 'playing' | 'locked' | 'stopped' | 'outdone' | 'failed';

/** What a press asks for, at once or when it has been loaded; undefined if there is no music. */
export type PlayWish = PlayRequest | undefined | Promise<PlayRequest | undefined>;

let latestPress = 0;
/** The press whose list is still being loaded, if nothing else has been chosen since. */
let awaitedPress = 0;

/** Call it when a track of the running queue is chosen, which no list on its way may cut off. */
export const keepQueue = () => void (awaitedPress = 0);

/** The first address of the list that was pressed last. Signed ones differ in each answer. */
let firstAddress = '';

let reloadQueue: PlayRequest['reload'];

/** The way to load what the running queue was built from again, if its source has one. */
export const getReload = () => reloadQueue;

/** The user whose running queue still lacks a part of its source, if any. */
let lackingFor: number | undefined;

/** Shows an entry's names and cover as the current ones, in the user's language. */
export function showEntry(entry: PlaylistEntry) {
  const { current_language: language } = getState();
  dispatch(
    setAudioInformation(
      trackTitle(entry, language),
      entry.artwork,
      localized(entry, 'album', language),
      entry.duration,
      entry.is_audition,
      entry.audition_offset,
      entry.audition_duration,
    ),
  );
}

const isCurrentSource = (source: string, sourceId: MusicSourceId) => {
  const { music_source, music_source_id, playlist } = getState();
  return playlist.length > 0 && music_source === source && music_source_id === sourceId;
};

/**
 * Sets the player's repeat mode. On iOS a single track repeats itself, so the mode must be set for
 * each queue.
 */
function applyRepeatMode() {
  if (info.os !== 'ios' || getState().play_mode !== 0) return;
  void player.setRepeatMode(getState().playlist.length === 1 ? 'track' : 'queue');
}

/**
 * Plays a list of audios; all play buttons end here. The last press wins, counted from the press on,
 * however long its list takes to load.
 */
export async function playFrom(wish: PlayWish): Promise<PlayOutcome> {
  if (!wish) return 'failed';
  if (!('then' in wish)) return playNow(wish);
  const press = ++latestPress;
  awaitedPress = press;
  const userId = getState().my_profile.id;
  const request = await wish;
  const isSameUser = getState().my_profile.id === userId;
  if (press !== latestPress || press !== awaitedPress || !isSameUser) return 'outdone';
  return request ? playNow(request) : 'failed';
}

/** Sets source, playlist and indexes together once the queue is built. */
async function playNow(request: PlayRequest): Promise<PlayOutcome> {
  const { source, sourceId, list } = request;
  const position = request.position ?? list.findIndex(({ audio }) => isPlayable(audio));
  const pressed = list[position];
  if (!pressed || !isPlayable(pressed.audio)) return 'locked';

  const press = ++latestPress;
  const entries = toEntries(list);
  const start = startPosition(list, position);
  const entry = entries[start]!;

  const isNewAnswer = entries[0]!.url !== firstAddress;
  firstAddress = entries[0]!.url;
  const { playlist: running } = getState();
  const isRunning =
    isCurrentSource(source, sourceId) &&
    isSameQueue(entries, request.hasMore ? running.slice(0, entries.length) : running);
  const isPressedAgain =
    isRunning && request.position !== undefined && player.getActiveIndex() === start;
  if (isPressedAgain && player.isWaiting()) {
    await player.pause();
    return 'stopped';
  }
  if (isRunning && !request.anew) {
    if (isNewAnswer) takeAddresses(entries);
    showEntry(entry);
    if (player.getActiveIndex() !== start) dispatch(setTargetPlaylistIndex(start));
    return hand(async () => {
      await player.skip(start);
      await player.play();
    }, press);
  }

  const { current_language: language } = getState();
  dispatch(
    setAudioInformation(
      trackTitle(entry, language),
      entry.artwork,
      localized(entry, 'album', language),
    ),
  );
  const playlist = await withCachedFiles(entries);
  if (press !== latestPress) return 'outdone';
  reloadQueue = request.reload;
  lackingFor = request.hasMore ? getState().my_profile.id : undefined;
  return startPlaylist(playlist, start, source, sourceId, press);
}

function startPlaylist(
  playlist: PlaylistEntry[],
  start: number,
  source: string,
  sourceId: MusicSourceId,
  press: number,
) {
  dispatch(setMusicSourceAndId(source, sourceId));
  dispatch(setPlaylist(playlist));
  dispatch(setPlaylistIndex(start));
  dispatch(setTargetPlaylistIndex(start));
  return hand(async () => {
    await player.setQueue(playlist.map(toTrack));
    if (start > 0) await player.skip(start);
    await player.play();
    applyRepeatMode();
  }, press);
}

/**
 * Gives the player a new queue. After a failure the source is forgotten, so that the next press
 * builds the queue again.
 */
async function hand(over: () => Promise<void>, press: number): Promise<PlayOutcome> {
  try {
    await over();
    return press === latestPress ? 'playing' : 'outdone';
  } catch (error) {
    console.warn('playback:', (error as Error).name);
    if (press !== latestPress) return 'outdone';
    dispatch(setTargetPlaylistIndex(-1));
    dispatch(setMusicSourceAndId('', -1));
    return 'failed';
  }
}

/**
 * Exchanges the running queue for one with the same source. What sounds goes on untouched; only a
 * preview that is now heard in full starts anew, from where it was.
 */
export async function replacePlaylist(entries: readonly PlaylistEntry[]) {
  const press = latestPress;
  const { music_source, music_source_id } = getState();
  const playlist = await withCachedFiles(entries);
  if (press !== latestPress || !isCurrentSource(music_source, music_source_id)) return;
  const { playlist: before, playlist_index } = getState();
  const current = before[playlist_index];
  const { position } = player.getProgress();
  const { index, heard } = findContinuation(playlist, before, playlist_index);
  // A full track that sounds is heard to its end, also when the membership for it has ended.
  const isHeardOut = heard === 'preview' && player.getState() === 'playing';
  if (isHeardOut) playlist[index] = current!;
  dispatch(setPlaylist(playlist));
  dispatch(setPlaylistIndex(index));
  if (heard === 'same' || isHeardOut) {
    await player.exchangeQueue(playlist.map(toTrack), index);
  } else {
    dispatch(setTargetPlaylistIndex(index));
    await player.setQueue(playlist.map(toTrack));
    if (index > 0) await player.skip(index);
    // Who has heard nothing of the preview yet hears the track from its beginning.
    if (heard === 'full' && position > 0) await player.seek(position + current!.audition_offset);
  }
  applyRepeatMode();
}

/**
 * Has the rest of its source follow the running queue, if that still lacks it. Nothing that the queue
 * holds moves. After a lost answer, or one that came while its user was away, a later call asks again.
 */
export async function addRest() {
  const { id: userId } = getState().my_profile;
  if (lackingFor !== userId) return;
  lackingFor = undefined;
  const reload = reloadQueue;
  const list = await reload?.();
  const entries = list && (await withCachedFiles(toEntries(list)));
  const active = player.getActiveIndex();
  if (reload !== reloadQueue || active === undefined) return;
  if (!entries || getState().my_profile.id !== userId) {
    lackingFor = userId;
    return;
  }
  const { playlist } = getState();
  const known = new Set(playlist.map(keyOf));
  const rest = entries.filter((entry) => !known.has(keyOf(entry)));
  dispatch(setPlaylist([...playlist, ...rest]));
  await player.exchangeQueue([...player.getQueue(), ...rest.map(toTrack)], active);
  applyRepeatMode();
}

/**
 * Has the running queue load from newer addresses from now on, as signed ones run out. What sounds
 * goes on, and files on the device stay in use.
 */
export function takeAddresses(entries: readonly PlaylistEntry[]) {
  const active = player.getActiveIndex();
  if (active === undefined) return;
  const soundOf = (entry: PlaylistEntry) => `${keyOf(entry)} ${entry.is_audition}`;
  const latest = new Map(entries.map((entry) => [soundOf(entry), entry.url]));
  const isOnDevice = ({ url }: { url: string }) => url.startsWith('file://');
  const { playlist } = getState();
  const tracks = player.getQueue().map((track, index) => {
    const url = latest.get(soundOf(playlist[index]!));
    return !url || isOnDevice(track) ? track : { ...track, url };
  });
  dispatch(
    setPlaylist(
      playlist.map((entry) => {
        const url = latest.get(soundOf(entry));
        if (!url) return entry;
        return { ...entry, url: isOnDevice(entry) ? entry.url : url, audio_original_url: url };
      }),
    ),
  );
  void player.exchangeQueue(tracks, active);
}

/** Empties the player, and all that is shown of it. */
export async function clearPlaylist() {
  latestPress += 1;
  await player.reset();
  dispatch(setAudioInformation('', settings.emptyCoverUrl, ''));
  dispatch(setMusicSourceAndId('', -1));
  dispatch(setPlaylist([]));
  dispatch(setPlaylistIndex(-1));
}

/** Switches between repeating the track and repeating the queue. */
export function toggleRepeat() {
  const { play_mode, playlist } = getState();
  const repeatsTrack = play_mode === 0;
  dispatch(setPlayMode(repeatsTrack ? 1 : 0));
  const isSingleOnIos = info.layout === 'phone' && info.os === 'ios' && playlist.length === 1;
  void player.setRepeatMode(repeatsTrack || isSingleOnIos ? 'track' : 'queue');
}
