import { useId, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { capsuleFormStyles as form } from '../capsuleForm';
import { sized } from '../sized';
import { LiveText } from '../LiveText';
import { colors } from '../theme';
import { Input } from './Input';
import type { InputProps } from './kinds';

/**
 * Labels longer than this are written in smaller letters, so that narrow fields show them whole.
 */
const LONGEST_LABEL = 29;

interface FieldProps extends Omit<InputProps, 'errorId' | 'onFocus' | 'onBlur' | 'style'> {
  /** Something to press at the field's right end. */
  action?: ReactNode;
}

/** A text field with its label and fault, as one entry of a form. */
export function Field({ action, ...input }: FieldProps) {
  const { kind, label, value, error, isMultiline } = input;
  const errorId = useId();
  const [isFocused, setFocused] = useState(false);
  const isLong = label.length > LONGEST_LABEL;
  const card = isMultiline ? form.multiLineCard : action ? form.passwordCard : form.inputCard;
  const plain = isMultiline ? form.inputFieldMulti : form.inputFieldPlain;
  const withAction = kind === 'code' ? form.inputFieldCode : form.inputField;
  return (
    <View style={styles.field}>
      <View style={[card, isFocused && styles.focused, !!error && styles.wrong]}>
        <Input
          {...input}
          errorId={errorId}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
          style={[action ? withAction : plain, isLong && value === '' && styles.longLabel]}
        />
        {action}
      </View>
      {!!error && (
        <LiveText id={errorId} role="alert" style={styles.error}>
          {error}
        </LiveText>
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
