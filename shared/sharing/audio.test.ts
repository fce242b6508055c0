/*
 * Checks which title and sound the card of a track gets, depending on whether it is paid and has a
 * preview, and how its link names a drama.
 */
import { expect, it } from 'vitest';
import type { PlaylistEntry } from '@/core/state/records';
import { audioCard } from './audio';

/**
 * Has no `is_buy_audio`, so it counts as free until a case sets one of the paid flags.
 */
const entry = {
  audio_id: 7,
  title: '点灯',
  title_eng: 'Lamplight',
  music_source: 'Album',
  music_source_id: 12,
  audio_original_url: 'full.mp3',
  audition_audio_url: 'clip.mp3',
  has_audition_audio: true,
  is_vip_audio: false,
} as PlaylistEntry;
const shown = { title: 'Lamplight', album: 'Courtyard', artwork: 'cover', seconds: 200 };
const sharer = {
  site: 'https://m.example',
  system: 'ios',
  language: 'ENG',
  profileId: 3,
  time: 9,
} as const;

// Paid tracks are titled from the entry and not from `shown`, hence the Chinese title; "(Trial)"
// is added only when there is a preview to play.
it.each([
  ['free', {}, 'Lamplight', 'full.mp3'],
  ['for members, with a preview', { is_vip_audio: true }, '点灯 (Trial)', 'clip.mp3'],
  ['of a paid drama, with a preview', { is_buy_audio: true }, '点灯 (Trial)', 'clip.mp3'],
  [
    'for members, without a preview',
    { is_vip_audio: true, has_audition_audio: false },
    '点灯',
    undefined,
  ],
])('a track %s goes out with what everybody may hear', (_, changes, title, url) => {
  const card = audioCard({ ...entry, ...changes }, shown, sharer);
  expect(card).toMatchObject({ title, description: 'Courtyard', imageUrl: 'cover' });
  expect(card.sound).toEqual(url && { id: '7', url, seconds: 200 });
});

it.each(['AudioDrama', 'audio_drama'])('links to the drama of a track from %s', (source) => {
  const { pageUrl } = audioCard({ ...entry, music_source: source }, shown, sharer);
  // The `$` holds because the form of sent audio links puts the source after `uid`.
  expect(pageUrl).toMatch(/&source=audio_drama_comp&source_id=12$/);
});
