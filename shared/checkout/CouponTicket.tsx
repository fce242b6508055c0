import { StyleSheet, View } from 'react-native';
import { given } from '@/core/kit/given';
import { formatDateTime } from '@/core/kit/formatters';
import { horizontalGradient } from '@/core/kit/gradient';
import { Icon } from '@/core/kit/Icon';
import { marked } from '@/core/kit/marked';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, corners, space } from '@/core/kit/theme';
import { FixedPressable } from '@/core/kit/touchables';
import { useLanguage, useTexts } from '@/core/state/language';
import { couponName, couponState, type CouponRecord } from '@/shared/payments/coupons';
import { texts } from './texts';

interface CouponTicketProps {
  coupon: CouponRecord;
  /** Sum of the goods that the coupon would be used for. */
  base: number;
  isChosen: boolean;
  onPress: () => void;
}

/** A coupon to tear off; one that can't be used says why. */
export function CouponTicket({ coupon, base, isChosen, onPress }: CouponTicketProps) {
  const t = useTexts(texts);
  const language = useLanguage();
  const until = formatDateTime(coupon.expired_time);
  const state = couponState(coupon, base);
  return (
    <FixedPressable
      disabled={state !== 'usable'}
      {...marked(isChosen)}
      onPress={onPress}
      // Or Android would pale the words twice.
      needsOffscreenAlphaCompositing
      style={({ pressed }) => [
        styles.ticket,
        state !== 'usable' && styles.grey,
        pressed && styles.dimmed,
      ]}
    >
      <View style={styles.stub}>
        <Icon name={isChosen ? 'check' : 'coupon'} size={sized(26)} color={colors.paper} />
      </View>
      <View style={styles.words}>
        <Text look="heading" ink="white" numberOfLines={1}>
          {couponName(coupon, language)}
        </Text>
        <Text look="note" ink="white">
          {until && t.expires.replace('{date}', until)}
        </Text>
        {state !== 'usable' && (
          <Text look="caption" ink="white">
            {t[state]}
          </Text>
        )}
      </View>
      <View style={[styles.notch, styles.upper]} />
      <View style={[styles.notch, styles.lower]} />
    </FixedPressable>
  );
}

const paint = given(['#6f4d17', '#8a6526', '#94702f']);
const grey = given(['#5f5a50', '#6f695e', '#767065']);
const notch = sized(16);
const stub = sized(72);

const styles = StyleSheet.create({
  ticket: {
    flexDirection: 'row',
    minHeight: sized(80),
    borderRadius: corners.card,
    overflow: 'hidden',
    ...horizontalGradient(paint, [0, 0.5, 1]),
  },
  grey: horizontalGradient(grey, [0, 0.5, 1]),
  dimmed: { opacity: 0.7 },
  stub: {
    width: stub,
    alignItems: 'center',
    justifyContent: 'center',
    borderRightWidth: 1,
    borderStyle: 'dashed',
    // Android draws no dashes in a colour that is half clear.
    borderColor: colors.brassMist,
  },
  words: { flex: 1, justifyContent: 'center', padding: space[12], gap: space[4] },
  notch: {
    position: 'absolute',
    left: stub - notch / 2,
    width: notch,
    height: notch,
    borderRadius: notch / 2,
    backgroundColor: colors.paper,
  },
  upper: { top: -notch / 2 },
  lower: { bottom: -notch / 2 },
});
