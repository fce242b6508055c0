import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { verticalGradient } from '@/core/kit/gradient';
import { Motion } from '@/core/kit/Motion';
import { colors } from '@/core/kit/theme';
import { usePresence } from '@/core/kit/usePresence';
import { useShowsNight } from '@/core/navigation/useShowsNight';

const FADE_MS = 200;

/** The night form of a bar. It lies in the bar, and shows while the page does that is dark. */
export function NightGlass({ children }: { children?: ReactNode }) {
  const isNight = useShowsNight();
  const isThere = usePresence(isNight, FADE_MS);
  if (!isThere) return null;
  return (
    <Motion
      aria-hidden
      from={{ opacity: 0 }}
      to={{ opacity: isNight ? 1 : 0 }}
      ms={FADE_MS}
      style={styles.glass}
    >
      {children}
    </Motion>
  );
}

const styles = StyleSheet.create({
  glass: {
    ...StyleSheet.absoluteFill,
    pointerEvents: 'none',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colors.nightLine,
    ...verticalGradient([colors.nightRaised, colors.night], [0, 1]),
  },
});
