import type { Ref } from 'react';
import { FlatList } from 'react-native';

import type { ListProps } from './lists';

/** A long vertical list or grid that draws only what is near the window. */
export function List<Item>({ ref, ...props }: ListProps<Item>) {
  return <FlatList {...props} ref={ref as Ref<FlatList<Item>>} />;
}
