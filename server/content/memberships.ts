import type { Text } from './types';

export type Membership = {
  productId: number;
  key: 'VIP' | 'Music_VIP';
  kind: 'vip' | 'music_vip';
  description: Text;
};

export type Plan = {
  id: number;
  key: string;
  membership: Membership;
  days: number;
  shortName: Text;
  name: Text;
  /** Price in cents, and in hundredths of a coin. */
  price: number;
  originalPrice: number;
  slogan: Text;
};

const full: Membership = {
  productId: 2,
  key: 'VIP',
  kind: 'vip',
  description: [
    '会员音乐与专辑母带完整播放，探索板块、会员琴谱和 App 美化主题一并开放，在岚铺购物另享会员价。',
    '會員音樂與專輯母帶完整播放，探索板塊、會員琴譜和 App 美化主題一併開放，在嵐鋪購物另享會員價。',
    'Members’ music and master reels in full, the Discover section, members’ scores and every app theme, and member prices in the shop.',
  ],
};

const music: Membership = {
  productId: 4,
  key: 'Music_VIP',
  kind: 'music_vip',
  description: [
    '会员专辑与专辑母带完整播放，不再止于试听片段。少数曲目只向听曲探索会员开放。',
    '會員專輯與專輯母帶完整播放，不再止於試聽片段。少數曲目只向聽曲探索會員開放。',
    'Members’ albums and master reels in full, beyond their previews. A few tracks are for Music and Discover VIP only.',
  ],
};

const month = 30;
const year = 365;

/** What a membership costs for how long, in the order in which it is offered. */
export const plans: readonly Plan[] = [
  {
    id: 2001,
    key: 'Corvala_VIP_for_one_month',
    membership: full,
    days: month,
    shortName: ['探索月卡', '探索月卡', 'M&D Month'],
    name: [
      '听曲探索会员 · 一个月',
      '聽曲探索會員 · 一個月',
      'Music and Discover VIP for one month',
    ],
    price: 1500,
    originalPrice: 1500,
    slogan: ['先探索一个月', '先探索一個月', 'Try it for a month'],
  },
  {
    id: 2002,
    key: 'Corvala_VIP_for_one_year',
    membership: full,
    days: year,
    shortName: ['探索年卡', '探索年卡', 'M&D Year'],
    name: ['听曲探索会员 · 一年', '聽曲探索會員 · 一年', 'Music and Discover VIP for one year'],
    price: 16800,
    originalPrice: 18000,
    slogan: ['每月只合14元', '每月只合14元', 'Only ¥14 a month'],
  },
  {
    id: 4001,
    key: 'Corvala_Music_VIP_for_one_month',
    membership: music,
    days: month,
    shortName: ['听曲月卡', '聽曲月卡', 'Music Month'],
    name: ['听曲会员 · 一个月', '聽曲會員 · 一個月', 'Music VIP for one month'],
    price: 1000,
    originalPrice: 1000,
    slogan: ['一杯茶的价钱', '一杯茶的價錢', 'The price of a tea'],
  },
  {
    id: 4002,
    key: 'Corvala_Music_VIP_for_one_year',
    membership: music,
    days: year,
    shortName: ['听曲年卡', '聽曲年卡', 'Music Year'],
    name: ['听曲会员 · 一年', '聽曲會員 · 一年', 'Music VIP for one year'],
    price: 9600,
    originalPrice: 12000,
    slogan: ['每月只合8元', '每月只合8元', 'Only ¥8 a month'],
  },
];
