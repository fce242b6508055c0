import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { info } from '@/core/device/info';
import { useOrientation } from '@/core/device/orientation/useOrientation';
import { Image } from '@/core/kit/Image';
import { Pressable } from '@/core/kit/Pressable';
import { PlainText } from '@/core/kit/Text';
import { colors, corners, levels, space } from '@/core/kit/theme';
import type { MainTabOptions } from './MainTabNavigator';

interface SideTabLayoutProps {
  tabs: { key: string; name: string; options: MainTabOptions; page?: ReactNode }[];
  focusedIndex: number;
  onPress: (index: number) => void;
  width: number;
  style?: ViewStyle;
}

/** The sections' names in a column at the left, with the shown section beside them. */
export default function SideTabLayout(props: SideTabLayoutProps) {
  const { tabs, focusedIndex, onPress, width, style } = props;
  const isPortrait = useOrientation() === 'PORTRAIT';
  const paddingTop = info.os !== 'android' ? 72 : isPortrait ? 56 : 16;
  return (
    <View style={styles.row}>
      <View role="tablist" style={[styles.bar, { width, paddingTop }, style]}>
        {tabs.map(({ key, name, options }, index) => {
          const isFocused = index === focusedIndex;
          const icon = isFocused ? options.tabBarFocusIcon : options.tabBarIcon;
          return (
            <Pressable
              key={key}
              role="tab"
              aria-selected={isFocused}
              onPress={() => onPress(index)}
              style={({ pressed }) => [
                styles.tab,
                isFocused && styles.focusedTab,
                pressed && styles.pressed,
              ]}
            >
              {icon && <Image source={icon} style={styles.icon} resizeMode="contain" />}
              <PlainText
                look="note"
                ink={isFocused ? 'ink' : 'faint'}
                numberOfLines={1}
                style={isFocused && styles.focusedLabel}
              >
                {options.title || name}
              </PlainText>
            </Pressable>
          );
        })}
      </View>
      <View style={styles.pages}>
        {tabs.map(({ key, page }, index) => (
          <View
            key={key}
            aria-hidden={index !== focusedIndex}
            style={[StyleSheet.absoluteFill, index !== focusedIndex && styles.hidden]}
          >
            {page}
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row' },
  bar: {
    paddingHorizontal: space[8],
    gap: space[8],
    backgroundColor: colors.mist,
    borderRightWidth: StyleSheet.hairlineWidth,
    borderRightColor: colors.line,
  },
  tab: {
    alignItems: 'center',
    paddingVertical: space[12],
    borderRadius: corners.card,
    gap: space[4],
  },
  focusedTab: levels.floating,
  pressed: { opacity: 0.72 },
  icon: { width: 32, height: 32 },
  focusedLabel: { fontWeight: '600' },
  pages: { flex: 1 },
  hidden: { display: 'none' },
});
