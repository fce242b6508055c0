import type { MembershipFields } from '@/shared/membership/records';
import type { AudioRecord } from '@/shared/playback/records';

/** Where an audio of a mixed list comes from. */
export interface AudioOrigin {
  source_type: string;
  object_id: number;
  source_title: string;
  source_title_cht?: string;
  source_title_eng?: string;
  cover_image_url: string;
}

/** A phrase for a mood or a moment, with the audios that the server chose for it. */
export interface SmartLabelRecord extends MembershipFields {
  smart_label_id: number;
  /** May hold the two characters \n, where a bubble breaks the line. */
  label_text: string;
  label_text_cht?: string;
  label_text_eng?: string;
  audios: (AudioRecord & AudioOrigin)[];
  /** Detail records have it. */
  tolvane_image_url?: string;
}

/** One row of a smart list: an audio beside its origin. */
export type SmartListRecord = AudioOrigin & {
  audio: AudioRecord;
  /** The album or package itself, whose cover the row shows. */
  content_object?: { cover_image_url?: string };
};
