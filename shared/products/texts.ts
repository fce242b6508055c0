import type { Texts } from '@/core/state/language';

export const texts = {
  stock: ['库存：', '庫存：', 'Stock: '],
  outOfStock: ['缺货', '缺貨', 'Out of stock'],
  soldOut: ['已售罄', '已售罄', 'Sold Out'],
  buy: ['立即购买', '立即購買', 'Buy Now'],
  forMembers: [' (会员价¥{price})', ' (會員¥{price})', ' (¥{price} for VIP)'],
} satisfies Texts;
