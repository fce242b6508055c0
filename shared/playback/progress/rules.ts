/** A track as it is shown. Seconds are those of the full audio, also while a preview's clip plays. */
export interface ShownTrack {
  /** How long the bar is; never 0. */
  duration: number;
  /** What can be heard of a preview. */
  window?: { start: number; end: number };
}

/** The fields of the app state that tell what is shown of the current track. */
interface TrackState {
  is_audition: boolean;
  duration: number;
  audition_offset: number;
  audition_duration: number;
}

export function shownTrack(state: TrackState, playerDuration: number): ShownTrack {
  const { is_audition, duration, audition_offset: start, audition_duration } = state;
  // The player learns a track's length late; a preview's player only ever knows the clip's.
  const whole = is_audition && duration > 0 ? duration : playerDuration || duration;
  return {
    duration: Math.max(whole, 0.01),
    window: is_audition ? { start, end: start + audition_duration } : undefined,
  };
}

export type Release = { kind: 'seek'; seconds: number } | { kind: 'refuse' } | { kind: 'ignore' };

/** What letting go of the bar at `target` does; a preview is sought within its clip. */
export function judgeRelease({ window }: ShownTrack, target: number, isMember: boolean): Release {
  if (!window) return { kind: 'seek', seconds: target };
  if (target >= window.start && target <= window.end) {
    return { kind: 'seek', seconds: target - window.start };
  }
  return { kind: isMember ? 'ignore' : 'refuse' };
}

/** A seek that the player hasn't reported yet. */
export interface PendingSeek {
  from: number;
  target: number;
}

/**
 * Whether the player has got to a seek's target, as far as it will: near it, and no longer near to
 * where it came from. At the very end of a track the next one begins instead.
 */
export function hasArrived({ from, target }: PendingSeek, position: number, duration: number) {
  const distance = Math.abs(position - target);
  if (target >= duration - 1) return true;
  return distance <= 7 && distance <= Math.abs(position - from);
}
