import { beforeEach, describe, expect, it, vi } from 'vitest';
import { crypto } from '@/core/device/crypto';
import { keyValue } from '@/core/device/keyValue';
import { settings } from '@/core/device/settings';
import { dispatch, getState, openState } from '.';
import * as actions from './actions';
import type { ProfileRecord } from './records';
import { setTeenageModePassword } from './setTeenageModePassword';

const stored = new Map<string, string>();

beforeEach(() => {
  stored.clear();
  vi.spyOn(keyValue, 'get').mockImplementation(async (key) => stored.get(key) ?? null);
  vi.spyOn(keyValue, 'set').mockImplementation(async (key, value) => void stored.set(key, value));
  vi.spyOn(console, 'warn').mockReturnValue();
});

const settle = () => new Promise((resolve) => setTimeout(resolve));
const root = () => JSON.parse(stored.get('root')!) as Record<string, unknown>;
const member = { id: 7, nickname: '阿岚', user: { username: 'lan' } } as ProfileRecord;

describe('the app state', () => {
  it('keeps its persisted fields over a restart and starts all others afresh', async () => {
    await openState('phone');
    dispatch(actions.setPlayMode(1));
    dispatch(actions.setCurrentLanguage('CHT'));
    dispatch(actions.setMyProfile(member));
    dispatch(actions.setPlaylistIndex(3));
    dispatch(actions.setIsPlaying(true));
    await settle();
    await openState('phone');
    expect(getState()).toMatchObject({
      play_mode: 1,
      current_language: 'CHT',
      my_profile: member,
      playlist_index: -1,
      is_playing: false,
    });
  });

  it('takes what it can from a stored entry of another version and loses none of it', async () => {
    stored.set(
      'root',
      JSON.stringify({ play_mode: 1, my_profile: null, teenage_mode: true, of_tomorrow: 'kept' }),
    );
    await openState('tablet');
    expect(getState().play_mode).toBe(1);
    expect(getState().my_profile).toMatchObject({ id: -1, nickname: '岚友', photo: '' });
    dispatch(actions.setPlayMode(0));
    await settle();
    expect(root()).toMatchObject({ play_mode: 0, teenage_mode: true, of_tomorrow: 'kept' });
  });

  it.each(['{"play_mode":', '[]', 'null', '"text"'])('starts with the entry %s', async (text) => {
    stored.set('root', text);
    await openState('phone');
    expect(getState().current_language).toBe('');
    expect(stored.get('root:unreadable')).toBe(text);
  });

  it('starts when the store refuses, and goes on without it', async () => {
    vi.spyOn(keyValue, 'get').mockRejectedValue(new Error('refused'));
    vi.spyOn(keyValue, 'set').mockRejectedValue(new Error('full'));
    await openState('phone');
    dispatch(actions.setPlayMode(1));
    await settle();
    expect(getState().play_mode).toBe(1);
  });

  it('loses nothing that could not be read at the start', async () => {
    stored.set('root', JSON.stringify({ my_profile: member, play_mode: 0 }));
    vi.mocked(keyValue.get).mockRejectedValueOnce(new Error('busy'));
    await openState('phone');
    dispatch(actions.setPlayMode(1));
    await settle();
    expect(root()).toMatchObject({ my_profile: member, play_mode: 1 });
  });

  it('writes only what has changed here since it last wrote', async () => {
    stored.set('root', JSON.stringify({ my_profile: member, current_language: 'ENG' }));
    // A folding device that starts opened out, where there is no English.
    await openState('tablet');
    expect(getState().current_language).toBe('CHS');
    dispatch(actions.setPlayMode(1));
    await settle();
    expect(root()).toEqual({ my_profile: member, current_language: 'ENG', play_mode: 1 });

    // Another window of the browser: its listener signs out there.
    const other = { my_profile: { id: -1 }, current_language: 'ENG', play_mode: 0 };
    stored.set('root', JSON.stringify(other));
    dispatch(actions.setArticlesAndBooksMode(1));
    await settle();
    expect(root()).toEqual({ ...other, articles_and_books_mode: 1 });
  });

  it('brings what could not be written with the next change', async () => {
    stored.set('root', JSON.stringify({ my_profile: member }));
    await openState('phone');
    vi.mocked(keyValue.get).mockRejectedValueOnce(new Error('busy'));
    dispatch(actions.setPlayMode(1));
    await settle();
    expect(root()).toEqual({ my_profile: member });
    dispatch(actions.setArticlesAndBooksMode(0));
    await settle();
    expect(root()).toEqual({ my_profile: member, play_mode: 1, articles_and_books_mode: 0 });
  });
});

describe('actions', () => {
  it('resets a preview when a track without one follows', async () => {
    await openState('phone');
    dispatch(actions.setAudioInformation('雨', 'cover', '集', 90, true, 20, 30));
    dispatch(actions.setAudioInformation('风', 'cover', '集'));
    expect(getState()).toMatchObject({
      music_title: '风',
      duration: -1,
      is_audition: false,
      audition_offset: 0,
      audition_duration: -1,
    });
  });

  it('remembers the source before, on the phone only', async () => {
    await openState('phone');
    dispatch(actions.setMusicSourceAndId('Album', 5));
    dispatch(actions.setMusicSourceAndId('Album', 5));
    expect(getState()).toMatchObject({ prev_music_source: 'Album', prev_music_source_id: 5 });
    await openState('tablet');
    dispatch(actions.setMusicSourceAndId('Album', 5));
    expect(getState()).not.toHaveProperty('prev_music_source');
  });

  it('ignores what the layout does not have', async () => {
    await openState('tablet');
    const before = getState();
    dispatch(actions.setTeenageMode(true));
    dispatch(actions.setLanguageFollowsSystem(true));
    dispatch(actions.setDiscoverVisible(true));
    expect(getState()).toBe(before);
  });

  it('signs out to a profile of the layout, with the default avatar', async () => {
    await openState('tablet');
    dispatch(actions.setMyProfile(member));
    dispatch(actions.resetMyProfile());
    expect(getState().my_profile).toMatchObject({ id: -1, photo: settings.defaultAvatarUrl });
    expect(getState().my_profile).not.toHaveProperty('is_music_vip');
  });

  it('keep a PIN as a salted hash only', async () => {
    const pins = await Promise.all([
      setTeenageModePassword('2580'),
      setTeenageModePassword('2580'),
    ]);
    const [first, second] = pins.map((action) => String(action.teenage_mode_password));
    expect(first).not.toBe(second);
    expect(first).not.toMatch(/\b2580\b/);
    expect(await crypto.isSecret('2580', first!)).toBe(true);
    expect((await setTeenageModePassword('')).teenage_mode_password).toBe('');
  });

  it('recommends the first search word', async () => {
    await openState('phone');
    dispatch(actions.setWorkSearchWords([{ chs: '古琴', cht: '古琴' }]));
    expect(getState().search_work_recommend).toMatchObject({ chs: '古琴' });
    dispatch(actions.setWorkSearchWords([]));
    expect(getState().search_work_recommend).toBe('');
  });
});
