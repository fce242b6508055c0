import type { Texts } from '@/core/state/language';

export const texts = {
  style: ['款式：', '款式：', 'Style:'],
  memberPrice: ['会员价:', '會員價:', 'VIP Price:'],
  fullPrice: ['原价:', '原價:', 'Original Price:'],
  gone: ['已失效', '已失效', 'Expired'],
  soldOut: ['待补货', '待補貨', 'Sale Out'],
  retry: ['加载失败，点此重试', '加載失敗，點此重試', 'Failed to load, tap here to retry'],
  empty: ['购物车空空如也~', '購物車空空如也~', 'Your shopping cart is empty~'],
  selectAll: ['全选', '全選', 'Select All'],
  manage: ['管理', '管理', 'Manage'],
  cancel: ['取消', '取消', 'Cancel'],
  total: ['合计:', '合計:', 'Total:'],
  checkout: ['结算', '結算', 'Purchase'],
  select: ['选择', '選擇', 'Select'],
  remove: ['删除', '刪除', 'Delete'],
} satisfies Texts;

export const alertTexts = {
  title: ['提示', '提示', 'Alert'],
  ok: ['好的', '好的', 'OK'],
  signIn: ['前往登录', '前往登錄', 'Login'],
  nextTime: ['再想想', '再想想', 'Next time'],
  notLogin: [
    '您尚未登录，请先登录/注册',
    '您尚未登錄，請先登錄/註冊',
    'You are not logged in. Please log in or register first.',
  ],
  noSelectItem: [
    '请先选择要购买的商品',
    '請先選擇要購買的商品',
    'Please select items to purchase first.',
  ],
  includeInvalidItems: [
    '您选择了不可结算的商品，请检查',
    '您選擇了不可結算的商品，請檢查',
    'Some selected items cannot be checked out. Please review them.',
  ],
} satisfies Texts;
