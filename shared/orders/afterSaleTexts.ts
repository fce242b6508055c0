import type { Texts } from '@/core/state/language';

export const afterSaleTexts = {
  time: ['申请时间：', '申請時間：', 'Application time:'],
  type: ['售后类型：', '售後類型：', 'After-sales type:'],
  reason: ['申请原因：', '申請原因：', 'Reason for application:'],
  status: ['售后状态：', '售後狀態：', 'After-sales status:'],
  cancelApply: ['取消申请', '取消申請', 'Cancel application'],
  again: ['再次申请', '再次申請', 'Apply again'],
  types: ['售后类型', '售後類型', 'After-sales type'],
  reasons: ['申请原因', '申請原因', 'Reason for application'],
  submit: ['提交申请', '提交申請', 'Submit application'],
  year: ['年', '年', '.'],
  month: ['月', '月', '.'],
  day: ['日', '日', ''],
} satisfies Texts;

export const adviceTexts = {
  title: ['* 售后说明', '* 售後說明', '* After-sales instructions'],
  contact: [
    '提交申请后，1～2个工作日内，客服人员将与您联系，确认具体情况；',
    '提交申請後，1～2個工作日內，客服人員將與您聯繫，確認具體情況；',
    'After submitting the application, our customer service team will contact you within 1 to 2 business days to confirm the specific situation.',
  ],
  postage: [
    '若是您自己不想要该商品，退货的运费将由您承担；',
    '若是您自己不想要該商品，退貨的運費將由您承擔；',
    'If you simply do not want the item, the return shipping fee will be borne by you.',
  ],
  refund: [
    '售后处理完成之后，若需退款，对应的岚币将退到您的岚币账户上，届时请留意查收；',
    '售後處理完成之後，若需退款，對應的嵐幣將退到您的嵐幣賬戶上，屆時請留意查收；',
    'After the after-sales processing is completed, if a refund is required, the corresponding tokens will be refunded to your token account. Please pay attention to check at that time.',
  ],
  period: [
    '确认收货后，10天内可以提出售后申请；',
    '確認收貨後，10天內可以提出售後申請；',
    'You can submit an after-sales application within 10 days after confirming receipt of the goods.',
  ],
  questions: [
    '若您有什么疑问，可以',
    '若您有什麽疑問，可以',
    'If you have any questions, you can ',
  ],
  link: ['联系我们', '聯繫我們', 'connect us'],
  end: ['。', '。', '.'],
} satisfies Texts;

export const applyingTexts = {
  title: ['提示', '提示', 'Alert'],
  ok: ['好', '好', 'OK'],
  cancel: ['再想想', '再想想', 'Next time'],
  confirm: ['确定', '確定', 'Confirm'],
  askForApply: [
    '您是否确认提交申请？',
    '您是否確認提交申請？',
    'Do you want to submit the application?',
  ],
  askForCancelApply: [
    '您是否取消申请？',
    '您是否取消申請？',
    'Do you want to cancel the application?',
  ],
  notLogin: [
    '您尚未登录，请先登录/注册',
    '您尚未登入，請先登入/註冊',
    'You are not logged in yet. Please login or sign up first.',
  ],
  selectAfterSaleType: ['请选择售后类型', '請選擇售後類型', 'Please select the after-sales type.'],
  selectReason: [
    '请选择申请原因',
    '請選擇申請原因',
    'Please select the reason for your application.',
  ],
  selectOneItem: [
    '请针对订单具体某个购买项进行申请',
    '請針對訂單具體某個購買項進行申請',
    'Please make the request for a specific item in the order.',
  ],
  billNotExists: ['错误：订单不存在', '錯誤：訂單不存在', 'Error: Order does not exist.'],
  hasExpress: [
    '错误：您购买的商品已发货，请耐心等待',
    '錯誤：您購買的商品已發貨，請耐心等待',
    'Error: The item you purchased has been shipped.',
  ],
  hasOtherAfterSale: [
    '错误：该商品尚有售后处理未完结',
    '錯誤：該商品尚有售後處理未完結',
    'Error: There is pending after-sales processing for this item.',
  ],
} satisfies Texts;

/** Choices of the application, by their numbers on the server. */
export const choices = {
  type: {
    1: ['退货', '退貨', 'Return'],
    2: ['换货', '換貨', 'Exchange'],
    3: ['仅退款', '僅退款', 'Only refund'],
  },
  reason: {
    1: ['运输出现破损', '運輸出現破損', 'Damage during transportation'],
    2: ['商品质量问题', '商品質量問題', 'Goods quality issues'],
    3: ['不想要了', '不想要了', "I don't want it"],
  },
} satisfies Record<string, Texts>;
