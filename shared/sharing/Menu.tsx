import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import type { ImageSource } from '@/core/kit/images';
import { Pressable } from '@/core/kit/Pressable';

export interface MenuEntry {
  name: string;
  picture: ImageSource;
  label: string;
  isDisabled?: boolean;
  onPress: () => void;
}

interface MenuProps {
  entries: readonly MenuEntry[];
  label: string;
  style?: StyleProp<ViewStyle>;
  entryStyle?: StyleProp<ViewStyle>;
  pressedStyle?: ViewStyle;
  /** Draws an entry. */
  children: (entry: MenuEntry) => ReactNode;
}

/** The entries of a menu, whatever it looks like. */
export const Menu = ({ entries, label, style, entryStyle, pressedStyle, children }: MenuProps) => (
  <View role="menu" aria-label={label} style={style} {...arrowKeys}>
    {entries.map((entry) => (
      <Pressable
        key={entry.name}
        role="menuitem"
        disabled={entry.isDisabled}
        onPress={entry.onPress}
        style={({ pressed }) => [
          entryStyle,
          pressed && (pressedStyle ?? styles.pressed),
          entry.isDisabled && styles.disabled,
        ]}
      >
        {children(entry)}
      </Pressable>
    ))}
  </View>
);

const neighbours: Record<string, 'nextSibling' | 'previousSibling'> = {
  ArrowDown: 'nextSibling',
  ArrowRight: 'nextSibling',
  ArrowUp: 'previousSibling',
  ArrowLeft: 'previousSibling',
};

interface KeyPress {
  key: string;
  target: Partial<Record<'nextSibling' | 'previousSibling', { focus?: () => void } | null>>;
  preventDefault: () => void;
}

/** In browsers the arrow keys move through the entries. */
const arrowKeys = {
  onKeyDown(event: KeyPress) {
    const neighbour = neighbours[event.key];
    if (!neighbour) return;
    event.preventDefault();
    event.target[neighbour]?.focus?.();
  },
} as object;

const styles = StyleSheet.create({ pressed: { opacity: 0.6 }, disabled: { opacity: 0.4 } });
