import type { PlaylistEntry } from '@/core/state/records';

/** One turn in nine seconds of music. */
export const ROUND_MS = 9000;
const ROUNDS_PER_SECOND = 1000 / ROUND_MS;

/** Where in its turn something stands: 0 up to 1, also for numbers below 0. */
export const normalizePhase = (turns: number) => ((turns % 1) + 1) % 1;

/** The part of a turn that belongs to a shown position. */
export function phaseFromDisplaySeconds(seconds: number, duration: number): number {
  const end = Math.max(duration || 0.01, 1e-9);
  return (Math.min(Math.max(seconds, 0), end) * ROUNDS_PER_SECOND) % 1;
}

/** How far the disc spins to a seek target: always the way of the seek, and never not at all. */
export function spinAmount(from: number, to: number, isForward: boolean): number {
  const way = isForward ? 1 : -1;
  const amount = normalizePhase((to - from) * way);
  return way * (amount < 0.0001 ? 1 : amount);
}

/** Tells one track of a playlist from the others and from the same place of another playlist. */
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
 * How large the disc is, and how far it stands down, in the height that a window leaves for it.
 * Where only a sliver would fit there is none.
 */
export function fitDisc(size: number, top: number, room: number) {
  if (room < size * 0.4) return { size: 0, top: 0 };
  const fitting = Math.min(size, room);
  return { size: fitting, top: Math.min(top, room - fitting) };
}

/** The diameters of the disc's layers. Even numbers keep them on one centre. */
export function discSizes(outerSize: number) {
  const outer = toEvenInt(outerSize);
  const part = (share: number) => toEvenInt((outerSize * share) / 0.53);
  return { outer, ring: part(0.41), groove: part(0.36), artwork: part(0.32) };
}
