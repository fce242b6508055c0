import { TextInput } from 'react-native';
import { placeholderInk } from '../capsuleForm';
import { useFormStep } from './Form';
import { kinds, type InputProps } from './kinds';

export function Input({ name, kind, label, error, errorId: _, ...input }: InputProps) {
  return (
    <TextInput
      {...input}
      {...kinds[kind]}
      {...useFormStep(name)}
      aria-label={label}
      accessibilityHint={error}
      placeholder={label}
      placeholderTextColor={placeholderInk}
      autoCapitalize="none"
      autoCorrect={false}
      allowFontScaling={false}
    />
  );
}
