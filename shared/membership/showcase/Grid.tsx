import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Artwork } from '@/core/kit/Artwork';
import { useContentWidth } from '@/core/kit/page/frame';
import { partOfWidth } from '@/core/kit/scale';
import { Text } from '@/core/kit/Text';
import { corners, levels, space } from '@/core/kit/theme';
import { FixedPressable } from '@/core/kit/touchables';
import { getLayout } from '@/core/state';

/** Cards of one width from edge to edge, as many in a row as fit. */
export function Grid({ cardWidth, children }: { cardWidth: number; children: ReactNode }) {
  const inTablet = useContentWidth();
  const width = getLayout() === 'phone' ? partOfWidth(1) - 2 * space.edge : inTablet;
  const columns = Math.floor((width + space[8]) / (cardWidth + space[8]));
  const columnGap = Math.floor((width - columns * cardWidth) / Math.max(1, columns - 1));
  return <View style={[styles.grid, { columnGap }]}>{children}</View>;
}

interface PictureCardProps {
  source: string | undefined;
  title: string;
  width: number;
  height: number;
  /** How many lines the title may take. */
  lines: number;
  onPress?: () => void;
}

export function PictureCard({ source, title, width, height, lines, onPress }: PictureCardProps) {
  const content = (
    <>
      <View style={levels.picture}>
        <Artwork source={source} style={{ width, height, borderRadius: corners.small }} />
      </View>
      <Text look="note" numberOfLines={lines} style={styles.title}>
        {title}
      </Text>
    </>
  );
  if (!onPress) return <View style={[styles.card, { width }]}>{content}</View>;
  return (
    <FixedPressable
      onPress={onPress}
      style={({ pressed }) => [styles.card, { width }, pressed && styles.pressed]}
    >
      {content}
    </FixedPressable>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: space[16] },
  card: { gap: space[8] },
  pressed: { opacity: 0.7 },
  title: { textAlign: 'center' },
});
