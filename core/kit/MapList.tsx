import { useState, type ReactElement } from 'react';
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { info } from '@/core/device/info';

import { edgeGradient, leftCoverOpacity } from './edgeGradient';
import { GestureScrollView } from './GestureScrollView';
import { horizontalGradient } from './gradient';
import { drawPart, type ListPart } from './lists';

type MapListProps<Item> = {
  data?: readonly Item[];
  /** Gives each item's view its key. */
  renderItem?: (row: { item: Item; index: number }) => ReactElement | null | undefined;
  ListEmptyComponent?: ListPart;
  contentContainerStyle?: StyleProp<ViewStyle>;
};

function drawItems<Item>({ data = [], renderItem, ListEmptyComponent }: MapListProps<Item>) {
  return (
    <>
      {data.map((item, index) => renderItem?.({ item, index }))}
      {data.length === 0 && drawPart(ListEmptyComponent)}
    </>
  );
}

/** A short list inside a page that scrolls by itself: every item is drawn at once. */
export function MapList<Item>(props: MapListProps<Item>) {
  return <View style={props.contentContainerStyle}>{drawItems(props)}</View>;
}

type ScrollMapListProps<Item> = MapListProps<Item> & {
  style?: StyleProp<ViewStyle>;
  horizontal?: boolean;
  showsHorizontalScrollIndicator?: boolean;
  showsVerticalScrollIndicator?: boolean;
  /** Has an effect on phones only. */
  bounces?: boolean;
  /** For tablets: covers at the ends show that the row goes on. */
  showsMoreContextLeftCover?: boolean;
  showsMoreContextRightCover?: boolean;
  moreContextRightCoverStyle?: StyleProp<ViewStyle>;
  moreContextEdgeColor?: string;
  moreContextEdgeSoft?: boolean;
};

/**
 * A short list that scrolls, mostly a row of cards. On phones `contentContainerStyle` styles the
 * scrolling frame, on tablets what moves inside it.
 * @public
 */
export function ScrollMapList<Item>(props: ScrollMapListProps<Item>) {
  return info.layout === 'phone' ? (
    <View style={props.style}>
      <ScrollView
        style={props.contentContainerStyle}
        horizontal={props.horizontal}
        showsHorizontalScrollIndicator={props.showsHorizontalScrollIndicator}
        showsVerticalScrollIndicator={props.showsVerticalScrollIndicator}
        bounces={props.bounces}
      >
        {drawItems(props)}
      </ScrollView>
    </View>
  ) : (
    <CoveredList {...props} />
  );
}

/** A tablet's row that scrolls among other gestures. */
export function GestureScrollMapList<Item>(props: ScrollMapListProps<Item>) {
  return <CoveredList {...props} isGestureAware />;
}

function CoveredList<Item>({
  style,
  contentContainerStyle,
  horizontal,
  showsHorizontalScrollIndicator,
  showsVerticalScrollIndicator,
  showsMoreContextLeftCover = false,
  showsMoreContextRightCover = false,
  moreContextRightCoverStyle,
  moreContextEdgeColor = '#fafafa',
  moreContextEdgeSoft = false,
  isGestureAware = false,
  ...items
}: ScrollMapListProps<Item> & { isGestureAware?: boolean }) {
  const [leftOpacity, setLeftOpacity] = useState(0);
  const Scroller = isGestureAware ? GestureScrollView : ScrollView;
  const cover = { color: moreContextEdgeColor, soft: moreContextEdgeSoft };
  return (
    <View style={style}>
      <Scroller
        horizontal={horizontal}
        contentContainerStyle={contentContainerStyle}
        showsHorizontalScrollIndicator={showsHorizontalScrollIndicator}
        showsVerticalScrollIndicator={showsVerticalScrollIndicator}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) =>
          setLeftOpacity(leftCoverOpacity(nativeEvent.contentOffset.x))
        }
      >
        {drawItems(items)}
      </Scroller>
      {showsMoreContextLeftCover && <EdgeCover {...cover} side="left" opacity={leftOpacity} />}
      {showsMoreContextRightCover && (
        <EdgeCover {...cover} side="right" style={moreContextRightCoverStyle} />
      )}
    </View>
  );
}

type EdgeCoverProps = {
  side: 'left' | 'right';
  opacity?: number;
  color: string;
  soft: boolean;
  style?: StyleProp<ViewStyle>;
};

function EdgeCover({ side, opacity = 1, color, soft, style }: EdgeCoverProps) {
  const { colors, locations } = edgeGradient(side, color, soft);
  return (
    <View
      style={[
        styles.cover,
        { [side]: -1 },
        soft && side === 'left' && styles.softLeft,
        horizontalGradient(colors, locations),
        style,
        { opacity },
      ]}
    />
  );
}

const styles = StyleSheet.create({
  cover: { position: 'absolute', top: 0, bottom: 0, width: 42, pointerEvents: 'none' },
  softLeft: { width: 64 },
});
