import type { FilmName } from '../videos';
import type { Text } from './types';

export interface MusicVideo {
  id: number;
  title: Text;
  subject: Text;
  description: Text;
  film: FilmName;
  /** 2 to 5 are shown in the screening room, 6 are upright videos. */
  videoClass: 2 | 3 | 4 | 5 | 6;
  album: number;
  /** Ids of the people who made it: first the one who filmed, then the musicians. */
  by: number[];
  /** 0 is free, 1 for members, 2 has to be bought. */
  unlockMode: 0 | 1 | 2;
  isNew: boolean;
  published: string;
  likes: number;
}

type Entry = readonly [
  title: Text,
  subject: Text,
  film: FilmName,
  album: number,
  unlockMode?: 1 | 2,
];

const live: Text = ['现场', '現場', 'Live'];
const animated: Text = ['动画', '動畫', 'Animated'];
const behind: Text = ['幕后', '幕後', 'Behind the scenes'];
const official: Text = ['正式版', '正式版', 'Official video'];

/** Landscape videos for the screening room. Their ids start at 1. */
const wide: readonly Entry[] = [
  [
    ['晚风邮局（现场版）', '晚風郵局（現場版）', 'The Evening Wind Post Office (Live)'],
    live,
    'mountains',
    15,
  ],
  [
    [
      '第九次日出：录音棚里的一天',
      '第九次日出：錄音棚裡的一天',
      'The Ninth Sunrise: A Day in the Studio',
    ],
    behind,
    'mountains',
    5,
  ],
  [['听雪楼', '聽雪樓', 'The House That Listens to Snow'], official, 'snow', 29],
  [['鲸落之城', '鯨落之城', 'City of the Fallen Whale'], animated, 'whale', 2],
  [['冬眠指南：第一夜', '冬眠指南：第一夜', 'Hibernation, Night One'], animated, 'snow', 24, 1],
  [['月球背面', '月球背面', 'The Far Side'], official, 'whale', 22],
  [['海拔四千米的清晨', '海拔四千米的清晨', 'Morning at Four Thousand'], live, 'mountains', 26],
  [['慢船，夜里', '慢船，夜裡', 'Slow Boat by Night'], official, 'whale', 17],
  [['茶烟', '茶煙', 'Tea Smoke'], official, 'mountains', 25, 1],
  [['北归列车：雪原', '北歸列車：雪原', 'Northbound: The Snowfield'], animated, 'snow', 8],
  [['无人岛日记 · 七月', '無人島日記 · 七月', 'Empty Island: July'], behind, 'whale', 30],
  [['木匠之歌', '木匠之歌', 'Songs of a Joiner'], live, 'mountains', 23, 2],
  [['小满那天', '小滿那天', 'The Day of Lesser Fullness'], official, 'mountains', 21],
  [['给空房间的灯', '給空房間的燈', 'A Lamp for an Empty Room'], animated, 'snow', 18],
  [['城市低语', '城市低語', 'The City Under Its Breath'], official, 'whale', 20],
  [['沙海驼铃', '沙海駝鈴', 'Bells in the Sand Sea'], behind, 'mountains', 10],
  [['雪停之后', '', ''], live, 'snow', 29],
  [['外婆的摇篮', '外婆的搖籃', "Grandmother's Cradle"], animated, 'whale', 35],
];

/** Upright videos. Their ids start at 101. */
const tall: readonly Entry[] = [
  [['长街灯火', '長街燈火', 'Lanterns on the Long Street'], official, 'lanterns', 4],
  [['渡口，满月', '渡口，滿月', 'Ferry under a Full Moon'], official, 'river', 1],
  [['竹林第三段', '竹林第三段', 'Bamboo, Third Passage'], live, 'bamboo', 19],
  [['莲叶何田田', '蓮葉何田田', 'Where the Lotus Spreads'], animated, 'lotus', 21],
  [['池中两尾', '池中兩尾', 'Two in the Pond'], animated, 'koi', 5],
  [['纸鸢少年', '紙鳶少年', 'The Kite Boy'], official, 'kite', 3],
  [['灯下的人', '燈下的人', 'Under the Lamp'], live, 'lanterns', 20],
  [['晚潮', '晚潮', 'Evening Tide'], official, 'river', 30],
  [['风过竹', '風過竹', 'Wind through Bamboo'], behind, 'bamboo', 31],
  [['夏末的池塘', '夏末的池塘', 'A Pond in Late Summer'], animated, 'lotus', 13],
  [['锦鲤圆舞曲', '錦鯉圓舞曲', 'Koi Waltz'], live, 'koi', 16],
  [['线的那一头', '線的那一頭', 'The Other End of the String'], official, 'kite', 3],
  [['收灯', '收燈', 'Lanterns Out'], behind, 'lanterns', 4],
  [['摆渡人', '擺渡人', 'The Ferryman'], animated, 'river', 1],
  [['听竹', '聽竹', 'Listening to Bamboo'], official, 'bamboo', 12],
];

const makers = [[16, 4], [17, 18], [19], [18, 16, 17]];

const ROOM = [2, 3, 4, 5] as const;

const NEW_SINCE = '2026-06-20';

const described = ([chs, cht, eng]: Text): Text => [
  `《${chs}》的影像与音乐由同一组人完成：先有旋律，再有画面。请戴上耳机，留一点时间给结尾。`,
  cht && `《${cht}》的影像與音樂由同一組人完成：先有旋律，再有畫面。請戴上耳機，留一點時間給結尾。`,
  eng &&
    `“${eng}” was scored and drawn by the same hands: the tune came first, then the pictures. Put on headphones, and stay for the ending.`,
];

const make =
  (isTall: boolean) =>
  (entry: Entry, index: number): MusicVideo => {
    const [title, subject, film, album, unlockMode = 0] = entry;
    const day = String(27 - (index % 26)).padStart(2, '0');
    const published = `2026-0${6 - (index % 5)}-${day}T10:00:00`;
    return {
      id: index + (isTall ? 101 : 1),
      title,
      subject,
      description: described(title),
      film,
      videoClass: isTall ? 6 : ROOM[index % ROOM.length]!,
      album,
      by: makers[index % makers.length]!,
      unlockMode,
      isNew: published >= NEW_SINCE,
      published,
      likes: [128, 99, 36, 0, 7][index % 5]!,
    };
  };

export const musicVideos: readonly MusicVideo[] = [
  ...wide.map(make(false)),
  ...tall.map(make(true)),
];

/** An album's own videos, for the pages of its music. Upright ones have a player of their own. */
export const videosOf = (albumId: number) =>
  musicVideos.filter(({ album, videoClass }) => album === albumId && videoClass !== 6);
