import { Page } from '@/core/kit/page/Page';
import { useLanguage } from '@/core/state/language';
import type { Language } from '@/core/state/records';
import { Clauses } from './Clauses';

/** A page with an agreement. It scrolls back to the top when the language changes. */
export function AgreementPage({ texts }: { texts: Record<Language, string> }) {
  const language = useLanguage();
  return (
    <Page key={language}>
      <Clauses text={texts[language]} />
    </Page>
  );
}
