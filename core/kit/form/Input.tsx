import { TextInput } from 'react-native';
import { placeholderInk } from '../capsuleForm';
import { useFormStep } from './Form';
import { kinds, type InputProps } from './kinds';

export function Input({
  name,
  kind,
  label,
  placeholder = label,
  error,
  errorId: _,
  isMultiline = false,
  ...input
}: InputProps) {
  const step = useFormStep(name);
  return (
    <TextInput
      {...input}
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
