/** Where something is shared: 0 is a chat, 1 the Moments that all friends see. */
type WechatScene = 0 | 1;

interface WechatCard {
  title: string;
  description: string;
  thumbImageUrl: string;
  scene: WechatScene;
}

export interface WechatWebPage extends WechatCard {
  webpageUrl: string;
}

export interface WechatMusic extends WechatCard {
  musicUrl: string;
  musicDataUrl: string;
  musicLowBandUrl: string;
  musicLowBandDataUrl: string;
}

export interface WechatMusicVideo extends WechatCard {
  musicUrl: string;
  musicDataUrl: string;
  singerName: string;
  /** Length in milliseconds. */
  duration: number;
  identification: string;
}

/** The fields of a payment as the server prepared and signed them. */
export interface WechatPayment {
  partnerId: string;
  prepayId: string;
  nonceStr: string;
  timeStamp: string;
  package: string;
  sign: string;
}
