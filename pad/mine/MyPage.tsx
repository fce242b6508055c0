import { StyleSheet, View } from 'react-native';
import hills from '@/assets/pictures/account/hills.svg';
import { mergeScrollHandlers } from '@/core/kit/brandRefresh';
import { Card } from '@/core/kit/Card';
import { given } from '@/core/kit/given';
import { useTopTabBarInset } from '@/core/kit/glass/TopTabBarInset';
import { verticalGradient } from '@/core/kit/gradient';
import { Image } from '@/core/kit/Image';
import { useRefresh } from '@/core/kit/page/useRefresh';
import { ScrollView } from '@/core/kit/ScrollView';
import { colors, levels, space } from '@/core/kit/theme';
import { useAppState } from '@/core/state';
import Login from '@/pad/account/Login';
import { AgreementsComponent } from '@/shared/mine/AgreementsComponent';
import { FavoriteAlbumPane } from '@/shared/mine/albums/FavoriteAlbumPane';
import { FavoriteMusicPane } from '@/shared/mine/music/FavoriteMusicPane';
import { usePageScroll } from '@/shared/mine/pane/scroll';
import { ProfileBar } from '@/shared/mine/ProfileBar';
import { JoinInThemesPane } from '@/shared/mine/projects/JoinInThemesPane';
import { Tiles } from '@/shared/mine/Tiles';
import { useMyPage } from '@/shared/mine/useMyPage';

/** The listener's own page; for guests, the sign-in. */
export default function MyPage() {
  const userId = useAppState((state) => state.my_profile.id);
  return userId < 0 ? <Login isBottomPage /> : <OwnPage key={userId} />;
}

function OwnPage() {
  const { music, albums, themes, load } = useMyPage();
  const { page, onScroll, Parts, showTop } = usePageScroll();
  const paddingTop = useTopTabBarInset() + 12;
  const { scrollProps, mark } = useRefresh(load, 0);
  return (
    <View style={styles.page}>
      <ScrollView
        ref={page}
        {...scrollProps}
        onScroll={mergeScrollHandlers(scrollProps.onScroll, onScroll)}
        contentContainerStyle={[styles.content, { paddingTop }]}
      >
        <Parts value={showTop}>
          <Card style={styles.profile}>
            <Image source={hills} resizeMode="contain" style={styles.hills} />
            <ProfileBar />
            <Tiles />
          </Card>
          <View style={styles.pair}>
            <View style={styles.half}>
              <FavoriteMusicPane compact load={music} />
            </View>
            <View style={styles.half}>
              <FavoriteAlbumPane compact load={albums} />
            </View>
          </View>
          <JoinInThemesPane load={themes} />
          <View style={styles.foot}>
            <AgreementsComponent />
          </View>
        </Parts>
      </ScrollView>
      {mark}
    </View>
  );
}

const { edge, between, foot } = given({ edge: 24, between: 12, foot: 120 });

const styles = StyleSheet.create({
  page: { ...levels.ground, flex: 1 },
  content: { gap: between, paddingHorizontal: edge, paddingBottom: foot },
  profile: {
    overflow: 'hidden',
    paddingTop: space[24],
    paddingHorizontal: space[24],
    ...verticalGradient([colors.leafMist, colors.paper], [0, 1]),
  },
  hills: { position: 'absolute', right: 0, top: 0, width: 220, height: 162 },
  pair: { flexDirection: 'row', alignItems: 'flex-start', gap: between },
  half: { flex: 1 },
  foot: { marginTop: space[24] },
});
