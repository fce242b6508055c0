import type { Texts } from '@/core/state/language';

export const texts = {
  accountId: ['岚栖号：', '嵐棲號：', 'Corvala ID: '],
  notChosen: ['暂未设置', '暫未設定', 'No setting'],

  membership: ['我的会员', '我的會員', 'My VIP'],
  runsUntil: ['{expireDate}到期', '{expireDate}到期', 'Expires {expireDate}'],
  runs: ['已开通', '已開通', 'Subscribed'],
  expired: ['已过期', '已過期', 'Expired'],
  neverHeld: ['尚未未开通', '尚未未開通', 'Not subscribed'],

  coins: ['我的岚币', '我的嵐幣', 'My zivraCoin'],
  balance: ['余额：', '餘額：', 'Balance: '],

  skins: ['我的主题', '我的主題', 'My Themes'],
  noSkin: ['装扮你的岚栖空间', '裝扮你的嵐棲空間', 'Dress up your Corvala space'],

  userAgreement: ['服务协议', '服務協議', 'Use Agreement'],
  privacyPolicy: ['隐私政策', '隱私政策', 'Privacy Policy'],
  notice: [
    '音乐与图文版权归岚栖及其创作者所有',
    '音樂與圖文版權歸嵐棲及其創作者所有',
    'All music, words and pictures belong to Corvala and its artists.',
  ],
} satisfies Texts;
