import { StyleSheet, View } from 'react-native';
import alipay from '@/assets/pictures/services/alipay.svg';
import coin from '@/assets/pictures/services/coin.svg';
import wechat from '@/assets/pictures/services/wechat-pay.svg';
import { CheckBox } from '@/core/kit/CheckBox';
import { given } from '@/core/kit/given';
import { Image } from '@/core/kit/Image';
import { Pressable } from '@/core/kit/Pressable';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, levels, space } from '@/core/kit/theme';
import { useAppState } from '@/core/state';
import { useTexts } from '@/core/state/language';
import { coinText } from './money';
import type { Method } from './payBill';
import { payTexts } from './payTexts';

const pictures = { coins: coin, wechat, alipay };

interface PayMethodsProps {
  methods: readonly Method[];
  value: Method;
  onChange: (method: Method) => void;
}

/** Lets the buyer choose how to pay. */
export function PayMethods({ methods, value, onChange }: PayMethodsProps) {
  const t = useTexts(payTexts);
  const balance = useAppState((state) => state.my_profile.coin_balance);
  return (
    <View role="radiogroup" aria-label={t.methods} style={styles.panel}>
      {methods.map((method, index) => (
        <Pressable
          key={method}
          role="radio"
          aria-checked={method === value}
          onPress={() => onChange(method)}
          style={[styles.row, index > 0 && styles.line]}
        >
          <Image source={pictures[method]} style={styles.picture} />
          <Text look="body" style={styles.label}>
            {t[method]}
            {method === 'coins' && (
              <Text ink="faint">{t.balance.replace('{balance}', coinText(balance))}</Text>
            )}
          </Text>
          <CheckBox
            value={method === value}
            size={sizes.mark}
            selectedBackgroundColor={colors.leafInk}
          />
        </Pressable>
      ))}
    </View>
  );
}

const sizes = given({ row: sized(50), picture: sized(20), mark: sized(17) });

const styles = StyleSheet.create({
  panel: { ...levels.card, alignSelf: 'stretch', paddingHorizontal: space[16] },
  row: { flexDirection: 'row', alignItems: 'center', gap: space[12], minHeight: sizes.row },
  line: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: colors.line },
  picture: { width: sizes.picture, height: sizes.picture },
  label: { flex: 1 },
});
