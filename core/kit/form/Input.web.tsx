import type { ChangeEvent } from 'react';
import {
  StyleSheet,
  unstable_createElement as createElement,
  type TextInputProps,
} from 'react-native';
import { placeholderInk } from '../capsuleForm';
import { kinds, type InputProps } from './kinds';

/**
 * An HTML input of our own: the framework's has no name, by which password managers know a field.
 */
export function Input({
  kind,
  label,
  placeholder = label,
  error,
  errorId,
  isMultiline = false,
  onChangeText,
  style,
  ...input
}: InputProps) {
  const { autoComplete, inputMode, secureTextEntry }: TextInputProps = kinds[kind];
  const type = secureTextEntry ? 'password' : inputMode === 'email' ? 'email' : 'text';
  return createElement(isMultiline ? 'textarea' : 'input', {
    ...input,
    type: isMultiline ? undefined : type,
    inputMode,
    autoComplete,
    autoCapitalize: 'none',
    autoCorrect: 'off',
    spellCheck: false,
    placeholder,
    'aria-label': label,
    'aria-invalid': error ? true : undefined,
    'aria-describedby': error && errorId,
    onChange: (event: ChangeEvent<HTMLInputElement>) => onChangeText(event.target.value),
    style: [styles.input, style],
  });
}

const styles = StyleSheet.create({
  input: {
    margin: 0,
    borderWidth: 0,
    boxSizing: 'border-box',
    resize: 'none',
    fontFamily: 'System',
    textOverflow: 'ellipsis',
    placeholderTextColor: placeholderInk,
  } as object,
});
