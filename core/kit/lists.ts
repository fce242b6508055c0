import {
  createElement,
  isValidElement,
  type ComponentType,
  type ReactElement,
  type Ref,
} from 'react';
import type { FlatListProps } from 'react-native';

export type ListHandle = {
  scrollToOffset: (target: { offset: number; animated?: boolean }) => void;
  scrollToIndex: (target: { index: number; animated?: boolean }) => void;
};

type Taken =
  | 'style'
  | 'contentContainerStyle'
  | 'numColumns'
  | 'columnWrapperStyle'
  | 'ListHeaderComponent'
  | 'ListFooterComponent'
  | 'ListEmptyComponent'
  | 'onEndReached'
  | 'onEndReachedThreshold'
  | 'refreshing'
  | 'onRefresh'
  | 'progressViewOffset'
  | 'refreshControl'
  | 'bounces'
  | 'alwaysBounceVertical'
  | 'scrollEventThrottle'
  | 'onScroll'
  | 'onScrollBeginDrag'
  | 'onScrollEndDrag'
  | 'onMomentumScrollEnd'
  | 'showsVerticalScrollIndicator'
  | 'scrollEnabled'
  | 'nestedScrollEnabled'
  | 'keyboardShouldPersistTaps'
  | 'keyboardDismissMode'
  | 'testID';

/** Properties of a list: the platform list's own, as far as the browser's list has them too. */
export type ListProps<Item> = Pick<FlatListProps<Item>, Taken> & {
  data: readonly Item[];
  renderItem: (row: { item: Item; index: number }) => ReactElement | null;
  /** An item's lasting identity; never its position. */
  keyExtractor: (item: Item, index: number) => string;
  /**
   * Height of every row, where all are equally high; the list can then be scrolled to rows not
   * drawn yet.
   */
  rowHeight?: number;
  /** Height that most rows have, so that a browser needn't draw a few to learn it. */
  usualHeight?: number;
  /**
   * Index of a row that stays drawn while it is scrolled away: browsers lose a touch with the row
   * that it began on.
   */
  keptRow?: number;
  ref?: Ref<ListHandle>;
};

/** The items of each row of a grid. */
export function toRows<Item>(data: readonly Item[], columns: number): readonly Item[][] {
  const rows: Item[][] = [];
  for (let start = 0; start < data.length; start += columns) {
    rows.push(data.slice(start, start + columns));
  }
  return rows;
}

/** A row that covers less of the window than this, in hundredths, doesn't count as its top one. */
export const LEAST_SEEN = 10;

/**
 * The item that stands at a grid's top, by its top row. The one that stood there before remains it
 * while it is about there, so that a tablet that is turned back shows what it showed.
 */
export function itemAtTop(row: number, columns: number, before: number) {
  const ahead = Math.floor(before / columns) - row;
  return row > 0 && (ahead === 0 || ahead === 1) ? before : row * columns;
}

export type ListPart = ComponentType | ReactElement | null;

/** A list's header, footer or empty view, which callers give as a component or as an element. */
export const drawPart = (part: ListPart | undefined) =>
  !part || isValidElement(part) ? part : createElement(part as ComponentType);
