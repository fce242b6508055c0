import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { given } from '@/core/kit/given';
import { Icon } from '@/core/kit/Icon';
import { GestureScrollMapList } from '@/core/kit/MapList';
import { Motion } from '@/core/kit/Motion';
import { useFrame } from '@/core/kit/page/frame';
import { Pressable } from '@/core/kit/Pressable';
import { PlainText } from '@/core/kit/Text';
import { colors } from '@/core/kit/theme';
import { useTexts } from '@/core/state/language';
import type { RecommendContentRecord } from '@/shared/home/recommended';
import { ENTER_MS, LEAVE_MS, useRefreshBatch } from '@/shared/home/useRecommends';
import { texts } from './texts';
import { units, wordUnits } from './unit';

interface SectionProps {
  title: string;
  items: RecommendContentRecord[];
  loadBatch: () => Promise<RecommendContentRecord[] | undefined>;
  /** Space between two cards, in units. */
  gap: number;
  /** Width of the cover that shows that the row goes on, in units. */
  edge: number;
  isEdgeSoft?: boolean;
  renderCard: (item: RecommendContentRecord) => ReactElement;
}

/** A row of recommendations, with a button that replaces them by others. */
export function Section({
  title,
  items,
  loadBatch,
  gap,
  edge,
  isEdgeSoft,
  renderCard,
}: SectionProps) {
  const { displayItems, runRefresh, listKey, isLeaving } = useRefreshBatch(items, loadBatch);
  const { ground } = useFrame();
  return (
    <View style={styles.section}>
      <SectionHeader title={title} onRefresh={runRefresh} />
      <Motion
        key={listKey}
        from={listKey > 0 ? above : undefined}
        to={isLeaving ? below : {}}
        ms={isLeaving ? LEAVE_MS : ENTER_MS}
      >
        <GestureScrollMapList
          horizontal
          showsHorizontalScrollIndicator={false}
          showsMoreContextLeftCover
          showsMoreContextRightCover
          moreContextEdgeColor={ground}
          moreContextEdgeSoft={isEdgeSoft}
          moreContextRightCoverStyle={{ width: units(edge) }}
          contentContainerStyle={[styles.row, { gap: units(gap) }]}
          data={displayItems}
          renderItem={({ item, index }) => <View key={index}>{renderCard(item)}</View>}
        />
      </Motion>
    </View>
  );
}

function SectionHeader({ title, onRefresh }: { title: string; onRefresh: () => void }) {
  const { anotherBatch } = useTexts(texts);
  return (
    <View style={styles.header}>
      <PlainText role="heading" numberOfLines={1} style={styles.title}>
        {title}
      </PlainText>
      <Pressable
        role="button"
        aria-label={`${anotherBatch} ${title}`}
        hitSlop={{ top: 8, bottom: 8, left: 10, right: 10 }}
        onPress={onRefresh}
        style={({ pressed }) => [styles.pill, pressed && styles.pressed]}
      >
        <Icon name="refresh" size={units(14)} color={colors.inkFaint} />
        <PlainText style={styles.pillText}>{anotherBatch}</PlainText>
      </Pressable>
    </View>
  );
}

const above = { opacity: 0, y: -14 };
const below = { opacity: 0, y: 10 };

const styles = StyleSheet.create({
  section: { marginBottom: units(38) },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: wordUnits(32),
    marginBottom: units(14),
  },
  title: { ...given({ fontSize: wordUnits(17.5) }), fontWeight: '600', color: colors.ink },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: units(6),
    height: wordUnits(30),
    paddingHorizontal: units(12),
    borderRadius: wordUnits(15),
    backgroundColor: colors.mist,
  },
  pressed: { opacity: 0.6 },
  pillText: { ...given({ fontSize: wordUnits(13) }), color: colors.inkSoft },
  row: { flexDirection: 'row' },
});
