import { StyleSheet, View } from 'react-native';
import { formatDateTime } from '@/core/kit/formatters';
import { given } from '@/core/kit/given';
import { Icon } from '@/core/kit/Icon';
import { ListPage } from '@/core/kit/page/ListPage';
import { scale } from '@/core/kit/scale';
import { Text } from '@/core/kit/Text';
import { colors, levels, space } from '@/core/kit/theme';
import { useList } from '@/core/loading';
import { useAppState } from '@/core/state';
import { useLanguage, useTexts, type Texts } from '@/core/state/language';
import { couponName, readCoupon, translated, type CouponRecord } from '@/shared/payments/coupons';

const texts = {
  empty: ['暂无可用的优惠券', '暫無可用的優惠券', 'No available coupons'],
  expires: ['{date}到期', '{date}到期', 'Expires {date}'],
} satisfies Texts;

const idOf = ({ coupon_record_id }: CouponRecord) => coupon_record_id;

/** The listener's coupons that can still be used when buying something. */
export default function MyCoupons() {
  const { empty } = useTexts(texts);
  const username = useAppState((state) => state.my_profile.user.username);
  const coupons = useList({
    request: {
      path: ['coupon_record'],
      query: { username, is_used: false, no_expired: true },
    },
    read: readCoupon,
    idOf,
  });
  return (
    <ListPage
      load={coupons}
      idOf={idOf}
      gap={12}
      renderItem={({ item }) => <Coupon coupon={item} />}
      empty={empty}
    />
  );
}

/** A coupon, drawn as a ticket with a stub to tear off. */
function Coupon({ coupon }: { coupon: CouponRecord }) {
  const { expires } = useTexts(texts);
  const language = useLanguage();
  const { coupon_type: type, expired_time } = coupon;
  const until = formatDateTime(expired_time);
  return (
    <View style={styles.ticket}>
      <View style={styles.stub}>
        <Icon name="coupon" size={scale(24)} color={colors.brass} />
      </View>
      <View style={styles.words}>
        <View style={styles.top}>
          <Text ink="ink" style={styles.name}>
            {couponName(coupon, language)}
          </Text>
          <Text ink="faint" style={styles.date}>
            {until && expires.replace('{date}', until)}
          </Text>
        </View>
        <Text ink="soft" style={styles.description}>
          {type && translated<'description'>(type, 'description', language)}
        </Text>
      </View>
    </View>
  );
}

const STUB = scale(56);

const sizes = given({
  corner: scale(6),
  padding: scale(16),
  name: { fontSize: scale(19), lineHeight: scale(26) },
  date: { fontSize: scale(13), lineHeight: scale(19) },
  description: { fontSize: scale(14.5), lineHeight: scale(19) },
});

const styles = StyleSheet.create({
  ticket: {
    flexDirection: 'row',
    ...levels.card,
    borderRadius: sizes.corner,
    overflow: 'hidden',
  },
  stub: {
    width: STUB,
    alignItems: 'center',
    justifyContent: 'center',
    borderRightWidth: 1,
    borderStyle: 'dashed',
    borderColor: colors.brass,
    backgroundColor: colors.brassMist,
  },
  words: { flex: 1, gap: space[4], padding: sizes.padding },
  top: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    columnGap: space[8],
  },
  name: { ...sizes.name, fontWeight: 'bold' },
  date: sizes.date,
  description: sizes.description,
});
