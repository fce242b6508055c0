import type { ViewStyle } from 'react-native';

export type ActiveShadowOptions = {
  startColor?: string;
  /** How far the shadow reaches, in points. */
  distance?: number;
  offset?: readonly [across: number, down: number];
};

export function activeShadow({
  startColor = '#00000020',
  distance = 10,
  offset: [across, down] = [0, 0],
}: ActiveShadowOptions = {}): ViewStyle {
  return { boxShadow: `${across}px ${down}px ${distance}px ${startColor}` };
}
