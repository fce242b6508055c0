import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, space, TOUCH, type Look } from '@/core/kit/theme';
import { useTexts, type Texts } from '@/core/state/language';

const texts = {
  notForSale: ['暂不可购买', '暫不可購買', 'Not for sale at present'],
} satisfies Texts;

interface NotSoldProps {
  /** The server's words; without any it says at least that nothing is sold. */
  reason: string;
  look?: Look;
  /** Places it on its page. */
  style?: StyleProp<ViewStyle>;
}

/** Says why there is nothing to buy, in place of the buttons. */
export function NotSold({ reason, look = 'body', style }: NotSoldProps) {
  const { notForSale } = useTexts(texts);
  return (
    <View style={[styles.bar, style]}>
      <Text look={look} ink="faint" style={styles.reason}>
        {reason || notForSale}
      </Text>
    </View>
  );
}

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
