import type { Texts } from '@/core/state/language';

export const texts = {
  wechat: ['发给微信好友', '發給微信好友', 'Send to WeChat'],
  moments: ['分享到朋友圈', '分享到朋友圈', 'Share to Monents'],
  qq: ['发给QQ好友', '發給QQ好友', 'Send to QQ'],
  qzone: ['分享到QQ空间', '分享到QQ空間', 'Share to Qzone'],
  copy: ['复制链接', '復制鏈接', 'Copy Link'],
  copied: ['复制成功', '復制成功', 'Copy successfully'],
  sharing: ['正在发起分享', '正在發起分享', 'Sharing'],
  failed: [
    '分享失败，请稍后重试',
    '分享失敗，請稍後重試',
    'Sharing failed. Please try again later.',
  ],
} satisfies Texts;
