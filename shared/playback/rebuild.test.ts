import { beforeAll, beforeEach, describe, expect, onTestFinished, test, vi } from 'vitest';
import { player } from '@/core/device/player';
import { browserSound, type FakeSound } from '@/core/device/player/fakeSounds';
import { dispatch, getState, openState } from '@/core/state';
import { setMusicSourceAndId, setMyProfile } from '@/core/state/actions';
import { goOnWhole, playAudioWithAudioDrama } from '@/shared/audioDramas/play';
import { readAudioDramaComp } from '@/shared/audioDramas/records';
import { playAllAlbums } from '@/shared/mine/albums/play';
import { playAllAudios } from '@/shared/mine/music/play';
import { readFavoriteMusic } from '@/shared/mine/music/records';
import { reloadMusicPackage } from '@/shared/musicPackages/requests';
import { playScore } from '@/shared/reading/play';
import { readScore } from '@/shared/reading/records';
import { reloadSmartList } from '@/shared/smartList/useSmartList';
import { playThemeAudio } from '@/shared/themes/play';
import { readTheme } from '@/shared/themes/records';
import { skipBy } from './controls';
import { clearPlaylist, playFrom, type PlayRequest } from './play';
import { followPlayer } from './playerEvents';
import { updatePlaylistForVip } from './rebuild';
import type { AudioRecord, ListedAudio, MusicSource } from './records';
import { album, audio } from './sampleAudios';

const asked: string[] = [];

