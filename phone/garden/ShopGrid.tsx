import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { given } from '@/core/kit/given';
import { Image } from '@/core/kit/Image';
import { List } from '@/core/kit/List';
import { End } from '@/core/kit/page/listStates';
import { sized } from '@/core/kit/sized';
import { FixedPressable } from '@/core/kit/touchables';
import type { LoadedList } from '@/core/loading';
import { localized, useLanguage } from '@/core/state/language';
import { useSceneWidth } from '@/shared/scenes/ScenePage';
import type { SpaceItemRecord } from './shopRecords';

const COLUMNS = 4;
/** A shop never looks smaller than this many places. */
const PLACES = 16;

interface ShopGridProps<Entry extends { item: SpaceItemRecord }> {
  list: LoadedList<Entry>;
  idOf: (entry: Entry) => number | string;
  selected?: number | string;
  onSelect: (id: number | string) => void;
}

/** The goods in their places, also those that are still free. */
export function ShopGrid<Entry extends { item: SpaceItemRecord }>(props: ShopGridProps<Entry>) {
  const { list, idOf, selected, onSelect } = props;
  const width = useSceneWidth();
  const language = useLanguage();
  const { items, more, loadMore, isRefreshing, refresh } = list;
  // The free places fill the window, so that scrolling may never ask for what belongs there.
  const hasRoom = more === 'waiting' && items.length < PLACES;
  const fill = useEffectEvent(loadMore);
  useEffect(() => {
    if (hasRoom) fill();
  }, [hasRoom, items]);
  const free = Array.from({ length: Math.max(0, PLACES - items.length) }, () => undefined);
  const column = (0.9 * width) / COLUMNS;
  const side = column - sized(10);
  const picture = column - 30;
  return (
    <List
      data={[...items, ...free]}
      keyExtractor={(entry, index) => (entry ? `${idOf(entry)}` : `free ${index}`)}
      numColumns={COLUMNS}
      style={{ width: 0.9 * width + sized(2) + 0.5 }}
      columnWrapperStyle={styles.row}
      renderItem={({ item: entry }) => {
        const box = [styles.cell, { width: side, height: side }];
        if (!entry) return <View style={box} />;
        const id = idOf(entry);
        return (
          <FixedPressable
            aria-label={localized(entry.item, 'name', language)}
            aria-pressed={id === selected}
            onPress={() => onSelect(id)}
            style={[box, id === selected && styles.selected]}
          >
            <Image
              source={entry.item.cover_in_shop}
              resizeMode="contain"
              style={{ width: picture, height: picture }}
            />
          </FixedPressable>
        );
      }}
      refreshing={isRefreshing}
      onRefresh={() => void refresh()}
      onEndReached={() => more === 'waiting' && loadMore()}
      onEndReachedThreshold={2}
      ListFooterComponent={more === 'failed' ? <End load={list} /> : undefined}
      showsVerticalScrollIndicator={false}
    />
  );
}

const styles = StyleSheet.create({
  row: { gap: sized(12), paddingHorizontal: sized(3), paddingVertical: sized(6) },
  cell: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    borderWidth: sized(0.8),
    borderColor: given('#d9bf95'),
    backgroundColor: given('#fffdf6'),
  },
  selected: { borderWidth: sized(2.4), borderColor: given('#5c9650') },
});
