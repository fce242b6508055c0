import { qq } from '@/core/device/qq';
import { wechat } from '@/core/device/wechat';

/** What others see of a shared page. */
export interface ShareCard {
  title: string;
  description: string;
  imageUrl: string;
  pageUrl: string;
}

export type Channel = 'wechat' | 'moments' | 'qq' | 'qzone';

/** Gives the card to the app that sends it on. How that ends, only that app knows. */
export function handOver(channel: Channel, { title, description, imageUrl, pageUrl }: ShareCard) {
  if (channel === 'wechat' || channel === 'moments') {
    const scene = channel === 'wechat' ? 0 : 1;
    const card = {
      title,
      description,
      thumbImageUrl: imageUrl,
      webpageUrl: pageUrl,
      scene,
    } as const;
    return wechat.shareWebPage(card);
  }
  const card = { type: 'news', title, description, imageUrl, webpageUrl: pageUrl } as const;
  return channel === 'qq' ? qq.shareToFriend(card) : qq.shareToQzone(card);
}

/** The channels whose app is there. A WeChat that can't be asked is taken to be. */
export async function findChannels(): Promise<Channel[]> {
  const [hasWechat, hasQq] = await Promise.all([
    wechat.isInstalled().catch(() => true),
    qq.isInstalled().catch(() => false),
  ]);
  return [
    ...(hasWechat ? (['wechat', 'moments'] as const) : []),
    ...(hasQq ? (['qq', 'qzone'] as const) : []),
  ];
}
