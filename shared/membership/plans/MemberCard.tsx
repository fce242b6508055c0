import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import moon from '@/assets/pictures/membership/moon.svg';
import { info } from '@/core/device/info';
import { formatDateTimeForExpiredTime } from '@/core/kit/formatters';
import { given } from '@/core/kit/given';
import { Icon } from '@/core/kit/Icon';
import { Image } from '@/core/kit/Image';
import { openSignIn } from '@/core/kit/LoginPrompt';
import { Pressable } from '@/core/kit/Pressable';
import { ReloadableImage } from '@/core/kit/ReloadableImage';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, corners, space } from '@/core/kit/theme';
import { openRoute } from '@/core/navigation';
import { useAppState } from '@/core/state';
import { useLanguage, useTexts } from '@/core/state/language';
import { coinText } from '@/shared/payments/money';
import { membershipOf } from './rules';
import { planTexts } from './texts';

/** The listener's name and membership. Tablets show nothing while nobody is signed in. */
export function MemberCard() {
  const isSignedIn = useAppState(({ my_profile }) => my_profile.id >= 0);
  if (isSignedIn) return <Member />;
  return info.layout === 'phone' ? <SignInRow /> : null;
}

const Plate = ({ children }: { children: ReactNode }) => (
  <View style={styles.plate}>
    <View style={styles.sky}>
      <Image source={moon} style={styles.moon} />
    </View>
    {children}
  </View>
);

function Member() {
  const t = useTexts(planTexts);
  const profile = useAppState((state) => state.my_profile);
  const membership = membershipOf(profile);
  const date = 'end' in membership ? formatDateTimeForExpiredTime(membership.end) : '';
  return (
    <Plate>
      <View>
        <ReloadableImage source={profile.photo} style={styles.photo} />
        {(membership.state === 'member' || membership.state === 'endless') && (
          <Image source={profile.avatar_pendant} resizeMode="contain" style={styles.pendant} />
        )}
      </View>
      <View style={styles.words}>
        <Text look="heading" ink="onNight" numberOfLines={1}>
          {profile.nickname}
        </Text>
        <Text look="caption" style={styles.gold}>
          {t[membership.state].replace('{expireDate}', date)}
        </Text>
      </View>
      <Pressable
        role="button"
        onPress={() => openRoute('RechargeCoins')}
        style={({ pressed }) => [styles.coins, pressed && styles.pressed]}
      >
        <View style={styles.ends}>
          <Text look="note" ink="onNight">
            {t.recharge}
          </Text>
          <Text look="caption" ink="onNightSoft">
            {t.balance}
            {coinText(profile.coin_balance)}
          </Text>
        </View>
        <Icon name="forward" size={sized(16)} color={colors.onNightSoft} />
      </Pressable>
    </Plate>
  );
}

function SignInRow() {
  const t = useTexts(planTexts);
  const isEnglish = useLanguage() === 'ENG';
  return (
    <Plate>
      <Text look="body" ink="onNight" style={styles.hint}>
        {t.signInHint}
      </Text>
      <Pressable
        role="button"
        onPress={openSignIn}
        hitSlop={space[8]}
        style={({ pressed }) => [
          styles.signIn,
          { minWidth: isEnglish ? sizes.wideButton : sizes.button },
          pressed && styles.pressed,
        ]}
      >
        <Text look={isEnglish ? 'caption' : 'note'} style={styles.gold}>
          {t.signIn}
        </Text>
      </Pressable>
    </Plate>
  );
}

const sizes = given({
  photo: sized(47),
  pendant: {
    height: sized(70),
    width: sized((70 * 115) / 129),
    top: -sized(16),
    left: -sized(7.8),
  },
  button: sized(info.os === 'ios' ? 82 : 78),
  wideButton: sized(96),
});
const gold = given('#ecd7a8');

const styles = StyleSheet.create({
  plate: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space[12],
    minHeight: sized(112),
    paddingVertical: space[24],
    paddingHorizontal: space[16],
    borderRadius: corners.card,
    backgroundColor: colors.night,
    overflow: 'hidden',
  },
  sky: { ...StyleSheet.absoluteFill, alignItems: 'flex-end' },
  moon: { height: '100%', aspectRatio: 350 / 112 },
  photo: { width: sizes.photo, height: sizes.photo, borderRadius: sizes.photo / 2 },
  pendant: { position: 'absolute', ...sizes.pendant },
  words: { flex: 1, gap: space[4] },
  gold: { color: gold },
  coins: { flexDirection: 'row', alignItems: 'center', minHeight: sized(44) },
  ends: { alignItems: 'flex-end' },
  hint: { flexShrink: 1 },
  signIn: {
    minHeight: sized(32),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: corners.pill,
    borderWidth: 1,
    borderColor: gold,
  },
  pressed: { opacity: 0.6 },
});
