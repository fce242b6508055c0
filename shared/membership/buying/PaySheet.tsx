import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { info } from '@/core/device/info';
import { Button } from '@/core/kit/Button';
import { Motion } from '@/core/kit/Motion';
import { given } from '@/core/kit/given';
import { Popup } from '@/core/kit/Popup';
import { useBottomInset } from '@/core/kit/safeArea';
import { Text } from '@/core/kit/Text';
import { corners, levels, space } from '@/core/kit/theme';
import { localized, useLanguage, useTexts } from '@/core/state/language';
import { isPriceOld, yuanText } from '@/shared/payments/money';
import type { Method } from '@/shared/payments/payBill';
import { PayMethods } from '@/shared/payments/PayMethods';
import { useHasWechat } from '@/shared/payments/usePay';
import type { VipPlanRecord } from '../plans/records';
import { buyingTexts } from './texts';
import { usePayForVip } from './usePayForVip';

interface PaySheetProps {
  plan?: VipPlanRecord;
  /** When the sheet was opened with this price. */
  asked?: number;
  isOpen: boolean;
  close: () => void;
  /** Opens the sheet anew, with the price of that moment. */
  askAgain: () => void;
}

/** Shows the plan and its price, and lets the buyer choose how to pay. */
export function PaySheet({ plan, asked = 0, isOpen, close, askAgain }: PaySheetProps) {
  const t = useTexts(buyingTexts);
  const language = useLanguage();
  const bottom = useBottomInset();
  const hasWechat = useHasWechat();
  const [method, setMethod] = useState<Method>('coins');
  const { payForVip, isBusy } = usePayForVip();
  const outside: Method[] = hasWechat ? ['wechat', 'alipay'] : ['alipay'];
  const methods: Method[] = info.os === 'ios' ? ['coins'] : ['coins', ...outside];

  return (
    <Popup visible={isOpen} onClose={close} color={veil} label={t.sheet} style={styles.place}>
      <Motion
        from={{ y: 320 }}
        to={{}}
        ms={220}
        style={[styles.sheet, { paddingBottom: bottom + space[24] }]}
      >
        <Text look="heading" role="heading">
          {t.sheet}
        </Text>
        {plan && (
          <View style={styles.due}>
            <Text look="display">{yuanText(plan.purchasable_item.price)}</Text>
            <Text look="body" ink="soft">
              {localized(plan.purchasable_item, 'purchasable_item_name', language)}
            </Text>
          </View>
        )}
        <PayMethods methods={methods} value={method} onChange={setMethod} />
        <Button
          kind="main"
          label={t.pay}
          isBusy={isBusy}
          onPress={() => (isPriceOld(asked) ? askAgain() : payForVip(plan, method, close))}
          style={styles.pay}
        />
      </Motion>
    </Popup>
  );
}

const veil = given('rgba(0,0,0,0.4)');

const styles = StyleSheet.create({
  place: { justifyContent: 'flex-end' },
  sheet: {
    ...levels.floating,
    width: '100%',
    maxWidth: 560,
    alignItems: 'center',
    gap: space[24],
    paddingTop: space[24],
    paddingHorizontal: space.edge,
    borderTopLeftRadius: corners.sheet,
    borderTopRightRadius: corners.sheet,
  },
  due: { alignItems: 'center', gap: space[4] },
  pay: { alignSelf: 'stretch' },
});
