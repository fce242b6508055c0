import { StyleSheet, View } from 'react-native';
import { Pressable } from '@/core/kit/Pressable';
import { PlainText } from '@/core/kit/Text';
import { colors, corners, levels, space } from '@/core/kit/theme';
import { localized, useLanguage } from '@/core/state/language';
import { OriginalPrice, Price } from '@/shared/membership/plans/Price';
import { idOf, type PlanChooserProps } from '@/shared/membership/plans/usePlans';

/** The plans side by side, with the price of the chosen one below. */
export function PlanSegments({ plans, chosen, choose }: PlanChooserProps) {
  const language = useLanguage();
  const item = chosen?.purchasable_item;
  const slogan = localized(item, 'slogan', language);
  return (
    <View style={styles.chooser}>
      <View role="radiogroup" style={styles.segments}>
        {plans.map((plan) => {
          const isChosen = plan === chosen;
          return (
            <Pressable
              key={idOf(plan)}
              role="radio"
              aria-checked={isChosen}
              onPress={() => choose(plan)}
              style={[styles.segment, isChosen && styles.chosen]}
            >
              <PlainText
                look="body"
                ink={isChosen ? 'brass' : 'soft'}
                numberOfLines={1}
                style={isChosen && styles.chosenName}
              >
                {localized(plan.purchasable_item, 'short_name', language)}
              </PlainText>
            </Pressable>
          );
        })}
      </View>
      {item && (
        <View style={styles.summary}>
          <View style={styles.prices}>
            <Price item={item} look="display" />
            <OriginalPrice item={item} />
          </View>
          {slogan !== '' && (
            <PlainText look="note" ink="brass">
              {slogan}
            </PlainText>
          )}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  chooser: { gap: space[24] },
  segments: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 8 },
  segment: {
    ...levels.card,
    flex: 1,
    minWidth: 86,
    maxWidth: 150,
    height: 42,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: space[8],
    borderRadius: corners.pill,
  },
  chosen: { borderWidth: 1.5, borderColor: colors.brass, backgroundColor: colors.brassMist },
  chosenName: { fontWeight: '600' },
  summary: { alignItems: 'center', gap: space[4] },
  prices: { flexDirection: 'row', alignItems: 'baseline', gap: space[12] },
});
