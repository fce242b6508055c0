import { StyleSheet, View } from 'react-native';
import { Text } from '@/core/kit/Text';
import { looks } from '@/core/kit/theme';
import { yuanText, type Price } from '@/shared/payments/money';
import { hasMemberPrice } from '@/shared/products/rules';

interface PricesProps {
  price: Price;
  words: { memberPrice: string; fullPrice: string };
}

/** The prices of one piece: the ordinary one, and the one for members. */
export function Prices({ price, words }: PricesProps) {
  if (!hasMemberPrice(price)) return <Text look="heading">{yuanText(price.price)}</Text>;
  return (
    <View>
      <Text look="heading" ink="brass">
        <Text look="caption" style={styles.label}>
          {words.memberPrice}
        </Text>
        {yuanText(price.vip_price)}
      </Text>
      <Text look="caption" ink="faint">
        {words.fullPrice}
        {yuanText(price.price)}
      </Text>
    </View>
  );
}

// An iPhone gives a whole line the height of its first word, and cuts larger ones.
const styles = StyleSheet.create({ label: { lineHeight: looks.heading.lineHeight } });
