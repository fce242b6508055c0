import type { PlaylistEntry } from '@/core/state/records';
import { trackTitle } from '@/shared/playback/entries';
import type { ShareCard } from './channels';
import { shareCard, type Sharer } from './links';

/** Names and cover of the track, in the listener's language. */
export interface ShownTrack {
  title: string;
  album: string;
  artwork: string;
  seconds: number;
}

const isOfDrama = ({ music_source }: PlaylistEntry) =>
  music_source === 'AudioDrama' || music_source === 'audio_drama';

/**
 * The card of a track. A track that isn't free is shared as its preview; without one, the card
 * plays nothing.
 */
export function audioCard(entry: PlaylistEntry, shown: ShownTrack, sharer: Sharer): ShareCard {
  const isPaid = entry.is_vip_audio || entry.is_buy_audio;
  const url = isPaid
    ? entry.has_audition_audio && entry.audition_audio_url
    : entry.audio_original_url;
  const clipTitle = trackTitle({ title: entry.title, is_audition: Boolean(url) }, sharer.language);
  const content = {
    audio_id: entry.audio_id,
    music_source: isOfDrama(entry) ? 'audio_drama_comp' : entry.music_source,
    music_source_id: entry.music_source_id,
    title: isPaid ? clipTitle : shown.title,
    album: shown.album,
    artwork: shown.artwork,
  };
  return {
    ...shareCard('audio', content, sharer),
    ...(url && { sound: { id: String(entry.audio_id), url, seconds: shown.seconds } }),
  };
}
