import type { StyleProp, TextStyle } from 'react-native';
import { getLayout } from '@/core/state';
import { useLanguage } from '@/core/state/language';
import { Clauses } from './Clauses';
import { policyTitle, privacyPolicy } from './privacyPolicy';
import { userAgreement } from './userAgreement';

interface LegalTextProps {
  document: 'agreement' | 'privacy';
  /** Set where nothing above the text shows its title. */
  hasTitle?: boolean;
  style?: StyleProp<TextStyle>;
}

/** One of the legal documents as a single text, in the app's language. */
export default function LegalText({ document, hasTitle = false, style }: LegalTextProps) {
  const language = useLanguage();
  const title = hasTitle ? `# ${policyTitle(language)}\n\n` : '';
  const text =
    document === 'agreement'
      ? userAgreement[language]
      : title + privacyPolicy(language, getLayout());
  return <Clauses text={text} style={style} />;
}
