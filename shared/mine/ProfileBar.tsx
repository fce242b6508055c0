import { StyleSheet, View } from 'react-native';
import { info } from '@/core/device/info';
import { Icon } from '@/core/kit/Icon';
import { Pressable } from '@/core/kit/Pressable';
import { ReloadableImage } from '@/core/kit/ReloadableImage';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, corners, space } from '@/core/kit/theme';
import { openRoute } from '@/core/navigation';
import { useAppState } from '@/core/state';
import { useLanguage } from '@/core/state/language';
import { accountLine } from './rules';

const isPhone = info.layout === 'phone';

/** Picture and name of the signed-in listener; leads to their data. */
export function ProfileBar() {
  const language = useLanguage();
  const profile = useAppState((state) => state.my_profile);
  const chevron = <Icon name="forward" size={sized(16)} color={colors.inkSoft} />;
  return (
    <Pressable
      role="button"
      onPress={() => openRoute('PersonalData')}
      style={({ pressed }) => [styles.bar, pressed && styles.pressed]}
    >
      <ReloadableImage source={profile.photo} style={styles.photo} />
      <View style={styles.words}>
        <Text look="title" numberOfLines={1}>
          {profile.nickname}
        </Text>
        <View style={styles.account}>
          <Text look="note" ink="soft" numberOfLines={1} style={styles.id}>
            {accountLine(profile, language)}
          </Text>
          {isPhone && chevron}
        </View>
      </View>
      {!isPhone && chevron}
    </Pressable>
  );
}

const photoSize = isPhone ? sized(64) : 68;

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: space[16], minHeight: photoSize },
  pressed: { opacity: 0.6 },
  photo: {
    backgroundColor: colors.mist,
    width: photoSize,
    height: photoSize,
    borderRadius: corners.card,
  },
  words: { flex: 1, gap: space[4] / 2 },
  account: { flexDirection: 'row', alignItems: 'center', gap: space[4] },
  id: { flexShrink: 1 },
});
