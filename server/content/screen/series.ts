import type { Good } from '../../money/purchases';
import type { Text } from '../types';
import { sellWhole } from './films';
import type { Episode, Lock } from './types';

export interface Series {
  id: number;
  title: Text;
  /** Kind of series, as a text. */
  kind: Text;
  /** 1 is upright, 0 landscape. */
  orientation: 0 | 1;
  isSelfMade: boolean;
  album?: number;
  product?: number;
  makers: readonly number[];
  good?: Good;
  episodes: Episode[];
}

interface Entry extends Pick<Series, 'id' | 'title' | 'kind' | 'album' | 'product'> {
  isUpright?: boolean;
  /**
   * True when one swipes through its episodes as in an upright series, although their pictures are
   * wide.
   */
  hasWidePictures?: boolean;
  isBought?: boolean;
  about: Text;
  lock?: Lock;
  price?: readonly [usual: number, vip: number];
  /** Names of the episodes, or their number when they have none. */
  episodes: readonly Text[] | number;
}

const kinds = {
  fantasy: ['奇幻', '奇幻', 'Fantasy'],
  daily: ['日常', '日常', 'Everyday life'],
  mystery: ['悬疑', '懸疑', 'Mystery'],
  science: ['科幻', '科幻', 'Science fiction'],
  gentle: ['治愈', '治癒', 'Gentle'],
  history: ['历史', '歷史', 'History'],
  culture: ['人文', '人文', 'Culture'],
} satisfies Record<string, Text>;

const animeEntries: readonly Entry[] = [
  {
    id: 1,
    title: ['雾岛来客', '霧島來客', 'Visitors to Mist Island'],
    kind: kinds.fantasy,
    isUpright: true,
    about: [
      '每到大雾，岛上的客栈就会多出一间房。',
      '每到大霧，島上的客棧就會多出一間房。',
      "Whenever fog comes in, the island's inn has one room more.",
    ],
    album: 7,
    lock: 'coins',
    price: [1990, 1500],
    episodes: 12,
  },
  {
    id: 11,
    title: ['纸鸢少年', '紙鳶少年', 'The Kite Boy'],
    kind: kinds.gentle,
    about: ['十二只风筝，十二阵风。', '十二隻風箏，十二陣風。', 'Twelve kites and twelve winds.'],
    album: 3,
    episodes: 12,
  },
  {
    id: 12,
    title: ['猫巷夜话', '貓巷夜話', 'Night Talk in Cat Lane'],
    kind: kinds.mystery,
    isUpright: true,
    about: [
      '街上的猫开会时，总有一只在替人类说话。',
      '街上的貓開會時，總有一隻在替人類說話。',
      "Whenever the street's cats meet, one of them speaks up for people.",
    ],
    album: 9,
    lock: 'vip',
    episodes: 8,
  },
  {
    id: 13,
    title: ['月球背面邮差', '月球背面郵差', 'Postman on the Far Side of the Moon'],
    kind: kinds.science,
    about: [
      '那里没有信号，所以还有人写信。',
      '那裡沒有訊號，所以還有人寫信。',
      'There is no signal there, so people still write letters.',
    ],
    episodes: 10,
  },
  {
    id: 14,
    title: ['山海便当铺', '山海便當鋪', 'The Mountain and Sea Lunch Shop'],
    kind: kinds.daily,
    isUpright: true,
    about: [
      '给神兽做便当，第一条规矩是别问它吃什么。',
      '給神獸做便當，第一條規矩是別問牠吃什麼。',
      'First rule of cooking for mythical beasts: never ask what they eat.',
    ],
    album: 14,
    episodes: 16,
  },
  {
    id: 15,
    title: ['沙海驼铃', '沙海駝鈴', 'Bells in the Sand Sea'],
    kind: kinds.history,
    isBought: true,
    about: [
      '一条被流沙掩埋的商路，一支迟到六百年的驼队。',
      '一條被流沙掩埋的商路，一支遲到六百年的駝隊。',
      'A trade road under the sand, and a caravan six hundred years late.',
    ],
    album: 10,
    lock: 'coins',
    price: [1250, 990],
    episodes: 6,
  },
  {
    id: 16,
    title: ['竹林七点半', '竹林七點半', 'Half Past Seven in the Bamboo'],
    kind: kinds.daily,
    isUpright: true,
    about: [
      '乡村小学的早读课，和一只不肯毕业的白鹭。',
      '鄉村小學的早讀課，和一隻不肯畢業的白鷺。',
      "Morning reading at a village school, with an egret that won't graduate.",
    ],
    episodes: 9,
  },
  {
    id: 17,
    title: ['鲸的第一个冬天', '鯨的第一個冬天', "A Whale's First Winter"],
    kind: kinds.gentle,
    about: [
      '它还不会唱歌，只会打招呼。',
      '牠還不會唱歌，只會打招呼。',
      "It can't sing yet. It can only say hello.",
    ],
    lock: 'vip',
    episodes: 5,
  },
  {
    id: 18,
    title: ['旧城修灯人', '舊城修燈人', 'The Lamp Mender of the Old Town'],
    kind: kinds.fantasy,
    isBought: true,
    about: [
      '他修的不是灯，是灯下没说完的话。',
      '他修的不是燈，是燈下沒說完的話。',
      "What he mends isn't the lamps but the talks that broke off beneath them.",
    ],
    episodes: 8,
  },
  {
    id: 19,
    title: ['折纸星球', '摺紙星球', 'Planet of Folded Paper'],
    kind: kinds.science,
    isUpright: true,
    about: ['下雨是那里的末日。', '下雨是那裡的末日。', 'There, rain is the end of the world.'],
    episodes: 7,
  },
  {
    id: 20,
    title: ['池中有月', '池中有月', 'A Moon in the Pond'],
    kind: kinds.gentle,
    about: [
      '锦鲤想上岸看一场戏。',
      '錦鯉想上岸看一場戲。',
      'A carp wants to go ashore and see a play.',
    ],
    episodes: 4,
  },
  {
    id: 21,
    title: ['夜车不停', '夜車不停', "The Night Train Doesn't Stop"],
    kind: kinds.mystery,
    about: [
      '乘客名单上，多了一个明天才出生的人。',
      '乘客名單上，多了一個明天才出生的人。',
      'The passenger list names somebody who will be born tomorrow.',
    ],
    episodes: 0,
  },
  {
    id: 22,
    title: ['春天值日生', '春天值日生', 'Spring Is on Duty'],
    kind: kinds.daily,
    isUpright: true,
    about: [
      '二十四节气轮流值日，今年春天睡过头了。',
      '二十四節氣輪流值日，今年春天睡過頭了。',
      'The solar terms take turns on duty, and this year spring has overslept.',
    ],
    episodes: 24,
  },
];

