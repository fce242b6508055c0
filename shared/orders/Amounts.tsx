import { StyleSheet, View } from 'react-native';
import { Text } from '@/core/kit/Text';
import { space } from '@/core/kit/theme';
import { useLanguage } from '@/core/state/language';
import type { OrderRecord } from './records';
import { amounts } from './rules';

/** The sums of an order. */
export function Amounts({ order }: { order: OrderRecord }) {
  const { sum, parts } = amounts(order, useLanguage());
  return (
    <View style={styles.amounts}>
      <Text look="heading" style={styles.text}>
        {sum}
      </Text>
      <Text look="caption" ink="faint" style={styles.text}>
        {parts}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  amounts: { alignItems: 'flex-end', gap: space[4] },
  text: { textAlign: 'right' },
});