/** Gives every request this answer; `meanwhile` runs before it arrives. */
function serve(body: unknown, meanwhile: () => unknown = () => {}) {
  vi.stubGlobal('fetch', async (address: string) => {
    asked.push(address.replace(/^.*\/api\/v1\//, ''));
    await meanwhile();
    return new Response(JSON.stringify(body));
  });
}

const granted = [1, 2, 3].map((id) => audio(id, 'free', { is_vip_audio: true }));
const previews = album('preview', 'locked', 'preview').map((one) => one.audio);
const musicPackage = { music_package_id: 12, title: '雨天', cover_image_url: '', audios: granted };

/** Plays the third audio as a guest. The second one is locked and so isn't in the queue. */
const hearAsGuest = (source: MusicSource, reload: PlayRequest['reload']) =>
  playFrom({
    source,
    sourceId: 12,
    list: album('preview', 'locked', 'preview').map((one) => ({ ...one, source })),
    position: 2,
    reload,
  });

const settle = () => new Promise((resolve) => setTimeout(resolve, 5));
let sound: FakeSound;

beforeAll(async () => {
  sound = await browserSound();
  await player.setUp();
});
beforeEach(async () => {
  asked.length = 0;
  vi.spyOn(console, 'log').mockReturnValue();
  vi.spyOn(console, 'warn').mockReturnValue();
  await openState('phone');
});

test('a new member goes on hearing the same audio, in full', async () => {
  await hearAsGuest('MusicPackage', reloadMusicPackage(12));
  serve(musicPackage);
  await updatePlaylistForVip();
  const { playlist, playlist_index } = getState();
  expect(playlist.map((entry) => entry.is_audition)).toEqual([false, false, false]);
  expect(playlist[playlist_index]?.audio_id).toBe(3);
  expect(player.getActiveIndex()).toBe(2);
});

test.each([
  ['from where its preview was', 5, 45],
  ['from its beginning when nothing of its preview has been heard', 0, 0],
])('a full track sounds %s', async (_what, heardUntil, position) => {
  await hearAsGuest('MusicPackage', reloadMusicPackage(12));
  await player.seek(heardUntil);
  serve(musicPackage);
  await updatePlaylistForVip();
  await vi.waitFor(() => expect(sound.heard()).toBe('https://corvala.example/full/3.mp3'));
  expect(sound.position()).toBe(position);
});

test('a list is asked for as far as the last audio of its queue', async () => {
  const list = album('preview', 'locked', 'preview');
  await playFrom({ source: 'SmartList', sourceId: 0, list, reload: reloadSmartList() });
  serve({ objects: [] });
  await updatePlaylistForVip();
  expect(asked).toEqual([expect.stringMatching(/^smart_list\/\?.*limit=3$/)]);
});

test('a longer part of a list that begins meanwhile is asked for to its own end', async () => {
  const hear = (...access: Parameters<typeof album>) =>
    playFrom({
      source: 'SmartList',
      sourceId: 0,
      list: album(...access),
      reload: reloadSmartList(),
    });
  await hear('preview');
  serve({ objects: [] }, () => hear('preview', 'preview'));
  await updatePlaylistForVip();
  expect(asked.map((path) => path.at(-1))).toEqual(['1', '2']);
});

test('favourites become full over all their pages', async () => {
  const row = (one: AudioRecord) =>
    readFavoriteMusic({ favorite_music_id: one.audio_id, audio: one, audio_source: {} })!;
  const items = previews.filter((one) => one.has_audition_audio).map(row);
  await playAllAudios({ items, total: 2 });
  vi.stubGlobal('fetch', async (address: string) => {
    const isFirst = !address.includes('offset=1');
    const meta = { next: isFirst ? '/api/v1/favorite_music/?offset=1' : null };
    return new Response(JSON.stringify({ objects: [row(granted[isFirst ? 0 : 2]!)], meta }));
  });
  await updatePlaylistForVip();
  const { playlist } = getState();
  expect(playlist.map((entry) => [entry.audio_id, entry.is_audition])).toEqual([
    [1, false],
    [3, false],
  ]);
});

test('favourite albums make no place for those of the next listener', async () => {
  const albums = (...ids: number[]) => ({
    code: 200,
    data: ids.map((id) => ({ ...audio(id, 'preview'), source_type: 'Album', object_id: 12 })),
  });
  serve(albums(1, 2));
  await playAllAlbums(() => {});
  serve(albums(3));
  dispatch(setMyProfile({ ...getState().my_profile, id: 7, is_vip: true }));
  await updatePlaylistForVip();
  expect(getState().playlist.map(({ audio_id }) => audio_id)).toEqual([1, 2]);
});

test.each<[string, MusicSource, unknown, (() => void)?]>([
  ['the server refuses', 'MusicPackage', { detail: 'busy' }],
  ['the membership opens none of it', 'MusicPackage', { ...musicPackage, audios: previews }],
  ['the source cannot be asked for', 'MyMusic', musicPackage],
  [
    'another source has begun',
    'MusicPackage',
    musicPackage,
    () => dispatch(setMusicSourceAndId('Album', 1)),
  ],
])('the playlist stays when %s', async (_, source, reply, meanwhile) => {
  await hearAsGuest(source, source === 'MyMusic' ? undefined : reloadMusicPackage(12));
  const { playlist } = getState();
  serve(reply, meanwhile);
  await updatePlaylistForVip();
  expect(getState().playlist).toBe(playlist);
});

describe('full tracks that are long in coming', () => {
  const listed = (...audios: AudioRecord[]) =>
    audios.map((one) => ({ ...album('free')[0]!, audio: one, source: 'Garden' }));
  const heard = () => getState().playlist.map((one) => [one.audio_id, one.is_audition]);

  test.each([
    [
      'leave the next queue of their source to its own',
      () =>
        playFrom({
          source: 'Garden',
          sourceId: 12,
          list: listed(audio(9, 'preview')),
          reload: async () => listed(audio(9, 'free')),
        }),
      [[9, false]],
    ],
    [
      'come to nothing once the member has left',
      () => dispatch(setMyProfile({ ...getState().my_profile, id: 7 })),
      [
        [1, true],
        [3, true],
      ],
    ],
  ])('%s', async (_what, happens, left) => {
    let answer = (_: ListedAudio[]) => {};
    await hearAsGuest('Garden', () => new Promise((resolve) => (answer = resolve)));
    const updated = updatePlaylistForVip();
    await settle();
    await happens();
    answer(listed(...granted));
    await updated;
    expect(heard()).toEqual(left);
  });

  test('keep those of another queue waiting no longer than their own server does', async () => {
    await hearAsGuest('Garden', () => new Promise(() => {}));
    void updatePlaylistForVip();
    await hearAsGuest('MusicPackage', reloadMusicPackage(12));
    serve(musicPackage);
    await updatePlaylistForVip();
    expect(heard()).toEqual([1, 2, 3].map((id) => [id, false]));
  });
});

test('nothing is asked for while no preview of members’ music is in the playlist', async () => {
  await playFrom({ source: 'Album', sourceId: 12, list: album('free', 'free') });
  serve(musicPackage);
  await updatePlaylistForVip();
  expect(asked).toEqual([]);
});

test.each([
  ['the same track', album('preview', 'preview', 'preview'), 2],
  ['the next one that is left', album('locked', 'locked', 'preview', 'preview'), 3],
  ['the first one if none is left after it', album('preview', 'locked', 'locked'), 1],
])('previews play once a membership and its addresses have ended: %s', async (_what, list, id) => {
  onTestFinished(followPlayer());
  const full = [1, 2, 3].map((one) => audio(one, 'free', { mp3_url: 'https://a.example/broken' }));
  const before = full.map((one) => ({ ...list[0]!, audio: one }));
  const reload = async () => list;
  await playFrom({ source: 'Album', sourceId: 12, list: before, position: 1, reload });
  await vi.waitFor(() => expect(player.getState()).toBe('playing'));
  expect(getState().music_title).toBe(`曲${id} (试听)`);
  expect(sound.heard()).toBe(`https://corvala.example/clip/${id}.mp3`);
});

const at = (address: string, id = 1) =>
  audio(id, 'free', { mp3_url: `https://a.example/${address}` });
const dramaOf = (...audios: AudioRecord[]) =>
  readAudioDramaComp({ audio_drama_comp_id: 1, audio_dramas: [{ audio_drama_id: 11, audios }] })!;

test.each<[string, (audio: AudioRecord) => object, (answer: object) => unknown]>([
  [
    'a recording whose number the score’s other one has too',
    (score_audio) => ({ score_id: 1, score_images: [], audio: at('other'), score_audio }),
    (answer) => {
      const score = readScore(answer)!;
      return playScore(score, score.score_audio!);
    },
  ],
  [
    'a reply whose number the theme’s own music has too',
    (reply) => ({
      theme_id: 1,
      text: '',
      audios: [at('other')],
      proposals: [{ proposal_id: 1, replies: [{ reply_id: 1, audios: [reply] }] }],
    }),
    (answer) => {
      const theme = readTheme(answer)!;
      return playThemeAudio(theme, theme.proposals[0]!.replies[0]!.audios[0]!);
    },
  ],
  [
    'a theme’s own music whose number a reply has too',
    (own) => ({
      theme_id: 1,
      text: '',
      audios: [own],
      proposals: [{ proposal_id: 1, replies: [{ reply_id: 1, audios: [at('other')] }] }],
    }),
    (answer) => {
      const theme = readTheme(answer)!;
      return playThemeAudio(theme, theme.audios[0]!);
    },
  ],
  [
    'an episode that joined the running season',
    (episode) => dramaOf(at('other', 2), episode),
    async (answer) => {
      const [season] = dramaOf(audio(2, 'preview')).audio_dramas;
      await playAudioWithAudioDrama(season!, 1, 0);
      goOnWhole(readAudioDramaComp(answer)!);
      await vi.waitFor(() => expect(getState().playlist).toHaveLength(2));
      await skipBy(1);
    },
  ],
])('%s sounds though its address has run out', async (_what, answerWith, play) => {
  onTestFinished(followPlayer());
  serve(answerWith(at('fresh')));
  await play(answerWith(at('broken')));
  await vi.waitFor(() => expect(sound.heard()).toBe('https://a.example/fresh'));
});

describe('a queue that began with a part of its source', () => {
  const ids = () => getState().playlist.map(({ audio_id }) => audio_id);
  const list = album('free', 'free', 'free', 'free');
  let answer: (_?: ListedAudio[]) => void;
  const reload = vi.fn();
  beforeEach(() => followPlayer());

  /** Plays the second of two tracks, and waits until the others have been asked for. */
  async function begin() {
    reload.mockReset().mockImplementation(() => new Promise((resolve) => (answer = resolve)));
    const part = { source: 'MyMusic', sourceId: 0, list: list.slice(0, 2), hasMore: true } as const;
    const press = (position: number) => playFrom({ ...part, position, reload });
    expect(await press(1)).toBe('playing');
    await vi.waitFor(() => expect(reload).toHaveBeenCalledOnce());
    expect([sound.heard(), ids()]).toEqual(['https://corvala.example/full/2.mp3', [1, 2]]);
    return press;
  }

  test('goes on while the rest joins it, whatever has been moved or removed since', async () => {
    const press = await begin();
    const setQueue = vi.spyOn(player, 'setQueue');
    await player.seek(42);
    answer([list[3]!, list[2]!, list[0]!]);
    await vi.waitFor(() => expect(ids()).toEqual([1, 2, 4, 3]));
    expect(player.getQueue().map(({ title }) => title)).toEqual(['曲1', '曲2', '曲4', '曲3']);
    expect([player.getActiveIndex(), player.getProgress().position]).toEqual([1, 42]);
    // The list may still show the same part of it.
    await press(0);
    await settle();
    expect([ids(), player.getActiveIndex()]).toEqual([[1, 2, 4, 3], 0]);
    expect([setQueue, reload].map(({ mock }) => mock.calls.length)).toEqual([0, 1]);
  });

  const signIn = (id: number) => dispatch(setMyProfile({ ...getState().my_profile, id }));

  test.each([
    ['the answer was lost', () => answer()],
    [
      'it came while its listener was away',
      async () => {
        const { id } = getState().my_profile;
        signIn(7);
        answer(list);
        await settle();
        signIn(id);
      },
    ],
  ])('asks again with the next track when %s', async (_what, happens) => {
    await begin();
    await happens();
    await settle();
    await skipBy(1);
    await vi.waitFor(() => expect(reload).toHaveBeenCalledTimes(2));
    answer(list);
    await vi.waitFor(() => expect(ids()).toEqual([1, 2, 3, 4]));
    expect(player.getActiveIndex()).toBe(0);
  });

  test('is asked for no more once another user listens', async () => {
    await begin();
    answer();
    await settle();
    signIn(7);
    await skipBy(1);
    await settle();
    expect(reload).toHaveBeenCalledOnce();
  });

  test.each([
    [
      'another queue has begun',
      () => playFrom({ source: 'Album', sourceId: 12, list: album('free') }),
      [1],
    ],
    ['it has been cleared', clearPlaylist, []],
    ['another user has signed in', () => signIn(7), [1, 2]],
  ])('gets nothing more once %s', async (_what, happens, left) => {
    await begin();
    await happens();
    answer(list);
    await settle();
    expect([ids(), player.getQueue().length]).toEqual([left, left.length]);
  });
});
