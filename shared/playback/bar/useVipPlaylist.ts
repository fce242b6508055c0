import { useEffect } from 'react';
import { useAppState } from '@/core/state';
import { hasVipPreviews, updatePlaylistForVip } from '../rebuild';

/**
 * Gives new members the full tracks in place of previews: those that are playing, and those of
 * pages loaded before.
 */
export function useVipPlaylist() {
  const previewed = useAppState(
    (state) => hasVipPreviews(state) && `${state.music_source} ${state.music_source_id}`,
  );
  const isVip = useAppState((state) => state.my_profile.is_vip);
  const isMusicVip = useAppState((state) => state.my_profile.is_music_vip);
  useEffect(() => {
    if (previewed && (isVip || isMusicVip)) void updatePlaylistForVip();
  }, [isVip, isMusicVip, previewed]);
}
