import { useEffect, useRef } from 'react';
import { Dimensions, StyleSheet, View, type ScrollViewInstance } from 'react-native';
import { GestureScrollView } from '@/core/kit/GestureScrollView';
import { MapList } from '@/core/kit/MapList';
import { Pressable } from '@/core/kit/Pressable';
import { scale } from '@/core/kit/scale';
import { Text } from '@/core/kit/Text';
import { colors, corners, levels, space } from '@/core/kit/theme';
import { localized, useLanguage } from '@/core/state/language';
import { OriginalPrice, Price } from '@/shared/membership/plans/Price';
import type { VipPlanRecord } from '@/shared/membership/plans/records';
import { idOf, type PlanChooserProps } from '@/shared/membership/plans/usePlans';

/** The plans as a row of cards, which scrolls when there are more than three. */
export function PlanCards({ plans, chosen, choose }: PlanChooserProps) {
  const strip = useRef<ScrollViewInstance>(null);
  const place = chosen ? plans.indexOf(chosen) : 0;
  // Scrolls the chosen card to the middle, so that its neighbours can be seen.
  useEffect(() => strip.current?.scrollTo({ x: (place - 1) * (width + space[8]) }), [place]);
  return (
    <GestureScrollView
      ref={strip}
      horizontal
      role="radiogroup"
      scrollEnabled={plans.length > 3}
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
    >
      <MapList
        data={plans}
        renderItem={({ item, index }) => (
          <PlanCard
            key={idOf(item)}
            plan={item}
            isChosen={item === chosen}
            isLast={index === plans.length - 1}
            onPress={() => choose(item)}
          />
        )}
        contentContainerStyle={styles.cards}
      />
    </GestureScrollView>
  );
}

interface PlanCardProps {
  plan: VipPlanRecord;
  isChosen: boolean;
  isLast: boolean;
  onPress: () => void;
}

function PlanCard({ plan: { purchasable_item: item }, isChosen, isLast, onPress }: PlanCardProps) {
  const language = useLanguage();
  return (
    <Pressable
      role="radio"
      aria-checked={isChosen}
      onPress={onPress}
      style={[styles.card, isChosen && styles.chosen, isLast && styles.last]}
    >
      <Text look="note" numberOfLines={1} style={isChosen && styles.chosenName}>
        {localized(item, 'short_name', language)}
      </Text>
      <Price item={item} />
      <OriginalPrice item={item} />
      {item.slogan !== '' && (
        <View style={styles.slogan}>
          <Text look="caption" ink="brass" numberOfLines={2} style={styles.centred}>
            {localized(item, 'slogan', language)}
          </Text>
        </View>
      )}
    </Pressable>
  );
}

const width = Math.max((Dimensions.get('window').width - 30) / 3 - 12, 92);

const styles = StyleSheet.create({
  strip: { flexGrow: 0, marginHorizontal: -space.edge },
  cards: { flexDirection: 'row', gap: space[8], paddingHorizontal: space.edge },
  card: {
    ...levels.card,
    width,
    minHeight: scale(116),
    alignItems: 'center',
    gap: space[4],
    paddingTop: space[16],
    paddingHorizontal: space[4],
    overflow: 'hidden',
  },
  chosen: { borderWidth: scale(1.5), borderColor: colors.brass, backgroundColor: colors.brassMist },
  chosenName: { fontWeight: '600' },
  last: { marginRight: scale(48) },
  slogan: {
    alignSelf: 'stretch',
    marginTop: 'auto',
    marginHorizontal: -space[4],
    paddingVertical: space[4],
    borderTopLeftRadius: corners.small,
    borderTopRightRadius: corners.small,
    backgroundColor: colors.brassMist,
  },
  centred: { textAlign: 'center' },
});
