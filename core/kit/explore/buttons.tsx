import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Icon } from '../Icon';
import { Pressable } from '../Pressable';
import { scale } from '../scale';
import { Path, Svg } from '../svg';

type IconButtonProps = {
  onPress?: () => void;
  /** The button's name for screen readers. */
  label?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  disabled?: boolean;
};

function IconButton({
  label,
  style,
  disabled = false,
  children,
  ...rest
}: IconButtonProps & { children: React.ReactNode }) {
  return (
    <Pressable
      {...rest}
      role="button"
      aria-label={label}
      aria-disabled={disabled}
      disabled={disabled}
      style={({ pressed }) => [
        styles.box,
        style,
        pressed && styles.pressed,
        disabled && styles.disabled,
      ]}
    >
      {children}
    </Pressable>
  );
}

export function ExploreBackButton({
  color = '#455A45',
  ...button
}: IconButtonProps & { color?: string }) {
  return (
    <IconButton {...button}>
      <View aria-hidden style={styles.drawing}>
        <Svg width={24} height={24} viewBox="0 0 24 24">
          <Path
            d="M14 5 7 12l7 7"
            stroke={color}
            strokeWidth={1.8}
            strokeLinecap="round"
            strokeLinejoin="round"
            fill="none"
          />
        </Svg>
      </View>
    </IconButton>
  );
}

/** Leads back to the garden that opened the page. */
export function GardenCloseButton({
  light = false,
  ...button
}: Omit<IconButtonProps, 'disabled'> & { light?: boolean }) {
  return (
    <IconButton {...button}>
      <Icon name="retract" size={20} color={light ? 'white' : '#333'} />
    </IconButton>
  );
}

export function ExploreCloseButton({
  contrast = false,
  ...button
}: IconButtonProps & { contrast?: boolean }) {
  return (
    <IconButton {...button}>
      <Icon name="close" size={scale(26)} color={contrast ? 'white' : '#333'} />
    </IconButton>
  );
}

const styles = StyleSheet.create({
  box: {
    width: 44,
    height: 44,
    flexShrink: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },
  pressed: { opacity: 0.7 },
  disabled: { opacity: 0.4 },
  drawing: { pointerEvents: 'none' },
});
