import { StyleSheet, View } from 'react-native';
import { given } from '@/core/kit/given';
import { Image } from '@/core/kit/Image';
import { Motion } from '@/core/kit/Motion';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, corners, levels } from '@/core/kit/theme';
import { Menu, type MenuEntry } from './Menu';

interface DropDownProps {
  entries: readonly MenuEntry[];
  label: string;
  /** Height of the pointer's tip, and the panel's distance from the right edge. */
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
      <Menu
        entries={entries}
        label={label}
        style={styles.panel}
        entryStyle={styles.entry}
        pressedStyle={styles.pressed}
      >
        {(entry) => (
          <>
            <Image source={entry.picture} style={styles.picture} />
            <Text style={styles.label}>{entry.label}</Text>
          </>
        )}
      </Menu>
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
    borderRadius: corners.small,
    ...levels.floating,
  },
  /** The pointer covers the panel's upper edge, and its own two sides continue that line. */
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
  picture: { width: sized(20), height: sized(20) },
  label: given({ fontSize: sized(13.5), lineHeight: sized(20), color: 'black' }),
});
