import { emit } from '@/core/events';
import type { PlaylistEntry } from '@/core/state/records';
import { cancelFavoriteMusic, favoriteMusic, getMusicFavoriteStatus } from './requests';
import type { Refusal } from './texts';

type HeartEntry = Pick<PlaylistEntry, 'audio_id' | 'music_source' | 'music_source_id'>;

/**
 * The heart of one track for one user. It changes at once and turns back when the server refuses.
 * Taps during a request are remembered, and the last one counts.
 */
export function createHeart(
  entry: HeartEntry,
  userId: number,
  show: (isOn: boolean) => void,
  onRefused: (reason: Refusal) => void,
) {
  /** Id of the favourite on the server. */
  let id: number | undefined;
  let isWanted = false;
  let isBusy = false;

  async function change(): Promise<Refusal | undefined> {
    if (!isWanted) {
      const reason = await cancelFavoriteMusic(id!, userId);
      if (reason) return reason;
      emit('onChangeMusicFavoriteState', { type: 'remove', favorite_music_id: id! });
      id = undefined;
      return undefined;
    }
    const { outcome, favorite } = await favoriteMusic(entry, userId);
    if (!favorite) return outcome;
    id = favorite.favorite_music_id;
    if (outcome === 'added') emit('onChangeMusicFavoriteState', { type: 'add', data: favorite });
    return undefined;
  }

  return {
    /**
     * Asks the server whether the track is a favourite. A tap made meanwhile counts more than the
     * answer. One's own composition is never asked for: it has the number of its task, which may be
     * that of somebody's track.
     */
    async load() {
      if (entry.music_source === 'zivraMuse') return;
      const known = await getMusicFavoriteStatus(entry.audio_id);
      if (isBusy || isWanted) return;
      id = known;
      isWanted = known !== undefined;
      show(isWanted);
    },

    /** Returns false when the track can't be a favourite, as only those of albums can. */
    toggle(): boolean {
      if (!isWanted && entry.music_source !== 'Album') return false;
      isWanted = !isWanted;
      show(isWanted);
      void this.settle();
      return true;
    },

    async settle() {
      if (isBusy) return;
      isBusy = true;
      while (isWanted !== (id !== undefined)) {
        const reason = await change();
        if (!reason) continue;
        isWanted = id !== undefined;
        show(isWanted);
        onRefused(reason);
      }
      isBusy = false;
    },
  };
}
