import type { Ref } from 'react';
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
  const layOut = (length: number) => (_: unknown, index: number) => ({
    length,
    offset: length * index,
    index,
  });
  return (
    <FlatList
      {...props}
      ref={ref as Ref<FlatList<Item>>}
      getItemLayout={rowHeight ? layOut(rowHeight) : undefined}
    />
  );
}
