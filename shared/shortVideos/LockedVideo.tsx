import {
  StyleSheet,
  useWindowDimensions,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { given } from '@/core/kit/given';
import { Pressable } from '@/core/kit/Pressable';
import { ReloadableImage } from '@/core/kit/ReloadableImage';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, corners, space } from '@/core/kit/theme';
import { useAppState } from '@/core/state';
import { useTexts } from '@/core/state/language';
import { offerMembership } from '@/shared/membership/offerMembership';
import { coinText, priceFor, type Price } from '@/shared/payments/money';
import type { ShortVideoRecord } from './records';
import { playerTexts } from './texts';

interface LockedVideoProps {
  episode: ShortVideoRecord;
  item: Price | undefined;
  /** Buys the episode; left out when it isn't sold. */
  onBuy?: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * Stands in place of an episode that this user can't watch: a blurred cover, and the way to unlock
 * it.
 */
export function LockedVideo({ episode, item, onBuy, style }: LockedVideoProps) {
  const t = useTexts(playerTexts);
  const shortSide = useShortSide();
  const isVip = useAppState((state) => state.my_profile.is_vip === true);
  const { is_unlocked, unlock_mode = 0, cover, orientation } = episode;
  // What coins unlock is sold with its series.
  const isClosed = is_unlocked || unlock_mode === 0 || (unlock_mode === 2 && !onBuy);
  const mode = isClosed ? 0 : unlock_mode;
  return (
    <View style={[styles.area, style]}>
      <ReloadableImage
        source={cover}
        resizeMode={orientation === 0 ? 'contain' : 'cover'}
        blurRadius={10}
        style={styles.cover}
      />
      <View style={styles.shade} />
      {mode === 1 && <OfferButton label={t.byVip} onPress={offerMembership} />}
      {mode === 2 && onBuy && (
        <>
          {item && (
            <View style={styles.price}>
              <Text look="body" ink="white">
                {t.price.replace('{n}', coinText(priceFor(item, isVip)))}
              </Text>
            </View>
          )}
          <OfferButton label={t.byCoins} onPress={onBuy} />
        </>
      )}
      {(mode === 0 || mode > 2) && (
        <View style={[styles.notice, { width: 0.7 * shortSide }]}>
          <Text look="body" ink="white" style={styles.words}>
            {mode === 0 ? t.closed : t.other}
          </Text>
        </View>
      )}
    </View>
  );
}

function useShortSide() {
  const { width, height } = useWindowDimensions();
  return Math.min(width, height);
}

function OfferButton({ label, onPress }: { label: string; onPress: () => void }) {
  const width = 0.55 * useShortSide();
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [styles.button, { width }, pressed && styles.pressed]}
    >
      <Text look="body" style={styles.label}>
        {label}
      </Text>
    </Pressable>
  );
}

const paint = given({ shade: 'rgba(0,0,0,0.28)', dark: 'rgba(0,0,0,0.55)', gold: '#f1db9b' });

const styles = StyleSheet.create({
  area: { alignItems: 'center', justifyContent: 'center', gap: space[12], overflow: 'hidden' },
  // Larger than the frame, so that the blurred edges can't be seen.
  cover: { position: 'absolute', top: '-4%', left: '-4%', width: '108%', height: '108%' },
  shade: { ...StyleSheet.absoluteFill, backgroundColor: paint.shade },
  price: {
    height: sized(40),
    justifyContent: 'center',
    paddingHorizontal: sized(32),
    borderRadius: corners.pill,
    backgroundColor: paint.dark,
  },
  button: {
    minHeight: sized(46),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: corners.card,
    backgroundColor: paint.gold,
  },
  label: { fontWeight: 'bold', color: colors.ink },
  pressed: { opacity: 0.75 },
  notice: {
    maxWidth: 520,
    minHeight: sized(76),
    padding: space[16],
    justifyContent: 'center',
    borderRadius: corners.card,
    backgroundColor: paint.dark,
  },
  words: { textAlign: 'center' },
});
