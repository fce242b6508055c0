import { TextInput } from 'react-native';
import { CAPSULE_PLACEHOLDER } from '../capsuleForm';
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
      placeholderTextColor={CAPSULE_PLACEHOLDER}
      autoCapitalize="none"
      autoCorrect={false}
      allowFontScaling={false}
    />
  );
}
