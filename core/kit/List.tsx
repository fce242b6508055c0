import { useEffect, useEffectEvent, useState, type Ref } from 'react';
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
  const { data, keyExtractor, onEndReached } = props;
  const layOut = (length: number) => (_: unknown, index: number) => ({
    length,
    offset: length * index,
    index,
  });

  // The platform looks for the end only when the content's height changes, which it doesn't while
  // the rows fit into the window. So whoever sees the last row has reached the end as well.
  const last = data.length - 1;
  const lastKey = last < 0 ? undefined : keyExtractor(data[last]!, last);
  const [seenEnd, setSeenEnd] = useState<string>();
  const reachEnd = useEffectEvent(() => onEndReached?.({ distanceFromEnd: 0 }));
  useEffect(() => {
    if (lastKey !== undefined && seenEnd === lastKey) reachEnd();
  }, [data, lastKey, seenEnd]);

  return (
    <FlatList
      {...props}
      ref={ref as Ref<FlatList<Item>>}
      windowSize={7}
      getItemLayout={rowHeight ? layOut(rowHeight) : undefined}
      onViewableItemsChanged={({ viewableItems }) => {
        const lowest = viewableItems.at(-1);
        setSeenEnd(lowest?.index === last ? lowest.key : undefined);
      }}
    />
  );
}
