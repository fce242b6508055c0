import { Page } from '@/core/kit/page/Page';
import { useLanguage } from '@/core/state/language';
import type { Language } from '@/core/state/records';
import { Clauses } from './Clauses';

/** An agreement that is written out in each language. Another language starts at its top again. */
export function AgreementPage({ texts }: { texts: Record<Language, string> }) {
  const language = useLanguage();
  return (
    <Page key={language}>
      <Clauses text={texts[language]} />
    </Page>
  );
}
