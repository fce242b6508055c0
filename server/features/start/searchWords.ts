import type { Text } from '../../content/types';

/** Words that the work search recommends. */
export const workWords: Text[] = [
  ['睡前钢琴', '睡前鋼琴', 'Piano for bedtime'],
  ['三幕庭院', '三幕庭院', 'A Courtyard in Three Acts'],
  ['雨声', '雨聲', 'Sound of rain'],
  ['顾听澜', '顧聽瀾', 'Gu Tinglan'],
  ['山海快递', '山海快遞', 'Mountain and Sea Express'],
  ['古琴', '古琴', 'Guqin'],
  ['夜班歌单', '夜班歌單', 'Night shift'],
  ['童声合唱', '童聲合唱', "Children's choir"],
];

/** Words that the workshop search recommends. */
export const workshopWords: Text[] = [
  ['合唱编曲', '合唱編曲', 'Choir arrangement'],
  ['游戏配乐', '遊戲配樂', 'Game music'],
  ['填词', '填詞', 'Lyrics'],
  ['民乐录音', '民樂錄音', 'Folk recording'],
];
