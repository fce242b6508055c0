import type { StyleProp, TextStyle } from 'react-native';
import { getLayout } from '@/core/state';
import { useLanguage } from '@/core/state/language';
import { Clauses } from './Clauses';
import { privacyPolicy } from './policy';
import { userAgreement } from './agreement';

interface LegalTextProps {
  document: 'agreement' | 'privacy';
  style?: StyleProp<TextStyle>;
}

/** One of the legal documents without its title, in the app's language. */
export default function LegalText({ document, style }: LegalTextProps) {
  const language = useLanguage();
  const text =
    document === 'agreement' ? userAgreement[language] : privacyPolicy(language, getLayout());
  return <Clauses text={text} style={style} />;
}
