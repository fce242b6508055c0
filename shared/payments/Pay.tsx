import { useState } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import alipay from '@/assets/pictures/services/alipay.svg';
import coin from '@/assets/pictures/services/coin.svg';
import wechat from '@/assets/pictures/services/wechat-pay.svg';
import { useOrientation } from '@/core/device/orientation/useOrientation';
import { Button } from '@/core/kit/Button';
import { CheckBox } from '@/core/kit/CheckBox';
import { given } from '@/core/kit/given';
import { Image } from '@/core/kit/Image';
import { Page } from '@/core/kit/page/Page';
import { partOfWidth } from '@/core/kit/scale';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, levels, space } from '@/core/kit/theme';
import { usePageParams } from '@/core/navigation';
import { getLayout, useAppState } from '@/core/state';
import { useTexts } from '@/core/state/language';
import { coinText, yuanText } from './money';
import { payTexts } from './payTexts';
import { usePay, type Method } from './usePay';

const pictures = { coins: coin, wechat, alipay };

/** Of a phone's width, or of a tablet's window as it is held. */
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

/** Settles a purchase that the server has written a bill for. */
export default function Pay() {
  const { purchaseRecordId, totalFee, discountFee = 0 } = usePageParams('Pay');
  const t = useTexts(payTexts);
  const widths = useWidths();
  const balance = useAppState((state) => state.my_profile.coin_balance);
  const [method, setMethod] = useState<Method>('coins');
  const { pay, isBusy, hasWechat } = usePay(purchaseRecordId);

  const methods: Method[] = hasWechat ? ['coins', 'wechat', 'alipay'] : ['coins', 'alipay'];
  const [sign = '', ...amount] = yuanText(totalFee);

  return (
    <Page width="all" style={styles.page}>
      <View style={styles.due}>
        <Text style={styles.amount}>
          <Text style={styles.sign}>{sign}</Text>
          {amount.join('')}
        </Text>
        <Text look="body" ink="soft">
          {t.due}
        </Text>
        {discountFee > 0 && (
          <Text look="note" ink="brass">
            {t.discount}
            {yuanText(discountFee)}
          </Text>
        )}
      </View>

      <View style={[styles.methods, widths.panel]}>
        <Text look="heading" role="heading">
          {t.methods}
        </Text>
        <View role="radiogroup" aria-label={t.methods} style={styles.panel}>
          {methods.map((one, index) => (
            <Pressable
              key={one}
              role="radio"
              aria-checked={one === method}
              onPress={() => setMethod(one)}
              style={[styles.row, index > 0 && styles.line]}
            >
              <Image source={pictures[one]} style={styles.picture} />
              <Text look="body" style={styles.label}>
                {t[one]}
                {one === 'coins' && (
                  <Text ink="faint">{t.balance.replace('{balance}', coinText(balance))}</Text>
                )}
              </Text>
              <CheckBox
                value={one === method}
                size={styles.mark.width}
                selectedBackgroundColor={colors.leafInk}
              />
            </Pressable>
          ))}
        </View>
      </View>

      <Button
        kind="main"
        label={t.pay}
        isBusy={isBusy}
        onPress={() => pay(method)}
        style={[styles.button, widths.button]}
      />
    </Page>
  );
}

const sizes = given({ sign: 14, amount: 28, row: 50, picture: 20, mark: 17, button: 48 });

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: space[40] },
  due: { alignItems: 'center', gap: space[4], marginTop: space[16] },
  amount: given({ fontSize: sized(sizes.amount), fontWeight: 'bold', color: colors.ink }),
  sign: given({ fontSize: sized(sizes.sign) }),
  methods: { gap: space[12] },
  panel: { ...levels.card, paddingHorizontal: space[16] },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space[12],
    minHeight: sized(sizes.row),
  },
  line: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: colors.line },
  picture: { width: sized(sizes.picture), height: sized(sizes.picture) },
  label: { flex: 1 },
  mark: { width: sized(sizes.mark) },
  button: { height: sized(sizes.button) },
});
