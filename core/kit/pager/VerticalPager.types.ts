import type { ReactNode } from 'react';
import type { PageLoad } from '../page/load';

export interface VerticalPagerProps {
  /** How many pages there are; more may come at the end. */
  count: number;
  /** The page that is at rest. Another value jumps there. */
  index: number;
  /** A swipe has come to rest on another page. */
  onIndexChange: (index: number) => void;
  swipeEnabled?: boolean;
  /** Pulling the first page down asks for new ones. */
  load?: PageLoad;
  /** Called for the page at rest and its nearest neighbours; all others are empty. */
  renderPage: (index: number) => ReactNode;
}

/** How many pages on each side are drawn before they are seen. */
export const NEIGHBOURS = 2;
