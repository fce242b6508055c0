import { Pressable, StyleSheet, View } from 'react-native';
import { Image } from '@/core/kit/Image';
import type { ImageSource } from '@/core/kit/images';
import { Motion } from '@/core/kit/Motion';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, shadows } from '@/core/kit/theme';
import { menuKeys } from './menuKeys';

export interface MenuEntry {
  name: string;
  picture: ImageSource;
  label: string;
  isDisabled?: boolean;
  onPress: () => void;
}

interface DropDownProps {
  entries: readonly MenuEntry[];
  label: string;
  /** Where the tip of its pointer lies, and how far the panel stays from the right edge. */
  top: number;
  right: number;
}

/** A small menu that hangs below the button that opened it. */
export function DropDown({ entries, label, top, right }: DropDownProps) {
  return (
    <Motion
      from={{ opacity: 0, scale: 0.9 }}
      to={{}}
      ms={170}
      style={[styles.place, { top, right }]}
    >
      <View role="menu" aria-label={label} style={styles.panel} {...menuKeys}>
        {entries.map(({ name, picture, label, isDisabled, onPress }) => (
          <Pressable
            key={name}
            role="menuitem"
            disabled={isDisabled}
            onPress={onPress}
            style={({ pressed }) => [
              styles.entry,
              pressed && styles.pressed,
              isDisabled && styles.disabled,
            ]}
          >
            <Image source={picture} style={styles.picture} />
            <Text style={styles.label}>{label}</Text>
          </Pressable>
        ))}
      </View>
      <View style={styles.pointer} />
    </Motion>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', transformOrigin: 'top right' },
  panel: {
    marginTop: sized(7),
    paddingVertical: sized(4),
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
    borderRadius: sized(10),
    backgroundColor: colors.paper,
    boxShadow: shadows.raised,
  },
  /** Its lower half lies over the panel, whose edge then runs on along the upper one. */
  pointer: {
    position: 'absolute',
    top: sized(2.5),
    right: sized(14),
    width: sized(10),
    height: sized(10),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderLeftWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
    borderTopLeftRadius: 2,
    backgroundColor: colors.paper,
    transform: 'rotate(45deg)',
    pointerEvents: 'none',
  },
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: sized(9),
    paddingVertical: sized(12),
    paddingHorizontal: sized(20),
  },
  pressed: { backgroundColor: colors.mist },
  disabled: { opacity: 0.4 },
  picture: { width: sized(20), height: sized(20) },
  label: { fontSize: sized(13.5), lineHeight: sized(20), color: 'black' },
});
