import { useState } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { Text } from '@/core/kit/Text';
import { textsFor, useLanguage, type Texts } from '@/core/state/language';
import { shorten } from './shorten';

const texts = {
  expand: ['全文', '全文', 'Expand'],
  collapse: ['收起', '收起', 'Collapse'],
} satisfies Texts;

interface ContextProps {
  style?: StyleProp<TextStyle>;
  text_chs?: string;
  text_cht?: string;
  text_eng?: string;
  /** A longer text starts shortened; a tap shows it whole. */
  maxLength?: number;
}

export function Context({ style, text_chs, text_cht, text_eng, maxLength = 154 }: ContextProps) {
  const [isOpen, setIsOpen] = useState(false);
  const language = useLanguage();
  const { expand, collapse } = textsFor(texts, language);
  const text = { CHS: text_chs, CHT: text_cht, ENG: text_eng }[language] ?? '';
  if (text.length <= maxLength) return <Text style={style}>{text}</Text>;
  return (
    <Text
      role="button"
      aria-expanded={isOpen}
      suppressHighlighting
      onPress={() => setIsOpen(!isOpen)}
      style={style}
    >
      {isOpen ? text : shorten(text, maxLength)}
      <Text style={{ color: 'rgb(94, 107, 146)' }}> {isOpen ? collapse : expand} </Text>
    </Text>
  );
}
