import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { given } from '@/core/kit/given';
import { TopTabBarInsetContext } from '@/core/kit/glass/TopTabBarInset';
import { verticalGradient } from '@/core/kit/gradient';
import { IconButton } from '@/core/kit/IconButton';
import { useFrame } from '@/core/kit/page/frame';
import { useTopInset } from '@/core/kit/safeArea';
import { sized } from '@/core/kit/sized';
import { space, TOUCH } from '@/core/kit/theme';
import { back } from '@/core/navigation';
import { useTexts, type Texts } from '@/core/state/language';

const texts = {
  back: ['返回', '返回', 'Back'],
  share: ['分享', '分享', 'Share'],
} satisfies Texts;

interface TopBandProps {
  onShare: () => void;
  /** A `Page`, which scrolls away beneath the header. */
  children: ReactNode;
}

/** A header without an edge, which fades into the page. */
export function TopBand({ onShare, children }: TopBandProps) {
  const t = useTexts(texts);
  const { ground } = useFrame();
  const top = useTopInset();
  return (
    <View style={styles.page}>
      <TopTabBarInsetContext value={top + sized(sizes.band)}>{children}</TopTabBarInsetContext>
      <View style={styles.header}>
        <View style={{ height: top, backgroundColor: ground }} />
        <View style={[styles.band, verticalGradient([ground, `${ground}00`], [0.3, 1])]}>
          <IconButton icon="back" label={t.back} onPress={back} style={styles.button} />
          <IconButton
            icon="share"
            size={20}
            label={t.share}
            onPress={onShare}
            style={styles.button}
          />
        </View>
      </View>
    </View>
  );
}

const sizes = given({ band: 44 });

const styles = StyleSheet.create({
  page: { flex: 1 },
  header: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none' },
  band: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    height: sized(sizes.band),
    paddingHorizontal: space[8],
    pointerEvents: 'box-none',
  },
  button: { width: TOUCH, height: '100%' },
});
