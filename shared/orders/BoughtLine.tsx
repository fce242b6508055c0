import { StyleSheet, View } from 'react-native';
import { info } from '@/core/device/info';
import { Button } from '@/core/kit/Button';
import { Text } from '@/core/kit/Text';
import { colors, space } from '@/core/kit/theme';
import { FixedPressable } from '@/core/kit/touchables';
import { openRoute } from '@/core/navigation';
import { localized, useLanguage, useTexts } from '@/core/state/language';
import { openBought } from './openBought';
import { OrderLine } from './OrderLine';
import type { OrderDetailRecord, OrderRecord } from './records';
import { afterSaleInk, ReturnAddress } from './ReturnAddress';
import { cardState } from './rules';
import { cardTexts, detailTexts } from './texts';
import { useAfterSale, useReturn } from './useAfterSale';

interface BoughtLineProps {
  order: OrderRecord;
  line: OrderDetailRecord;
  onExchange: () => void;
}

/** A line of an order, with buttons for what can still be done about it. */
export function BoughtLine({ order, line, onExchange }: BoughtLineProps) {
  const { purchase_detail_id, has_after_sale_service } = line;
  const t = useTexts(detailTexts);
  const language = useLanguage();
  const { record, retry: reload } = useAfterSale(purchase_detail_id);
  useReturn(reload);
  const application = record?.application;
  const isReturning = application?.apply_status === 2 || application?.apply_status === 3;
  return (
    <View style={styles.line}>
      <FixedPressable
        onPress={() => openBought(line)}
        style={({ pressed }) => pressed && styles.pressed}
      >
        <OrderLine order={order} line={line} />
      </FixedPressable>
      {info.layout === 'phone' && <SouvenirCard line={line} onExchange={onExchange} />}
      {(application || has_after_sale_service) && (
        <View style={styles.foot}>
          <Text look="note" numberOfLines={2} style={[styles.status, afterSaleInk]}>
            {application && t.afterSaleStatus + application.apply_status_text}
          </Text>
          {has_after_sale_service && (
            <Button
              isSmall
              label={t.afterSale}
              hint={localized(line, 'product_name', language)}
              onPress={() => openRoute('AfterSale', { purchase_detail_id })}
            />
          )}
        </View>
      )}
      {isReturning && application.return_address !== '' && (
        <ReturnAddress address={application.return_address} />
      )}
    </View>
  );
}

/** Lets the buyer of a souvenir card use its benefit before the card arrives. */
function SouvenirCard({ line, onExchange }: Pick<BoughtLineProps, 'line' | 'onExchange'>) {
  const t = useTexts(cardTexts);
  const state = cardState(line);
  if (!state) return null;
  if (state !== 'open') {
    return (
      <Text look="note" ink="faint">
        {t[state]}
      </Text>
    );
  }
  return (
    <View style={styles.card}>
      <Button isSmall kind="quiet" icon="gift" label={t.exchangeEarly} onPress={onExchange} />
      <Button
        isSmall
        label={t.exchangeByNumber}
        onPress={() => openRoute('CardOrCouponExchange')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  line: {
    gap: space[12],
    paddingBottom: space[16],
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  pressed: { opacity: 0.7 },
  card: { flexDirection: 'row', flexWrap: 'wrap', gap: space[12] },
  foot: { flexDirection: 'row', alignItems: 'center', gap: space[12] },
  status: { flex: 1 },
});
