import type { Character } from '../sound/moods';
import type { Setting } from '../sound/stage';

/** The same text in simplified Chinese, traditional Chinese and English. */
export type Text = readonly [chs: string, cht: string, eng: string];

/** Who hears a whole audio: everybody, members of either kind, or full VIP members only. */
export type Access = 'free' | 'member' | 'vip';

export type Audio = {
  id: number;
  title: Text;
  credits: Text;
  seconds: number;
  character: Character;
  /** Where an episode of a radio play is set; left out for music. */
  setting?: Setting;
  access: Access;
  /** Where the preview clip lies in the audio; without one, only who has access can play it. */
  preview: { offset: number; length: number } | null;
};

export type Disk = {
  id: number;
  index: number;
  name: Text;
  description: Text;
  audios: Audio[];
};

export type Album = {
  id: number;
  /** 0 is a soundtrack, 1 an original, 2 made on request. */
  type: 0 | 1 | 2;
  title: Text;
  released: string;
  introduction: Text;
  contributors: Text;
  rights: Text;
  isNew: boolean;
  /** True when no track is free. */
  needsMembership: boolean;
  audios: Audio[];
  disks: Disk[];
  master: Audio | null;
};

export type MusicPackage = {
  id: number;
  title: Text;
  description: Text;
  introduction: Text;
  audios: Audio[];
};

export type SmartLabel = {
  id: number;
  text: Text;
  subtitle: Text;
  released: string;
  isNew: boolean;
  audios: Audio[];
};
