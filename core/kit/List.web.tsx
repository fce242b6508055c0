import {
  Fragment,
  memo,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import {
  RefreshControl,
  StyleSheet,
  View,
  type ScrollViewInstance,
  type ViewInstance,
} from 'react-native';
import { Virtualizer, type VirtualizerHandle } from 'virtua';

import { drawPart, itemAtTop, LEAST_SEEN, toRows, type ListProps } from './lists';
import { roomAbove } from './roomAbove';
import { ScrollView } from './ScrollView';

/** The browser's list: the same properties, with rows that come and go without the framework's weight. */
export function List<Item>({
  data,
  renderItem,
  keyExtractor,
  numColumns = 1,
  columnWrapperStyle,
  ListHeaderComponent,
  ListFooterComponent,
  ListEmptyComponent,
  onEndReached,
  onEndReachedThreshold,
  refreshing,
  onRefresh,
  progressViewOffset,
  refreshControl,
  onScroll,
  rowHeight,
  usualHeight,
  keptRow,
  ref,
  ...scrollProps
}: ListProps<Item>) {
  const page = useRef<ScrollViewInstance>(null);
  const rowsView = useRef<ViewInstance>(null);
  const rowsHandle = useRef<VirtualizerHandle>(null);
  const [rowsTop, setRowsTop] = useState(0);
  const [isDrawn, setDrawn] = useState(false);
  const rows = useMemo(() => toRows(data, numColumns), [data, numColumns]);
  // The row that holds the keyboard's focus. It stays drawn when it is scrolled away or covered by
  // another page. So does the first one, to which the keyboard comes from above.
  const [focusedRow, setFocusedRow] = useState(-1);
  const keptRows = [...new Set([0, keptRow ?? 0, focusedRow])].filter((row) => rows[row]);

  const measureTop = () => setRowsTop(elementOf(rowsView.current)?.offsetTop ?? 0);

  /** The data whose end was reported last; scrolling away and back reports it again. */
  const reported = useRef<readonly Item[]>(null);
  const checkEnd = () => {
    const element = elementOf(page.current);
    // The list of a page that lies beneath another has no height.
    if (!element?.clientHeight || !data.length) return;
    const distanceFromEnd = element.scrollHeight - element.clientHeight - element.scrollTop;
    if (distanceFromEnd > element.clientHeight * (onEndReachedThreshold ?? 0.5)) {
      reported.current = null;
    } else if (reported.current !== data) {
      reported.current = data;
      onEndReached?.({ distanceFromEnd });
    }
  };

  /** Waits two frames, so that new rows have their real heights. */
  const checkSoon = () => requestAnimationFrame(() => requestAnimationFrame(checkEnd));
  const checkData = useEffectEvent(checkSoon);
  useEffect(() => void checkData(), [data]);

  // React Native's `scrollTo` hides the browser's own, which the rows call.
  useLayoutEffect(() => void Reflect.deleteProperty(elementOf(page.current)!, 'scrollTo'));

  // When a turned tablet changes the columns, the item at the top stays there. It is noted while the
  // list scrolls, as the rows forget where they were as soon as they hold other items.
  const atTop = useRef({ columns: numColumns, item: 0 });
  const noteTop = () => {
    const element = elementOf(page.current);
    // The last event of its scrolling comes late: its page may have closed, or lie beneath another.
    if (!element?.clientHeight) return;
    const lowest = element.scrollTop + (element.clientHeight * LEAST_SEEN) / 100;
    const row = rowsHandle.current?.findItemIndex(lowest);
    atTop.current.item = itemAtTop(row ?? 0, numColumns, atTop.current.item);
  };
  const keepTop = useEffectEvent(() => {
    const { columns, item } = atTop.current;
    atTop.current.columns = numColumns;
    if (columns === numColumns || item === 0) return;
    const offset = -roomAbove(scrollProps.contentContainerStyle);
    rowsHandle.current?.scrollToIndex(Math.floor(item / numColumns), { offset });
  });
  useLayoutEffect(() => keepTop(), [numColumns]);

  useImperativeHandle(ref, () => ({
    scrollToOffset: ({ offset, animated = true }) =>
      elementOf(page.current)?.scrollTo({ top: offset, behavior: animated ? 'smooth' : 'instant' }),
    scrollToIndex: ({ index, animated = true }) =>
      rowsHandle.current?.scrollToIndex(Math.floor(index / numColumns), { smooth: animated }),
  }));

  const control =
    refreshControl ??
    (onRefresh ? (
      <RefreshControl
        refreshing={!!refreshing}
        onRefresh={onRefresh}
        progressViewOffset={progressViewOffset}
      />
    ) : undefined);
  return (
    <ScrollView
      {...scrollProps}
      ref={page}
      onLayout={checkSoon}
      onScroll={(event) => {
        checkEnd();
        noteTop();
        onScroll?.(event);
      }}
      refreshControl={control}
    >
      <View onLayout={measureTop}>{drawPart(ListHeaderComponent)}</View>
      {data.length === 0 && drawPart(ListEmptyComponent)}
      <View
        ref={rowsView}
        onLayout={() => {
          measureTop();
          checkSoon();
          if (rows.length > 0) setDrawn(true);
        }}
      >
        {/* It takes the usual height from its first drawing, so it waits for that or for rows. */}
        {(usualHeight !== undefined || rows.length > 0) && (
          <Virtualizer
            ref={rowsHandle}
            scrollRef={page as never}
            startMargin={rowsTop}
            data={rows}
            // The window's height counts only after the first drawing, which has to fill it too.
            bufferSize={isDrawn ? 400 : window.innerHeight}
            itemSize={rowHeight ?? usualHeight}
            keepMounted={keptRows}
          >
            {(items, row) => (
              <Row
                key={keyExtractor(items[0] as Item, row * numColumns)}
                items={items}
                first={row * numColumns}
                isGrid={numColumns > 1}
                onFocus={() => setFocusedRow(row)}
                columnWrapperStyle={columnWrapperStyle}
                renderItem={renderItem as never}
                keyExtractor={keyExtractor as never}
              />
            )}
          </Virtualizer>
        )}
      </View>
      {drawPart(ListFooterComponent)}
    </ScrollView>
  );
}

type RowProps = Pick<ListProps<unknown>, 'renderItem' | 'keyExtractor' | 'columnWrapperStyle'> & {
  items: readonly unknown[];
  first: number;
  isGrid: boolean;
  onFocus: () => void;
};

const Row = memo(
  function Row({ items, first, isGrid, columnWrapperStyle, onFocus, ...row }: RowProps) {
    const { renderItem, keyExtractor } = row;
    const cells = items.map((item, column) => {
      const index = first + column;
      return <Fragment key={keyExtractor(item, index)}>{renderItem({ item, index })}</Fragment>;
    });
    // The view stretches rows to the list's width, which a browser's buttons don't do by themselves.
    return (
      <View onFocus={onFocus} style={[styles.row, isGrid && [styles.grid, columnWrapperStyle]]}>
        {cells}
      </View>
    );
  },
  // The rows of a grid are built anew whenever the data grows, so their items are compared instead.
  (before, after) =>
    before.renderItem === after.renderItem &&
    before.first === after.first &&
    before.items.length === after.items.length &&
    before.items.every((item, column) => item === after.items[column]),
);

const elementOf = (view: unknown) => view as HTMLElement | null;

const styles = StyleSheet.create({
  // The virtual list takes no touches while it scrolls, which loses a press that comes right after.
  row: { pointerEvents: 'auto' },
  grid: { flexDirection: 'row' },
});
