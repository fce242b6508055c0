/*
 * Lists music videos by title alone, each in simplified Chinese, traditional Chinese and English,
 * the order in which named reads a Text.
 */
import type { Text } from './types';

export const musicVideos: Text[] = [
  ['晚风邮局（现场版）', '晚風郵局（現場版）', 'The Evening Wind Post Office (Live)'],
  [
    '第九次日出：录音棚里的一天',
    '第九次日出：錄音棚裡的一天',
    'The Ninth Sunrise: A Day in the Studio',
  ],
  ['听雪楼', '聽雪樓', 'The House That Listens to Snow'],
];
