import { sell, type Good } from '../../money/purchases';
import { keep, type User } from '../../state';
import type { Text } from '../types';
import type { Episode, Lock } from './types';

export interface Film {
  id: number;
  title: Text;
  about: Text;
  /** Album with its soundtrack, and a product that belongs to it. */
  album?: number;
  product?: number;
  /** The users who made it. */
  makers: readonly number[];
  /** True when its poster is nearly white. */
  isWhite?: boolean;
  lock: Lock;
  /** The goods that unlock the whole film. */
  good?: Good;
  episodes: Episode[];
}

interface Entry extends Pick<
  Film,
  'id' | 'title' | 'about' | 'album' | 'product' | 'makers' | 'isWhite'
> {
  lock?: Lock;
  minutes: number;
  /** Price in hundredths of a coin: the usual one, and the one for members. */
  price?: readonly [usual: number, vip: number];
  parts?: readonly Text[];
}

const entries: readonly Entry[] = [
  {
    id: 1,
    title: ['看不见的乐手', '看不見的樂手', 'The Unseen Player'],
    about: [
      '一位失明的调律师走遍小城，替每架钢琴找回它原来的声音。',
      '一位失明的調律師走遍小城，替每架鋼琴找回它原來的聲音。',
      'A blind piano tuner walks a small town and gives every piano back its voice.',
    ],
    album: 13,
    makers: [16, 18, 4],
    minutes: 18,
    parts: [
      ['第一架琴', '第一架琴', 'The First Piano'],
      ['雨夜的音叉', '雨夜的音叉', 'A Tuning Fork in the Rain'],
      ['听得见的房间', '聽得見的房間', 'A Room One Can Hear'],
    ],
  },
  {
    id: 2,
    title: ['长街灯火', '長街燈火', 'Lanterns on the Long Street'],
    about: [
      '一条街，七家铺子，十年。灯笼亮起来的时候，谁也没有提起离别。',
      '一條街，七家鋪子，十年。燈籠亮起來的時候，誰也沒有提起離別。',
      'One street, seven shops, ten years. When the lanterns are lit, nobody speaks of leaving.',
    ],
    album: 4,
    product: 14,
    makers: [17, 18, 19, 16],
    lock: 'coins',
    price: [600, 450],
    minutes: 42,
    parts: [
      ['卖灯笼的人', '賣燈籠的人', 'The Lantern Seller'],
      ['茶铺的账本', '茶鋪的帳本', 'The Tea House Ledger'],
      ['绣坊来信', '繡坊來信', 'A Letter from the Embroiderers'],
      ['打烊以后', '打烊以後', 'After Closing Time'],
      ['七声齐鸣', '七聲齊鳴', 'Seven Voices at Once'],
    ],
  },
  {
    id: 3,
    title: ['第九次日出', '第九次日出', 'The Ninth Sunrise'],
    about: [
      '空间站每九十分钟看见一次日出。第九次，她决定回信。',
      '太空站每九十分鐘看見一次日出。第九次，她決定回信。',
      'A space station sees the sun rise every ninety minutes. At the ninth she decides to write back.',
    ],
    album: 5,
    makers: [16, 19],
    lock: 'vip',
    minutes: 96,
  },
  {
    id: 4,
    title: ['北归列车', '北歸列車', 'The Northbound Train'],
    about: [
      '跟随一列绿皮火车走六天六夜，听车厢里的人说起家乡。',
      '跟隨一列綠皮火車走六天六夜，聽車廂裡的人說起家鄉。',
      'Six days and nights on a slow green train, and what its passengers tell of home.',
    ],
    album: 8,
    makers: [18, 4],
    minutes: 24,
    parts: [
      ['第一夜 · 站台', '第一夜 · 月臺', 'Night One: the Platform'],
      ['第二夜 · 硬座', '第二夜 · 硬座', 'Night Two: Hard Seats'],
      ['第三夜 · 餐车', '第三夜 · 餐車', 'Night Three: the Dining Car'],
      ['第四夜 · 大雪', '第四夜 · 大雪', 'Night Four: Heavy Snow'],
      ['第五夜 · 隧道', '第五夜 · 隧道', 'Night Five: the Tunnel'],
      ['第六夜 · 终点', '第六夜 · 終點', 'Night Six: the Last Stop'],
    ],
  },
  {
    id: 5,
    title: ['豆腐脑侦探社', '豆腐腦偵探社', 'The Breakfast Detectives'],
    about: [
      '早点摊前，三个街坊破着全世界最小的案子。',
      '早點攤前，三個街坊破著全世界最小的案子。',
      'At a breakfast stall three neighbours solve the smallest cases in the world.',
    ],
    album: 6,
    makers: [17, 19],
    lock: 'vip',
    minutes: 21,
    parts: [
      ['消失的糖罐', '消失的糖罐', 'The Sugar Pot Vanishes'],
      ['咸甜之争', '鹹甜之爭', 'Salty or Sweet'],
      ['谁动了我的勺', '誰動了我的勺', 'Who Took My Spoon'],
      ['凌晨四点的证人', '凌晨四點的證人', 'A Witness at Four in the Morning'],
    ],
  },
  {
    id: 6,
    title: ['薄荷味的夏令时', '薄荷味的夏令時', 'Peppermint Summer Time'],
    about: [
      '高三最后一个暑假，四个人和一台快没电的录音机。',
      '高三最後一個暑假，四個人和一台快沒電的錄音機。',
      'The last summer of high school, four friends and a tape recorder low on battery.',
    ],
    album: 11,
    makers: [19, 16, 17],
    lock: 'coins',
    price: [1250, 980],
    minutes: 38,
    parts: [
      ['风扇', '風扇', 'The Fan'],
      ['汽水', '汽水', 'Soda'],
      ['末班公交', '末班公車', 'The Last Bus'],
    ],
  },
  {
    id: 7,
    title: ['雪线以上', '雪線以上', 'Above the Snow Line'],
    about: [
      '气象站里只有两个人和一架手风琴，冬天还有五个月。',
      '氣象站裡只有兩個人和一架手風琴，冬天還有五個月。',
      'Two people and an accordion in a weather station, with five months of winter to go.',
    ],
    makers: [18, 19],
    isWhite: true,
    minutes: 74,
  },
  {
    id: 8,
    title: ['灯塔不写日记', '燈塔不寫日記', 'Lighthouses Keep No Diary'],
    about: [
      '最后一任守塔人离岛前的第七天。',
      '最後一任守塔人離島前的第七天。',
      'Seven days before the last keeper leaves the island.',
    ],
    product: 15,
    makers: [4, 16],
    lock: 'vip',
    minutes: 88,
  },
  {
    id: 9,
    title: ['图书馆的雨', '圖書館的雨', 'Rain in the Library'],
    about: [
      '屋顶漏雨的那个晚上，读者们决定谁也不走。',
      '屋頂漏雨的那個晚上，讀者們決定誰也不走。',
      'On the night the roof leaks, the readers decide that nobody goes home.',
    ],
    makers: [17],
    minutes: 16,
    parts: [
      ['借书证', '借書證', 'A Library Card'],
      ['第三排书架', '第三排書架', 'The Third Shelf'],
    ],
  },
  {
    id: 10,
    title: ['山月不知', '山月不知', "The Mountain Moon Doesn't Know"],
    about: [
      '一封寄错的家书，让两座山头的人家重新来往。',
      '一封寄錯的家書，讓兩座山頭的人家重新來往。',
      'A letter goes astray, and two families on two hills begin to visit each other again.',
    ],
    makers: [18, 17],
    lock: 'coins',
    price: [800, 600],
    minutes: 92,
  },
  {
    id: 11,
    title: ['电影散场以后', '電影散場以後', 'After the Last Show'],
    about: [
      '老影院拆除前夜，放映员把所有片尾曲放了一遍。',
      '老影院拆除前夜，放映員把所有片尾曲放了一遍。',
      "On the eve of its demolition, a cinema's projectionist plays every closing song once more.",
    ],
    makers: [16, 19],
    minutes: 64,
  },
  {
    id: 12,
    title: ['江上无名', '', ''],
    about: [
      '撑船的老人没有名字，两岸的人都叫他“哎”。',
      '撐船的老人沒有名字，兩岸的人都叫他“哎”。',
      'The old ferryman has no name; on both banks they call him “hey”.',
    ],
    makers: [4, 17, 18],
    minutes: 27,
    parts: [
      ['涨水', '漲水', 'High Water'],
      ['过江', '過江', 'Crossing'],
      ['退潮', '退潮', 'Low Tide'],
    ],
  },
];

