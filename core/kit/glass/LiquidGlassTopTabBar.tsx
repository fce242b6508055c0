import { useState, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { verticalGradient } from '../gradient';
import { Pressable } from '../Pressable';
import { useTabPress } from '../tabs/useTabPress';
import { PlainText } from '../Text';
import { colors } from '../theme';
import { LiquidGlassSurface } from './LiquidGlassSurface';
import { SlidingHighlight } from './SlidingHighlight';
import {
  FADE_STOPS,
  fadeColors,
  LIQUID_GLASS_PILL_HEIGHT,
  LIQUID_GLASS_TAB_BAR_BOTTOM_PADDING,
} from './tabBarRules';

type Route = { key: string; name: string };

type TabsProps = {
  routes: readonly Route[];
  descriptors: Record<string, { options: { title?: string } }>;
  activeIndex: number;
  /** Over a dark page. */
  isNight?: boolean;
  onTabPress: (index: number) => void;
};

type LiquidGlassTopTabBarProps = TabsProps & {
  leftPart?: ReactNode;
  rightPart?: ReactNode;
  /** Something to show in the middle in place of the tabs. */
  centerPart?: ReactNode;
  wrapLeftInGlass?: boolean;
  /** The page's colour, with which the bar fades out downwards. */
  backgroundColor?: string;
  paddingTop?: number;
  hidden?: boolean;
};

/** The tablet's floating bar: glass pills over a page that scrolls away beneath them. */
export function LiquidGlassTopTabBar({
  leftPart,
  rightPart,
  centerPart,
  wrapLeftInGlass = true,
  backgroundColor,
  paddingTop = 0,
  hidden = false,
  ...tabs
}: LiquidGlassTopTabBarProps) {
  const isTight = useWindowDimensions().width < 480;
  if (hidden) return null;
  return (
    <View style={[styles.bar, { paddingTop }]}>
      <View style={[styles.fade, verticalGradient(fadeColors(backgroundColor), FADE_STOPS)]} />
      <View style={styles.row}>
        <View style={[styles.end, styles.left, isTight && styles.tightLeft]}>
          {leftPart &&
            (wrapLeftInGlass ? (
              <LiquidGlassSurface isNight={tabs.isNight}>{leftPart}</LiquidGlassSurface>
            ) : (
              !isTight && <View style={styles.bareLeft}>{leftPart}</View>
            ))}
        </View>
        <LiquidGlassSurface
          isNight={tabs.isNight}
          style={centerPart ? styles.center : isTight ? styles.tightMiddle : styles.middle}
        >
          {centerPart || <Tabs {...tabs} />}
        </LiquidGlassSurface>
        {!isTight && (
          <View style={[styles.end, styles.right]}>
            {rightPart && (
              <LiquidGlassSurface isNight={tabs.isNight}>{rightPart}</LiquidGlassSurface>
            )}
          </View>
        )}
      </View>
    </View>
  );
}

function Tabs({ routes, descriptors, activeIndex, isNight, onTabPress }: TabsProps) {
  const [places, setPlaces] = useState<Record<string, { x: number; width: number }>>({});
  // On small tablets the widest titles would reach the button at the right.
  const { width } = useWindowDimensions();
  const { litIndex, pressesOf } = useTabPress(activeIndex, onTabPress);
  const activePlace = places[routes[litIndex]?.key ?? ''];
  return (
    <View role="tablist" style={styles.track}>
      {activePlace && <SlidingHighlight {...activePlace} />}
      {routes.map(({ key, name }, index) => {
        const isActive = index === litIndex;
        return (
          <Pressable
            key={key}
            role="tab"
            aria-selected={isActive}
            {...pressesOf(index)}
            onLayout={({ nativeEvent: { layout } }) =>
              setPlaces((held) => ({ ...held, [key]: { x: layout.x, width: layout.width } }))
            }
            style={({ pressed }) => [styles.tab, pressed && styles.pressed]}
          >
            <PlainText
              numberOfLines={1}
              style={[
                styles.label,
                width < 640 && styles.narrowLabel,
                width < 360 && styles.tightLabel,
                isActive && styles.activeLabel,
                isNight && { color: isActive ? colors.onNight : colors.onNightSoft },
              ]}
            >
              {descriptors[key]?.options.title ?? name}
            </PlainText>
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    paddingBottom: LIQUID_GLASS_TAB_BAR_BOTTOM_PADDING,
    paddingHorizontal: 20,
    pointerEvents: 'box-none',
  },
  fade: { ...StyleSheet.absoluteFill, bottom: -28, pointerEvents: 'none' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: LIQUID_GLASS_PILL_HEIGHT,
    pointerEvents: 'box-none',
  },
  /**
   * Both ends are equally wide, which keeps the middle in the middle. On small tablets the left one
   * gives way, as the button at the right needs its room.
   */
  end: { flexGrow: 1, flexBasis: 148, pointerEvents: 'box-none' },
  left: { flexShrink: 1, alignItems: 'flex-start' },
  /**
   * In the narrowest windows the button at the left needs its room more than the one at the right.
   * Without a button the room stays, so that the tabs don't move under the finger.
   */
  tightLeft: { flexGrow: 0, flexShrink: 0, flexBasis: 54 },
  tightMiddle: { flexShrink: 1 },
  right: { alignItems: 'flex-end' },
  bareLeft: { maxWidth: 310, marginRight: 10 },
  middle: { maxWidth: '68%' },
  center: { width: '62%' },
  track: { flexDirection: 'row', padding: 4 },
  tab: { height: 36, justifyContent: 'center', flexShrink: 1 },
  pressed: { opacity: 0.72 },
  label: {
    // No padding of the tab, of which a browser doesn't tell that it changes.
    marginHorizontal: 14,
    fontSize: 15.5,
    fontWeight: '500',
    letterSpacing: -0.2,
    color: 'rgba(60, 60, 67, 0.72)',
  },
  narrowLabel: { marginHorizontal: 8 },
  tightLabel: { marginHorizontal: 5 },
  activeLabel: { fontWeight: '600', letterSpacing: -0.25, color: '#1C1C1E' },
});
