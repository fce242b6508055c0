import { beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { player } from '@/core/device/player';
import { browserSound } from '@/core/device/player/fakeSounds';
import { getState, openState } from '@/core/state';
import { playFrom } from '@/shared/playback/play';
import { album, audio } from '@/shared/playback/sampleAudios';
import { onDailyBgmPress } from './dailyMusic';

const music = {
  game_today_bgm_id: 901,
  playlist_title: '落子无声',
  playlist_cover: 'cover.svg',
  audios: [audio(1, 'locked'), audio(2, 'locked'), audio(3, 'preview'), audio(4, 'free')],
};

let answer = (_reply: object) => {};

beforeAll(async () => {
  await browserSound();
  await player.setUp();
});

beforeEach(async () => {
  await player.reset();
  await openState('phone');
  const reply = new Promise<Response>((resolve) => {
    answer = (body) => resolve(new Response(JSON.stringify(body)));
  });
  vi.stubGlobal('fetch', () => reply);
});

it('plays what may be heard of the day’s music, from its first piece', async () => {
  const pressed = onDailyBgmPress('Gomoku');
  answer(music);
  await pressed;
  const { playlist, music_source, music_source_id, playlist_index } = getState();
  expect(playlist.map(({ id, is_audition }) => [id, is_audition])).toEqual([
    ['2', true],
    ['3', false],
  ]);
  expect([music_source, music_source_id, playlist_index]).toEqual(['Game', 901, 0]);
});

it('leaves music alone that was started while the reply was on its way', async () => {
  const pressed = onDailyBgmPress('Gomoku');
  await playFrom({ source: 'Album', sourceId: 12, list: album('free') });
  answer(music);
  await pressed;
  expect(getState()).toMatchObject({ music_source: 'Album', music_source_id: 12 });
});

it('changes nothing on a day without music', async () => {
  const pressed = onDailyBgmPress('Gomoku');
  answer({ ...music, audios: [] });
  await pressed;
  expect(getState().playlist).toEqual([]);
});
