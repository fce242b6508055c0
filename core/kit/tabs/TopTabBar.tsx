import { useState, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { info } from '@/core/device/info';

import { FadeBelow } from '../FadeBelow';
import { fadeColors } from '../glass/tabBarRules';
import { verticalGradient } from '../gradient';
import { PagerFollower, type PagerPosition } from '../pager';
import type { Place } from '../pager/place';
import { Pressable } from '../Pressable';
import { PlainText } from '../Text';
import { activeShadow, type ActiveShadowOptions } from './activeShadow';

export type TopTabOptions = {
  /** The tab's label; without it, the route's name. */
  title?: string;
  showRedDot?: boolean;
  /** Style of the red dot; it can also move it. */
  redDotStyle?: StyleProp<ViewStyle>;
};

export type TopTabBarStyles = {
  tabBarStyle?: StyleProp<ViewStyle>;
  hideTabBarBottomLine?: boolean;
  /** A bottom line that leaves out the focused tab, which then stands on its page. */
  useSegmentedBottomLines?: boolean;
  tabBarHideActiveItemBorderBottom?: boolean;
  tabBarItemsStyle?: StyleProp<ViewStyle>;
  tabBarItemStyle?: StyleProp<ViewStyle>;
  tabBarActiveItemStyle?: StyleProp<ViewStyle>;
  tabBarLabelStyle?: StyleProp<TextStyle>;
  tabBarActiveLabelStyle?: StyleProp<TextStyle>;
  tabBarInactiveLabelStyle?: StyleProp<TextStyle>;
  /** Lets the labels follow the system's font size, as they do on tablets unless told otherwise. */
  tabBarAllowFontScaling?: boolean;
  /** Raises the focused label in a box with a shadow. */
  activeItemUseShadow?: boolean;
  activeItemShadowOptions?: ActiveShadowOptions;
  activeItemShadowStyle?: StyleProp<ViewStyle>;
  tabBarIndicatorEnabled?: boolean;
  tabBarIndicatorContainerStyle?: StyleProp<ViewStyle>;
  /** A width here makes a shorter line in the middle of the tab. */
  tabBarIndicatorStyle?: StyleProp<ViewStyle>;
  /** Drawn at the bar's ends, for the index of the focused tab. */
  leftButton?: (focusedIndex: number) => ReactNode;
  rightButton?: (focusedIndex: number) => ReactNode;
};

type TopTabBarProps = TopTabBarStyles & {
  routes: readonly { key: string; name: string }[];
  focusedIndex: number;
  optionsOf: (key: string) => TopTabOptions;
  position: PagerPosition;
  onTabPress: (index: number) => void;
  fades: boolean;
  onHeightChange: (height: number) => void;
};

export function TopTabBar({ routes, focusedIndex, position, ...props }: TopTabBarProps) {
  const [measured, setMeasured] = useState<Record<string, Place>>({});
  const places = routes.map(({ key }) => measured[key] ?? { x: 0, width: 0 });
  const isFocusedMeasured = !!places[focusedIndex]?.width;
  const hasLine = !props.hideTabBarBottomLine || props.useSegmentedBottomLines;
  const { backgroundColor, ...barStyle } = StyleSheet.flatten(props.tabBarStyle) ?? {};

  return (
    <View
      style={[styles.bar, props.fades ? styles.overPages : { backgroundColor }, barStyle]}
      onLayout={(event) => props.onHeightChange(event.nativeEvent.layout.height)}
    >
      {props.fades && <View style={[styles.fade, fadeFrom(String(backgroundColor))]} />}
      {hasLine && <View style={styles.line} />}
      {!hasLine && !props.fades && <FadeBelow />}
      {props.leftButton?.(focusedIndex)}
      <View role="tablist" style={[styles.items, props.tabBarItemsStyle]}>
        {routes.map((route, index) => (
          <Tab
            key={route.key}
            {...props}
            {...props.optionsOf(route.key)}
            name={route.name}
            isFocused={index === focusedIndex}
            onPress={() => props.onTabPress(index)}
            onPlace={(place) => setMeasured((held) => ({ ...held, [route.key]: place }))}
          />
        ))}
        {props.tabBarIndicatorEnabled !== false && (
          <PagerFollower
            position={position}
            places={places}
            style={[
              styles.indicatorBox,
              { opacity: isFocusedMeasured ? 1 : 0 },
              props.tabBarIndicatorContainerStyle,
            ]}
          >
            <View style={[styles.indicator, props.tabBarIndicatorStyle]} />
          </PagerFollower>
        )}
      </View>
      {props.rightButton?.(focusedIndex)}
    </View>
  );
}

/** A ground that covers scrolling words before they reach those of the bar. */
function fadeFrom(color: string) {
  const [full = color, ...paler] = fadeColors(color);
  return verticalGradient([full, full, paler.at(-1) ?? full], [0, 0.78, 1]);
}

type TabProps = TopTabBarStyles &
  TopTabOptions & {
    name: string;
    isFocused: boolean;
    onPress: () => void;
    onPlace: (place: Place) => void;
  };

function Tab({ name, title, isFocused, onPress, onPlace, ...props }: TabProps) {
  const isRaised = isFocused && props.activeItemUseShadow;
  const hidesLine = props.tabBarHideActiveItemBorderBottom || props.useSegmentedBottomLines;
  const label = (
    <PlainText
      numberOfLines={1}
      allowFontScaling={props.tabBarAllowFontScaling ?? info.layout === 'tablet'}
      style={[
        props.tabBarLabelStyle,
        isFocused ? props.tabBarActiveLabelStyle : props.tabBarInactiveLabelStyle,
      ]}
    >
      {title || name}
    </PlainText>
  );
  return (
    <Pressable
      role="tab"
      aria-selected={isFocused}
      onPress={onPress}
      onLayout={({ nativeEvent: { layout } }) => onPlace({ x: layout.x, width: layout.width })}
      style={({ pressed }) => [
        styles.tab,
        itemStyle(props.tabBarItemStyle),
        isFocused && props.tabBarActiveItemStyle,
        pressed && styles.pressed,
      ]}
    >
      {isRaised ? (
        <View
          style={[
            styles.raised,
            activeShadow(props.activeItemShadowOptions),
            props.activeItemShadowStyle,
          ]}
        >
          {label}
        </View>
      ) : (
        label
      )}
      {props.showRedDot && <View style={[styles.redDot, props.redDotStyle]} />}
      {hidesLine && isFocused && <View style={styles.lineCover} />}
    </Pressable>
  );
}

/** Browsers take `flex: 0` for "no width"; here it means as wide as the label or the given width. */
function itemStyle(style: StyleProp<ViewStyle>): ViewStyle {
  const { flex, ...rest } = StyleSheet.flatten(style) ?? {};
  return flex === 0
    ? { flexGrow: 0, flexBasis: 'auto', ...rest }
    : { ...(flex && { flexGrow: flex }), ...rest };
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', zIndex: 1 },
  overPages: { position: 'absolute', top: 0, left: 0, right: 0 },
  fade: { ...StyleSheet.absoluteFill, bottom: -12, pointerEvents: 'none' },
  line: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 1,
    borderBottomWidth: 0.5,
    borderBottomColor: '#ddd',
  },
  items: { flexDirection: 'row', flexGrow: 1, flexShrink: 1 },
  tab: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 0,
    height: 34,
    alignItems: 'center',
    justifyContent: 'center',
  },
  pressed: { opacity: 0.2 },
  raised: { backgroundColor: 'white' },
  redDot: {
    position: 'absolute',
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: '#d83836',
  },
  lineCover: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: -2,
    height: 4,
    backgroundColor: 'white',
  },
  indicatorBox: {
    position: 'absolute',
    left: 0,
    bottom: 0,
    alignItems: 'center',
    pointerEvents: 'none',
  },
  indicator: { width: '100%', height: 2.6, borderRadius: 3, backgroundColor: '#333' },
});
