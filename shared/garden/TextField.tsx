import { StyleSheet, TextInput, type TextInputProps } from 'react-native';
import { looks, space } from '@/core/kit/theme';
import { useTyped } from '@/core/kit/useTyped';
import { C } from './look';

interface TextFieldProps extends TextInputProps {
  label: string;
  value: string;
  onChangeText: (text: string) => void;
  /** Shortens what is typed. */
  cut?: (text: string) => string;
}

/** A field of the garden's panels. */
export const TextField = ({
  label,
  placeholder = label,
  value,
  onChangeText,
  cut = (text) => text,
  style,
  ...input
}: TextFieldProps) => (
  <TextInput
    {...input}
    {...useTyped({ value, onChangeText }, cut)}
    aria-label={label}
    placeholder={placeholder}
    placeholderTextColor={C.muted}
    underlineColorAndroid="transparent"
    allowFontScaling={false}
    style={[styles.field, style]}
  />
);

const styles = StyleSheet.create({
  field: {
    ...looks.body,
    minHeight: 46,
    paddingHorizontal: space[12],
    paddingVertical: space[8],
    borderWidth: 1,
    borderRadius: 4,
    borderColor: C.line,
    backgroundColor: C.white,
    color: C.ink,
    outlineColor: C.green,
  },
});
