import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { given } from '@/core/kit/given';
import { useTopTabBarInset } from '@/core/kit/glass/TopTabBarInset';
import { glow } from '@/core/kit/glow';
import { verticalGradient } from '@/core/kit/gradient';
import { ReloadableImage } from '@/core/kit/ReloadableImage';
import { PageTitle } from '@/core/kit/PageTitle';
import { Text } from '@/core/kit/Text';
import { colors, corners, looks, space } from '@/core/kit/theme';
import { usePublished } from '@/core/navigation';
import { getLayout } from '@/core/state';
import { localized, useLanguage } from '@/core/state/language';
import type { IpRecord } from './records';

interface HeroProps {
  ip: IpRecord;
  cover: string | null | undefined;
  height: number;
  /** How far a bar above the page stays visible; the picture begins below it. */
  barInset?: number;
}

/** A story's picture from edge to edge, with its name on it. */
export function Hero({ ip, cover, height, barInset = 0 }: HeroProps) {
  const language = useLanguage();
  const slogan = localized(ip, 'slogan', language);
  const above = useTopTabBarInset() - barInset + space[getLayout() === 'phone' ? 16 : 24];
  return (
    <View style={[styles.hero, { height, marginTop: -above }]}>
      <Stretching height={height}>
        <ReloadableImage source={cover} style={styles.picture} />
        <View style={styles.shade} />
      </Stretching>
      {slogan !== '' && (
        <View style={styles.tag}>
          <Text look="note">{slogan}</Text>
        </View>
      )}
      <PageTitle look="display" ink="white" style={styles.name}>
        {localized(ip, 'name', language)}
      </PageTitle>
    </View>
  );
}

/**
 * Grows when the page is pulled down, so that the picture stays at the window's top. A component of
 * its own, as it alone redraws while the page scrolls.
 */
function Stretching({ height, children }: { height: number; children: ReactNode }) {
  const pulled = Math.max(0, -(usePublished<number>('scrollOffset') ?? 0));
  return <View style={[styles.behind, { top: -pulled, height: height + pulled }]}>{children}</View>;
}

/** How far the words on the picture reach up from its lower edge. */
export const heroWords =
  space[40] + looks.display.lineHeight + space[8] + looks.note.lineHeight + space[8];

const shade = given(['rgba(0,0,0,0.2)', 'rgba(0,0,0,0.22)', 'rgba(0,0,0,0.62)']);
const tagGround = given('rgba(255,255,255,0.82)');

const styles = StyleSheet.create({
  hero: {
    justifyContent: 'flex-end',
    alignItems: 'flex-start',
    gap: space[8],
    marginHorizontal: -space.edge,
    paddingHorizontal: space.edge,
    paddingBottom: space[40],
  },
  behind: { position: 'absolute', left: 0, right: 0, backgroundColor: colors.mist },
  picture: { width: '100%', height: '100%' },
  shade: { ...StyleSheet.absoluteFill, ...verticalGradient(shade, [0, 0.4, 1]) },
  tag: {
    paddingHorizontal: space[12],
    paddingVertical: space[4],
    borderRadius: corners.card,
    backgroundColor: tagGround,
  },
  name: given(glow('rgba(0,0,0,0.35)', 12)),
});
