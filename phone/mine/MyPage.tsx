import { StyleSheet, View } from 'react-native';
import { capsuleFormStyles as form } from '@/core/kit/capsuleForm';
import { useTopInset } from '@/core/kit/safeArea';
import { scale } from '@/core/kit/scale';
import { useAppState } from '@/core/state';
import Login from '@/phone/account/Login';
import { ProfileBar } from '@/shared/mine/ProfileBar';
import { MyPageHeaderRight } from './headerButtons';

/** The listener's own page, or the way to become one. */
export default function MyPage() {
  const isSignedIn = useAppState((state) => state.my_profile.id >= 0);
  const top = useTopInset();
  if (!isSignedIn) return <Login showSettings isBottomPage />;
  return (
    <View style={form.page}>
      <View style={[styles.profile, { marginTop: top + scale(44) }]}>
        <ProfileBar />
      </View>
      <MyPageHeaderRight style={[styles.settings, { top }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  profile: { width: '90%', alignSelf: 'center' },
  settings: { position: 'absolute', right: 0 },
});
