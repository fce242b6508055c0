import { afterEach, beforeAll, beforeEach, describe, expect, it, onTestFinished, vi } from 'vitest';
import { files } from '@/core/device/files';
import { info } from '@/core/device/info';
import { player } from '@/core/device/player';
import { browserSound, type FakeSound } from '@/core/device/player/fakeSounds';
import { MusicCache } from '@/core/server/musicCache';
import { dispatch, getState, openState } from '@/core/state';
import {
  resetMyProfile,
  setCurrentLanguage,
  setMusicSourceAndId,
  setMyProfile,
} from '@/core/state/actions';
import { startPosition, toEntries, trackTitle } from './entries';
import { skipBy } from './controls';
import { clearPlaylist, playFrom, replacePlaylist, takeAddresses, type PlayRequest } from './play';
import { followPlayer } from './playerEvents';
import type { ListedAudio } from './records';
import { album, audio } from './sampleAudios';
import { getNextFreeAudioIndex, isHeldBack } from './vipRules';

const play = (list: ListedAudio[], position?: number, sourceId = 12) =>
  playFrom({ source: 'Album', sourceId, list, position });

const settle = () => new Promise((resolve) => setTimeout(resolve, 5));
let reported: string[] = [];
let sound: FakeSound;

beforeAll(async () => {
  sound = await browserSound();
  await player.setUp();
});

beforeEach(async () => {
  vi.restoreAllMocks();
  vi.spyOn(console, 'warn').mockReturnValue();
  await player.reset();
  await openState('phone');
  dispatch(setCurrentLanguage('CHS'));
  dispatch(resetMyProfile());
  reported = [];
  vi.stubGlobal('fetch', async (url: string) => {
    reported.push(url.replace(/^.*\/v1\/|\/\?.*/g, ''));
    return new Response();
  });
  vi.spyOn(MusicCache, 'addCacheSession').mockResolvedValue();
  const stop = followPlayer();
  return stop;
});

const gaps = album('free', 'locked', 'preview', 'locked', 'free', 'free');

describe('a playlist', () => {
  it('leaves out what cannot be played and keeps the positions of the rest', () => {
    expect(toEntries(gaps).map((entry) => entry.id)).toEqual(['0', '2', '4', '5']);
    expect(startPosition(gaps, 5)).toBe(3);
  });

  it('plays the clip of a preview and tells the length of the whole', () => {
    expect(toEntries(gaps)[1]).toMatchObject({
      url: 'https://corvala.example/clip/3.mp3',
      duration: 200,
      is_audition: true,
    });
  });

  it.each([
    ['CHS', 3, '曲3 (试听)'],
    ['CHT', 3, '曲3 (試聽)'],
    ['ENG', 3, 'Piece 3 (Trial)'],
    ['ENG', 4, '曲4 (Trial)'],
  ] as const)('titles a preview in %s', (language, id, title) => {
    const [entry] = toEntries([{ ...gaps[0]!, audio: audio(id, 'preview') }]);
    expect(trackTitle(entry!, language)).toBe(title);
  });
});

