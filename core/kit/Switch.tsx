import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Motion } from './Motion';
import { Pressable } from './Pressable';

type SwitchProps = {
  value?: boolean;
  /** Asks for the other value; the switch moves when its screen passes it. */
  onValueChange?: (value: boolean) => void;
  /** What it switches, for screen readers. */
  label?: string;
  /** The knob's diameter. */
  size?: number;
  /** How much longer than the knob the track is, in points. */
  duration?: number;
  padding?: number;
  trackColor?: { true: string; false: string };
  hitSlop?: number;
  style?: StyleProp<ViewStyle>;
};

const TRACK_COLOR = { true: '#85bf6a', false: '#ddd' };

export function Switch({
  value = true,
  onValueChange,
  label,
  size = 20,
  duration = 15,
  padding = 1.8,
  trackColor = TRACK_COLOR,
  hitSlop = 2,
  style,
}: SwitchProps) {
  const track = {
    width: size + duration,
    padding,
    borderRadius: (size + 2 * padding) / 2,
    backgroundColor: value ? trackColor.true : trackColor.false,
  };
  const knob = { width: size, height: size, borderRadius: size / 2 };
  return (
    <Pressable
      role="switch"
      aria-checked={value}
      aria-label={label}
      hitSlop={hitSlop}
      onPress={() => onValueChange?.(!value)}
    >
      <View style={[styles.track, style, track]}>
        <Motion to={{ x: value ? duration - 2 * padding : 0 }} spring style={[styles.knob, knob]} />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  track: { overflow: 'hidden' },
  knob: { backgroundColor: 'white', boxShadow: '0 1px 1.41px rgba(0,0,0,0.2)' },
});
