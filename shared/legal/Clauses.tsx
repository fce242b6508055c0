import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import { PlainText, Text } from '@/core/kit/Text';
import { getLayout } from '@/core/state';

/**
 * The words of a legal document. A line that starts with "# " is bold. Each such line begins a text of
 * its own, with the blank line above it: an iPhone draws nothing of a text that is very high.
 */
export function Clauses({ text, style }: { text: string; style?: StyleProp<TextStyle> }) {
  const Body = getLayout() === 'phone' ? Text : PlainText;
  return text.split(/\n(?=\n# )/).map((section, place) => (
    <Body key={place} look="reading" style={style}>
      {section.split(/^(# .*)$/m).map((part, index) =>
        part.startsWith('# ') ? (
          <Body key={index} style={styles.bold}>
            {part.slice(2)}
          </Body>
        ) : (
          part
        ),
      )}
    </Body>
  ));
}

const styles = StyleSheet.create({ bold: { fontWeight: 'bold' } });
