import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import { PlainText, Text } from '@/core/kit/Text';
import { getLayout } from '@/core/state';
import { useLanguage } from '@/core/state/language';
import { policyTitle, privacyPolicy } from './privacyPolicy';
import { userAgreement } from './userAgreement';

interface LegalTextProps {
  document: 'agreement' | 'privacy';
  /** Where nothing else above the policy names it. */
  hasTitle?: boolean;
  style?: StyleProp<TextStyle>;
}

/** One of the legal documents as a single text, in the app's language. */
export default function LegalText({ document, hasTitle = false, style }: LegalTextProps) {
  const language = useLanguage();
  const layout = getLayout();
  const Body = layout === 'phone' ? Text : PlainText;
  const title = hasTitle ? `# ${policyTitle(language)}\n\n` : '';
  const text =
    document === 'agreement' ? userAgreement[language] : title + privacyPolicy(language, layout);

  return (
    <Body look="reading" style={style}>
      {text.split(/^(# .*)$/m).map((part, index) =>
        part.startsWith('# ') ? (
          <Body key={index} style={styles.bold}>
            {part.slice(2)}
          </Body>
        ) : (
          part
        ),
      )}
    </Body>
  );
}

const styles = StyleSheet.create({ bold: { fontWeight: 'bold' } });
