import type { AudioRecord, ListedAudio } from '@/shared/playback/records';
import type { AudioOrigin, SmartLabelRecord, SmartListRecord } from './records';

const listed = (audio: AudioRecord, origin: AudioOrigin): ListedAudio => ({
  audio,
  container: {
    title: origin.source_title,
    title_cht: origin.source_title_cht,
    title_eng: origin.source_title_eng,
    cover: origin.cover_image_url,
  },
  source: origin.source_type,
  sourceId: origin.object_id,
});

export const listSmartLabel = (label: SmartLabelRecord): ListedAudio[] =>
  label.audios.map((audio) => listed(audio, audio));

export const listSmartList = (rows: readonly SmartListRecord[]): ListedAudio[] =>
  rows.map((row) => listed(row.audio, row));
