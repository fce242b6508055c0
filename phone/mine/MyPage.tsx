import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import hills from '@/assets/pictures/account/hills.svg';
import { mergeScrollHandlers } from '@/core/kit/brandRefresh';
import { verticalGradient } from '@/core/kit/gradient';
import { Image } from '@/core/kit/Image';
import { Later } from '@/core/kit/Later';
import { useRefresh } from '@/core/kit/page/useRefresh';
import { useContentBottomPad, useTopInset } from '@/core/kit/safeArea';
import { phoneColumn, scale } from '@/core/kit/scale';
import { ScrollView } from '@/core/kit/ScrollView';
import { colors, levels, space } from '@/core/kit/theme';
import { useAppState } from '@/core/state';
import Login from '@/phone/account/Login';
import { AppThemeMyPageHeaderBackground } from '@/phone/skins/HeaderLayers';
import { AgreementsComponent } from '@/shared/mine/AgreementsComponent';
import { FavoriteAlbumPane } from '@/shared/mine/albums/FavoriteAlbumPane';
import { FavoriteMusicPane } from '@/shared/mine/music/FavoriteMusicPane';
import { MyPageHeaderRight } from '@/shared/mine/MyPageHeaderRight';
import { usePageScroll } from '@/shared/mine/pane/scroll';
import { ProfileBar } from '@/shared/mine/ProfileBar';
import { JoinInThemesPane } from '@/shared/mine/projects/JoinInThemesPane';
import { Tiles } from '@/shared/mine/Tiles';
import { useMyPage } from '@/shared/mine/useMyPage';

/** The listener's own page; for guests, the sign-in. */
export default function MyPage() {
  const userId = useAppState((state) => state.my_profile.id);
  return userId < 0 ? <Login showSettings isBottomPage /> : <OwnPage key={userId} />;
}

/** After scrolling this far, the settings button has faded out. */
const FADE_DISTANCE = 150;

function OwnPage() {
  const { music, albums, themes, load } = useMyPage();
  const { page, onScroll, Parts, showTop } = usePageScroll();
  const top = useTopInset() + scale(44);
  const { scrollProps, mark } = useRefresh(load, top);

  const offset = useSharedValue(0);
  const fading = useAnimatedStyle(() => {
    const opacity = 1 - Math.min(Math.max(offset.get() / FADE_DISTANCE, 0), 1);
    return { opacity, display: opacity === 0 ? 'none' : 'flex' };
  });

  return (
    <View style={styles.page}>
      <ScrollView
        ref={page}
        showsVerticalScrollIndicator={false}
        {...scrollProps}
        scrollEventThrottle={10}
        onScroll={mergeScrollHandlers(scrollProps.onScroll, onScroll, (event: ScrollEvent) =>
          offset.set(event.nativeEvent.contentOffset.y),
        )}
      >
        <Parts value={showTop}>
          <Head top={top} />
          <View style={[styles.content, { paddingBottom: useContentBottomPad() }]}>
            <Tiles />
            <FavoriteMusicPane load={music} />
            <Later>
              <FavoriteAlbumPane load={albums} />
              <JoinInThemesPane load={themes} />
              <AgreementsComponent />
            </Later>
          </View>
        </Parts>
      </ScrollView>
      {mark}
      <Animated.View style={[styles.settings, { top: top - scale(44) }, fading]}>
        <MyPageHeaderRight />
      </Animated.View>
    </View>
  );
}

type ScrollEvent = { nativeEvent: { contentOffset: { y: number } } };

/**
 * Name and picture of the listener. The ground goes on above the page, for when it is pulled down.
 */
function Head({ top }: { top: number }) {
  const { height } = useWindowDimensions();
  return (
    <View style={{ paddingTop: top }}>
      <View style={[styles.above, { top: -height, height }]} />
      <View style={styles.ground}>
        <Image source={hills} resizeMode="contain" style={styles.hills} />
        <AppThemeMyPageHeaderBackground />
      </View>
      <View style={styles.profile}>
        <ProfileBar />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { ...levels.ground, flex: 1 },
  above: { position: 'absolute', left: 0, right: 0, backgroundColor: colors.leafMist },
  ground: {
    ...StyleSheet.absoluteFill,
    overflow: 'hidden',
    ...verticalGradient([colors.leafMist, colors.page], [0, 1]),
  },
  hills: { position: 'absolute', right: 0, bottom: 0, width: scale(176), height: scale(130) },
  profile: { ...phoneColumn, paddingHorizontal: space.edge, paddingBottom: space[40] },
  // Moved up, so that the first card overlaps the picture's edge.
  content: {
    ...phoneColumn,
    gap: space[40],
    marginTop: -space[16],
    paddingHorizontal: space.edge,
  },
  settings: { position: 'absolute', right: 0 },
});
