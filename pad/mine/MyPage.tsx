import { StyleSheet, View } from 'react-native';
import peek from '@/assets/pictures/peek.svg';
import { Card } from '@/core/kit/Card';
import { useTopTabBarInset } from '@/core/kit/glass/TopTabBarInset';
import { Image } from '@/core/kit/Image';
import { useAboveMiniPlayerOffset } from '@/core/kit/safeArea';
import { levels, space } from '@/core/kit/theme';
import { useAppState } from '@/core/state';
import Login from '@/pad/account/Login';
import { ProfileBar } from '@/shared/mine/ProfileBar';

/** The listener's own page, or the way to become one. */
export default function MyPage() {
  const isSignedIn = useAppState((state) => state.my_profile.id >= 0);
  const top = useTopTabBarInset();
  const bottom = useAboveMiniPlayerOffset();
  if (!isSignedIn) return <Login showSettings isBottomPage />;
  return (
    <View style={[styles.page, { paddingTop: top + space[12] }]}>
      <Card style={styles.card}>
        <ProfileBar />
      </Card>
      <Image source={peek} resizeMode="contain" style={[styles.peek, { bottom }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { ...levels.ground, flex: 1 },
  peek: { position: 'absolute', right: 0, width: 320, height: 237 },
  card: { width: 480, marginHorizontal: space.edge },
});
