import { StyleSheet, View } from 'react-native';
import { clear } from '@/core/kit/clear';
import { verticalGradient } from '@/core/kit/gradient';
import { useFrame } from '@/core/kit/page/frame';
import { useTopInset } from '@/core/kit/safeArea';
import { space, TOUCH } from '@/core/kit/theme';
import { usePublished } from '@/core/navigation';

interface TopFadeProps {
  /**
   * Where the page's words begin, in points from its top, if a picture stands above them. It shows
   * whole until they come near.
   */
  wordsFrom?: number;
  opacity?: number;
}

/** Over how many points of scrolling it comes. */
const FADE = 80;

/** Lies beneath the buttons that float over a page's top: words have faded before they get there. */
export function TopFade({ wordsFrom, opacity = 1 }: TopFadeProps) {
  const { ground } = useFrame();
  const reach = useTopInset() + space[8] + TOUCH;
  const scrolled = usePublished<number>('scrollOffset') ?? 0;
  const part = wordsFrom === undefined ? 1 : 1 - (wordsFrom - reach - scrolled) / FADE;
  const shown = opacity * Math.min(1, Math.max(0, part));
  return (
    <View
      style={[
        styles.fade,
        { height: reach + space[24], opacity: shown },
        verticalGradient([ground, ground, clear(ground)], [0, 0.65, 1]),
      ]}
    />
  );
}

const styles = StyleSheet.create({
  fade: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'none' },
});
