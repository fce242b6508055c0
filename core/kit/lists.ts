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

/** What a list takes: the platform list's own properties, as far as browsers have them too. */
export type ListProps<Item> = Pick<FlatListProps<Item>, Taken> & {
  data: readonly Item[];
  renderItem: (row: { item: Item; index: number }) => ReactElement | null;
  /** An item's lasting identity; never its position. */
  keyExtractor: (item: Item, index: number) => string;
  /** Of lists whose rows are all equally high; they can be scrolled to rows not drawn yet. */
  rowHeight?: number;
  /** Stays drawn wherever the list scrolls: a browser loses a finger with the row that it took. */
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

export type ListPart = ComponentType | ReactElement | null;

/** A list's header, footer or empty view, which callers give as a component or as an element. */
export const drawPart = (part: ListPart | undefined) =>
  !part || isValidElement(part) ? part : createElement(part as ComponentType);