describe('playing', () => {
  it('hands over the queue at the pressed track and reports that one play', async () => {
    expect(await play(gaps, 5)).toBe('playing');
    await settle();
    expect(getState()).toMatchObject({
      playlist_index: 3,
      target_playlist_index: -1,
      music_source: 'Album',
      music_source_id: 12,
      music_title: '曲6',
      duration: 200,
    });
    expect(player.getActiveIndex()).toBe(3);
    expect(reported).toEqual(['audio/add_play_count/6']);
  });

  it('skips within the running queue, and shows a track that is pressed again', async () => {
    await play(gaps, 0);
    await settle();
    const queue = vi.spyOn(player, 'setQueue');
    for (const position of [2, 2]) {
      await play(gaps, position);
      await settle();
      expect(getState()).toMatchObject({
        playlist_index: 1,
        target_playlist_index: -1,
        is_audition: true,
        audition_offset: 40,
      });
    }
    expect(queue).not.toHaveBeenCalled();
  });

  it('builds the queue anew when the membership has changed it', async () => {
    await play(gaps, 4);
    await settle();
    await play(album('free', 'free', 'free', 'free', 'free', 'free'), 4);
    await settle();
    expect(getState().playlist).toHaveLength(6);
    expect(getState().playlist[getState().playlist_index]?.audio_id).toBe(5);
  });

  it('lets the last press win, however long the first takes', async () => {
    let answer = () => {};
    const slow = new Promise<void>((resolve) => (answer = resolve));
    vi.spyOn(MusicCache, 'hasCache').mockImplementation(async (url) => {
      if (url.endsWith('/1.mp3')) await slow;
      return { exists: false, cachePath: '' };
    });
    const first = play(album('free'), 0, 1);
    const second = play([{ ...album('free')[0]!, audio: audio(9, 'free') }], 0, 2);
    expect(await second).toBe('playing');
    answer();
    expect(await first).toBe('outdone');
    expect(getState()).toMatchObject({ music_source_id: 2 });
    expect(player.getTrack(0)?.title).toBe('曲9');
  });

  it.each([
    ['another list was chosen', () => play(album('free'), 0, 2), 2],
    ['the next track was chosen', () => skipBy(1), 1],
    [
      'another user signed in',
      () => dispatch(setMyProfile({ ...getState().my_profile, id: 7 })),
      1,
    ],
  ])('leaves the music alone when %s while a list was loading', async (_what, choose, source) => {
    await play(album('free', 'free'), 0, 1);
    let load = (_: PlayRequest) => {};
    const loading = playFrom(new Promise<PlayRequest>((resolve) => (load = resolve)));
    await choose();
    load({ source: 'Album', sourceId: 3, list: album('free') });
    expect(await loading).toBe('outdone');
    expect(getState()).toMatchObject({ music_source_id: source });
  });

  it('plays kept files from the device, and from the server when the look-up fails', async () => {
    vi.spyOn(MusicCache, 'hasCache').mockImplementation(async (url) => {
      if (url.endsWith('/2.mp3')) throw new URIError();
      return { exists: true, cachePath: '/music/1.mp3' };
    });
    await play(album('free', 'free'));
    expect(getState().playlist.map((entry) => entry.url)).toEqual([
      'file:///music/1.mp3',
      'https://corvala.example/full/2.mp3',
    ]);
    expect(getState().playlist[0]?.audio_original_url).toBe('https://corvala.example/full/1.mp3');
  });

  it('does nothing for a locked track', async () => {
    expect(await play(gaps, 1)).toBe('locked');
    expect(await play(album('locked'))).toBe('locked');
    expect(getState().playlist).toHaveLength(0);
  });

  it('lets go of the source when the player refuses the queue', async () => {
    vi.spyOn(player, 'setQueue').mockRejectedValue(new Error('refused'));
    expect(await play(gaps, 0)).toBe('failed');
    expect(getState()).toMatchObject({ music_source: '', target_playlist_index: -1 });
  });

  it('repeats a single track on iOS, but not the first track of the next list', async () => {
    const { os } = info;
    info.os = 'ios';
    const repeat = vi.spyOn(player, 'setRepeatMode');
    await play(album('free'), 0, 1);
    await play(album('free', 'free'), 0, 2);
    info.os = os;
    expect(repeat.mock.calls).toEqual([['track'], ['queue']]);
  });

  it('clears everything that is shown', async () => {
    await play(gaps, 0);
    await clearPlaylist();
    expect(getState()).toMatchObject({ playlist: [], playlist_index: -1, music_title: '' });
    expect(player.getQueue()).toHaveLength(0);
  });
});

it.each([
  ['the queue is exchanged around it', 'free'],
  ['only its preview has an address by now', 'preview'],
] as const)('goes on with the current audio when %s', async (_what, access) => {
  await play(gaps, 4);
  await vi.waitFor(() => expect(player.getState()).toBe('playing'));
  await player.seek(42);
  await replacePlaylist(toEntries(album('free', 'free', 'free', 'free', access, 'free')));
  await settle();
  expect(getState().playlist_index).toBe(4);
  expect(getState().playlist[4]?.audio_id).toBe(5);
  expect(player.getActiveIndex()).toBe(4);
  expect(player.getProgress().position).toBe(42);
  expect(reported).toHaveLength(1);
});

it('stops a track that is still awaited when its row is pressed again', async () => {
  const list = album('free', 'free');
  await play(list, 1);
  vi.spyOn(player, 'isWaiting').mockReturnValue(true);
  expect(await play(list, 1)).toBe('stopped');
  expect(player.getState()).toBe('paused');
  const again = { source: 'Album', sourceId: 12, list, position: 1, anew: true } as const;
  expect(await playFrom(again)).toBe('stopped');
  expect(await play(list, 0)).toBe('playing');
});

