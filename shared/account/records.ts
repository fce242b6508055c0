export type Provider = 'wechat' | 'qq' | 'apple';

/** Somebody whom another service has named to us. */
export interface Identity {
  /** The WeChat or QQ union id, or the Apple user id. */
  id: string;
  name: string;
  avatar?: string;
}

/** What the server says to an account action. Each endpoint uses some of these fields. */
export interface ActionReply {
  code?: number;
  success?: boolean;
  message?: string;
  username?: string;
  retry_after_seconds?: number;
  union_id?: string;
  nickname?: string;
  data?: { union_id?: string; nickname?: string; avatar?: string };
}
