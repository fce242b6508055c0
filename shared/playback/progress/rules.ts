/** A track as the player shows it. Seconds are those of the full audio, also for previews. */
export interface ShownTrack {
  /** The shown length in seconds; never 0. */
  duration: number;
  /** The part of the track that a preview plays. */
  window?: { start: number; end: number };
}

/** Fields of the app state that describe the current track. */
interface TrackState {
  is_audition: boolean;
  duration: number;
  audition_offset: number;
  audition_duration: number;
}

export function shownTrack(state: TrackState, playerDuration: number): ShownTrack {
  const { is_audition, duration, audition_offset: start, audition_duration } = state;
  // The player learns the length late, and for a preview it only ever knows that of the preview.
  const whole = is_audition && duration > 0 ? duration : playerDuration || duration;
  return {
    duration: Math.max(whole, 0.01),
    window: is_audition ? { start, end: start + audition_duration } : undefined,
  };
}

export type Release = { kind: 'seek'; seconds: number } | { kind: 'refuse' } | { kind: 'ignore' };

/**
 * What happens when the listener lets go of the bar at `target`. Previews can be sought only within
 * their part.
 */
export function judgeRelease({ window }: ShownTrack, target: number, isMember: boolean): Release {
  if (!window) return { kind: 'seek', seconds: target };
  if (target >= window.start && target <= window.end) {
    return { kind: 'seek', seconds: target - window.start };
  }
  return { kind: isMember ? 'ignore' : 'refuse' };
}

/** A seek whose end the player hasn't reported yet. */
export interface PendingSeek {
  from: number;
  target: number;
}

/**
 * Whether the player has reached the target of a seek: it is near it, and no longer near to where
 * it came from. At the very end of a track the next one begins instead.
 */
export function hasArrived({ from, target }: PendingSeek, position: number, duration: number) {
  const distance = Math.abs(position - target);
  if (target >= duration - 1) return true;
  return distance <= 7 && distance <= Math.abs(position - from);
}
