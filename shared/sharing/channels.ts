import { cutText } from '@/core/cutText';
import { encrypted } from '@/core/device/encrypted';
import { qq } from '@/core/device/qq';
import { wechat } from '@/core/device/wechat';

/** A shared page as others see it. */
export interface ShareCard {
  title: string;
  description: string;
  imageUrl: string;
  /** Address of a different picture for QQ. */
  qqImageUrl?: string;
  pageUrl: string;
  /** Sound that the card itself can play. */
  sound?: { id: string; url: string; seconds: number };
}

export type Channel = 'wechat' | 'moments' | 'qq' | 'qzone';

function giveToWechat(scene: 0 | 1, { title, description, imageUrl, pageUrl, sound }: ShareCard) {
  const card = { title, description, thumbImageUrl: encrypted(imageUrl), scene };
  if (!sound) return wechat.shareWebPage({ ...card, webpageUrl: pageUrl });
  return wechat.shareMusicVideo({
    ...card,
    musicUrl: pageUrl,
    musicDataUrl: sound.url,
    singerName: description,
    duration: sound.seconds * 1000,
    identification: sound.id,
  });
}

const toQqCard = ({ title, description, imageUrl, qqImageUrl, pageUrl, sound }: ShareCard) => ({
  type: sound ? ('audio' as const) : ('news' as const),
  title,
  description,
  webpageUrl: pageUrl,
  imageUrl: encrypted(qqImageUrl ?? imageUrl),
  ...(sound && { flashUrl: sound.url }),
});

const ways = {
  wechat: (card) => giveToWechat(0, card),
  moments: (card) => giveToWechat(1, card),
  qq: (card) => qq.shareToFriend(toQqCard(card)),
  qzone: (card) => qq.shareToQzone(toQqCard(card)),
} satisfies Record<Channel, (card: ShareCard) => Promise<void>>;

/** How much of a description goes along; WeChat refuses cards with over a kilobyte of it. */
const DESCRIPTION_LENGTH = 200;

/** Gives the card to another app. Only that app knows whether it was sent. */
export function handOver(channel: Channel, card: ShareCard) {
  const description = cutText(card.description, DESCRIPTION_LENGTH);
  ways[channel]({ ...card, description }).catch((error: Error) =>
    console.warn('share:', error.name),
  );
}

/** The channels whose app is installed. */
export async function findChannels(): Promise<Channel[]> {
  const [hasWechat, hasQq] = await Promise.all([wechat.isInstalled(), qq.isInstalled()]);
  return [
    ...(hasWechat ? (['wechat', 'moments'] as const) : []),
    ...(hasQq ? (['qq', 'qzone'] as const) : []),
  ];
}