const PRODUCT = 7000;

/** What the only part of a film is called. */
export const theFilm: Text = ['全片', '全片', 'The film'];

/** Ids of the goods that each user has bought to unlock something. */
const unlocked = keep((_: User) => new Set<number>());

/** Offers a whole film or series for coins. */
export function sellWhole(id: number, name: Text, [price, vipPrice]: readonly [number, number]) {
  const good = sell({
    itemId: PRODUCT + id,
    productId: PRODUCT + id,
    name,
    price,
    vipPrice,
    isOwned: (user) => unlocked(user).has(good.itemId),
    deliver: (user) => void unlocked(user).add(good.itemId),
  });
  return good;
}

/** Whether a user may watch all of an episode. */
export function mayWatch(lock: Lock, good: Good | undefined, user: User | null) {
  if (lock === 'free') return true;
  if (!user) return false;
  return lock === 'vip' ? user.is_vip : Boolean(good?.isOwned?.(user));
}

export const films: readonly Film[] = entries.map(
  ({ lock = 'free', parts, minutes, price, ...film }) => ({
    ...film,
    lock,
    good: price && sellWhole(film.id, film.title, price),
    episodes: (parts ?? [film.title]).map((title, index) => ({
      id: 1000 + film.id * 10 + index,
      title,
      label: parts ? undefined : theFilm,
      about: film.about,
      seconds: minutes * 60 + index * 37,
      isTall: false,
      // The first of several episodes is free.
      lock: parts && index === 0 ? 'free' : lock,
    })),
  }),
);
