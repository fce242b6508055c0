import type { Language, PlaylistEntry } from '@/core/state/records';
import { isPlayable } from '@/shared/playback/entries';
import type { AudioRecord, Container, ListedAudio } from '@/shared/playback/records';
import type { AlbumDiskRecord, AlbumRecord, MasterAudioRecord } from './records';

const listOf = <Item>(value: Item[] | null | undefined): Item[] =>
  Array.isArray(value) ? value : [];

/** The discs, the highest index first. */
export const getSortedDisks = (album: AlbumRecord): AlbumDiskRecord[] =>
  [...listOf(album.disks)].sort((a, b) => (b.index ?? 0) - (a.index ?? 0));

const nameFields = [
  'name',
  'name_cht',
  'name_eng',
  'disk_name',
  'disk_name_cht',
  'disk_name_eng',
] as const;
const descriptionFields = ['description', 'description_cht', 'description_eng'] as const;

export const hasDescription = (disk: AlbumDiskRecord) =>
  descriptionFields.some((field) => disk[field]);

/** Whether the tracks stand in a section for each disc or in one list. */
export function shouldUseDiskSections(album: AlbumRecord): boolean {
  if (!album.album_type) return false;
  const [first, second] = getSortedDisks(album);
  if (!first) return false;
  return Boolean(second) || hasDescription(first) || nameFields.some((field) => first[field]);
}

/** The album's tracks in the order of the page, playable or not. */
export const getAlbumAudios = (album: AlbumRecord): AudioRecord[] =>
  shouldUseDiskSections(album)
    ? getSortedDisks(album).flatMap((disk) => listOf(disk.audios))
    : listOf(album.audios);

export const getDiskAudios = (disk: AlbumDiskRecord) => listOf(disk.audios);

export function getDiskDisplayName(disk: AlbumDiskRecord, language: Language | ''): string {
  const translated = {
    CHT: disk.name_cht || disk.disk_name_cht,
    ENG: disk.name_eng || disk.disk_name_eng,
    CHS: '',
  }[language || 'CHS'];
  const name = (translated || disk.name || disk.disk_name || '').trim();
  return name === '' || language === 'ENG' || /^[「『《"'“]/.test(name) ? name : `「${name}」`;
}

export const getDiskPrefix = (number: number, language: Language | '') =>
  language === 'ENG' ? `Chapter ${number}` : `篇章${number}`;

/** A disc as a source of playback; `position` is its place among the sorted discs. */
export const getDiskSourceId = (album: AlbumRecord, disk: AlbumDiskRecord, position: number) =>
  `${album.album_id}_${disk.disk_id ?? position}`;

/** The album as its tracks show it in the player. */
export const containerOf = (album: AlbumRecord): Container => ({
  title: album.chinese_title,
  title_cht: album.traditional_chinese_title,
  title_eng: album.english_title,
  cover: album.cover_image_url || album.album_image_url,
});

export const listAlbum = (album: AlbumRecord): ListedAudio[] =>
  getAlbumAudios(album).map((audio) => ({
    audio,
    container: containerOf(album),
    source: 'Album',
    sourceId: album.album_id,
  }));

/** A disc plays without its locked tracks and counts only the others. */
export const listDisk = (
  album: AlbumRecord,
  disk: AlbumDiskRecord,
  position: number,
): ListedAudio[] =>
  getDiskAudios(disk)
    .filter(isPlayable)
    .map((audio) => ({
      audio,
      container: containerOf(album),
      source: 'AlbumDisk',
      sourceId: getDiskSourceId(album, disk, position),
    }));

/** The master tape, for members only; it always plays in full. */
export const listMaster = (album: AlbumRecord, master: MasterAudioRecord): ListedAudio[] => [
  {
    audio: { ...master, mp3_url: master.audio_url, can_listen: true, is_vip_audio: true },
    container: containerOf(album),
    source: 'Album',
    sourceId: album.album_id,
  },
];

/** Whether a playlist's entry was played from this album, one of its discs or its master tape. */
export const isFromAlbum = (entry: PlaylistEntry | undefined, { album_id }: AlbumRecord) =>
  entry?.music_source === 'AlbumDisk'
    ? String(entry.music_source_id).startsWith(`${album_id}_`)
    : entry?.music_source === 'Album' && entry.music_source_id === album_id;

/** Whether a listener may open a score; full members open all of them. */
export const mayOpenScore = (unlockMode: number, isVip: boolean | undefined) =>
  isVip === true || (isVip === false && unlockMode === 0);
