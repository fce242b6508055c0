import { StyleSheet, View } from 'react-native';
import { given } from '@/core/kit/given';
import { Page } from '@/core/kit/page/Page';
import { useContentBottomPad } from '@/core/kit/safeArea';
import { sized } from '@/core/kit/sized';
import { space } from '@/core/kit/theme';
import { getLayout } from '@/core/state';
import { useLanguage } from '@/core/state/language';
import type { Language } from '@/core/state/records';
import { Clauses } from './Clauses';

interface AgreementPageProps {
  texts: Record<Language, string>;
  /** The least blank space below the text. */
  end?: number;
}

/** A page with an agreement. It scrolls back to the top when the language changes. */
export function AgreementPage({ texts, end = 100 }: AgreementPageProps) {
  const language = useLanguage();
  const paddingBottom = Math.max(useContentBottomPad(), end);
  return (
    <Page key={language} width="all" style={[styles.page, { paddingBottom }]}>
      <View style={styles.column}>
        <Clauses text={texts[language]} style={styles.words} />
      </View>
    </Page>
  );
}

const isPhone = getLayout() === 'phone';

const styles = StyleSheet.create({
  page: { paddingHorizontal: given('7%') },
  // The page itself leaves a part of the room above the text.
  column: { marginTop: sized(given(25)) - space[isPhone ? 16 : 24] },
  words: given({ fontSize: sized(15.5), lineHeight: sized(24.5), color: 'black' }),
});
