import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { given } from '@/core/kit/given';
import { ScrollView } from '@/core/kit/ScrollView';

interface PlayerCallbacks {
  onTouchStartProgress: () => void;
  onTouchEndProgress: () => void;
  onVideoRequestFullscreen: () => void;
  onVideoRequestExitFullscreen: () => void;
}

interface FilmPageProps {
  /** Draws the player, or what stands in its place; spread what it gets onto the `HlsVideo`. */
  player: (callbacks: PlayerCallbacks) => ReactNode;
  /** The end of the page, clear of the bars that lie over it. */
  bottomSpace?: number;
  ground?: string;
  children: ReactNode;
}

/**
 * A film above, which stays in sight, and what there is to it below. In fullscreen the film alone
 * shows; the rest keeps its place for afterwards.
 */
export function FilmPage({ player, bottomSpace = 0, ground, children }: FilmPageProps) {
  const [isFullscreen, setFullscreen] = useState(false);
  const [isDragging, setDragging] = useState(false);
  return (
    <View style={[styles.page, isFullscreen && styles.dark]}>
      {player({
        onTouchStartProgress: () => setDragging(true),
        onTouchEndProgress: () => setDragging(false),
        onVideoRequestFullscreen: () => setFullscreen(true),
        onVideoRequestExitFullscreen: () => setFullscreen(false),
      })}
      <ScrollView
        scrollEnabled={!isDragging}
        keyboardShouldPersistTaps="handled"
        style={[styles.rest, { backgroundColor: ground }, isFullscreen && styles.hidden]}
        contentContainerStyle={{ paddingBottom: bottomSpace }}
      >
        {children}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  dark: given({ backgroundColor: 'black' }),
  rest: { flex: 1 },
  hidden: { display: 'none' },
});
