import type { PageName } from '@/core/navigation';
import { getLayout, type Layout } from '@/core/state';
import { kindNamed, type ContentKind } from './kinds';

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

const pages: Readonly<Record<Layout, Pages>> = { phone, tablet };

/** The page of a kind of content in the layout that runs, if it has one. */
export const pageOf = (kind: ContentKind) => pages[getLayout()][kind];

/** The page for a name that a server uses, if the layout has one. */
export function pageNamed(name: string) {
  const kind = kindNamed(name);
  return kind && pageOf(kind);
}