const cultureEntries: readonly Entry[] = [
  {
    id: 3,
    title: ['一把琴的诞生', '一把琴的誕生', 'Birth of an Instrument'],
    kind: kinds.culture,
    about: [
      '从一段杉木到第一声空弦，斫琴师用了七百天。',
      '從一段杉木到第一聲空弦，斫琴師用了七百天。',
      'From a piece of fir to the first open string takes a maker seven hundred days.',
    ],
    product: 14,
    episodes: [
      ['选木', '選木', 'The Wood'],
      ['开槽', '開槽', 'Hollowing Out'],
      ['上漆', '上漆', 'Lacquer'],
      ['等待', '等待', 'Waiting'],
      ['上弦', '上弦', 'Strings'],
      ['第一声', '第一聲', 'First Sound'],
    ],
  },
  {
    id: 31,
    title: ['江南听雨', '江南聽雨', 'Listening to Rain in the South'],
    kind: kinds.culture,
    isUpright: true,
    hasWidePictures: true,
    about: ['六座园林，六种雨声。', '六座園林，六種雨聲。', 'Six gardens and six sounds of rain.'],
    episodes: [
      ['芭蕉叶', '芭蕉葉', 'Leaves'],
      ['青瓦', '青瓦', 'Grey Tiles'],
      ['荷塘', '荷塘', 'Lotus Pond'],
      ['油纸伞', '油紙傘', 'Umbrellas'],
      ['天井', '天井', 'Light Well'],
    ],
  },
  {
    id: 32,
    title: ['长路与驼铃', '長路與駝鈴', 'The Long Road and Its Bells'],
    kind: kinds.history,
    about: [
      '沿着古商路，拜访还在做乐器的人。',
      '沿著古商路，拜訪還在做樂器的人。',
      'Along the old trade road to those who still make instruments.',
    ],
    album: 10,
    lock: 'vip',
    episodes: [
      ['琵琶街', '琵琶街', 'Lute Street'],
      ['绿洲的鼓', '綠洲的鼓', 'Oasis Drums'],
      ['沙上乐谱', '沙上樂譜', 'Sand Score'],
      ['最后一站', '最後一站', 'Last Stop'],
    ],
  },
  {
    id: 2,
    title: ['乐团巡演手记', '樂團巡演手記', 'Orchestra on the Road'],
    kind: kinds.culture,
    about: [
      '十一个城市，一辆装满琴箱的大巴。',
      '十一個城市，一輛裝滿琴箱的大巴。',
      'Eleven cities and one coach full of instrument cases.',
    ],
    album: 1,
    episodes: [
      ['出发前夜', '出發前夜', 'Night Before'],
      ['雨中的露天剧场', '雨中的露天劇場', 'Stage in Rain'],
      ['返场', '返場', 'Encore'],
    ],
  },
  {
    id: 33,
    title: ['节气厨房', '節氣廚房', 'Kitchen of the Solar Terms'],
    kind: kinds.culture,
    isUpright: true,
    about: [
      '外婆的灶台，比日历更早知道春天。',
      '外婆的灶臺，比日曆更早知道春天。',
      "Grandmother's stove knows of spring before the calendar does.",
    ],
    episodes: [
      ['清明 · 青团', '清明 · 青團', 'Spring Green'],
      ['小满 · 麦仁', '小滿 · 麥仁', 'New Wheat'],
      ['白露 · 米酒', '白露 · 米酒', 'Rice Wine'],
      ['冬至 · 汤圆', '冬至 · 湯圓', 'Midwinter'],
      ['大寒 · 腊味', '大寒 · 臘味', 'Great Cold'],
      ['立春 · 春饼', '立春 · 春餅', 'Pancakes'],
    ],
  },
  {
    id: 34,
    title: ['一纸山河', '', ''],
    kind: kinds.culture,
    about: [
      '造纸、剪纸、糊风筝：一张纸能走多远。',
      '造紙、剪紙、糊風箏：一張紙能走多遠。',
      'Paper made, cut and flown: how far one sheet can go.',
    ],
    episodes: [
      ['捞纸的手', '撈紙的手', 'The Pulp'],
      ['剪纸婆婆', '剪紙婆婆', 'Scissors'],
      ['风筝匠', '風箏匠', 'Kite Maker'],
    ],
  },
];

