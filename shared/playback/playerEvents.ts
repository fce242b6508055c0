import { act } from '@/core/acting/act';
import { files } from '@/core/device/files';
import { info } from '@/core/device/info';
import { player } from '@/core/device/player';
import { VideoPlayerHandle } from '@/core/device/video/VideoPlayerHandle';
import { MusicCache, unsigned } from '@/core/server/musicCache';
import { dispatch, getState, subscribe } from '@/core/state';
import { setIsPlaying, setPlaylistIndex, setTargetPlaylistIndex } from '@/core/state/actions';
import { localized } from '@/core/state/language';
import type { AppState, PlaylistEntry } from '@/core/state/records';
import { trackTitle } from './entries';
import { addRest, showEntry } from './play';
import { renewAddresses } from './rebuild';

/** Stops tracks that the user's membership doesn't cover; only phones have such a check. */
type PlayGate = (index: number, state: AppState) => Promise<void>;

/**
 * How long a track sounds before files are loaded to be kept, in seconds: on a slow line the music
 * stops when it is loaded twice at once. Of a short track it is half the length.
 */
const HEAD_START_S = 20;

const updating = new Set<number>();

function reportPlay(entry: PlaylistEntry) {
  const lastQuery =
    info.layout === 'phone'
      ? { deviceType: info.os === 'ios' ? 1 : 2 }
      : { source: getState().music_source };
  return act(
    {
      method: 'PATCH',
      path: ['audio', 'add_play_count', entry.audio_id],
      lastQuery,
      success: 'status',
    },
    {},
  );
}

/** Shows a track in the user's language, on the lock screen too. */
function showTrack(index: number, entry: PlaylistEntry) {
  const { current_language: language } = getState();
  showEntry(entry);
  return player.updateTrack(index, {
    title: trackTitle(entry, language),
    artist: localized(entry, 'artist', language),
    album: localized(entry, 'album', language),
    artwork: entry.artwork,
  });
}

/** Shows the track that has become the active one, and counts the play. */
async function updateTrackMetadata(index: number) {
  const entry = getState().playlist[index];
  if (!entry || !player.getTrack(index) || updating.has(entry.audio_id)) return;
  updating.add(entry.audio_id);
  try {
    void reportPlay(entry);
    await showTrack(index, entry);
  } finally {
    updating.delete(entry.audio_id);
  }
}

/** Keeps the files of the track that sounds and of the next one. */
async function keepFiles() {
  const { playlist, playlist_index, play_mode } = getState();
  await keepFile(playlist[playlist_index]);
  // Downloads the next track only after this one, as both would slow each other down.
  if (play_mode !== 1) await keepFile(playlist[(playlist_index + 1) % playlist.length]);
}

async function keepFile(entry: PlaylistEntry | undefined) {
  if (entry?.url.startsWith('http')) await MusicCache.addCacheSession(entry.url);
}

/** Has the player take a track from the device once its file is there. */
function playFromDevice(sound: string, path: string) {
  getState().playlist.forEach((entry, index) => {
    if (unsigned(entry.url) === sound)
      player.updateTrack(index, { url: `file://${path}` }).catch(report);
  });
}

/** Has the player take a track from the server again whose kept file turns out to be no sound. */
function dropFile(index: number) {
  const file = player.getTrack(index)?.url;
  const url = getState().playlist[index]?.audio_original_url;
  if (!url || !file?.startsWith('file://')) return;
  player.updateTrack(index, { url }).catch(report);
  files.delete(file).catch(report);
}

const report = (error: Error) => console.warn('player event:', error.name);

/** Keeps the app state in line with the player until the returned function is called. */
export function followPlayer(gate?: PlayGate): () => void {
  const stopState = player.listen('state', (state) => {
    const isPlaying = state === 'playing';
    dispatch(setIsPlaying(isPlaying));
    if (!isPlaying) return;
    addRest().catch(report);
    VideoPlayerHandle.pause();
    gate?.(getState().playlist_index, getState()).catch(report);
  });

  // A line that is too slow for the music and the files to keep carries the music alone. The moment
  // that devices take to seek doesn't count.
  const stopWaiting = player.listen('waiting', (isWaiting) => isWaiting && MusicCache.giveWay());

  /** For how many seconds the active track has sounded. */
  let heard = 0;
  const stopProgress = player.listen('progress', ({ duration }) => {
    const due = Math.ceil(Math.min(HEAD_START_S, duration / 2 || HEAD_START_S));
    heard += 1;
    if (heard === due) keepFiles().catch(report);
  });

  const stopTrack = player.listen('activeTrack', ({ index }) => {
    if (index === undefined) return;
    heard = 0;
    MusicCache.giveWay();
    const state = getState();
    const { playlist_index, target_playlist_index } = state;
    // On its way to the wanted track the player reports others, which are ignored.
    if (target_playlist_index > -1 && target_playlist_index !== index) return;
    if (target_playlist_index !== -1) dispatch(setTargetPlaylistIndex(-1));
    if (playlist_index !== index) dispatch(setPlaylistIndex(index));
    if (playlist_index === -1) return;
    updateTrackMetadata(index).catch(report);
    gate?.(index, state).catch(report);
  });

  let language = getState().current_language;
  const stopLanguage = subscribe(() => {
    const { current_language, playlist, playlist_index } = getState();
    if (current_language === language) return;
    language = current_language;
    const entry = playlist[playlist_index];
    if (entry) showTrack(playlist_index, entry).catch(report);
  });

  const stopFiles = MusicCache.listen(playFromDevice);
  const stopFailing = player.listen('failing', ({ index, waitFor }) => {
    dropFile(index);
    waitFor(renewAddresses().catch(report));
  });

  return () => {
    stopFiles();
    stopFailing();
    stopState();
    stopWaiting();
    stopProgress();
    stopTrack();
    stopLanguage();
  };
}
