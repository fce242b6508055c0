import { Pressable, StyleSheet, View } from 'react-native';
import { info } from '@/core/device/info';
import { Icon } from '@/core/kit/Icon';
import { ReloadableImage } from '@/core/kit/ReloadableImage';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, corners, space } from '@/core/kit/theme';
import { openRoute } from '@/core/navigation';
import { useAppState } from '@/core/state';
import { useTexts, type Texts } from '@/core/state/language';

const texts = {
  accountId: ['岚栖号：', '嵐棲號：', 'Corvala ID: '],
  notChosen: ['暂未设置', '暫未設定', 'No setting'],
} satisfies Texts;

/** Who is signed in; leads to the listener's own data. */
export function ProfileBar() {
  const t = useTexts(texts);
  const profile = useAppState((state) => state.my_profile);
  const isChosen = !profile.system_auto_created_Corvala_number;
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
        <Text look="note" ink="faint" numberOfLines={1}>
          {t.accountId}
          {isChosen ? profile.user.username : t.notChosen}
        </Text>
      </View>
      <Icon name="forward" size={sized(20)} color={colors.inkFaint} />
    </Pressable>
  );
}

const photoSize = info.layout === 'phone' ? sized(64) : 68;

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: space[16], minHeight: photoSize },
  pressed: { opacity: 0.6 },
  photo: { width: photoSize, height: photoSize, borderRadius: corners.card },
  words: { flex: 1 },
});
