import type { Texts } from '@/core/state/language';

export const texts = {
  stock: ['库存：', '庫存：', 'Stock: '],
  outOfStock: ['缺货', '缺貨', 'Out of stock'],
  soldOut: ['已售罄', '已售罄', 'Sold Out'],
  buy: ['立即购买', '立即購買', 'Buy Now'],
  forMembers: [' (会员价¥{price})', ' (會員¥{price})', ' (¥{price} for VIP)'],
} satisfies Texts;

export const pageTexts = {
  description: ['说明', '說明', 'Detail'],
  style: ['选择', '選擇', 'Select'],
  noStyle: ['选择款式', '選擇款式', 'Please select style'],
  maker: ['出品', '出品', 'Produced'],
  shipping: ['发货', '發貨', 'Ship'],
  freeShipping: ['包邮', '包郵', 'Free shipping'],
  cart: ['购物车', '購物車', 'Cart'],
  add: ['加入购物车', '加入購物車', 'Add to Cart'],
  clear: ['清除选择', '清除選擇', 'Clear'],
  picture: ['图片', '圖片', 'Picture'],
  back: ['返回', '返回', 'Back'],
} satisfies Texts;

export const actionTexts = {
  adding: ['正在添加', '正在添加', 'Adding'],
  added: ['添加成功', '添加成功', 'Successfully Added'],
  title: ['提示', '提示', 'Alert'],
  ok: ['好的', '好的', 'OK'],
  notLogin: [
    '您尚未登录，请先登录/注册',
    '您尚未登錄，請先登錄/註冊',
    'You are not logged in yet. Please login or sign up first.',
  ],
  chooseStyle: ['请选择款式', '請選擇款式', 'Please select style.'],
  wrongProduct: [
    '商品有误，请重新进入',
    '商品有誤，請重新進入',
    'The product has an issue, please re-enter.',
  ],
  noProduct: [
    '该商品已不存在，请重新进入',
    '該商品已不存在，請重新進入',
    'The product no longer exists, please re-enter.',
  ],
  noStyle: [
    '您选择的款式已不存在，请重新打开',
    '您選擇的款式已不存在，請重新打開',
    'The selected style no longer exists, please reopen.',
  ],
  unknownError: [
    '发生未知错误，请稍后重试',
    '發生未知錯誤，請稍後重試',
    'An unknown error occurred, please try again later.',
  ],
} satisfies Texts;
