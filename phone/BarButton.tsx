import { Pressable, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { Icon, type IconName } from '@/core/kit/Icon';
import { scale } from '@/core/kit/scale';

interface BarButtonProps {
  icon: IconName;
  /** For screen readers. */
  label: string;
  onPress: () => void;
  size?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** An icon at the end of a bar of tabs. */
export function BarButton({ icon, label, onPress, size = 24, color, style }: BarButtonProps) {
  return (
    <Pressable
      role="button"
      aria-label={label}
      onPress={onPress}
      hitSlop={scale(5)}
      style={({ pressed }) => [styles.button, style, pressed && styles.pressed]}
    >
      <Icon name={icon} size={scale(size)} color={color} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.45 },
});
