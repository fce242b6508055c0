import type { Text } from '../../content/types';

/** Words that the work search recommends. */
export const workWords: Text[] = [
  ['外婆的摇篮', '外婆的搖籃', "Grandmother's Cradle"],
  ['三幕庭院', '三幕庭院', 'A Courtyard in Three Acts'],
  ['灯火', '燈火', 'Lanterns'],
  ['顾听澜', '顧聽瀾', 'Gu Tinglan'],
  ['山海快递', '山海快遞', 'Mountain and Sea Express'],
  ['信', '信', 'Letter'],
  ['猫', '貓', 'Cat'],
  ['童声合唱', '童聲合唱', "Children's choir"],
];

/** Words that the workshop search recommends. */
export const workshopWords: Text[] = [
  ['编曲', '編曲', 'Arrangement'],
  ['作词', '作詞', 'Lyrics'],
  ['催眠曲', '催眠曲', 'Lullabies'],
  ['节气', '節氣', 'Solar Terms'],
];
