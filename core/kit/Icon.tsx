import { View, type StyleProp, type ViewStyle } from 'react-native';
import { iconPaths } from './iconPaths';
import type { moreIconPaths } from './moreIconPaths';
import { Path, Svg } from './svg';
import { colors } from './theme';
import { useMoreIcons } from './useMoreIcons';

export type IconName = keyof typeof iconPaths | keyof typeof moreIconPaths;

type IconProps = ({ name: IconName } | { path: string }) & {
  size?: number;
  color?: string;
  /** Fills the outline: a heart that is set, the player's main buttons. */
  filled?: boolean;
  strokeWidth?: number;
  style?: StyleProp<ViewStyle>;
};

/** An icon is decoration: the button around it carries the label for screen readers. */
export function Icon({
  size = 22,
  color = colors.ink,
  filled = false,
  strokeWidth = 1.7,
  style,
  ...shape
}: IconProps) {
  const more = useMoreIcons();
  const path = 'path' in shape ? shape.path : { ...more, ...iconPaths }[shape.name];
  return (
    <View
      aria-hidden
      importantForAccessibility="no-hide-descendants"
      style={[{ width: size, height: size, pointerEvents: 'none' }, style]}
    >
      <Svg width={size} height={size} viewBox="0 0 24 24">
        <Path
          d={path}
          stroke={color}
          strokeWidth={strokeWidth}
          strokeLinecap="round"
          strokeLinejoin="round"
          fill={filled ? color : 'none'}
        />
      </Svg>
    </View>
  );
}
