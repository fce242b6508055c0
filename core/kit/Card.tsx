import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { levels, space } from './theme';
import { FixedPressable } from './touchables';

interface CardProps {
  children: ReactNode;
  /** Makes the whole card a button. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A white sheet that holds together what belongs together. */
export const Card = ({ children, onPress, style, testID }: CardProps) =>
  onPress ? (
    <FixedPressable
      testID={testID}
      onPress={onPress}
      style={({ pressed }) => [styles.card, style, pressed && styles.pressed]}
    >
      {children}
    </FixedPressable>
  ) : (
    <View testID={testID} style={[styles.card, style]}>
      {children}
    </View>
  );

const styles = StyleSheet.create({
  card: { ...levels.card, padding: space[16] },
  pressed: { opacity: 0.7 },
});
