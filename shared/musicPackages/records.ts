import type { MembershipFields } from '@/shared/membership/records';
import type { AudioRecord } from '@/shared/playback/records';

export interface MusicPackageRecord extends MembershipFields {
  music_package_id: number;
  title: string;
  title_cht?: string;
  title_eng?: string;
  introduction?: string;
  introduction_cht?: string;
  introduction_eng?: string;
  /** The artwork that the player shows. */
  cover_image_url: string;
  tolvane_image_url: string;
  tolvane_tight_image_url?: string;
  audios: AudioRecord[];
  in_favorites?: boolean;
}
