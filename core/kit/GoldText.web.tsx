import type { TextStyle } from 'react-native';
import { goldShades } from './goldShades';
import { horizontalGradient } from './gradient';
import { Text, type TextProps } from './Text';

const gold = {
  ...horizontalGradient(goldShades, [0, 0.5, 1]),
  backgroundClip: 'text',
  color: 'transparent',
} as TextStyle;

export function GoldText({ style, ...props }: TextProps) {
  return <Text {...props} style={[style, gold]} />;
}
