import type { PlaylistEntry } from '@/core/state/records';

/** Duration of one turn of the record, in ms. */
export const ROUND_MS = 9000;
const ROUNDS_PER_SECOND = 1000 / ROUND_MS;

/** The part of a turn, from 0 up to 1, also for negative numbers. */
export const normalizePhase = (turns: number) => ((turns % 1) + 1) % 1;

/** The part of a turn at which the record stands at this position of the track. */
export function phaseFromDisplaySeconds(seconds: number, duration: number): number {
  const end = Math.max(duration || 0.01, 1e-9);
  return (Math.min(Math.max(seconds, 0), end) * ROUNDS_PER_SECOND) % 1;
}

/** How many turns the record spins on a seek: always in the seek's direction, and never none. */
export function spinAmount(from: number, to: number, isForward: boolean): number {
  const way = isForward ? 1 : -1;
  const amount = normalizePhase((to - from) * way);
  return way * (amount < 0.0001 ? 1 : amount);
}

/**
 * A key that tells a track of a playlist from its other tracks, and from those of other playlists.
 */
export function getMusicSpaceDiscTrackKey(
  playlist: readonly Partial<Pick<PlaylistEntry, 'audio_id' | 'id'>>[],
  index: number,
): string | undefined {
  const entry = playlist[index];
  if (!entry) return undefined;
  const id = entry.audio_id ?? entry.id;
  return id === undefined ? `idx:${index}` : `${id}:${index}`;
}

export const toEvenInt = (size: number) => {
  const whole = Math.round(size);
  return whole + (whole % 2);
};

/**
 * Size of the record and its distance from the top, for the height that the window leaves. Without
 * enough room there is no record.
 */
export function fitDisc(size: number, top: number, room: number) {
  if (room < size * 0.4) return { size: 0, top: 0 };
  const fitting = Math.min(size, room);
  return { size: fitting, top: Math.min(top, room - fitting) };
}

/** Diameters of the record's layers. They are even numbers, so that all have the same centre. */
export function discSizes(outerSize: number) {
  const outer = toEvenInt(outerSize);
  const part = (share: number) => toEvenInt((outerSize * share) / 0.53);
  return { outer, ring: part(0.41), groove: part(0.36), artwork: part(0.32) };
}
