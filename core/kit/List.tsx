import {
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { FlatList, StyleSheet, View, type ViewInstance } from 'react-native';

import { itemAtTop, LEAST_SEEN, type ListProps } from './lists';
import { roomAbove } from './roomAbove';

/** A long vertical list or grid that draws only what is near the window. */
export function List<Item>({
  ref,
  rowHeight,
  keptRow: _,
  usualHeight: _usual,
  renderItem,
  onScroll,
  ...props
}: ListProps<Item>) {
  const { data, keyExtractor, onEndReached, onEndReachedThreshold: threshold = 0 } = props;
  const { numColumns: columns = 1, contentContainerStyle } = props;
  const layOut = (length: number) => (_: unknown, index: number) => ({
    length,
    offset: length * index,
    index,
  });

  // The platform looks for the end only when the content's height changes, which it doesn't while
  // the rows fit into the window. So whoever sees the last row has reached the end as well. It also
  // overlooks rows that follow an empty list, so few of them are at their end at once.
  const last = data.length - 1;
  const lastKey = last < 0 ? undefined : keyExtractor(data[last]!, last);
  const [seenEnd, setSeenEnd] = useState<string>();
  const [nearEnd, setNearEnd] = useState<string>();
  const windowHeight = useRef(0);
  const reachEnd = useEffectEvent(() => onEndReached?.({ distanceFromEnd: 0 }));
  useEffect(() => {
    if (lastKey !== undefined && (seenEnd === lastKey || nearEnd === lastKey)) reachEnd();
  }, [data, lastKey, seenEnd, nearEnd]);

  // The platform's list can't change its columns, so a turned tablet gets a new one, which begins at
  // the item that stood at the top. Until it has scrolled there, it draws all rows above as well:
  // their heights aren't known otherwise.
  const list = useRef<FlatList<Item>>(null);
  const firstItem = useRef<ViewInstance>(null);
  const [top, setTop] = useState(0);
  const [start, setStart] = useState({ columns, item: 0 });
  if (start.columns !== columns) setStart({ columns, item: Math.min(top, Math.max(last, 0)) });
  const begin = useEffectEvent((y: number) =>
    list.current?.scrollToOffset({ offset: y - roomAbove(contentContainerStyle), animated: false }),
  );
  useLayoutEffect(() => {
    const scroller = list.current?.getNativeScrollRef() as ViewInstance | undefined;
    if (scroller) firstItem.current?.measureLayout(scroller, (_x, y) => begin(y));
  }, [start]);
  useImperativeHandle(ref, () => list.current!);

  return (
    <FlatList
      key={columns}
      {...props}
      ref={list}
      renderItem={(row) => (
        <>
          {start.item > 0 && row.index === start.item && (
            <View ref={firstItem} style={styles.mark} />
          )}
          {renderItem(row)}
        </>
      )}
      initialNumToRender={10 + Math.floor(start.item / columns)}
      windowSize={7}
      getItemLayout={rowHeight ? layOut(rowHeight) : undefined}
      onLayout={({ nativeEvent }) => {
        windowHeight.current = nativeEvent.layout.height;
      }}
      onContentSizeChange={(_, height) =>
        setNearEnd(height <= (1 + threshold) * windowHeight.current ? lastKey : undefined)
      }
      onScroll={(event) => {
        onScroll?.(event);
        if (start.item > 0) setStart({ columns, item: 0 });
      }}
      viewabilityConfig={seen}
      onViewableItemsChanged={({ viewableItems }) => {
        const lowest = viewableItems.at(-1);
        setSeenEnd(lowest?.index === last ? lowest.key : undefined);
        const { index } = viewableItems[0] ?? {};
        if (start.item > 0 || typeof index !== 'number') return;
        setTop((before) => itemAtTop(Math.floor(index / columns), columns, before));
      }}
    />
  );
}

const seen = { viewAreaCoveragePercentThreshold: LEAST_SEEN };

const styles = StyleSheet.create({
  mark: { position: 'absolute', top: 0 },
});
