import { isInstalled } from '../isInstalled';
import { askOutside } from '../outside';

interface QqCard {
  type: 'news' | 'audio';
  title: string;
  description: string;
  webpageUrl: string;
  imageUrl: string;
  /** Address of the sound itself, for `audio`. */
  flashUrl?: string;
}

interface QqIdentity {
  oauth_consumer_key: string;
  access_token: string;
  openid: string;
}

const ask = <T>(operation: string, args: unknown[], otherwise: T) =>
  askOutside('qq', operation, args, otherwise);

export const qq = {
  /** Tells the service that the user has agreed to the privacy policy. */
  giveConsent: () => ask<void>('giveConsent', [], undefined),
  isInstalled: () => isInstalled('qq', false),
  /** Answers null when the user turns back. */
  signIn: (scope: string) => ask<QqIdentity | null>('signIn', [scope], null),
  shareToFriend: (card: QqCard) => ask<void>('shareToFriend', [card], undefined),
  shareToQzone: (card: QqCard) => ask<void>('shareToQzone', [card], undefined),
};
