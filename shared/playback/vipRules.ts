import type { AppState, PlaylistEntry } from '@/core/state/records';

export const needsVip = (entry: PlaylistEntry) => entry.is_vip_audio && !entry.has_audition_audio;

/**
 * Index of the next entry after `active` that everybody may hear; after the last comes the first.
 */
export function getNextFreeAudioIndex(playlist: readonly PlaylistEntry[], active: number): number {
  const order = playlist.map((_, step) => (active + 1 + step) % playlist.length);
  return order.find((index) => !needsVip(playlist[index]!)) ?? 0;
}

/** Whether the user's membership doesn't cover this entry of a music package. */
export function isHeldBack(index: number, state: AppState): boolean {
  const { is_vip, is_music_vip } = state.my_profile;
  const entry = state.playlist[index];
  if (state.music_source !== 'MusicPackage' || is_vip || is_music_vip || !entry) return false;
  return needsVip(entry);
}
