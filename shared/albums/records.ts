import type { MembershipFields } from '@/shared/membership/records';
import type { AudioRecord } from '@/shared/playback/records';

export interface AlbumDiskRecord {
  disk_id?: number;
  /** Sorts the discs, highest first; one more is the number in the disc's label. */
  index?: number;
  name?: string;
  name_cht?: string;
  name_eng?: string;
  /** Take the place of an empty `name`. */
  disk_name?: string;
  disk_name_cht?: string;
  disk_name_eng?: string;
  description?: string;
  description_cht?: string;
  description_eng?: string;
  cover?: string;
  audios?: AudioRecord[];
}

/** The whole album mastered as one track. */
export interface MasterAudioRecord extends Omit<
  AudioRecord,
  'mp3_url' | 'can_listen' | 'is_vip_audio'
> {
  audio_url: string;
}

interface Titled {
  title: string;
  title_cht?: string;
  title_eng?: string;
}

export interface AlbumRecord extends MembershipFields {
  album_id: number;
  /** 0 soundtrack, 1 original, 2 request. */
  album_type?: number;
  chinese_title: string;
  traditional_chinese_title?: string;
  english_title?: string;
  /** The cover that pages draw. */
  album_image_url: string;
  /** The artwork that the player and share cards show. */
  cover_image_url: string;
  release_date?: string;
  release_year?: number | string;
  introduction?: string;
  introduction_cht?: string;
  introduction_eng?: string;
  copyright_information?: string;
  copyright_information_cht?: string;
  copyright_information_eng?: string;
  contributors?: string;
  contributors_cht?: string;
  contributors_eng?: string;
  is_new?: boolean;
  audios?: AudioRecord[];
  disks?: AlbumDiskRecord[];
  master_visible?: boolean;
  master_audio?: MasterAudioRecord | null;
  video_comps?: (Titled & { short_video_comp_id: number; cover: string; orientation: number })[];
  products?: {
    product_id: number;
    cover_for_album?: string;
    cover_for_store?: string;
    product_name: string;
    product_name_cht?: string;
    product_name_eng?: string;
  }[];
  themes?: { theme_id: number; title: string }[];
  music_videos?: (Titled & { music_video_id: number })[];
  articles?: (Titled & { article_id: number })[];
  scores?: (Titled & { score_id: number; cover: string; unlock_mode: number })[];
  in_favorites?: boolean;
}
