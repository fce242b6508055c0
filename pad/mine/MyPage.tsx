import { StyleSheet, View } from 'react-native';
import { capsuleFormStyles as form } from '@/core/kit/capsuleForm';
import { useTopTabBarInset } from '@/core/kit/glass/TopTabBarInset';
import { colors, radii, shadows } from '@/core/kit/theme';
import { useAppState } from '@/core/state';
import Login from '@/pad/account/Login';
import { ProfileBar } from '@/shared/mine/ProfileBar';

/** The listener's own page, or the way to become one. */
export default function MyPage() {
  const isSignedIn = useAppState((state) => state.my_profile.id >= 0);
  const top = useTopTabBarInset();
  if (!isSignedIn) return <Login showSettings isBottomPage />;
  return (
    <View style={[form.page, { paddingTop: top + 12 }]}>
      <View style={styles.card}>
        <ProfileBar />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    marginHorizontal: 24,
    padding: 20,
    borderRadius: radii.sheet,
    backgroundColor: colors.paper,
    boxShadow: shadows.card,
  },
});
