import { StyleSheet, View } from 'react-native';
import peek from '@/assets/pictures/peek.svg';
import { capsuleFormStyles as form } from '@/core/kit/capsuleForm';
import { useTopTabBarInset } from '@/core/kit/glass/TopTabBarInset';
import { Image } from '@/core/kit/Image';
import { useBottomInset } from '@/core/kit/safeArea';
import { colors, corners, shadows } from '@/core/kit/theme';
import { useAppState } from '@/core/state';
import Login from '@/pad/account/Login';
import { ProfileBar } from '@/shared/mine/ProfileBar';

/** The mini player lies over the pages' lower end. */
const PLAYER_HEIGHT = 80;

/** The listener's own page, or the way to become one. */
export default function MyPage() {
  const isSignedIn = useAppState((state) => state.my_profile.id >= 0);
  const top = useTopTabBarInset();
  const bottom = PLAYER_HEIGHT + useBottomInset();
  if (!isSignedIn) return <Login showSettings isBottomPage />;
  return (
    <View style={[form.page, { paddingTop: top + 12 }]}>
      <View style={styles.card}>
        <ProfileBar />
      </View>
      <Image source={peek} resizeMode="contain" style={[styles.peek, { bottom }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  peek: { position: 'absolute', right: 0, width: 320, height: 237 },
  card: {
    marginHorizontal: 24,
    padding: 20,
    borderRadius: corners.sheet,
    backgroundColor: colors.paper,
    boxShadow: shadows.card,
  },
});
