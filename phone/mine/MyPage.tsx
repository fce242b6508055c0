import { StyleSheet, View } from 'react-native';
import peek from '@/assets/pictures/peek.svg';
import { capsuleFormStyles as form } from '@/core/kit/capsuleForm';
import { Image } from '@/core/kit/Image';
import { useAboveMiniPlayerOffset, useTopInset } from '@/core/kit/safeArea';
import { partOfWidth, scale } from '@/core/kit/scale';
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
    <View style={form.page}>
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
  profile: { width: '90%', maxWidth: partOfWidth(0.9), alignSelf: 'center' },
  peek: { position: 'absolute', right: 0, width: scale(240), height: scale(178) },
  skins: { position: 'absolute', left: 0 },
  settings: { position: 'absolute', right: 0 },
});
