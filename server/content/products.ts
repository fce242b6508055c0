import type { Text } from './types';

export type Product = { id: number; name: Text; slogan: Text };

/** Products with a page of their own kind in the app. */
export const specialProducts: Product[] = [
  {
    id: 1,
    name: ['岚栖小柘苓', '嵐棲小柘苓', 'Corvala Tolvane'],
    slogan: ['会听你说话的音乐伙伴', '會聽你說話的音樂夥伴', 'The music partner that listens'],
  },
  {
    id: 2,
    name: ['岚栖会员', '嵐棲會員', 'Corvala Membership'],
    slogan: ['完整听完每一首', '完整聽完每一首', 'Hear every piece to the end'],
  },
  {
    id: 3,
    name: ['岚栖盲盒', '嵐棲盲盒', 'Corvala Blind Box'],
    slogan: [
      '六只小乐手，猜猜谁在里面',
      '六隻小樂手，猜猜誰在裡面',
      'Six small players, one inside',
    ],
  },
];

export const products: Product[] = [
  {
    id: 11,
    name: ['《三幕庭院》黑胶套装', '《三幕庭院》黑膠套裝', 'A Courtyard in Three Acts, Vinyl Set'],
    slogan: [
      '三张唱片，附庭院手绘地图',
      '三張唱片，附庭院手繪地圖',
      'Three records and a hand-drawn map',
    ],
  },
  {
    id: 12,
    name: ['手写乐谱笔记本', '手寫樂譜筆記本', 'Manuscript Notebook'],
    slogan: ['左页写字，右页写歌', '左頁寫字，右頁寫歌', 'Words on the left, songs on the right'],
  },
  {
    id: 13,
    name: ['竹笛音色八音盒', '竹笛音色音樂盒', 'Bamboo Flute Music Box'],
    slogan: ['转十二圈，听完一座渡口', '轉十二圈，聽完一座渡口', 'Twelve turns to cross the river'],
  },
  {
    id: 14,
    name: ['听雨茶杯', '聽雨茶杯', 'Listening-to-Rain Cup'],
    slogan: ['杯壁薄，雨声就近', '杯壁薄，雨聲就近', 'A thin wall keeps the rain close'],
  },
];
