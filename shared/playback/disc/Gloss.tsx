import { StyleSheet, View } from 'react-native';
import { Path, Svg } from '@/core/kit/svg';
import { colors } from '@/core/kit/theme';

/** Path of a slice of the record between its artwork and its rim, in a box of 100 by 100. */
function slice(fromDegrees: number, toDegrees: number): string {
  const at = (radius: number, degrees: number) => {
    const angle = (degrees * Math.PI) / 180;
    return `${50 + radius * Math.cos(angle)} ${50 + radius * Math.sin(angle)}`;
  };
  const [inner, outer] = [31, 49.5];
  return (
    `M${at(inner, fromDegrees)}L${at(outer, fromDegrees)}` +
    `A${outer} ${outer} 0 0 1 ${at(outer, toDegrees)}` +
    `L${at(inner, toDegrees)}A${inner} ${inner} 0 0 0 ${at(inner, fromDegrees)}Z`
  );
}

/** Slices of different widths, one upon the other, give the light soft edges. */
const light = [24, 18, 12, 6].flatMap((half) =>
  [-58, 122].map((middle) => slice(middle - half, middle + half)),
);

/** Light on the record. It doesn't turn with it, as the lamp stands still. */
export function Gloss({ size }: { size: number }) {
  return (
    <View style={styles.place}>
      <Svg width={size} height={size} viewBox="0 0 100 100">
        {light.map((path) => (
          <Path key={path} d={path} fill={colors.paper} fillOpacity={0.035} />
        ))}
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({ place: { position: 'absolute', pointerEvents: 'none' } });
