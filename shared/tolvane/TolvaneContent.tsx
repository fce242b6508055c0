import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { given } from '@/core/kit/given';
import { Section } from '@/core/kit/Section';
import { PageTitle } from '@/core/kit/PageTitle';
import { Text } from '@/core/kit/Text';
import { space } from '@/core/kit/theme';
import { localized, useLanguage, useTexts } from '@/core/state/language';
import { MessageBoard } from '@/shared/messages/MessageBoard';
import type { ProductRecord } from '@/shared/products/records';
import { boardTexts, texts } from './texts';
import { Timeline, type PhotoSize } from './Timeline';
import type { TolvaneModel } from './useTolvane';
import { WishButton } from './WishButton';

interface TolvaneContentProps {
  product: ProductRecord;
  tolvane: TolvaneModel;
  cover: ReactNode;
  photoSize: PhotoSize;
}

/** Everything on the Tolvane's page below its picture. */
export function TolvaneContent({ product, tolvane, cover, photoSize }: TolvaneContentProps) {
  const language = useLanguage();
  const t = useTexts(texts);
  return (
    <View style={styles.page}>
      <View style={styles.introduction}>
        {cover}
        <PageTitle look="display" style={styles.centred}>
          {localized(product, 'product_name', language)}
        </PageTitle>
        <Text look="heading" ink="leaf" style={styles.centred}>
          {localized(product, 'slogan', language)}
        </Text>
        <Text look="reading" ink="soft" style={[styles.centred, styles.description]}>
          {localized(product, 'description', language)}
        </Text>
        <WishButton product={product} onChange={tolvane.change} />
        <Text look="caption" ink="faint" style={styles.note}>
          {t.note}
        </Text>
      </View>
      <Section title={t.progress}>
        {tolvane.progress && <Timeline entries={tolvane.progress} photoSize={photoSize} />}
      </Section>
      {tolvane.progress && <MessageBoard board={tolvane.board} texts={boardTexts} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: space[40] },
  introduction: { alignItems: 'center', gap: space[12] },
  centred: { textAlign: 'center' },
  description: { width: given('86%'), maxWidth: 560, marginBottom: space[12] },
  note: { width: given('80%'), maxWidth: 480, marginTop: space[4], textAlign: 'center' },
});
