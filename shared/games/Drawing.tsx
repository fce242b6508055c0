import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Path, Svg } from '@/core/kit/svg';

/** A flat shape of one colour, as the drawing kit of the games gives them. */
export interface Shape {
  d: string;
  fill: string;
  opacity?: number;
  stroke?: string;
  width?: number;
  /** Where a written sign stands, and how large. */
  at?: readonly number[];
}

interface DrawingProps {
  shapes: readonly Shape[];
  width: number;
  height: number;
  /** Room around the given size, for shadows and rings. */
  room?: number;
  /** True for things that are drawn about their middle instead of from their upper left corner. */
  isCentred?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Draws a thing of a game. It takes no touches and says nothing; what lies below does both. */
export function Drawing({
  shapes,
  width,
  height,
  room = 0,
  isCentred = false,
  style,
}: DrawingProps) {
  const [wide, high] = [width + room * 2, height + room * 2];
  const corner = isCentred ? [-wide / 2, -high / 2] : [-room, -room];
  return (
    <View
      aria-hidden
      importantForAccessibility="no-hide-descendants"
      style={[styles.drawing, { width: wide, height: high, margin: -room }, style]}
    >
      <Svg width={wide} height={high} viewBox={[...corner, wide, high].join(' ')}>
        {shapes.map(({ d, fill, opacity, stroke, width: strokeWidth, at }, index) => (
          <Path
            key={index}
            d={d}
            fill={fill}
            opacity={opacity}
            stroke={stroke}
            strokeWidth={strokeWidth}
            transform={at && `translate(${at[0]} ${at[1]}) scale(${at[2]})`}
          />
        ))}
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({ drawing: { pointerEvents: 'none' } });
