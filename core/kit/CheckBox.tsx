import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Icon } from './Icon';

type CheckBoxProps = {
  value?: boolean;
  /** Outer diameter in points. */
  size?: number;
  /** Space between the circle's edge and the tick. */
  paddingSize?: number;
  selectedBackgroundColor?: string;
  style?: StyleProp<ViewStyle>;
};

/** Shows a state and takes no touches: its screen puts it into a touchable with the label. */
export function CheckBox({
  value = false,
  size = 16,
  paddingSize = 2,
  selectedBackgroundColor = '#ee6246',
  style,
}: CheckBoxProps) {
  const circle = { width: size, height: size, borderRadius: size / 2 };
  if (!value) return <View style={[circle, styles.empty, style]} />;
  return (
    <View style={[circle, styles.ticked, { backgroundColor: selectedBackgroundColor }, style]}>
      <Icon name="check" size={size - 2 * paddingSize} color="white" strokeWidth={3} />
    </View>
  );
}

const styles = StyleSheet.create({
  empty: { borderWidth: 1, borderColor: '#bbb', pointerEvents: 'none' },
  ticked: { alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
});
