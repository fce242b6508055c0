import type { Texts } from '@/core/state/language';

export const texts = {
  share: ['分享', '分享', 'Share'],
  wechat: ['发给微信好友', '發給微信好友', 'Send to WeChat'],
  moments: ['分享到朋友圈', '分享到朋友圈', 'Share to Monents'],
  qq: ['发给QQ好友', '發給QQ好友', 'Send to QQ'],
  qzone: ['分享到QQ空间', '分享到QQ空間', 'Share to Qzone'],
  copy: ['复制链接', '復制鏈接', 'Copy Link'],
  copied: ['复制成功', '復制成功', 'Copy successfully'],
  notCopied: [
    '复制失败，请稍后重试',
    '復制失敗，請稍後重試',
    'Copying failed. Please try again later.',
  ],
  cancel: ['取消', '取消', 'Cancel'],
  scanCode: ['打开手机扫一扫，\n即可访问该页面并分享', '打開手機掃一掃，\n即可訪問該頁面併分享'],
  code: ['分享二维码', '分享二維碼'],
} satisfies Texts;

/** Short texts for the narrow tiles of a sheet. */
export const tileTexts = {
  ...texts,
  wechat: ['发给\n微信好友', '發給\n微信好友', 'Send to WeChat'],
  moments: ['分享到\n朋友圈', '分享到\n朋友圈', 'Share to Monents'],
  qq: ['发给\nQQ好友', '發給\nQQ好友', 'Send to QQ'],
  qzone: ['分享到\nQQ空间', '分享到\nQQ空間', 'Share to Qzone'],
} satisfies Texts;
