import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { Icon, type IconName } from './Icon';
import { Pressable } from './Pressable';
import { sized } from './sized';
import type { Switch } from './usePress';

interface IconButtonProps extends Switch {
  icon: IconName;
  /** The button's name for screen readers. */
  label: string;
  onPress?: () => void;
  disabled?: boolean;
  /** Size of the icon, in points. */
  size?: number;
  color?: string;
  strokeWidth?: number;
  testID?: string;
  /** Places the button, and gives it room around its icon. */
  style?: StyleProp<ViewStyle>;
}

/** An icon to press, in a bar or over a page. */
export function IconButton({
  icon,
  label,
  onPress,
  disabled,
  size = 24,
  color,
  strokeWidth,
  testID,
  isSwitch,
  style,
}: IconButtonProps) {
  return (
    <Pressable
      role="button"
      testID={testID}
      aria-label={label}
      isSwitch={isSwitch}
      onPress={onPress}
      disabled={disabled}
      style={({ pressed }) => [styles.button, style, pressed && styles.pressed]}
    >
      <Icon name={icon} size={sized(size)} color={color} strokeWidth={strokeWidth} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.5 },
});