const numbered = (number: number): Text => [`第${number}集`, `第${number}集`, `Episode ${number}`];

/** A short name for small labels, which have room for a few letters. */
const labelOf = ([chs, cht, eng]: Text, number: number): Text => [
  chs,
  cht,
  eng.length > 10 ? `Part ${number}` : eng,
];

const FREE_EPISODES = 2;

function make(entry: Entry): Series {
  const {
    id,
    title,
    kind,
    about,
    album,
    product,
    lock = 'free',
    price,
    isUpright,
    isBought,
  } = entry;
  const names =
    typeof entry.episodes === 'number'
      ? Array.from({ length: entry.episodes }, (_, index) => numbered(index + 1))
      : entry.episodes;
  return {
    id,
    title,
    kind,
    album,
    product,
    orientation: isUpright ? 1 : 0,
    isSelfMade: !isBought,
    makers: [16 + (id % 4), 4, 17 + ((id + 1) % 3)],
    good: price && sellWhole(200 + id, title, price),
    episodes: names.map((name, index) => ({
      id: 20_000 + id * 100 + index,
      title: name,
      label: labelOf(name, index + 1),
      about,
      seconds: isUpright ? 90 + ((id * 7 + index * 13) % 90) : 480 + ((id * 31 + index * 97) % 600),
      isTall: Boolean(isUpright && !entry.hasWidePictures),
      lock: index < FREE_EPISODES ? 'free' : lock,
    })),
  };
}

export const anime: readonly Series[] = animeEntries.map(make);
/** Series about how people live, build and make music. */
export const culture: readonly Series[] = cultureEntries.map(make);

export const allSeries = [...anime, ...culture];
export const seriesById = new Map(allSeries.map((series) => [series.id, series]));
export const episodeById = new Map(
  allSeries.flatMap((series) =>
    series.episodes.map((episode) => [episode.id, { series, episode }] as const),
  ),
);
