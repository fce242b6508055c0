import { isRecord } from '@/core/isRecord';
import {
  flag,
  id,
  inLanguages,
  maybe,
  number,
  record,
  text,
  type Read,
  type Reader,
} from '@/core/loading/read';
import type { MusicSourceId } from '@/core/state/records';

/** Kinds of content from which a playlist can be built. */
export type MusicSource =
  | 'Album'
  | 'AlbumDisk'
  | 'AlbumMaster'
  | 'MusicPackage'
  | 'SmartLabel'
  | 'SmartList'
  | 'FilterList'
  | 'MyMusic'
  | 'FavoriteAlbumAudios'
  | 'Score'
  | 'Article'
  | 'AudioDrama'
  | 'Theme'
  | 'zivraMuse'
  | 'Game'
  | 'Update'
  | 'Yinyin'
  | 'Garden';

export const audioFields = {
  audio_id: id(),
  ...inLanguages('filename_without_suffix'),
  ...inLanguages('credits'),
  /** Length of the full audio in seconds. */
  duration: number(0),
  mp3_url: text(),
  /** Whether the user who asked may hear the full audio. */
  can_listen: flag(),
  has_audition_audio: flag(),
  audition_audio_url: maybe(text()),
  audition_offset: number(0),
  audition_duration: number(0),
  is_vip_audio: maybe(flag()),
  is_buy_audio: maybe(flag()),
};

const readFields = record(audioFields);

/**
 * One piece of audio as the server sends it inside albums, packages, labels and lists. Some name
 * their id only in their own address.
 */
export const readAudio: Reader<Read<typeof readFields>> = (value) => {
  const address = isRecord(value) && !value.audio_id ? text()(value.resource_uri) : '';
  const [, audio_id] = /^\/api\/v1\/album_audio\/(\d+)\/$/.exec(address) ?? [];
  return readFields(audio_id ? { ...(value as object), audio_id } : value);
};
export type AudioRecord = Read<typeof readAudio>;

/** The album, package or list under which an audio is shown. */
export interface Container {
  title: string;
  title_cht?: string;
  title_eng?: string;
  cover: string;
}

/** An audio at its place in a list, with the content that it belongs to. */
export interface ListedAudio {
  audio: AudioRecord;
  container: Container;
  /** Usually a `MusicSource`; in mixed lists it is the server's own word. */
  source: string;
  sourceId: MusicSourceId;
}
