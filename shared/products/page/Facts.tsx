import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/core/kit/Icon';
import { sized } from '@/core/kit/sized';
import { PageTitle } from '@/core/kit/PageTitle';
import { Text } from '@/core/kit/Text';
import { colors, space } from '@/core/kit/theme';
import { FixedPressable } from '@/core/kit/touchables';
import { localized, useLanguage, useTexts, type TranslatedField } from '@/core/state/language';
import type { ProductRecord, PurchasableItemRecord } from '../records';
import { shownPrice, stockText } from '../rules';
import { pageTexts } from '../texts';

interface FactsProps {
  product: ProductRecord;
  item: PurchasableItemRecord | undefined;
  onChoose: () => void;
  /** Opens the maker's page; left out when there is none. */
  onMaker?: () => void;
}

/** Price, name, styles and origin of the product. */
export function Facts({ product, item, onChoose, onMaker }: FactsProps) {
  const language = useLanguage();
  const t = useTexts(pageTexts);
  const text = (field: TranslatedField<ProductRecord>) => localized(product, field, language);
  const { price, memberPrice } = shownPrice(product, item, language);
  return (
    <View>
      <View style={styles.prices}>
        <Text look="title" style={styles.price}>
          {price}
          {memberPrice !== '' && (
            <Text look="note" ink="brass">
              {memberPrice}
            </Text>
          )}
        </Text>
        <Text look="note" ink="faint">
          {stockText(product, item, language)}
        </Text>
      </View>
      <PageTitle look="title" style={styles.name}>
        {text('product_name')}
      </PageTitle>
      <Fact label={t.description}>
        <Text look="reading" ink="soft">
          {text('description')}
        </Text>
      </Fact>
      <Fact label={t.style} onPress={onChoose}>
        <View style={styles.choice}>
          <Text look="body" ink={item ? 'ink' : 'faint'} style={item && styles.chosen}>
            {item ? localized(item, 'short_name', language) : t.noStyle}
          </Text>
          <Icon name="forward" size={sized(18)} color={colors.inkFaint} />
        </View>
      </Fact>
      <Fact label={t.maker} onPress={onMaker}>
        <Text look="body" ink={onMaker ? 'leaf' : 'ink'}>
          {text('created_by')}
        </Text>
      </Fact>
      <Fact label={t.shipping}>
        <Text look="body">{t.freeShipping}</Text>
        <Text look="note" ink="faint">
          {text('shipping_instruction')}
        </Text>
      </Fact>
    </View>
  );
}

interface FactProps {
  label: string;
  onPress?: () => void;
  children: ReactNode;
}

function Fact({ label, onPress, children }: FactProps) {
  const isEnglish = useLanguage() === 'ENG';
  const content = (
    <>
      <Text look="body" ink="faint" style={isEnglish ? styles.longLabel : styles.label}>
        {label}
      </Text>
      <View style={styles.content}>{children}</View>
    </>
  );
  if (!onPress) return <View style={styles.fact}>{content}</View>;
  return (
    <FixedPressable
      onPress={onPress}
      style={({ pressed }) => [styles.fact, pressed && styles.pressed]}
    >
      {content}
    </FixedPressable>
  );
}

const styles = StyleSheet.create({
  prices: { flexDirection: 'row', alignItems: 'baseline', gap: space[12] },
  price: { flex: 1 },
  name: { marginTop: space[4], marginBottom: space[16] },
  fact: {
    flexDirection: 'row',
    gap: space[16],
    paddingVertical: space[16],
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  pressed: { opacity: 0.6 },
  label: { width: sized(36) },
  longLabel: { width: sized(76) },
  content: { flex: 1, gap: space[4] },
  choice: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  chosen: { fontWeight: '600' },
});
