import { useState, type ReactNode } from 'react';
import {
  StyleSheet,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollViewInstance,
} from 'react-native';
import { info } from '@/core/device/info';
import { mergeScrollHandlers } from '@/core/kit/brandRefresh';
import { given } from '@/core/kit/given';
import { KeyboardRoom } from '@/core/kit/KeyboardRoom';
import { FrameContext, useRoom } from '@/core/kit/page/frame';
import type { PageLoad } from '@/core/kit/page/load';
import { Failed, Missing, Waiting } from '@/core/kit/page/states';
import { contentLoading } from '@/core/kit/page/texts';
import { useRefresh } from '@/core/kit/page/useRefresh';
import { ScrollView } from '@/core/kit/ScrollView';
import { colors, space } from '@/core/kit/theme';
import { EmptyScreen } from './EmptyScreen';
import { usePlayerHeight } from './usePlayerHeight';

/** Properties that the page gives to its `HlsVideo`. */
interface PlayerProps {
  onTouchStartProgress: () => void;
  onTouchEndProgress: () => void;
  onVideoRequestFullscreen: () => void;
  onVideoRequestExitFullscreen: () => void;
}

interface FilmPageProps {
  /** What has to be loaded before the page shows anything. */
  load?: PageLoad;
  /** Text after a failure, in place of the usual one. */
  failed?: string;
  /** Height that is kept for the player while the page loads, if it differs from the usual one. */
  playerHeight?: number;
  /**
   * Draws the player, or something in its place; spread the given properties onto the `HlsVideo`.
   */
  player: (props: PlayerProps) => ReactNode;
  /**
   * Lets the player scroll away with the page, as it always does on phones; otherwise it stays in
   * place.
   */
  scrollsAway?: boolean;
  /** Called when the end of the page comes into view. */
  onEnd?: () => void;
  /** The part below the player, hidden while the player fills the window. */
  children: ReactNode | ((toTop: () => void) => ReactNode);
}

const still: PageLoad = { status: 'loaded' };

const isPhone = info.layout === 'phone';

/** Distance from the end, in points, that counts as having reached it. */
const NEAR = 8;

/**
 * A page below a player:
 *
 *     <FilmPage load={film} player={(props) => <HlsVideo {...props} videoUrl={film.url} />}>
 *       {(toTop) => <Episodes film={film} onChoose={toTop} />}
 *     </FilmPage>
 */
export function FilmPage({
  load = still,
  failed,
  playerHeight,
  player,
  scrollsAway = isPhone,
  onEnd,
  children,
}: FilmPageProps) {
  const [isFullscreen, setFullscreen] = useState(false);
  const [isSeeking, setSeeking] = useState(false);
  const [scroller, setScroller] = useState<ScrollViewInstance | null>(null);
  const { scrollProps, mark } = useRefresh(load, 0);
  const room = useRoom('text');

  const toTop = () => scroller?.scrollTo({ y: 0, animated: false });

  function findEnd({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    if (layoutMeasurement.height + contentOffset.y >= contentSize.height - NEAR) onEnd?.();
  }

  const usualHeight = usePlayerHeight();
  const isLoaded = load.status === 'loaded';
  // Below an empty one, a tablet held sideways has no room for what went wrong.
  const hasScreen = isLoaded || isPhone || load.status === 'loading';
  const screen = hasScreen && (
    <View style={styles.screen}>
      {!isLoaded && <EmptyScreen height={playerHeight ?? usualHeight} />}
      {isLoaded &&
        player({
          onTouchStartProgress: () => setSeeking(true),
          onTouchEndProgress: () => setSeeking(false),
          onVideoRequestFullscreen() {
            toTop();
            setFullscreen(true);
          },
          onVideoRequestExitFullscreen: () => setFullscreen(false),
        })}
    </View>
  );
  return (
    <FrameContext value={{ ground: colors.page }}>
      <View style={styles.page}>
        {!scrollsAway && screen}
        <KeyboardRoom>
          <ScrollView
            {...scrollProps}
            ref={setScroller}
            scrollEnabled={!isFullscreen && !isSeeking}
            showsVerticalScrollIndicator={false}
            keyboardShouldPersistTaps="handled"
            keyboardDismissMode="on-drag"
            automaticallyAdjustKeyboardInsets
            onScroll={mergeScrollHandlers(scrollProps.onScroll, findEnd)}
            contentContainerStyle={styles.content}
          >
            {scrollsAway && hasScreen && <View style={styles.above} />}
            {scrollsAway && screen}
            {load.status === 'loading' && <Waiting label={contentLoading} />}
            {load.status === 'failed' && <Failed retry={load.retry} text={failed} />}
            {load.status === 'missing' && <Missing />}
            {isLoaded && !isFullscreen && (
              <View style={[room, styles.sections]}>
                {typeof children === 'function' ? children(toTop) : children}
              </View>
            )}
          </ScrollView>
        </KeyboardRoom>
        {!isFullscreen && mark}
      </View>
    </FrameContext>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  screen: given({ width: '100%', flexShrink: 0, backgroundColor: 'black' }),
  /** Black above the page, so that pulling it down shows no other colour above the player. */
  above: given({
    position: 'absolute',
    top: -990,
    height: 1000,
    width: '100%',
    backgroundColor: 'black',
  }),
  content: { flexGrow: 1 },
  sections: { gap: space[40] },
});
