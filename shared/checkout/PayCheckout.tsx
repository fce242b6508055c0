import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/core/kit/Button';
import { Card } from '@/core/kit/Card';
import { Icon, type IconName } from '@/core/kit/Icon';
import { FootBar, WithFootBar } from '@/core/kit/page/FootBar';
import { Page } from '@/core/kit/page/Page';
import { ReloadableImage } from '@/core/kit/ReloadableImage';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, corners, looks, space } from '@/core/kit/theme';
import { localized, useLanguage, useTexts } from '@/core/state/language';
import { couponName } from '@/shared/payments/coupons';
import { yuanText } from '@/shared/payments/money';
import { Coupons } from './Coupons';
import { Prices } from './Prices';
import type { CheckoutDetail } from '@/shared/products/checkoutDetail';
import { Stepper } from './Stepper';
import { texts } from './texts';
import { useCheckout, type CheckoutModel } from './useCheckout';

/** An order before it is sent: its destination, its goods and its price. */
export default function PayCheckout() {
  const checkout = useCheckout();
  const { lines, coupon, delivery } = checkout;
  const t = useTexts(texts);
  const language = useLanguage();
  const { receiver, phone, address } = delivery.express;
  return (
    <WithFootBar bar={<Total checkout={checkout} />}>
      <Page style={styles.page}>
        <Choice icon="location" label={t.address} onPress={checkout.chooseAddress}>
          {delivery.isComplete ? (
            <>
              <Text look="heading">
                {receiver}
                <Text look="body" ink="faint">
                  {'  '}
                  {phone}
                </Text>
              </Text>
              <Text look="body" ink="soft">
                {address}
              </Text>
            </>
          ) : (
            <Text look="body" ink="faint">
              {t.noAddress}
            </Text>
          )}
        </Choice>
        <Card style={styles.card}>
          <Text look="note" ink="faint" style={styles.label}>
            {t.lines}
          </Text>
          {lines.map((line, place) => (
            <Line key={place} line={line} onChange={(by) => checkout.changeQuantity(place, by)} />
          ))}
        </Card>
        <Choice icon="coupon" label={t.coupon} onPress={checkout.openCoupons}>
          <Text look="body" ink={coupon ? 'ink' : 'faint'} style={coupon && styles.chosen}>
            {coupon ? couponName(coupon, language) : t.noCoupon}
          </Text>
        </Choice>
      </Page>
      <Coupons checkout={checkout} />
    </WithFootBar>
  );
}

interface ChoiceProps {
  icon: IconName;
  label: string;
  onPress: () => void;
  children: ReactNode;
}

/** A row that leads to something to choose. */
const Choice = ({ icon, label, onPress, children }: ChoiceProps) => (
  <Card onPress={onPress} style={styles.choice}>
    <Icon name={icon} size={sized(22)} color={colors.leafInk} />
    <View style={styles.words}>
      <Text look="note" ink="faint" style={styles.label}>
        {label}
      </Text>
      {children}
    </View>
    <Icon name="forward" size={sized(18)} color={colors.inkFaint} />
  </Card>
);

function Line({ line, onChange }: { line: CheckoutDetail; onChange: (by: 1 | -1) => void }) {
  const t = useTexts(texts);
  const language = useLanguage();
  const name = localized(line, 'product_name', language);
  return (
    <View style={styles.line}>
      <View style={styles.goods}>
        <ReloadableImage source={line.product_cover} style={styles.cover} />
        <View style={styles.words}>
          <Text look="body" numberOfLines={1} style={styles.chosen}>
            {name}
          </Text>
          <Text look="note" ink="faint">
            {t.style}
            {localized(line, 'purchasable_item_short_name', language)}
          </Text>
          <View style={styles.foot}>
            <View style={styles.words}>
              <Prices price={line} words={t} />
            </View>
            <Stepper name={name} quantity={line.quantity} onChange={onChange} />
          </View>
        </View>
      </View>
      {!line.is_coupon_available && (
        <Text look="note" ink="brass">
          {t.special}
        </Text>
      )}
    </View>
  );
}

/** The sum as the app estimates it; only the server says what has to be paid. */
function Total({ checkout: { lines, totals, goToPay } }: { checkout: CheckoutModel }) {
  const t = useTexts(texts);
  const count = t.count
    .replace('{detailsLength}', String(lines.length))
    .replace('{productCount}', String(totals.count));
  return (
    <FootBar isAtEdge>
      <View style={styles.sums}>
        <Text look="note" ink="soft" style={styles.total}>
          {t.total}
          <Text look="title" ink="brass">
            {yuanText(totals.payable)}
          </Text>
        </Text>
        <Text look="caption" ink="faint">
          {count}
          {totals.discount > 0 && (
            <Text ink="brass">
              {'  '}
              {t.discounted}
              {yuanText(totals.discount)}
            </Text>
          )}
        </Text>
      </View>
      <Button kind="main" label={t.submit} onPress={goToPay} />
    </FootBar>
  );
}

const cover = sized(80);

const styles = StyleSheet.create({
  page: { gap: space[12] },
  choice: { flexDirection: 'row', alignItems: 'center', gap: space[12] },
  words: { flex: 1, gap: space[4] },
  card: { gap: space[16] },
  label: { fontWeight: '600' },
  chosen: { fontWeight: '600' },
  line: { gap: space[8] },
  goods: { flexDirection: 'row', gap: space[12] },
  cover: { width: cover, height: cover, borderRadius: corners.small },
  foot: { flexDirection: 'row', alignItems: 'flex-end', gap: space[12] },
  // An iPhone gives a whole line the height of its first word, and cuts larger ones.
  total: { lineHeight: looks.title.lineHeight },
  // Without a gap: that line is high enough, in browsers even higher than it says.
  sums: { flex: 1 },
});
