import { StyleSheet } from 'react-native';
import { formatShortPrice } from '@/core/kit/formatters';
import { Text } from '@/core/kit/Text';
import { looks, type Look } from '@/core/kit/theme';
import { getLayout } from '@/core/state';
import { useLanguage, useTexts } from '@/core/state/language';
import type { VipPlanRecord } from './records';
import { planTexts } from './texts';

type Item = VipPlanRecord['purchasable_item'];

/** A plan's price: 15 元, or ¥15. */
export function Price({ item, look = 'title' }: { item: Item; look?: Look }) {
  const { currency } = useTexts(planTexts);
  const isEnglish = useLanguage() === 'ENG';
  const amount = formatShortPrice(item.price, true);
  const sign = (
    // An iPhone gives a whole line the height of its first word, and cuts larger ones.
    <Text look="note" ink="brass" style={{ lineHeight: looks[look].lineHeight }}>
      {isEnglish ? currency : ` ${currency}`}
    </Text>
  );
  return (
    <Text look={look} ink="brass" numberOfLines={1}>
      {isEnglish ? sign : amount}
      {isEnglish ? amount : sign}
    </Text>
  );
}

/** The price before a discount; nothing when there is none. */
export function OriginalPrice({ item }: { item: Item }) {
  const { currency, originalPrice } = useTexts(planTexts);
  const isEnglish = useLanguage() === 'ENG';
  if (item.original_price === undefined || item.original_price <= item.price) return null;
  const amount = formatShortPrice(item.original_price, true);
  const gap = isEnglish || getLayout() === 'phone' ? ' ' : '';
  return (
    <Text look="caption" ink="faint" numberOfLines={1} style={styles.struck}>
      {originalPrice}
      {gap}
      {isEnglish ? currency + amount : amount + currency}
    </Text>
  );
}

const styles = StyleSheet.create({ struck: { textDecorationLine: 'line-through' } });
