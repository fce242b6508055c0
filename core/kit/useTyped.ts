import { useState } from 'react';
import { info } from '@/core/device/info';
import { cutText } from '../cutText';

interface Typed {
  value: string;
  onChangeText: (text: string) => void;
}

/**
 * Cuts what is typed without breaking the word that is just being composed, of pinyin for instance:
 * the page only ever gets the cut text, and the field shows it once it is left.
 */
export function useTyped({ value, onChangeText }: Typed, cut: (text: string) => string) {
  const [typed, setTyped] = useState('');
  return {
    value: cut(typed) === value ? typed : value,
    onChangeText(text: string) {
      setTyped(text);
      onChangeText(cut(text));
    },
    onBlur: () => setTyped(value),
  };
}

/**
 * Lets a field take texts up to a length. iOS counts the letters of which a word is being composed,
 * so that the last words wouldn't fit; the field is cut afterwards there.
 */
export function useLength(
  { maxLength, ...field }: Typed & { maxLength?: number },
  isComposed = true,
) {
  const isCut = isComposed && info.os === 'ios' && maxLength !== undefined;
  const typed = useTyped(field, (text) => (isCut ? cutText(text, maxLength) : text));
  return { ...typed, maxLength: isCut ? undefined : maxLength };
}
