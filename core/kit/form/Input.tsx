import { TextInput } from 'react-native';
import { placeholderInk } from '../capsuleForm';
import { useLength } from '../useTyped';
import { useFormStep } from './Form';
import { kinds, type InputProps } from './kinds';

/** Kinds that consist of letters and digits, which nobody composes. */
const plain = new Set<InputProps['kind']>(['account', 'code', 'number', 'phone']);

export function Input({
  name,
  kind,
  label,
  placeholder = label,
  error,
  errorId: _,
  isMultiline = false,
  value,
  onChangeText,
  maxLength,
  onBlur,
  ...input
}: InputProps) {
  const step = useFormStep(name);
  const typed = useLength({ value, onChangeText, maxLength }, !plain.has(kind));
  return (
    <TextInput
      {...input}
      {...typed}
      onBlur={() => {
        typed.onBlur();
        onBlur();
      }}
      {...kinds[kind]}
      {...(isMultiline ? { ref: step.ref, multiline: true } : step)}
      aria-label={label}
      accessibilityHint={error}
      placeholder={placeholder}
      placeholderTextColor={placeholderInk}
      autoCapitalize="none"
      autoCorrect={false}
      allowFontScaling={false}
    />
  );
}
