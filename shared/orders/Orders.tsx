import { StyleSheet, View } from 'react-native';
import { Button } from '@/core/kit/Button';
import { ListPage } from '@/core/kit/page/ListPage';
import { Text } from '@/core/kit/Text';
import { colors, levels, space } from '@/core/kit/theme';
import { FixedPressable } from '@/core/kit/touchables';
import { openRoute } from '@/core/navigation';
import { exactText, useLanguage, useTexts } from '@/core/state/language';
import { Amounts } from './Amounts';
import { OrderLine } from './OrderLine';
import type { OrderRecord } from './records';
import { canReceive, orderNumber } from './rules';
import { StatusText } from './StatusText';
import { orderTexts } from './texts';
import { useOrders, useReceipt } from './useOrders';

/** Everything that the listener has bought. */
export default function Orders() {
  const orders = useOrders();
  const { empty } = useTexts(orderTexts);
  return (
    <ListPage
      load={orders}
      idOf={(order) => order.purchase_record_id}
      gap={12}
      endThreshold={0.5}
      renderItem={({ item }) => <Order order={item} orders={orders} />}
      empty={empty}
    />
  );
}

interface OrderProps {
  order: OrderRecord;
  orders: ReturnType<typeof useOrders>;
}

function Order({ order, orders }: OrderProps) {
  const { receive, isBusy } = useReceipt(order, orders);
  const t = useTexts(orderTexts);
  const language = useLanguage();
  const number = orderNumber(order);
  const open = () => openRoute('PurchaseRecord', { id: order.purchase_record_id });
  const isReceivable = canReceive(order);
  return (
    <View style={styles.order}>
      <FixedPressable
        onPress={open}
        style={({ pressed }) => [styles.content, pressed && styles.pressed]}
      >
        <View style={styles.top}>
          <Text look="note" ink="faint" selectable style={styles.number}>
            {t.number}
            {number}
          </Text>
          <Text look="note" ink="soft">
            <StatusText order={order}>{exactText(order, 'status_text', language)}</StatusText>
          </Text>
        </View>
        {order.details.map((line) => (
          <OrderLine key={line.purchase_detail_id} order={order} line={line} />
        ))}
        <Amounts order={order} />
      </FixedPressable>
      {(order.has_after_sale_service || isReceivable) && (
        <View style={styles.buttons}>
          {order.has_after_sale_service && (
            <Button isSmall label={t.afterSale} hint={number} onPress={open} />
          )}
          {isReceivable && (
            <Button
              isSmall
              kind="quiet"
              label={t.receive}
              hint={number}
              isBusy={isBusy}
              onPress={receive}
            />
          )}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  order: { ...levels.card, padding: space[16], gap: space[16] },
  content: { gap: space[16] },
  pressed: { opacity: 0.7 },
  top: {
    flexDirection: 'row',
    gap: space[12],
    paddingBottom: space[12],
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  number: { flex: 1 },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: space[12] },
});
