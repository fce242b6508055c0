import type { Texts } from '@/core/state/language';
import type { BoardTexts } from '@/shared/messages/texts';

export const texts = {
  progress: ['进度', '進度', 'Progress'],
  added: ['已加入愿望清单', '已加入願望清單', 'Added to wishlist'],
  add: ['加入愿望清单', '加入願望清單', 'Add to wishlist'],
  note: [
    '注：小柘苓已于2021年5月重新立项，正在倾力研发中。大家可以在下方“进度”一栏随时跟进我们最新的研究成果，并分享自己的心情感悟。',
    '註：小柘苓已於2021年5月重新立項，正在傾力研發中。大家可以在下方“進度”一欄隨時跟進我們最新的研究成果，併分享自己的心情感悟。',
    'Note: The Tolvane project was re-established in May 2021 and is currently under intensive development. Everyone can keep track of our latest research achievements in the "Progress" section below and share their thoughts and feelings at any time.',
  ],
  photo: ['照片', '照片', 'Photo'],
  board: ['电路板', '電路板', 'Circuit board'],
} satisfies Texts;

export const boardTexts = {
  placeholder: [
    '记录下您的心情、感悟',
    '記錄下您的心情、感悟',
    'Record your insights and thoughts.',
  ],
} satisfies BoardTexts;

export const wishTexts = {
  title: ['提示', '提示', 'Alert'],
  ok: ['好', '好', 'OK'],
  added: ['加入愿望清单成功', '加入願望清單成功', 'Successfully added to wishlist.'],
  noProduct: [
    '该产品不存在或者已下架',
    '該產品不存在或者已下架',
    'The product does not exist or has been taken down.',
  ],
  noKey: [
    '缺少产品参数，无法识别',
    '缺少產品參數，無法識別',
    'Missing product parameters, unable to identify.',
  ],
  refused: [
    '发生未知错误，请稍后重试',
    '發生未知錯誤，請稍後重試',
    'An unknown error occurred, please try again later.',
  ],
} satisfies Texts;
