import type { AudioRecord, ListedAudio } from './records';

type Access = 'free' | 'preview' | 'locked';

/** For tests: an audio that the listener may hear in full, in part or not at all. */
export const audio = (
  id: number,
  access: Access,
  more: Partial<AudioRecord> = {},
): AudioRecord => ({
  audio_id: id,
  filename_without_suffix: `曲${id}`,
  filename_without_suffix_eng: id % 2 ? `Piece ${id}` : '',
  credits: '阿岚',
  duration: 200,
  mp3_url: `https://corvala.example/full/${id}.mp3`,
  can_listen: access === 'free',
  has_audition_audio: access === 'preview',
  audition_audio_url: access === 'preview' ? `https://corvala.example/clip/${id}.mp3` : '',
  audition_offset: 40,
  audition_duration: 30,
  is_vip_audio: access !== 'free',
  ...more,
});

/** Album 12, with a track for each kind of access. */
export const album = (...access: Access[]): ListedAudio[] =>
  access.map((one, index) => ({
    audio: audio(index + 1, one),
    container: { title: '山居', title_cht: '山居', title_eng: 'Hills', cover: 'cover.svg' },
    source: 'Album',
    sourceId: 12,
  }));
