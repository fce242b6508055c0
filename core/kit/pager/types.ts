import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import type { Place } from './place';

export type PagerProps<Position> = {
  /** Index of the page that shows. Changing it turns the pages to it. */
  index: number;
  /** Called when the user has turned to another page. */
  onIndexChange: (index: number) => void;
  /** From `usePagerPosition`; needed only when something follows the pages. */
  position?: Position;
  swipeEnabled?: boolean;
  /** One element for each page. */
  children: ReactNode;
};

export type PagerFollowerProps<Position> = {
  position: Position;
  /** Place and width of the tab that belongs to each page. */
  places: readonly Place[];
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};
