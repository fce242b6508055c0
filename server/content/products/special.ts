import { albumById } from '..';
import type { Product, Style } from './types';

/** A style of the blind box: the box with this album. */
const boxed = (id: number, album: number, stock: number): Style => ({
  id,
  name: albumById.get(album)!.title,
  price: 9900,
  vipPrice: 8900,
  stock,
  album,
});

/** Products with a page of their own kind in the app. */
export const specialProducts: readonly Product[] = [
  {
    id: 1,
    key: 'tolvane',
    name: ['岚栖小柘苓', '嵐棲小柘苓', 'Corvala Tolvane'],
    slogan: ['会听你说话的音乐伙伴', '會聽你說話的音樂夥伴', 'The music partner that listens'],
    description: [
      '小柘苓坐在桌边，听你说今天过得怎样，再为你挑一首歌。它还在长大：每一步进展都写在它自己的页面上。',
      '小柘苓坐在桌邊，聽你說今天過得怎樣，再為你挑一首歌。它還在長大：每一步進展都寫在它自己的頁面上。',
      'Tolvane sits by your desk, hears how your day went, and picks a song for it. It is still growing: every step is told on its own page.',
    ],
    isWide: true,
    closed: ['研发中', '研發中', 'In development'],
    styles: [
      {
        id: 11,
        name: ['晨露白', '晨露白', 'Morning White'],
        price: 129900,
        vipPrice: 119900,
        stock: 0,
      },
    ],
  },
  {
    id: 2,
    key: 'VIP',
    name: ['岚栖会员', '嵐棲會員', 'Corvala Membership'],
    slogan: ['完整听完每一首', '完整聽完每一首', 'Hear every piece to the end'],
    description: [
      '所有专辑完整播放，岚铺商品享会员价。',
      '所有專輯完整播放，嵐鋪商品享會員價。',
      'Every album in full, and member prices in the shop.',
    ],
    styles: [],
  },
  {
    id: 3,
    key: 'blindbox',
    name: ['岚栖盲盒', '嵐棲盲盒', 'Corvala Blind Box'],
    slogan: [
      '一张你选，一张交给缘分',
      '一張你選，一張交給緣分',
      'One you choose, one is left to chance',
    ],
    description: [
      '两张专辑、两张专辑卡片和一本原创钢琴小琴谱，装在一只手工纸盒里。其中一张由您挑选，另一张由我们闭着眼睛放进去。',
      '兩張專輯、兩張專輯卡片和一本原創鋼琴小琴譜，裝在一隻手工紙盒裡。其中一張由您挑選，另一張由我們閉著眼睛放進去。',
      'Two albums, two album cards and a small book of piano scores in a handmade paper box. You choose one of the albums; we put in the other with our eyes closed.',
    ],
    takesCoupons: false,
    buyerPhotos: 15,
    styles: [
      boxed(31, 12, 60),
      boxed(32, 15, 40),
      boxed(33, 21, 25),
      boxed(34, 22, 12),
      boxed(35, 1, 48),
      boxed(36, 19, 36),
      boxed(37, 40, 30),
      boxed(38, 25, 22),
      boxed(39, 17, 18),
      boxed(30, 9, 9),
    ],
  },
];
