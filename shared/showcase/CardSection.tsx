import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Artwork } from '@/core/kit/Artwork';
import { useContentWidth } from '@/core/kit/page/frame';
import { partOfWidth } from '@/core/kit/scale';
import { Section } from '@/core/kit/Section';
import { Text } from '@/core/kit/Text';
import { corners, levels, space } from '@/core/kit/theme';
import { FixedPressable } from '@/core/kit/touchables';
import { getLayout } from '@/core/state';
import { More, Nothing } from './notes';

interface CardSectionProps {
  title: string;
  /** Text to show when there are no cards. */
  none: string;
  cardWidth: number;
  children: readonly ReactNode[];
  hasMore?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A heading with a grid of cards, as many in a row as fit. */
export function CardSection({
  title,
  none,
  cardWidth,
  children,
  hasMore = false,
  style,
}: CardSectionProps) {
  const inTablet = useContentWidth();
  const width = getLayout() === 'phone' ? partOfWidth(1) - 2 * space.edge : inTablet;
  const columns = Math.floor((width + space[8]) / (cardWidth + space[8]));
  const columnGap = Math.floor((width - columns * cardWidth) / Math.max(1, columns - 1));
  return (
    <Section title={title} style={style}>
      {children.length > 0 ? (
        <View style={[styles.grid, { columnGap }]}>{children}</View>
      ) : (
        <Nothing text={none} />
      )}
      {hasMore && children.length > 0 && <More />}
    </Section>
  );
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
