import { StyleSheet, View } from 'react-native';
import { info } from '@/core/device/info';
import { Icon, type IconName } from '@/core/kit/Icon';
import { Pressable } from '@/core/kit/Pressable';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, levels, space } from '@/core/kit/theme';
import { openRoute } from '@/core/navigation';
import { useAppState } from '@/core/state';
import { useLanguage, useTexts } from '@/core/state/language';
import { coinTip, membershipTip, skinTip } from './rules';
import { texts } from './texts';

const isPhone = info.layout === 'phone';

/** The listener's membership and coins, and on phones the app's skin; each leads to where it changes. */
export function Tiles() {
  const t = useTexts(texts);
  const language = useLanguage();
  const profile = useAppState((state) => state.my_profile);
  return (
    <View style={isPhone && styles.card}>
      <View style={styles.pair}>
        <Tile
          icon="crown"
          title={t.membership}
          tip={membershipTip(profile, language)}
          onPress={() => openRoute('SubscribeVip')}
        />
        <View style={styles.divider} />
        <Tile
          icon="coin"
          title={t.coins}
          tip={coinTip(profile, language)}
          onPress={() => openRoute('RechargeCoins')}
        />
      </View>
      {isPhone && <SkinTile />}
    </View>
  );
}

function SkinTile() {
  const t = useTexts(texts);
  const language = useLanguage();
  const app_theme_product_id = useAppState((state) => state.app_theme_product_id);
  const app_theme_names = useAppState((state) => state.app_theme_names);
  return (
    <View style={styles.below}>
      <Tile
        icon="sparkles"
        title={t.skins}
        tip={skinTip({ app_theme_product_id, app_theme_names }, language)}
        leadsOn
        onPress={() => openRoute('AppThemes')}
      />
    </View>
  );
}

interface TileProps {
  icon: IconName;
  title: string;
  tip: string;
  leadsOn?: boolean;
  onPress: () => void;
}

function Tile({ icon, title, tip, leadsOn = false, onPress }: TileProps) {
  const isSkin = icon === 'sparkles';
  const isEnglish = useLanguage() === 'ENG';
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [styles.tile, pressed && styles.pressed]}
    >
      <View style={[styles.sign, isSkin && styles.leafSign]}>
        <Icon
          name={icon}
          size={sized(isPhone ? 17 : 20)}
          color={isSkin ? colors.leafInk : colors.brass}
        />
      </View>
      <View style={styles.words}>
        <Text look="body" numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        {/* Larger English letters would break the membership's date in its middle. */}
        <Text look={isEnglish ? 'caption' : 'note'} ink="faint" numberOfLines={2}>
          {tip}
        </Text>
      </View>
      {leadsOn && <Icon name="forward" size={sized(18)} color={colors.inkFaint} />}
    </Pressable>
  );
}

const line = StyleSheet.hairlineWidth;
const signSize = sized(isPhone ? 30 : 40);

const styles = StyleSheet.create({
  card: { ...levels.card, paddingHorizontal: space[12] },
  pair: { flexDirection: 'row', alignItems: 'center', gap: space[isPhone ? 8 : 12] },
  divider: { width: line, height: sized(32), backgroundColor: colors.line },
  below: { flexDirection: 'row', borderTopWidth: line, borderColor: colors.line },
  tile: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space[isPhone ? 8 : 12],
    height: sized(72),
  },
  pressed: { opacity: 0.6 },
  sign: {
    width: signSize,
    height: signSize,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: signSize / 2,
    backgroundColor: colors.brassMist,
  },
  leafSign: { backgroundColor: colors.leafMist },
  words: { flex: 1 },
  title: { fontWeight: '600' },
});
