import type { BuildSettings } from './types';

/** `origin` stands in for each address that the build doesn't name. */
export function readSettings(origin: string): BuildSettings {
  // The bundler replaces each of these by its value, so they must be written out.
  const host = process.env.EXPO_PUBLIC_CORVALA_HOST || origin;
  const webSite = process.env.EXPO_PUBLIC_CORVALA_WEB_SITE || origin;
  return {
    host,
    mobileSite: process.env.EXPO_PUBLIC_CORVALA_MOBILE_SITE || origin,
    webSite,
    wechatAppId: process.env.EXPO_PUBLIC_CORVALA_WECHAT_APP_ID || '',
    wechatUniversalLink: `${webSite}/app/`,
    alipayScheme: process.env.EXPO_PUBLIC_CORVALA_ALIPAY_SCHEME || 'corvala-alipay',
    chatAppId: process.env.EXPO_PUBLIC_CORVALA_CHAT_APP_ID || '',
    linkPrefixes: ['corvala://app', `${webSite}/app`],
    storeLink: process.env.EXPO_PUBLIC_CORVALA_STORE_LINK || '',
    defaultAvatarUrl:
      process.env.EXPO_PUBLIC_CORVALA_DEFAULT_AVATAR || `${host}/media/default-avatar.png`,
    emptyCoverUrl: process.env.EXPO_PUBLIC_CORVALA_EMPTY_COVER || `${host}/media/empty-cover.png`,
    themeCoverUrl: process.env.EXPO_PUBLIC_CORVALA_THEME_COVER || `${host}/image/theme.jpg`,
  };
}