describe('signed addresses', () => {
  /** The same tracks as another answer of the server names them. */
  const answer = (sign: string) =>
    [1, 2, 3].map((id) => ({
      ...gaps[0]!,
      audio: audio(id, 'free', { mp3_url: `https://corvala.example/${id}.mp3?${sign}` }),
    }));
  const addresses = () => player.getQueue().map(({ url }) => url.split('/').at(-1));

  it('are taken from a newer answer without a new queue, and not from an older one', async () => {
    const setQueue = vi.spyOn(player, 'setQueue');
    await play(answer('one'), 0);
    await player.updateTrack(2, { url: 'file:///music/3.mp3', title: 'Piece 3' });
    await play(answer('two'), 1);
    expect(addresses()).toEqual(['1.mp3?two', '2.mp3?two', '3.mp3']);
    expect(player.getTrack(2)?.title).toBe('Piece 3');
    takeAddresses(toEntries(answer('three')));
    await play(answer('two'), 0);
    expect(addresses()).toEqual(['1.mp3?three', '2.mp3?three', '3.mp3']);
    expect(setQueue).toHaveBeenCalledTimes(1);
  });

  it.each([
    ['come anew once they have run out', 'fresh', 'playing', 1],
    ['are asked for once when they are no good', 'broken', 'error', 1],
  ])('%s', async (_what, sign, end, times) => {
    const reload = vi.fn(async () => answer(sign));
    const list = answer('broken');
    await playFrom({ source: 'Album', sourceId: 12, list, position: 1, reload });
    await vi.waitFor(() => expect(player.getState()).toBe(end));
    expect([reload.mock.calls.length, player.getActiveIndex()]).toEqual([times, 1]);
    expect(addresses()).toEqual([1, 2, 3].map((id) => `${id}.mp3?${sign}`));
  });

  it('are asked for again after a pause when the answer was lost', async () => {
    vi.useFakeTimers();
    onTestFinished(() => void vi.useRealTimers());
    const reload = vi.fn(async () => answer('fresh')).mockResolvedValueOnce(undefined!);
    await playFrom({ source: 'Album', sourceId: 12, list: answer('broken'), position: 1, reload });
    await vi.advanceTimersByTimeAsync(12_000);
    expect([player.getState(), reload.mock.calls.length]).toEqual(['playing', 2]);
  });

  it('that come late leave another queue alone', async () => {
    let load = (_: ListedAudio[]) => {};
    const reload = vi.fn(() => new Promise<ListedAudio[]>((resolve) => (load = resolve)));
    await playFrom({ source: 'Album', sourceId: 12, list: answer('broken'), reload });
    await vi.waitFor(() => expect(reload).toHaveBeenCalled());
    await play(album('free'), 0, 13);
    load(answer('fresh'));
    await settle();
    expect(addresses()).toEqual(['1.mp3']);
  });
});

describe('files to keep', () => {
  beforeEach(() => void vi.useFakeTimers());
  afterEach(() => void vi.useRealTimers());

  it('are loaded once a track has sounded for a while, its own first, and none of skipped ones', async () => {
    const waiting = vi.spyOn(MusicCache, 'addCacheSession').mockResolvedValue();
    const giveWay = vi.spyOn(MusicCache, 'giveWay');
    const listen = vi.spyOn(MusicCache, 'listen');
    const stop = followPlayer();
    const urls = () => [...new Set(waiting.mock.calls.map(([url]) => url.split('/').at(-1)))];
    await play(album('free', 'free', 'free'), 1);
    await vi.advanceTimersByTimeAsync(15_000);
    giveWay.mockClear();
    await skipBy(1);
    await vi.advanceTimersByTimeAsync(15_000);
    expect(giveWay).toHaveBeenCalled();
    // Seconds in which nothing sounds don't count.
    await player.pause();
    await vi.advanceTimersByTimeAsync(15_000);
    await player.play();
    expect(urls()).toEqual([]);
    await vi.advanceTimersByTimeAsync(6000);
    expect(urls()).toEqual(['3.mp3', '1.mp3']);
    giveWay.mockClear();
    sound.stall();
    // Each seek makes a device wait for a moment.
    await vi.advanceTimersByTimeAsync(400);
    expect(giveWay).not.toHaveBeenCalled();
    await vi.advanceTimersByTimeAsync(700);
    expect(giveWay).toHaveBeenCalled();
    stop();
    listen.mock.lastCall?.[0](getState().playlist[0]!.url, '/music/1.mp3');
    expect(player.getTrack(0)?.url).toBe('file:///music/1.mp3');
  });
});

