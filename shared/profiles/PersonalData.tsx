import { StyleSheet, View } from 'react-native';
import { info } from '@/core/device/info';
import { given } from '@/core/kit/given';
import { Icon } from '@/core/kit/Icon';
import { Page } from '@/core/kit/page/Page';
import { ReloadableImage } from '@/core/kit/ReloadableImage';
import { Row, Rows } from '@/core/kit/Rows';
import { sized } from '@/core/kit/sized';
import { colors, corners, space } from '@/core/kit/theme';
import { openRoute } from '@/core/navigation';
import { useAppState } from '@/core/state';
import { textsFor, useLanguage, useTexts } from '@/core/state/language';
import { sexOf } from './rules';
import { dataTexts, itemTitles } from './texts';
import { useAvatar } from './useAvatar';

/** The listener's own data. Each line leads to the page where it is changed. */
export default function PersonalData() {
  const t = useTexts(dataTexts);
  const language = useLanguage();
  const profile = useAppState((state) => state.my_profile);
  const chooseAvatar = useAvatar({ isToldOfSuccess: info.layout === 'tablet' });
  const {
    user,
    system_auto_created_Corvala_number: hasAutomaticName,
    last_updated_Corvala_number_time,
  } = profile;
  const item = (key: keyof typeof itemTitles) => ({
    label: t[key],
    value: profile[key],
    onPress: () => openRoute('ChangeProfileItem', { key, value: profile[key], ...itemTitles[key] }),
  });

  return (
    <Page>
      <Rows>
        <Row
          label={t.photo}
          onPress={() => void chooseAvatar()}
          end={
            <View style={styles.avatar}>
              <ReloadableImage source={profile.photo} style={styles.photo} />
              <Icon name="forward" size={sized(18)} color={colors.inkFaint} />
            </View>
          }
        />
        <Row
          label={t.nickname}
          value={profile.nickname}
          onPress={() => openRoute('ChangeNickname')}
        />
        <Row
          label={t.username}
          value={hasAutomaticName ? t.notSet : user.username}
          onPress={() =>
            openRoute('ResetUsername', {
              last_updated_Corvala_number_time: last_updated_Corvala_number_time?.toString(),
            })
          }
        />
        <Row
          label={t.email}
          value={user.email || t.notSet}
          onPress={() => openRoute(user.email ? 'ChangeEmail' : 'SetEmail')}
        />
        <Row
          label={t.sex}
          value={textsFor({ label: sexOf(profile.sex).label }, language).label}
          onPress={() => openRoute('SetSex')}
        />
        <Row {...item('music_styles')} />
        <Row {...item('interests')} />
        <Row {...item('signature')} valueLines={2} />
      </Rows>
    </Page>
  );
}

const sizes = given({ photo: sized(32) });

const styles = StyleSheet.create({
  avatar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space[12],
    // Reaches into the row's padding, so that its row is as high as the others.
    marginVertical: -space[4],
  },
  photo: { width: sizes.photo, height: sizes.photo, borderRadius: corners.small },
});
