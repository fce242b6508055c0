import { StyleSheet } from 'react-native';
import { capsuleFormStyles as form } from '@/core/kit/capsuleForm';
import { Field } from '@/core/kit/form/Field';
import { Pressable } from '@/core/kit/Pressable';
import { Text } from '@/core/kit/Text';
import { useTexts, type Texts } from '@/core/state/language';

const texts = { second: ['秒', '秒', 's'] } satisfies Texts;

interface CodeFieldProps {
  label: string;
  value: string;
  onChangeText: (text: string) => void;
  error?: string;
  /** The button that has a code mailed. */
  buttonLabel: string;
  onAsk: () => void;
  /** True while the server's answer is awaited. */
  isBusy: boolean;
  /** Seconds until another code can be asked for, shown in the button's place. */
  secondsLeft: number | undefined;
  /** Text behind the seconds. */
  unit?: string;
}

/** Takes a mailed code, and has it mailed. */
export function CodeField({
  buttonLabel,
  onAsk,
  isBusy,
  secondsLeft,
  unit,
  ...field
}: CodeFieldProps) {
  const { second } = useTexts(texts);
  const action =
    secondsLeft === undefined ? (
      <Pressable
        role="button"
        aria-busy={isBusy}
        onPress={onAsk}
        hitSlop={8}
        style={({ pressed }) => [form.getCodeButton, (pressed || isBusy) && styles.pressed]}
      >
        <Text style={form.getCodeLabel}>{buttonLabel}</Text>
      </Pressable>
    ) : (
      <Text role="timer" style={form.sentCodeCount}>{`${secondsLeft}${unit ?? second}`}</Text>
    );
  return <Field {...field} name="verification_code" kind="code" maxLength={6} action={action} />;
}

const styles = StyleSheet.create({ pressed: { opacity: 0.5 } });
