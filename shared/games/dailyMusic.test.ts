/*
 * Runs the press that plays a game's daily music against a fetch whose reply each test releases
 * itself. A test starts the press, may do something else while the request hangs, then calls
 * answer and awaits the press before it looks at the state. The player is reset and the state
 * opened anew before each test, so they can run in any order.
 */
import { beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { player } from '@/core/device/player';
import { browserSound } from '@/core/device/player/fakeSounds';
import { getState, openState } from '@/core/state';
import { playFrom } from '@/shared/playback/play';
import { updatePlaylistForVip } from '@/shared/playback/rebuild';
import { album, audio } from '@/shared/playback/sampleAudios';
import { onDailyBgmPress } from './dailyMusic';

const music = {
  game_today_bgm_id: 901,
  playlist_title: '落子无声',
  playlist_cover: 'cover.svg',
  audios: [audio(1, 'locked'), audio(2, 'locked'), audio(3, 'preview'), audio(4, 'free')],
};

/**
 * Does nothing until beforeEach replaces it. A promise runs its executor at once, so the working
 * version is in place before a test begins.
 */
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
  // Every fetch of a test gets this same reply, and a Response body can be read only once. A test
  // that loads a second time therefore has to stub fetch again.
  vi.stubGlobal('fetch', () => reply);
});

it('plays what may be heard of the day’s music, from its first piece', async () => {
  const pressed = onDailyBgmPress('Gomoku');
  answer(music);
  await pressed;
  const { playlist, music_source, music_source_id, playlist_index } = getState();
  // The ids are places in the whole reply, counted from 0: pieces 1 and 2 are locked and drop out,
  // so pieces 3 and 4 keep '2' and '3'.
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

it('goes on with a piece that the next day’s music has, too', async () => {
  const pressed = onDailyBgmPress('Gomoku');
  answer(music);
  await pressed;
  // Piece 3 was first among the playable ones, at index 0, and now comes second, so the index has
  // to follow it to 1.
  const nextDay = {
    ...music,
    game_today_bgm_id: 902,
    audios: [audio(5, 'free'), audio(3, 'free')],
  };
  vi.stubGlobal('fetch', async () => new Response(JSON.stringify(nextDay)));
  await updatePlaylistForVip();
  const { playlist, playlist_index } = getState();
  expect([playlist_index, playlist[playlist_index]?.audio_id]).toEqual([1, 3]);
});

it('changes nothing on a day without music', async () => {
  const pressed = onDailyBgmPress('Gomoku');
  answer({ ...music, audios: [] });
  await pressed;
  expect(getState().playlist).toEqual([]);
});
