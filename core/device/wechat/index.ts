import { isInstalled } from '../isInstalled';
import { askOutside } from '../outside';
import { payOutside } from '../payOutside';
import type { WechatMusic, WechatMusicVideo, WechatPayment, WechatWebPage } from './types';

export type * from './types';

const ask = <T>(operation: string, args: unknown[], otherwise: T) =>
  askOutside('wechat', operation, args, otherwise);

const cancelled = -2;

export const wechat = {
  register: (appId: string, universalLink: string) =>
    ask<void>('register', [appId, universalLink], undefined),
  isInstalled: () => isInstalled('wechat', true),
  /** Answers null when the user turns back. Check that `state` is the one sent. */
  signIn: (scope: string, state: string) =>
    ask<{ code?: string; state?: string } | null>('signIn', [scope, state], null),
  shareWebPage: (page: WechatWebPage) => ask<void>('shareWebPage', [page], undefined),
  shareMusic: (music: WechatMusic) => ask<void>('shareMusic', [music], undefined),
  shareMusicVideo: (video: WechatMusicVideo) => ask<void>('shareMusicVideo', [video], undefined),
  /** `errCode` 0 means paid. */
  pay: (payment: WechatPayment) => payOutside('wechat', 'pay', [payment], { errCode: cancelled }),
};
