import { localized } from '@/core/state/language';
import type { Language } from '@/core/state/records';
import type { SmartListRecord } from '@/shared/smartLabels/records';

/** A piece of music that can go onto a card. */
export interface CardTrack {
  id: string;
  title: string;
  artist: string;
  url: string;
  /** In seconds; 0 when the server doesn't say. */
  duration: number;
}

const isUsable = ({ audio }: SmartListRecord) =>
  audio.can_listen && /^https?:\/\/[^\s\\]+$/i.test(audio.mp3_url);

/** The tracks of the smart list that the listener may hear whole, each once. */
export function toTracks(rows: readonly SmartListRecord[], language: Language): CardTrack[] {
  const tracks = rows.filter(isUsable).map(({ audio }): CardTrack => ({
    id: String(audio.audio_id),
    title: localized(audio, 'filename_without_suffix', language),
    artist: localized(audio, 'credits', language),
    url: audio.mp3_url,
    duration: Math.max(0, audio.duration),
  }));
  return [...new Map(tracks.map((track) => [track.id, track])).values()];
}

/** Whether a track's title or artist contains the text. */
export const matchesTrackQuery = ({ title, artist }: CardTrack, query: string) =>
  `${title} ${artist}`.toLocaleLowerCase().includes(query.trim().toLocaleLowerCase());
