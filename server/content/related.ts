import type { Text } from './types';

export const themes: Text[] = [
  ['为一座灯塔写首歌', '為一座燈塔寫首歌', 'Write a Song for a Lighthouse'],
  ['听雨计划', '聽雨計劃', 'The Listening-to-Rain Project'],
  ['外婆的菜谱配乐', '外婆的菜譜配樂', 'Music for Grandmother’s Recipes'],
  ['地铁末班车的三分钟', '地鐵末班車的三分鐘', 'Three Minutes on the Last Metro'],
  ['给流浪猫的催眠曲', '給流浪貓的催眠曲', 'Lullabies for Stray Cats'],
  ['二十四节气 · 白露', '二十四節氣 · 白露', 'Twenty-four Solar Terms: White Dew'],
  ['旧厂房的回声采样', '舊廠房的回聲採樣', 'Echoes of an Old Factory'],
  ['寄往南极的明信片', '寄往南極的明信片', 'Postcards to Antarctica'],
  ['雪夜书店', '雪夜書店', 'The Bookshop on a Snowy Night'],
  ['妈妈年轻时的舞曲', '媽媽年輕時的舞曲', 'Songs My Mother Danced to'],
  ['一条河的四个季节', '一條河的四個季節', 'Four Seasons of a River'],
  ['失眠者电台片头', '失眠者電台片頭', 'Opening for Radio Sleepless'],
  ['山顶天文台的午夜', '山頂天文台的午夜', 'Midnight at the Summit Observatory'],
  ['毕业那天的操场', '畢業那天的操場', 'The Schoolyard on the Last Day'],
];

export const musicVideos: Text[] = [
  ['晚风邮局（现场版）', '晚風郵局（現場版）', 'The Evening Wind Post Office (Live)'],
  [
    '第九次日出：录音棚里的一天',
    '第九次日出：錄音棚裡的一天',
    'The Ninth Sunrise: A Day in the Studio',
  ],
  ['听雪楼', '聽雪樓', 'The House That Listens to Snow'],
];
