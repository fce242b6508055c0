import { useEffect, useEffectEvent, useRef, useState, type Ref } from 'react';
import { FlatList } from 'react-native';

import type { ListProps } from './lists';

/** A long vertical list or grid that draws only what is near the window. */
export function List<Item>({
  ref,
  rowHeight,
  keptRow: _,
  usualHeight: _usual,
  ...props
}: ListProps<Item>) {
  const { data, keyExtractor, onEndReached, onEndReachedThreshold: threshold = 0 } = props;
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

  return (
    <FlatList
      {...props}
      ref={ref as Ref<FlatList<Item>>}
      windowSize={7}
      getItemLayout={rowHeight ? layOut(rowHeight) : undefined}
      onLayout={({ nativeEvent }) => {
        windowHeight.current = nativeEvent.layout.height;
      }}
      onContentSizeChange={(_, height) =>
        setNearEnd(height <= (1 + threshold) * windowHeight.current ? lastKey : undefined)
      }
      onViewableItemsChanged={({ viewableItems }) => {
        const lowest = viewableItems.at(-1);
        setSeenEnd(lowest?.index === last ? lowest.key : undefined);
      }}
    />
  );
}
