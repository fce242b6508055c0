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
  // On small tablets the middle would lie below the button at the right.
  const isCrowded = useWindowDimensions().width < 760;
  if (hidden) return null;
  return (
    <View style={[styles.bar, { paddingTop }]}>
      <View style={[styles.fade, verticalGradient(fadeColors(backgroundColor), FADE_STOPS)]} />
      <View style={styles.row}>
        {leftPart && (
          <View style={[styles.end, styles.left]}>
            {wrapLeftInGlass ? (
              <LiquidGlassSurface isNight={tabs.isNight}>{leftPart}</LiquidGlassSurface>
            ) : (
              <View style={styles.bareLeft}>{leftPart}</View>
            )}
          </View>
        )}
        {centerPart ? (
          <LiquidGlassSurface
            isNight={tabs.isNight}
            style={[styles.center, isCrowded && styles.aside]}
          >
            {centerPart}
          </LiquidGlassSurface>
        ) : (
          <LiquidGlassSurface isNight={tabs.isNight} style={styles.middle}>
            <Tabs {...tabs} />
          </LiquidGlassSurface>
        )}
        {rightPart && (
          <View style={[styles.end, styles.right]}>
            <LiquidGlassSurface isNight={tabs.isNight}>{rightPart}</LiquidGlassSurface>
          </View>
        )}
      </View>
    </View>
  );
}

function Tabs({ routes, descriptors, activeIndex, isNight, onTabPress }: TabsProps) {
  const [places, setPlaces] = useState<Record<string, { x: number; width: number }>>({});
  // On small tablets the widest titles would reach the button at the right.
  const isNarrow = useWindowDimensions().width < 640;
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
            style={({ pressed }) => [
              styles.tab,
              isNarrow && styles.narrowTab,
              pressed && styles.pressed,
            ]}
          >
            <PlainText
              numberOfLines={1}
              style={[
                styles.label,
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
    minHeight: LIQUID_GLASS_PILL_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  end: { position: 'absolute', top: 0, bottom: 0, justifyContent: 'center', zIndex: 1 },
  left: { left: 0 },
  right: { right: 0 },
  bareLeft: { maxWidth: 310, marginRight: 10 },
  middle: { maxWidth: '68%' },
  center: { width: '62%' },
  aside: { left: -44 },
  track: { flexDirection: 'row', padding: 4 },
  tab: { height: 36, paddingHorizontal: 14, justifyContent: 'center', flexShrink: 1 },
  narrowTab: { paddingHorizontal: 8 },
  pressed: { opacity: 0.72 },
  label: {
    fontSize: 15.5,
    fontWeight: '500',
    letterSpacing: -0.2,
    color: 'rgba(60, 60, 67, 0.72)',
  },
  activeLabel: { fontWeight: '600', letterSpacing: -0.25, color: '#1C1C1E' },
});
