import type { FilmName } from '../../videos';
import type { Text } from '../types';
import { theFilm } from './films';
import type { Lock } from './types';

export interface Animation {
  id: number;
  title: Text;
  year: number;
  about: Text;
  /** Owner of the rights. */
  rights: Text;
  album?: number;
  /** The users who made it, and what they did. */
  makers: readonly (readonly [user: number, role: Text])[];
  lock: Lock;
  film: FilmName;
  parts: readonly Text[];
  stills: number;
}

const music: Text = ['作曲', '作曲', 'Music'];
const direction: Text = ['导演', '導演', 'Director'];
const drawing: Text = ['原画', '原畫', 'Drawings'];
const sound: Text = ['音效', '音效', 'Sound'];
const story: Text = ['编剧', '編劇', 'Script'];

const riverbank: Text = ['对岸动画工作室', '對岸動畫工作室', 'Far Bank Animation'];
const corvala: Text = ['岚栖动画', '嵐棲動畫', 'Corvala Animation'];
const paper: Text = ['纸上剧场', '紙上劇場', 'Paper Stage'];

const only: readonly Text[] = [theFilm];
const numbered = (count: number) =>
  Array.from({ length: count }, (_, index): Text => [
    `第${index + 1}集`,
    `第${index + 1}集`,
    `Episode ${index + 1}`,
  ]);

