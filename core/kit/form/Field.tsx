import { useId, useState, type ReactNode } from 'react';
import { StyleSheet, TextInput, View, type TextInputProps } from 'react-native';
import { CAPSULE_PLACEHOLDER, capsuleFormStyles as form } from '../capsuleForm';
import { sized } from '../sized';
import { Text } from '../Text';
import { colors } from '../theme';
import { useFormInput } from './Form';

/** What a field asks for, in the words of keyboards, autofill and password managers. */
const kinds = {
  account: { autoComplete: 'username', textContentType: 'username' },
  nickname: { autoComplete: 'nickname', textContentType: 'nickname' },
  email: { autoComplete: 'email', textContentType: 'emailAddress', inputMode: 'email' },
  /** The address that an account is known by. */
  accountEmail: { autoComplete: 'username', textContentType: 'username', inputMode: 'email' },
  code: { autoComplete: 'one-time-code', textContentType: 'oneTimeCode', inputMode: 'numeric' },
  password: { autoComplete: 'current-password', textContentType: 'password' },
  newPassword: { autoComplete: 'new-password', textContentType: 'newPassword' },
} satisfies Record<string, TextInputProps>;

/** Longer labels stand in smaller letters, so that narrow fields show them whole. */
const LONGEST_LABEL = 30;

interface FieldProps {
  name: string;
  kind: keyof typeof kinds;
  /** Stands in the empty field, and names it for screen readers. */
  label: string;
  value: string;
  onChangeText: (text: string) => void;
  maxLength?: number;
  /** What is wrong with the entry; shows below it. */
  error?: string;
  /** Something to press at the field's right end. */
  action?: ReactNode;
}

/** One line of a form. */
export function Field({ name, kind, label, error, action, ...entry }: FieldProps) {
  const errorId = useId();
  const [isFocused, setFocused] = useState(false);
  const inForm = useFormInput(name, error ? { id: errorId, text: error } : undefined);
  const isLong = label.length > LONGEST_LABEL;
  const inputWithAction = kind === 'code' ? form.inputFieldCode : form.inputField;
  return (
    <View style={styles.field}>
      <View
        style={[
          action ? form.passwordCard : form.inputCard,
          isFocused && styles.focused,
          !!error && styles.wrong,
        ]}
      >
        <TextInput
          {...entry}
          {...kinds[kind]}
          {...inForm}
          aria-label={label}
          placeholder={label}
          placeholderTextColor={CAPSULE_PLACEHOLDER}
          secureTextEntry={kind === 'password' || kind === 'newPassword'}
          autoCapitalize="none"
          autoCorrect={false}
          allowFontScaling={false}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
          style={[
            action ? inputWithAction : form.inputFieldPlain,
            isLong && entry.value === '' && styles.longLabel,
          ]}
        />
        {action}
      </View>
      {!!error && (
        <Text id={errorId} role="alert" style={styles.error}>
          {error}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { alignSelf: 'stretch' },
  longLabel: { fontSize: sized(13) },
  focused: { borderColor: 'rgba(48, 42, 34, 0.45)' },
  wrong: { borderColor: colors.seal },
  error: {
    marginTop: -sized(5),
    marginBottom: sized(10),
    marginHorizontal: sized(16),
    fontSize: sized(12.5),
    lineHeight: sized(17),
    color: colors.seal,
  },
});
