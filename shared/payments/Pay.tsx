import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useOrientation } from '@/core/device/orientation/useOrientation';
import { Button } from '@/core/kit/Button';
import { given } from '@/core/kit/given';
import { Page } from '@/core/kit/page/Page';
import { Nothing } from '@/core/kit/page/states';
import { partOfWidth } from '@/core/kit/scale';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, space } from '@/core/kit/theme';
import { openRoute, usePageParams } from '@/core/navigation';
import { getLayout } from '@/core/state';
import { useTexts } from '@/core/state/language';
import type { Bill } from './bills';
import { yuanText } from './money';
import type { Method } from './payBill';
import { PayMethods } from './PayMethods';
import { payTexts } from './payTexts';
import { useBillToPay, type HandedBill } from './useBillToPay';
import { usePay } from './usePay';

/** Sizes as parts of a phone's width, or of a tablet's window. */
const parts = given({
  phone: { panel: 0.9, button: 0.48 },
  PORTRAIT: { panel: 0.6, button: 0.42 },
  LANDSCAPE: { panel: 0.4, button: 0.28 },
});

function useWidths() {
  const orientation = useOrientation();
  const { width } = useWindowDimensions();
  const isPhone = getLayout() === 'phone';
  const { panel, button } = parts[isPhone ? 'phone' : orientation];
  const of = (part: number) => (isPhone ? partOfWidth(part) : width * part);
  return { panel: { width: of(panel) }, button: { width: of(button) } };
}

/** The page on which a bill is paid that the server has written. */
export default function Pay() {
  const { checkout, ...load } = useBillToPay(usePageParams('Pay').purchaseRecordId);
  const { unknownBill, purchases } = useTexts(payTexts);
  if (load.status === 'missing')
    return (
      <Page>
        <Nothing text={unknownBill}>
          <Button label={purchases} onPress={() => openRoute('PurchaseRecords')} />
        </Nothing>
      </Page>
    );
  return (
    <Page load={load} width="all" style={styles.page}>
      {(bill) => <Payment bill={bill} checkout={checkout} />}
    </Page>
  );
}

interface PaymentProps {
  bill: Bill;
  checkout: HandedBill['checkout'] | undefined;
}

function Payment({ bill, checkout }: PaymentProps) {
  const t = useTexts(payTexts);
  const widths = useWidths();
  const [method, setMethod] = useState<Method>('coins');
  const { pay, isBusy, hasWechat } = usePay(bill, checkout);

  const methods: Method[] = hasWechat ? ['coins', 'wechat', 'alipay'] : ['coins', 'alipay'];
  const [sign = '', ...amount] = yuanText(bill.total_fee);

  return (
    <>
      <View style={styles.due}>
        <Text style={styles.amount}>
          <Text style={styles.sign}>{sign}</Text>
          {amount.join('')}
        </Text>
        <Text look="body" ink="soft">
          {t.due}
        </Text>
        {bill.discount > 0 && (
          <Text look="note" ink="brass">
            {t.discount}
            {yuanText(bill.discount)}
          </Text>
        )}
      </View>

      <View style={[styles.methods, widths.panel]}>
        <Text look="heading" role="heading">
          {t.methods}
        </Text>
        <PayMethods methods={methods} value={method} onChange={setMethod} />
      </View>

      <Button
        kind="main"
        label={t.pay}
        isBusy={isBusy}
        onPress={() => pay(method)}
        style={[styles.button, widths.button]}
      />
    </>
  );
}

const sizes = given({ sign: 14, amount: 28, button: 48 });

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: space[40] },
  due: { alignItems: 'center', gap: space[4], marginTop: space[16] },
  amount: given({ fontSize: sized(sizes.amount), fontWeight: 'bold', color: colors.ink }),
  sign: given({ fontSize: sized(sizes.sign) }),
  methods: { gap: space[12] },
  button: { height: sized(sizes.button) },
});
