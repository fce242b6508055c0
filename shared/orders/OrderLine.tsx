import type { ReactNode } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';
import { info } from '@/core/device/info';
import { ReloadableImage } from '@/core/kit/ReloadableImage';
import { partOfWidth } from '@/core/kit/scale';
import { Text } from '@/core/kit/Text';
import { corners, space } from '@/core/kit/theme';
import { localized, useLanguage } from '@/core/state/language';
import type { OrderDetailRecord, OrderRecord } from './records';
import { priceText } from './rules';

const isPhone = info.layout === 'phone';

interface OrderLineProps {
  order: Pick<OrderRecord, 'paid_way'>;
  line: OrderDetailRecord;
  /** Shown below the names. */
  children?: ReactNode;
}

/** A line of an order: one kind of goods. */
export function OrderLine({ order, line, children }: OrderLineProps) {
  const language = useLanguage();
  return (
    <View style={styles.line}>
      <ReloadableImage
        source={line.product_cover}
        resizeMode={isPhone ? 'cover' : 'contain'}
        style={styles.cover}
      />
      <View style={styles.names}>
        <Text look="body" numberOfLines={1} style={styles.name}>
          {localized(line, 'product_name', language)}
        </Text>
        <Text look="note" ink="faint" numberOfLines={1}>
          {localized(line, 'purchasable_item_short_name', language)}
        </Text>
        {children}
      </View>
      <View style={styles.numbers}>
        <Text look="body">{priceText(order, line.price, language)}</Text>
        <Text look="note" ink="faint">
          x{line.quantity}
        </Text>
      </View>
    </View>
  );
}

const window = Dimensions.get('window');
const PART = 0.16;
const cover = isPhone
  ? partOfWidth(PART)
  : Math.min(PART * (Math.min(window.width, window.height) - 100), 96);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: space[12] },
  cover: { width: cover, height: cover, borderRadius: corners.small },
  names: { flex: 1, justifyContent: 'center', gap: space[4] },
  name: { fontWeight: '600' },
  numbers: { alignItems: 'flex-end', justifyContent: 'center', gap: space[4] },
});
