import type { ReactNode } from 'react';
import type { PageLoad } from '../page/load';

export interface VerticalPagerProps {
  /** How many pages there are; more may come at the end. */
  count: number;
  /** Index of the page that shows. Another value jumps there. */
  index: number;
  /** Called when a swipe has come to rest on another page. */
  onIndexChange: (index: number) => void;
  swipeEnabled?: boolean;
  /** Loads new pages when the first one is pulled down. */
  load?: PageLoad;
  /** Called for the page at rest and its nearest neighbours; all others are empty. */
  renderPage: (index: number) => ReactNode;
}

/** How many pages before and after the shown one are drawn in advance. */
export const NEIGHBOURS = 2;

/** How far the first page must be pulled for a release to refresh, in points. */
export const REFRESHES_AT = 64;
