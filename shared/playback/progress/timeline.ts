import { player } from '@/core/device/player';
import { getLayout, getState, subscribe } from '@/core/state';
import {
  hasArrived,
  judgeRelease,
  shownTrack,
  type PendingSeek,
  type Release,
  type ShownTrack,
} from './rules';

/** What the progress bar and the record show, in seconds of the full audio. */
export interface Timeline extends ShownTrack {
  position: number;
  buffered: number;
  /** True while a finger is on the bar. */
  isTouched: boolean;
  /** How many seeks were made on the bar. */
  seeks: number;
}

const READ_EVERY_MS = 250;

const isMember = () => {
  const { id, is_vip, is_music_vip } = getState().my_profile;
  return id > -1 && (is_vip || (getLayout() === 'phone' && is_music_vip === true));
};

/**
 * The player's progress as the full player shows it. Only subscribers hear of changes, so that the
 * page needn't be drawn again.
 */
export function createTimeline() {
  let dragged: number | undefined;
  let pending: PendingSeek | undefined;
  let track = getState().playlist_index;
  let seeks = 0;
  let stopReading = () => {};
  const listeners = new Set<() => void>();

  function live() {
    const progress = player.getProgress();
    const shown = shownTrack(getState(), progress.duration);
    const start = shown.window?.start ?? 0;
    const position = Math.min(progress.position + start, shown.duration);
    return { ...shown, position, buffered: progress.buffered + start };
  }

  function read(): Timeline {
    const now = live();
    const { playlist_index } = getState();
    const isDone = pending && hasArrived(pending, now.position, now.duration);
    if (playlist_index !== track || isDone) pending = undefined;
    track = playlist_index;
    const position = dragged ?? pending?.target ?? now.position;
    return { ...now, position, isTouched: dragged !== undefined, seeks };
  }

  function seek(target: number): Release['kind'] {
    const now = live();
    const release = judgeRelease(now, target, isMember());
    if (release.kind === 'seek') {
      pending = { from: now.position, target };
      seeks += 1;
      void player.seek(release.seconds);
    } else if (release.kind === 'refuse') {
      void player.pause();
    }
    tell();
    return release.kind;
  }

  function tell() {
    for (const listener of [...listeners]) listener();
  }

  function startReading() {
    const timer = setInterval(tell, READ_EVERY_MS);
    const ends = [
      player.listen('state', tell),
      player.listen('activeTrack', tell),
      subscribe(tell),
    ];
    return () => {
      clearInterval(timer);
      for (const end of ends) end();
    };
  }

  return {
    read,

    listen(listener: () => void) {
      if (listeners.size === 0) stopReading = startReading();
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
        if (listeners.size === 0) stopReading();
      };
    },

    isTouched: () => dragged !== undefined,

    /** Call when the finger is at this part of the bar, from 0 to 1. */
    drag(part: number) {
      dragged = live().duration * Math.min(Math.max(part, 0), 1);
      pending = undefined;
      tell();
    },

    /** Call when the system takes the finger away: nothing is sought then. */
    letGo() {
      dragged = undefined;
      tell();
    },

    /** Call when the finger lets go. Playback pauses where the listener may not hear more. */
    release(): Release['kind'] {
      const target = dragged;
      dragged = undefined;
      return target === undefined ? 'ignore' : seek(target);
    },

    /** Moves by so many seconds, forwards or back. */
    step(seconds: number): Release['kind'] {
      const { position, duration } = read();
      return seek(Math.min(Math.max(position + seconds, 0), duration));
    },

    /** Call when another track comes, as the last seek has nothing to do with it. */
    forgetSeek() {
      pending = undefined;
    },
  };
}

export type PlayerTimeline = ReturnType<typeof createTimeline>;
