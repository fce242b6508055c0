import { useState, type ReactElement, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useTopTabBarInset } from '../glass/TopTabBarInset';
import { List } from '../List';
import { space, type Space } from '../theme';
import { useContentWidth, useFrame, useRoom } from './frame';
import { End, InPlaceOfRows } from './listStates';
import { QuietRows } from './Quiet';
import type { ListLoad, LoadWords } from './load';
import { useRefresh, type MarkMs } from './useRefresh';

interface ListPageProps<Item> {
  load: ListLoad<Item>;
  /** An item's lasting identity; never its position. */
  idOf: (item: Item) => string | number;
  renderItem: (row: { item: Item; index: number }) => ReactElement | null;
  /** Space between rows, and between the cards of a grid. */
  gap?: Space | 0;
  /**
   * Makes it a grid with as many cards in a row as fit at this width. Below 1 it is a part of the
   * page's, which keeps their number when the window changes.
   */
  cardWidth?: number;
  /** Makes it a grid with this many cards in a row, in a column as wide as text. */
  columns?: number;
  /** The shape of an item, which stands in the rows' place until they come: a `Quiet`. */
  quiet?: ReactElement;
  /** Shown above the rows, also while there are none. */
  header?: ReactElement;
  /** What the page says when the list holds nothing; null where that is said elsewhere. */
  empty?: string | null;
  /** Something to press below those words. */
  emptyAction?: ReactNode;
  words?: LoadWords;
  /** How near its end the list asks for the next page, in heights of its visible part. */
  endThreshold?: number;
  /** A picture that the rows scroll over. */
  behind?: ReactNode;
  refreshMs?: MarkMs;
}

/**
 * The frame of every page that is a list:
 *
 *     const songs = useSongs();
 *     return (
 *       <ListPage
 *         load={songs}
 *         idOf={(song) => song.song_id}
 *         renderItem={({ item }) => <SongRow song={item} />}
 *         empty={words.noSongs}
 *       />
 *     );
 *
 * As `Page` does, it takes care of all around the rows; and of the next page at their end.
 */
export function ListPage<Item>({
  load,
  idOf,
  renderItem,
  gap = 24,
  cardWidth,
  columns: fixed,
  quiet,
  header,
  empty,
  emptyAction,
  words,
  endThreshold = 0.3,
  behind,
  refreshMs,
}: ListPageProps<Item>) {
  const { ground } = useFrame();
  const room = useRoom(cardWidth ? 'all' : 'text');
  const textWidth = useContentWidth();
  const { scrollProps, mark } = useRefresh(load, useTopTabBarInset(), refreshMs);
  const [width, setWidth] = useState(useWindowDimensions().width);
  const between = gap && space[gap];
  const inner = (fixed ? textWidth : width - 2 * space.edge) + between;
  // Two cards may be a little narrower, as one alone would leave half of the page empty.
  const card = cardWidth && (cardWidth < 1 ? cardWidth * width : cardWidth);
  const least = card && inner >= 2 * (0.9 * card + between) ? 2 : 1;
  const fitting = card ? Math.max(least, Math.floor(inner / (card + between))) : 1;
  const columns = fixed ?? fitting;
  const [quietHeight, setQuietHeight] = useState<number>();
  const cell = {
    width: columns > 1 ? inner / columns - between : '100%',
    paddingBottom: between,
  } as const;

  return (
    <View
      style={[styles.page, { backgroundColor: ground }]}
      onLayout={({ nativeEvent: { layout } }) => {
        // The width is 0 while another page shows; a change of columns would lose the listener's
        // place.
        if (layout.width > 0) setWidth(layout.width);
      }}
    >
      {behind}
      <List
        {...scrollProps}
        data={load.items}
        keyExtractor={(item) => String(idOf(item))}
        numColumns={columns}
        usualHeight={quietHeight}
        columnWrapperStyle={columns > 1 ? { gap: between } : undefined}
        renderItem={(row) => <View style={cell}>{renderItem(row)}</View>}
        onEndReached={() => load.more === 'waiting' && load.loadMore?.()}
        onEndReachedThreshold={endThreshold}
        ListHeaderComponent={header}
        ListEmptyComponent={
          <InPlaceOfRows
            load={load}
            empty={empty}
            action={emptyAction}
            words={words}
            quiet={
              quiet && (
                <QuietRows
                  shape={quiet}
                  columns={columns}
                  gap={between}
                  style={cell}
                  onHeight={setQuietHeight}
                />
              )
            }
          />
        }
        ListFooterComponent={load.items.length > 0 ? <End load={load} /> : undefined}
        contentContainerStyle={room}
      />
      {mark}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, zIndex: 0 },
});
