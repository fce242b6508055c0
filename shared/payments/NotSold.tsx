import { StyleSheet, View } from 'react-native';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, space, TOUCH } from '@/core/kit/theme';

/** Says why there is nothing to buy, in place of the buttons. */
export const NotSold = ({ reason }: { reason: string }) => (
  <View style={styles.bar}>
    <Text look="body" ink="faint" style={styles.reason}>
      {reason}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  bar: {
    minHeight: sized(TOUCH),
    justifyContent: 'center',
    paddingVertical: space[8],
    paddingHorizontal: space[24],
    borderRadius: sized(TOUCH) / 2,
    backgroundColor: colors.mist,
  },
  reason: { textAlign: 'center' },
});
