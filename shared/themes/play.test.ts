import { expect, test } from 'vitest';
import { browserSound } from '@/core/device/player/fakeSounds';
import { player } from '@/core/device/player';
import * as chineseScript from '@/core/kit/chineseScript';
import { getState, openState } from '@/core/state';
import { audio } from '@/shared/playback/sampleAudios';
import { playThemeAudio } from './play';
import { readTheme } from './records';

test('the player has the names that users wrote in both scripts', async () => {
  await browserSound();
  await player.setUp();
  await openState('tablet');
  const theme = readTheme({ theme_id: 1, title: '灯塔與海', text: '' })!;
  const names = { filename_without_suffix: '鋼琴小样', credits: '顾听澜' };
  await playThemeAudio(theme, audio(3, 'free', names), chineseScript);
  expect(getState().playlist).toMatchObject([
    {
      title: '钢琴小样',
      artist: '顾听澜',
      artist_cht: '顧聽瀾',
      album: '灯塔与海',
      album_cht: '燈塔與海',
    },
  ]);
});
