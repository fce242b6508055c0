import type { PageName } from '@/core/navigation';
import type { Layout } from '@/core/state';
import type { ContentKind } from './kinds';

type Pages = Readonly<Partial<Record<ContentKind, PageName>>>;

const phone = {
  album: 'Album',
  musicPackage: 'MusicPackage',
  audioDrama: 'AudioDrama',
  score: 'Score',
  book: 'Book',
  article: 'Article',
  theme: 'Theme',
  animation: 'Animation',
  musicVideo: 'MusicVideo',
  fullScreenMusicVideo: 'MusicVideo',
  portraitMusicVideo: 'PortraitMusicVideo',
  series: 'LandscapeShortVideoComp',
  portraitSeries: 'PortraitShortVideoComp',
  product: 'Product',
  membership: 'VIP',
  tolvane: 'Tolvane',
  blindBox: 'BlindBox',
  story: 'IpDetail',
} satisfies Pages;

const tablet = {
  ...phone,
  smartLabel: 'SmartLabel',
  fullScreenMusicVideo: 'FullScreenMusicVideo',
  portraitMusicVideo: 'MusicVideo',
  product: 'FullScreenProduct',
  membership: 'CorvalaVIP',
  tolvane: 'FullScreenTolvane',
  blindBox: 'CorvalaBlindBox',
} satisfies Pages;

/** The page of each kind of content. */
export const pages: Readonly<Record<Layout, Pages>> = { phone, tablet };
