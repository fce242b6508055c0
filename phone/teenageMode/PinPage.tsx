import { useRef, type ReactNode } from 'react';
import { Keyboard, StyleSheet, TextInput, View, type TextInputInstance } from 'react-native';
import { Button } from '@/core/kit/Button';
import { given } from '@/core/kit/given';
import { Page } from '@/core/kit/page/Page';
import { Pressable } from '@/core/kit/Pressable';
import { partOfWidth, scale } from '@/core/kit/scale';
import { Text } from '@/core/kit/Text';
import { colors, space } from '@/core/kit/theme';

const LENGTH = 4;

interface PinPageProps {
  title: string;
  pin: string;
  onChange: (pin: string) => void;
  /** Called when the fourth digit has been typed. */
  onComplete: (pin: string) => void;
  hint?: string;
  /** Shown below the digits, such as the link to reset a forgotten PIN. */
  children?: ReactNode;
}

/** Asks for a PIN of four digits, which are never shown. */
export function PinPage({ title, pin, onChange, onComplete, hint, children }: PinPageProps) {
  const input = useRef<TextInputInstance>(null);

  function take(text: string) {
    if (!/^\d*$/.test(text)) return;
    onChange(text);
    if (text.length === LENGTH && text !== pin) onComplete(text);
  }

  function openKeyboard() {
    // Android leaves the focus where it is when the keyboard is closed.
    if (!Keyboard.isVisible()) input.current?.blur();
    input.current?.focus();
  }

  return (
    <Page style={styles.page}>
      <Text look="title" role="heading" style={styles.centred}>
        {title}
      </Text>
      <View>
        <View style={styles.boxes}>
          {Array.from({ length: LENGTH }, (_, index) => (
            <View key={index} style={[styles.box, index === pin.length && styles.next]}>
              {index < pin.length && <View style={styles.dot} />}
            </View>
          ))}
        </View>
        <TextInput
          ref={input}
          autoFocus
          aria-label={title}
          value={pin}
          onChangeText={take}
          maxLength={LENGTH}
          inputMode="numeric"
          secureTextEntry
          autoComplete="off"
          caretHidden
          style={styles.input}
        />
        {/* Takes the touches, which would place the hidden caret before digits. */}
        <Pressable
          accessible={false}
          tabIndex={-1}
          onPress={openKeyboard}
          style={StyleSheet.absoluteFill}
        />
      </View>
      {hint && (
        <Text look="note" ink="faint" style={styles.centred}>
          {hint}
        </Text>
      )}
      {children}
    </Page>
  );
}

interface ForgottenProps {
  label: string;
  onPress: () => void;
}

export const Forgotten = ({ label, onPress }: ForgottenProps) => (
  <Button kind="quiet" isSmall label={label} onPress={onPress} />
);

const sizes = given({ box: scale(30), between: scale(12), height: scale(44) });

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: space[24], paddingTop: space[40] },
  centred: { maxWidth: partOfWidth(0.86), textAlign: 'center' },
  boxes: { flexDirection: 'row', gap: sizes.between },
  box: {
    width: sizes.box,
    height: sizes.height,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 2,
    borderColor: colors.line,
  },
  next: { borderColor: colors.leafInk },
  dot: { width: 12, height: 12, borderRadius: 6, backgroundColor: colors.ink },
  // Lies invisibly over the boxes and takes what is typed. Screen readers would skip it with an
  // opacity of 0.
  input: {
    ...StyleSheet.absoluteFill,
    outlineStyle: 'solid',
    outlineWidth: 0,
    opacity: 0.02,
  },
});
