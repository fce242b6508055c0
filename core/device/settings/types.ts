/** What differs between builds. Each value has an environment variable, read when building. */
export interface BuildSettings {
  /** Origin of the platform's server, without a final slash. */
  host: string;
  /** Origin of the mobile web site: share links and the download page. */
  mobileSite: string;
  /** Origin of the web site whose `/app` paths open the app. */
  webSite: string;
  wechatAppId: string;
  wechatUniversalLink: string;
  alipayScheme: string;
  /** The app's id at the outside service of one of the companion's language models. */
  chatAppId: string;
  /** Prefixes of links that open pages of the app. */
  linkPrefixes: string[];
  /** The app's page in the App Store. */
  storeLink: string;
  defaultAvatarUrl: string;
  emptyCoverUrl: string;
  /** The picture of every theme that is shared. */
  themeCoverUrl: string;
}
