import type { PlaybackState } from '@/core/device/player/types';
import type { Mover } from '@/core/kit/moving';
import { normalizePhase, phaseFromDisplaySeconds, ROUND_MS, spinAmount } from './rules';

/** The playback as far as it moves the record. */
export interface DiscView {
  /** Key of the current track; undefined when there is none. */
  trackKey?: string;
  state: PlaybackState;
  /** The shown position in seconds; while the progress bar is dragged, that of the finger. */
  position: number;
  duration: number;
  /** How many seeks were made on the progress bar. */
  seeks: number;
  isTouched: boolean;
}

interface SavedDisc {
  trackKey: string;
  phase: number;
  position: number;
}

const isActive = (state: PlaybackState) => state === 'playing' || state === 'buffering';

/**
 * Angle at which the player was last closed, so that a paused record looks the same when it opens
 * again.
 */
let saved: SavedDisc | undefined;

/**
 * Changes of position within this time after a pause come from the player itself, not from a seek.
 */
const CALM_MS = 1200;
const SPIN_MS = 500;

/**
 * Keeps the disc's angle with the music. It turns by itself once started; each look at the playback
 * only decides whether to start, stop, follow the finger, spin to a target or correct the angle.
 */
export function createTurntable(disc: Mover, now: () => number = Date.now) {
  let seen: DiscView | undefined;
  let duration = 0;
  let seeks = 0;
  let lastPosition = 0;
  let isTurning = false;
  /** Angle of the record while it rests. */
  let restingAt: number | undefined;
  /**
   * True after a pause: the record goes on from where it stopped, not from the angle of the
   * position.
   */
  let isFrozen = false;
  let calmUntil = 0;
  /** Target of the spin that is running. */
  let spinningTo: number | undefined;
  let restoredKey: string | undefined;

  const phaseOf = (position: number) => phaseFromDisplaySeconds(position, duration);

  function rest(phase: number) {
    disc.set(phase);
    restingAt = phase;
  }

  function turnFrom(phase: number) {
    restingAt = undefined;
    disc.goRound(phase, ROUND_MS);
  }

  /** Stops the record. A spin that is cut short counts as done. */
  function halt(): number {
    if (spinningTo === undefined) return normalizePhase(disc.stop());
    const phase = phaseOf(spinningTo);
    rest(phase);
    lastPosition = spinningTo;
    spinningTo = undefined;
    return phase;
  }

  function arrive(target: number) {
    spinningTo = undefined;
    lastPosition = target;
    if (seen && isActive(seen.state)) turnFrom(phaseOf(target));
    else rest(phaseOf(target));
  }

  function spinTo(target: number) {
    const from = halt();
    const way = target - lastPosition;
    if (Math.abs(way) < 1e-6) {
      arrive(target);
      return;
    }
    spinningTo = target;
    disc.set(from);
    disc.glide(from + spinAmount(from, phaseOf(target), way > 0), SPIN_MS, () => arrive(target));
  }

  /** Shows a paused track at the angle at which the player was closed. */
  function restore({ trackKey, state, position }: DiscView): boolean {
    if (isActive(state) || !trackKey || restoredKey === trackKey) return false;
    if (saved?.trackKey !== trackKey || Math.abs(position - saved.position) > 0.55) return false;
    restoredKey = trackKey;
    rest(saved.phase);
    lastPosition = position;
    return true;
  }

  function followState(view: DiscView, wasRestored: boolean) {
    const wasActive = seen !== undefined && isActive(seen.state);
    if (isActive(view.state)) {
      if (wasActive) return;
      const stoodAt = halt();
      if (isFrozen) calmUntil = Math.max(calmUntil, now() + CALM_MS);
      turnFrom(isFrozen ? (restingAt ?? stoodAt) : phaseOf(view.position));
      isTurning = true;
      isFrozen = false;
      restoredKey = view.trackKey;
      return;
    }
    isFrozen ||= isTurning;
    isTurning = false;
    const stoodAt = halt();
    if (isFrozen) rest(stoodAt);
    else if (!wasRestored) rest(phaseOf(view.position));
    lastPosition = view.position;
  }

  function followPosition(
    { position, state, isTouched, seeks: allSeeks }: DiscView,
    wasTouched: boolean,
  ) {
    if (allSeeks !== seeks) {
      seeks = allSeeks;
      if (seeks > 0) spinTo(position);
      return;
    }
    if (spinningTo !== undefined) return;
    const jump = Math.abs(position - lastPosition);
    lastPosition = position;
    if (isTouched) {
      rest(phaseOf(position));
    } else if (isActive(state) && (wasTouched || (now() >= calmUntil && jump > 0.4))) {
      turnFrom(phaseOf(position));
    }
  }

  return {
    look(view: DiscView) {
      const before = seen;
      duration = view.duration;
      if (view.trackKey !== before?.trackKey) restoredKey = undefined;
      if (!before) lastPosition = view.position;
      const wasRestored = restore(view);
      if (before?.state !== view.state) followState(view, wasRestored);
      seen = view;
      followPosition(view, before?.isTouched ?? false);
    },

    close() {
      disc.stop();
      if (!seen?.trackKey) return;
      const { trackKey, state, position } = seen;
      const phase = isActive(state) ? phaseOf(position) : (restingAt ?? phaseOf(position));
      saved = { trackKey, phase: normalizePhase(phase), position };
    },
  };
}