/** The hall's programme, the latest first. */
export const animations: readonly Animation[] = [
  {
    id: 8,
    title: ['山海快递', '山海快遞', 'Mountain and Sea Express'],
    year: 2026,
    about: [
      '胆小的小兽阿怵接下家里的快递铺，第一单就要送给打雷的那位。路上它学会了三件事：看云、认路，还有在害怕的时候把歌唱大声一点。',
      '膽小的小獸阿怵接下家裡的快遞鋪，第一單就要送給打雷的那位。路上牠學會了三件事：看雲、認路，還有在害怕的時候把歌唱大聲一點。',
      "Ahchu, a timid little beast, takes over the family's delivery shop, and the first parcel goes to the one who makes the thunder. On the road it learns three things: to read clouds, to find the way, and to sing louder when afraid.",
    ],
    rights: corvala,
    album: 14,
    makers: [
      [17, direction],
      [19, music],
      [16, sound],
      [15, drawing],
    ],
    lock: 'free',
    film: 'mountains',
    parts: [
      ['第一单', '第一單', 'First Job'],
      ['云上来客', '雲上來客', 'The Clouds'],
      ['退回大海', '退回大海', 'The Sea'],
    ],
    stills: 9,
  },
  {
    id: 1,
    title: ['渡口来信', '渡口來信', 'Letters from the Ferry'],
    year: 2019,
    about: [
      '一位摆渡人替两岸的村子送了四十年信。停航前的最后一个冬天，他收到了寄给自己的第一封。',
      '一位擺渡人替兩岸的村子送了四十年信。停航前的最後一個冬天，他收到了寄給自己的第一封。',
      'For forty years a boatman has carried the post between two villages. In the last winter of the ferry he receives the first letter addressed to himself.',
    ],
    rights: riverbank,
    album: 1,
    makers: [
      [16, music],
      [4, story],
      [13, direction],
    ],
    lock: 'free',
    film: 'snow',
    parts: [
      ['渡口', '渡口', 'The Ferry'],
      ['来信', '來信', 'The Letter'],
    ],
    stills: 12,
  },
  {
    id: 2,
    title: ['猫的第十条命', '貓的第十條命', "A Cat's Tenth Life"],
    year: 2024,
    about: [
      '五部短片，同一只猫。前九条命它都用来睡觉，第十条它想试试别的。',
      '五部短片，同一隻貓。前九條命牠都用來睡覺，第十條牠想試試別的。',
      'Five shorts about one cat. It has slept through nine lives and would like to try something else with the tenth.',
    ],
    rights: paper,
    album: 9,
    makers: [
      [19, music],
      [12, direction],
    ],
    lock: 'vip',
    film: 'whale',
    parts: numbered(5),
    stills: 8,
  },
  {
    id: 3,
    title: ['沙海驼铃', '沙海駝鈴', 'Bells in the Sand Sea'],
    year: 2021,
    about: [
      '一支驼队循着铃声，重走被流沙掩埋的商路。每座绿洲都记得一段不同的旋律。',
      '一支駝隊循著鈴聲，重走被流沙掩埋的商路。每座綠洲都記得一段不同的旋律。',
      'A caravan follows the sound of bells along a road buried by sand. Every oasis remembers another part of the tune.',
    ],
    rights: paper,
    album: 10,
    makers: [
      [18, music],
      [17, direction],
      [4, sound],
    ],
    lock: 'coins',
    film: 'mountains',
    parts: numbered(4),
    stills: 6,
  },
  {
    id: 4,
    title: ['纸鸢少年', '紙鳶少年', 'The Kite Boy'],
    year: 2018,
    about: [
      '十二集，十二只风筝。少年放走每一只之前，都会在上面写一个问题。',
      '十二集，十二隻風箏。少年放走每一隻之前，都會在上面寫一個問題。',
      'Twelve episodes and twelve kites. Before he lets each of them go, the boy writes a question on it.',
    ],
    rights: riverbank,
    album: 3,
    makers: [
      [17, music],
      [11, story],
      [15, drawing],
    ],
    lock: 'free',
    film: 'mountains',
    parts: numbered(12),
    stills: 12,
  },
  {
    id: 5,
    title: ['雪人不睡觉', '雪人不睡覺', "Snowmen Don't Sleep"],
    year: 2023,
    about: [
      '午夜的院子里，雪人们轮流守着一盏不肯灭的灯。',
      '午夜的院子裡，雪人們輪流守著一盞不肯滅的燈。',
      "At midnight the snowmen of a courtyard take turns to watch over a lamp that won't go out.",
    ],
    rights: corvala,
    makers: [
      [16, music],
      [15, direction],
    ],
    lock: 'free',
    film: 'snow',
    parts: only,
    stills: 5,
  },
  {
    id: 6,
    title: ['鲸落之前', '鯨落之前', 'Before the Whale Falls'],
    year: 2022,
    about: [
      '一头老鲸在最后的旅途中，替每座灯塔记住了它的名字。',
      '一頭老鯨在最後的旅途中，替每座燈塔記住了它的名字。',
      'On its last journey an old whale learns the name of every lighthouse by heart.',
    ],
    rights: riverbank,
    album: 2,
    makers: [
      [19, music],
      [18, sound],
      [14, story],
    ],
    lock: 'vip',
    film: 'whale',
    parts: only,
    stills: 10,
  },
  {
    id: 7,
    title: ['竹林音乐课', '竹林音樂課', 'Music Lesson in the Bamboo'],
    year: 2020,
    about: [
      '风是老师，竹子是学生，迟到的那只白鹭负责打拍子。',
      '風是老師，竹子是學生，遲到的那隻白鷺負責打拍子。',
      'The wind teaches, the bamboo learns, and an egret that came late beats the time.',
    ],
    rights: paper,
    makers: [
      [4, music],
      [17, drawing],
    ],
    lock: 'free',
    film: 'bamboo',
    parts: numbered(2),
    stills: 0,
  },
  {
    id: 9,
    title: ['邮局关门以后', '', ''],
    year: 2017,
    about: [
      '没有地址的信，晚上会自己出门找人。',
      '沒有地址的信，晚上會自己出門找人。',
      'Letters without an address go out at night to look for somebody.',
    ],
    rights: corvala,
    makers: [
      [16, music],
      [11, direction],
    ],
    lock: 'free',
    film: 'snow',
    parts: only,
    stills: 4,
  },
];
