import { useRef, useState, type ReactNode } from 'react';
import { StyleSheet, TextInput, View, type TextInputInstance } from 'react-native';
import { given } from '@/core/kit/given';
import { Icon } from '@/core/kit/Icon';
import { Pressable } from '@/core/kit/Pressable';
import { Text } from '@/core/kit/Text';
import { colors, levels, space, TOUCH } from '@/core/kit/theme';
import { COLUMN } from './Column';
import { LONGEST_PROMPT } from './picks';

interface ComposerProps {
  value: string;
  onChangeText: (text: string) => void;
  label: string;
  /** What stands in the empty field; its label when left out. */
  hint?: string;
  testID: string;
  /** The same for the field together with its button. */
  rowID?: string;
  /** The button that sends. */
  children: ReactNode;
}

/** Where the listener writes. The field grows with its text, and then scrolls. */
export function Composer({
  value,
  onChangeText,
  label,
  hint = label,
  testID,
  rowID,
  children,
}: ComposerProps) {
  const field = useRef<TextInputInstance>(null);
  const [isFocused, setFocused] = useState(false);
  return (
    <View testID={rowID} style={styles.row}>
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={() => field.current?.focus()}
        style={[styles.frame, isFocused && styles.focused]}
      >
        <TextInput
          ref={field}
          testID={testID}
          value={value}
          onChangeText={onChangeText}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
          aria-label={label}
          multiline
          allowFontScaling={false}
          maxLength={LONGEST_PROMPT}
          underlineColorAndroid="transparent"
          style={styles.field}
        />
        {/* A phone would break a long hint of the field's own into lines. */}
        {value === '' && (
          <Text aria-hidden numberOfLines={1} ink="faint" style={styles.hint}>
            {hint}
          </Text>
        )}
      </Pressable>
      {children}
    </View>
  );
}

interface SendButtonProps {
  label: string;
  /** Drawn in place of the label. */
  icon?: { path: string; filled?: boolean };
  /** Ends what was asked for, in place of asking. */
  isStop: boolean;
  isDisabled: boolean;
  onPress: () => void;
  testID: string;
}

/** Sends what stands in the field beside it, or stops what came of that. */
export const SendButton = ({ label, icon, isStop, isDisabled, ...button }: SendButtonProps) => (
  <Pressable
    {...button}
    role="button"
    aria-label={label}
    disabled={isDisabled}
    // Or Android would pale the words twice.
    needsOffscreenAlphaCompositing
    style={({ pressed }) => [
      styles.send,
      icon ? styles.round : styles.wide,
      isStop && !icon && styles.stop,
      pressed && styles.pressed,
      isDisabled && styles.resting,
    ]}
  >
    {icon ? (
      <Icon {...icon} color={colors.paper} strokeWidth={2} />
    ) : (
      <Text look="note" ink={isStop ? 'ink' : 'white'} numberOfLines={2} style={styles.label}>
        {label}
      </Text>
    )}
  </Pressable>
);

const sizes = given({ line: 20, field: 94, frame: 110, text: 14 });

/** Has browsers make the field as high as its text, as devices do by themselves. */
const growing = { fieldSizing: 'content' } as object;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: space[8],
    width: '100%',
    maxWidth: COLUMN,
    alignSelf: 'center',
    paddingHorizontal: space.edge,
    paddingVertical: space[8],
  },
  frame: {
    ...levels.card,
    flex: 1,
    justifyContent: 'center',
    minHeight: 44,
    maxHeight: sizes.frame,
    paddingVertical: 8,
    borderRadius: 22,
  },
  focused: { borderColor: colors.leaf },
  field: {
    ...growing,
    minHeight: sizes.line,
    maxHeight: sizes.field,
    fontSize: sizes.text,
    lineHeight: sizes.line,
    paddingHorizontal: 16,
    paddingVertical: 0,
    color: colors.ink,
    outlineStyle: 'solid',
    outlineWidth: 0,
    textAlignVertical: 'top',
    includeFontPadding: false,
  },
  hint: {
    position: 'absolute',
    left: 16,
    right: 16,
    fontSize: sizes.text,
    lineHeight: sizes.line,
    pointerEvents: 'none',
  },
  send: {
    minHeight: TOUCH,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.leafInk,
    borderRadius: TOUCH / 2,
    backgroundColor: colors.leafInk,
  },
  round: { width: TOUCH },
  wide: { maxWidth: given(108), paddingHorizontal: space[8] },
  stop: { borderColor: colors.line, backgroundColor: colors.paper },
  label: { fontWeight: '600', textAlign: 'center' },
  pressed: { opacity: 0.7 },
  resting: { opacity: given(0.4) },
});
