import type { MusicSourceId } from '@/core/state/records';

/** What a playlist was built from. */
export type MusicSource =
  | 'Album'
  | 'AlbumDisk'
  | 'AlbumMaster'
  | 'MusicPackage'
  | 'SmartLabel'
  | 'SmartList'
  | 'FilterList'
  | 'MyMusic'
  | 'FavoriteAlbumAudios'
  | 'Score'
  | 'Article'
  | 'AudioDrama'
  | 'Theme'
  | 'zivraMuse'
  | 'Game'
  | 'Update'
  | 'Yinyin'
  | 'Garden';

/** One piece of audio as the server sends it inside albums, packages, labels and lists. */
export interface AudioRecord {
  audio_id: number;
  filename_without_suffix: string;
  filename_without_suffix_cht?: string;
  filename_without_suffix_eng?: string;
  credits: string;
  credits_cht?: string;
  credits_eng?: string;
  /** Seconds of the full audio. */
  duration: number;
  mp3_url: string;
  /** The user who asked may hear the full audio. */
  can_listen: boolean;
  has_audition_audio: boolean;
  audition_audio_url?: string;
  audition_offset: number;
  audition_duration: number;
  is_vip_audio?: boolean;
  is_buy_audio?: boolean;
}

/** What an audio is shown under: its album, package or list. */
export interface Container {
  title: string;
  title_cht?: string;
  title_eng?: string;
  cover: string;
}

/** An audio in its place in a list, with the content that it belongs to. */
export interface ListedAudio {
  audio: AudioRecord;
  container: Container;
  /** Usually a `MusicSource`; audios of mixed lists bring the server's word for it. */
  source: string;
  sourceId: MusicSourceId;
}
