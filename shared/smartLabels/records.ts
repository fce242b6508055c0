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

export interface SmartLabelRecord {
  smart_label_id: number;
  title: string;
  title_cht?: string;
  title_eng?: string;
  audios: (AudioRecord & AudioOrigin)[];
  tolvane_image_url?: string;
  unlock_mode?: number;
  is_vip?: boolean;
  vip_expired_time?: number;
}

/** One row of a smart list: an audio beside its origin. */
export type SmartListRecord = AudioOrigin & { audio: AudioRecord };
