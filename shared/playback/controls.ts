import { player } from '@/core/device/player';
import { dispatch, getState } from '@/core/state';
import { setPlaylistIndex } from '@/core/state/actions';
import { keepQueue, showEntry } from './play';

/** Also stops a track that is still being loaded. */
export function togglePlaying(isPlaying: boolean) {
  void (isPlaying || player.isWanted() ? player.pause() : player.play());
}

/** Plays another track of the queue. If that is the running one, it starts again. */
export async function playOther(choose: (active: number) => number) {
  keepQueue();
  const { playlist } = getState();
  if (playlist.length <= 1) {
    await player.seek(0);
  } else {
    const target = choose(player.getActiveIndex() ?? 0);
    showEntry(playlist[target]!);
    await player.skip(target);
  }
  await player.play();
}

/** Plays the next track or the one before; after the last comes the first. */
export function skipBy(step: 1 | -1) {
  const { length } = getState().playlist;
  return playOther((active) => (active + step + length) % length);
}

/** Plays the pressed entry of the playlist, or pauses it if it is playing. */
export async function pressEntry(index: number) {
  const { playlist_index, is_playing } = getState();
  if (index === playlist_index) {
    togglePlaying(is_playing);
    return;
  }
  keepQueue();
  await player.skip(index);
  dispatch(setPlaylistIndex(index));
  await player.play();
}
