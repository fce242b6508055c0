import { describe, expect, it } from 'vitest';
import type { PlaylistEntry } from '@/core/state/records';
import { audio } from '@/shared/playback/sampleAudios';
import { albumTitle } from './albumTitle';
import type { AlbumDiskRecord, AlbumRecord } from './records';
import {
  getAlbumAudios,
  getDiskDisplayName,
  getDiskPrefix,
  getDiskSourceId,
  getSortedDisks,
  isFromAlbum,
  listDisk,
  mayOpenScore,
  shouldUseDiskSections,
} from './rules';
import { shorten } from './shorten';

const audios = (...ids: number[]) =>
  ids.map((audio_id) => ({ audio_id })) as unknown as AlbumRecord['audios'];
const album = (album_type: number | undefined, disks: AlbumDiskRecord[]) =>
  ({ album_id: 12, album_type, disks, audios: audios(1, 2) }) as AlbumRecord;

describe('discs', () => {
  it.each([
    ['a soundtrack with three discs', album(0, [{}, {}, {}]), false],
    ['an album without a type', album(undefined, [{}, {}]), false],
    ['two discs', album(1, [{}, {}]), true],
    ['one nameless disc', album(1, [{ audios: audios(9) }]), false],
    ['one disc with an English description', album(1, [{ description_eng: 'Rain' }]), true],
    ['one disc with a second-choice name', album(2, [{ disk_name_cht: '雨' }]), true],
    ['no disc', album(1, []), false],
  ])('%s: sections %s', (_, record, expected) => {
    expect(shouldUseDiskSections(record)).toBe(expected);
  });

  it('stand with the highest index first and join their tracks in that order', () => {
    const record = album(1, [
      { disk_id: 3, index: 0, audios: audios(5) },
      { disk_id: 4, index: 2, audios: audios(7, 8) },
      { index: 1, audios: undefined },
    ]);
    const disks = getSortedDisks(record);
    expect(disks.map((disk) => disk.index)).toEqual([2, 1, 0]);
    expect(getAlbumAudios(record).map((audio) => audio.audio_id)).toEqual([7, 8, 5]);
    expect(disks.map((disk, index) => getDiskSourceId(record, disk, index))).toEqual([
      '12_4',
      '12_1',
      '12_3',
    ]);
  });

  it('play without their locked tracks', () => {
    const disk = {
      disk_id: 3,
      audios: [audio(5, 'free'), audio(6, 'locked'), audio(7, 'preview')],
    };
    const list = listDisk(album(1, [disk]), disk, 0);
    expect(list.map((one) => [one.audio.audio_id, one.sourceId])).toEqual([
      [5, '12_3'],
      [7, '12_3'],
    ]);
  });

  it.each([
    [{ name: ' 春 ' }, 'CHS', '「春」'],
    [{ name: '《春》' }, 'CHS', '《春》'],
    [{ name: '', disk_name: '夏' }, 'CHT', '「夏」'],
    [{ name: '春', disk_name_eng: 'Spring' }, 'ENG', 'Spring'],
    [{ name: '  ' }, 'CHS', ''],
  ] as const)('%j in %s is called %s', (disk, language, name) => {
    expect(getDiskDisplayName(disk, language)).toBe(name);
  });

  it('are numbered in the language', () => {
    expect([getDiskPrefix(3, 'CHT'), getDiskPrefix(3, 'ENG')]).toEqual(['篇章3', 'Chapter 3']);
  });
});

it.each([
  [0, false, true],
  [1, false, false],
  [1, true, true],
  [0, undefined, false],
])('a score of unlock mode %s opens for is_vip %s: %s', (mode, isVip, opens) => {
  expect(mayOpenScore(mode, isVip)).toBe(opens);
});

it.each([
  ['Album', 12, true],
  ['AlbumDisk', '12_3', true],
  ['AlbumDisk', '121_3', false],
  ['MusicPackage', 12, false],
])('a track of %s %s comes from album 12: %s', (music_source, music_source_id, isFrom) => {
  const entry = { music_source, music_source_id } as PlaylistEntry;
  expect(isFromAlbum(entry, album(0, []))).toBe(isFrom);
});

it('shortens a text without breaking its last character', () => {
  expect(shorten('岚栖🌿音乐', 3)).toBe('岚栖...');
  expect(shorten('岚栖🌿音乐', 4)).toBe('岚栖🌿...');
});

it.each([
  ['CHS', '慢船'],
  ['CHT', '慢船（繁）'],
  ['ENG', '慢船'],
  ['', '慢船'],
] as const)('in %s, an album without an English title is called %s', (language, title) => {
  const titles = { chinese_title: '慢船', traditional_chinese_title: '慢船（繁）' };
  expect(albumTitle({ ...titles, english_title: '' }, language)).toBe(title);
});
