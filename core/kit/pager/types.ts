import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import type { Place } from './place';

export type PagerProps<Position> = {
  /** The page that shows. Changing it turns the pages to it. */
  index: number;
  /** The user has turned to another page. */
  onIndexChange: (index: number) => void;
  /** From `usePagerPosition`, for what follows the pages. */
  position?: Position;
  swipeEnabled?: boolean;
  /** One element for each page. */
  children: ReactNode;
};

export type PagerFollowerProps<Position> = {
  position: Position;
  /** A place for each page. */
  places: readonly Place[];
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};
