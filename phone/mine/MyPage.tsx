import { StyleSheet, View } from 'react-native';
import peek from '@/assets/pictures/peek.svg';
import { Image } from '@/core/kit/Image';
import { useAboveMiniPlayerOffset, useTopInset } from '@/core/kit/safeArea';
import { phoneColumn, scale } from '@/core/kit/scale';
import { levels, space } from '@/core/kit/theme';
import { useAppState } from '@/core/state';
import Login from '@/phone/account/Login';
import { MyPageHeaderRight } from '@/shared/mine/MyPageHeaderRight';
import { ProfileBar } from '@/shared/mine/ProfileBar';
import { MyPageHeaderLeft } from './MyPageHeaderLeft';

/** The listener's own page, or the way to become one. */
export default function MyPage() {
  const isSignedIn = useAppState((state) => state.my_profile.id >= 0);
  const top = useTopInset();
  const bottom = useAboveMiniPlayerOffset();
  if (!isSignedIn) return <Login showSettings isBottomPage />;
  return (
    <View style={styles.page}>
      <View style={[styles.profile, { marginTop: top + scale(44) }]}>
        <ProfileBar />
      </View>
      <Image source={peek} resizeMode="contain" style={[styles.peek, { bottom }]} />
      <View style={[styles.skins, { top }]}>
        <MyPageHeaderLeft />
      </View>
      <MyPageHeaderRight style={[styles.settings, { top }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { ...levels.ground, flex: 1 },
  profile: { ...phoneColumn, paddingHorizontal: space.edge },
  peek: { position: 'absolute', right: 0, width: scale(240), height: scale(178) },
  skins: { position: 'absolute', left: 0 },
  settings: { position: 'absolute', right: 0 },
});
