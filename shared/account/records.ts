export type Provider = 'wechat' | 'qq' | 'apple';

/** Somebody whom another service has named to us. */
export interface Identity {
  /** The WeChat or QQ union id, or the Apple user id. */
  id: string;
  name: string;
  avatar?: string;
}
