import { ActivityIndicator, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { info } from '@/core/device/info';
import { capsuleFormStyles as form } from '../capsuleForm';
import { PageLoading } from '../PageLoading';
import { Pressable } from '../Pressable';
import { Text } from '../Text';
import { useSubmit } from './Form';

interface ButtonProps {
  label: string;
  /** True while what it asked for is under way; the form ignores presses meanwhile. */
  isBusy?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The sign of a busy button: dots on phones, a turning wheel on tablets. */
export const BusySign = () =>
  info.layout === 'phone' ? <PageLoading color="white" /> : <ActivityIndicator color="white" />;

interface SubmitButtonProps extends ButtonProps {
  /** Greys the label while the button is busy, instead of replacing it by the sign. */
  keepsLabel?: boolean;
}

/** The button that sends its form. */
export function SubmitButton({ label, isBusy = false, keepsLabel, style }: SubmitButtonProps) {
  const submit = useSubmit();
  return (
    <Pressable
      role="button"
      aria-label={label}
      aria-busy={isBusy}
      onPress={submit}
      style={({ pressed }) => [form.primaryButton, style, pressed && styles.pressed]}
    >
      {isBusy && !keepsLabel ? (
        <BusySign />
      ) : (
        <Text numberOfLines={1} style={[form.primaryButtonText, isBusy && styles.waiting]}>
          {label}
        </Text>
      )}
    </Pressable>
  );
}

/** A quieter way on, below the form's button. */
export function LinkButton({
  label,
  onPress,
  isBusy,
  style,
}: ButtonProps & { onPress: () => void }) {
  return (
    <Pressable
      role="button"
      aria-disabled={isBusy}
      onPress={onPress}
      hitSlop={8}
      style={({ pressed }) => [form.linkButton, style, pressed && styles.pressed]}
    >
      <Text allowFontScaling style={[form.linkButtonText, isBusy && styles.waiting]}>
        {label}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  pressed: { opacity: 0.7 },
  waiting: { color: '#b5b5b5' },
});
