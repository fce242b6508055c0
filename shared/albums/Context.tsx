import { useState } from 'react';
import { Text } from '@/core/kit/Text';
import type { Look } from '@/core/kit/theme';
import { textsFor, useLanguage, type Texts } from '@/core/state/language';
import { shorten } from './shorten';

const texts = {
  expand: ['全文', '全文', 'Expand'],
  collapse: ['收起', '收起', 'Collapse'],
} satisfies Texts;

interface ContextProps {
  text_chs?: string;
  text_cht?: string;
  text_eng?: string;
  /** Length from which the text starts shortened; a tap shows all of it. */
  maxLength?: number;
  look?: Look;
  /** The word that unfolds the text, in place of the usual one. */
  expandText?: string;
}

export function Context({
  text_chs,
  text_cht,
  text_eng,
  maxLength = 154,
  look = 'reading',
  expandText,
}: ContextProps) {
  const [isOpen, setIsOpen] = useState(false);
  const language = useLanguage();
  const { expand, collapse } = textsFor(texts, language);
  const text = { CHS: text_chs, CHT: text_cht, ENG: text_eng }[language] ?? '';
  if (text.length <= maxLength) {
    return (
      <Text look={look} ink="soft">
        {text}
      </Text>
    );
  }
  return (
    <Text
      role="button"
      aria-expanded={isOpen}
      suppressHighlighting
      onPress={() => setIsOpen(!isOpen)}
      look={look}
      ink="soft"
    >
      {isOpen ? text : shorten(text, maxLength)}
      <Text ink="leaf"> {isOpen ? collapse : (expandText ?? expand)} </Text>
    </Text>
  );
}
