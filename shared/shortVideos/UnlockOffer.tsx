import { StyleSheet, View } from 'react-native';
import { given } from '@/core/kit/given';
import { Pressable } from '@/core/kit/Pressable';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, space } from '@/core/kit/theme';
import { useAppState } from '@/core/state';
import { useTexts } from '@/core/state/language';
import { offerMembership } from '@/shared/membership/offerMembership';
import { coinText, priceFor, type Price } from '@/shared/payments/money';
import type { OfferTexts } from './texts';

interface UnlockOfferProps {
  /** How the video is unlocked, see `unlock_mode`. */
  mode: number | undefined;
  /** What is bought when it is unlocked with coins. */
  item: Price | undefined;
  texts: OfferTexts;
  onBuy: () => void;
}

/** Says how to see the rest, over a picture that this user can't see or not to the end. */
export function UnlockOffer({ mode = 0, item, texts, onBuy }: UnlockOfferProps) {
  const t = useTexts(texts);
  const isVip = useAppState((state) => state.my_profile.is_vip === true);
  const price = item && t.coins.replace('{n}', coinText(priceFor(item, isVip)));
  if (mode === 1) return <Offer tip={t.vip} button={t.vipButton} onPress={offerMembership} />;
  if (mode === 2) return <Offer tip={price} button={t.coinButton} onPress={onBuy} />;
  return <Offer tip={mode > 2 ? t.other : t.closed} />;
}

interface OfferProps {
  tip?: string;
  button?: string;
  onPress?: () => void;
}

const Offer = ({ tip, button, onPress }: OfferProps) => (
  <View style={styles.offer}>
    {tip && (
      <Text look="body" ink="white" style={styles.tip}>
        {tip}
      </Text>
    )}
    {button && (
      <Pressable
        role="button"
        onPress={onPress}
        hitSlop={sized(6)}
        style={({ pressed }) => [styles.button, pressed && styles.pressed]}
      >
        <Text look="note" style={styles.label}>
          {button}
        </Text>
      </Pressable>
    )}
  </View>
);

const paint = given({ gold: '#e3ab75' });

const styles = StyleSheet.create({
  offer: { alignItems: 'center', gap: space[12], paddingHorizontal: space[24] },
  tip: { textAlign: 'center' },
  button: {
    minHeight: sized(36),
    justifyContent: 'center',
    paddingHorizontal: sized(18),
    borderRadius: sized(10),
    backgroundColor: paint.gold,
  },
  label: { fontWeight: '600', color: colors.ink },
  pressed: { opacity: 0.75 },
});