it.each([
  ['sound', 'playing'],
  ['broken', 'error'],
])('asks for a %s track anew once its kept file turns out to be no sound', async (name, end) => {
  const mp3_url = `https://corvala.example/${name}.mp3`;
  const path = MusicCache.getCachePath(mp3_url);
  await files.writeText(path, 'The server is being looked after');
  vi.spyOn(MusicCache, 'hasCache').mockResolvedValue({ exists: true, cachePath: path });
  vi.spyOn(files, 'toPlayable').mockResolvedValue('broken page');
  await play([{ ...gaps[0]!, audio: audio(1, 'free', { mp3_url }) }]);
  expect(player.getTrack(0)?.url).toBe(`file://${path}`);
  await vi.waitFor(() => expect(player.getState()).toBe(end));
  expect([player.getTrack(0)?.url, await files.exists(path)]).toEqual([mp3_url, false]);
});

it('keeps a good file that comes while the track still fails from the server', async () => {
  const mp3_url = 'https://corvala.example/broken.mp3';
  const path = MusicCache.getCachePath(mp3_url);
  await files.writeText(path, 'sound');
  vi.spyOn(files, 'toPlayable').mockResolvedValue('sound');
  const listen = vi.spyOn(MusicCache, 'listen');
  const stop = followPlayer();
  vi.stubGlobal('fetch', async (url: string) => {
    // The player tries the server once more meanwhile.
    if (url === mp3_url) setTimeout(() => listen.mock.lastCall?.[0](mp3_url, path), 2);
    return new Response();
  });
  await play([{ ...gaps[0]!, audio: audio(1, 'free', { mp3_url }) }]);
  await vi.waitFor(() => expect(player.getState()).toBe('playing'));
  stop();
  expect([player.getTrack(0)?.url, await files.exists(path)]).toEqual([`file://${path}`, true]);
});

describe('player events', () => {
  it('turn into the language that is chosen while a track plays, without another play', async () => {
    await play(album('preview'));
    await settle();
    dispatch(setCurrentLanguage('ENG'));
    expect(getState()).toMatchObject({ music_title: 'Piece 1 (Trial)', album: 'Hills' });
    expect(player.getTrack(0)?.title).toBe('Piece 1 (Trial)');
    expect(reported).toHaveLength(1);
  });

  it('reports a track again after its update failed', async () => {
    vi.spyOn(player, 'updateTrack').mockRejectedValueOnce(new Error('busy'));
    const reports = (...ids: string[]) =>
      vi.waitFor(() => expect(reported.map((path) => path.split('/').at(-1))).toEqual(ids));
    await play(album('free', 'free'));
    await reports('1');
    await player.skip(1);
    await reports('1', '2');
    await player.skip(0);
    await reports('1', '2', '1');
  });
});

describe('the membership of music packages', () => {
  const packaged = toEntries(
    [audio(1, 'free'), audio(2, 'free', { is_vip_audio: true }), audio(3, 'free')].map((one) => ({
      ...gaps[0]!,
      audio: one,
    })),
  );

  it.each([
    [{}, 'MusicPackage', true],
    [{ is_vip: true }, 'MusicPackage', false],
    [{ is_music_vip: true }, 'MusicPackage', false],
    [{}, 'Album', false],
  ])('with %j and a list from %s holds a VIP track back: %s', (membership, source, expected) => {
    dispatch(setMusicSourceAndId(source, 1));
    const state = { ...getState(), playlist: packaged };
    const my_profile = { ...state.my_profile, ...membership };
    expect(isHeldBack(1, { ...state, my_profile })).toBe(expected);
  });

  it('goes on with the next free track, round the end', () => {
    expect(getNextFreeAudioIndex(packaged, 0)).toBe(2);
    expect(getNextFreeAudioIndex(packaged.slice(0, 2), 1)).toBe(0);
    expect(getNextFreeAudioIndex([packaged[1]!, packaged[1]!], 0)).toBe(0);
  });
});
