import { useRef, useState, type ReactNode } from 'react';
import { Pressable, StyleSheet, TextInput, View, type TextInputInstance } from 'react-native';
import { given } from '@/core/kit/given';
import { colors, levels, space } from '@/core/kit/theme';
import { COLUMN } from './Column';
import { LONGEST_PROMPT } from './picks';

interface ComposerProps {
  value: string;
  onChangeText: (text: string) => void;
  label: string;
  placeholder?: string;
  testID: string;
  /** The button that sends. */
  children: ReactNode;
}

/** Where the listener writes. The field grows with its text, and then scrolls. */
export function Composer({
  value,
  onChangeText,
  label,
  placeholder = label,
  testID,
  children,
}: ComposerProps) {
  const field = useRef<TextInputInstance>(null);
  const [isFocused, setFocused] = useState(false);
  return (
    <View style={styles.row}>
      <Pressable
        accessible={false}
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
          placeholder={placeholder}
          placeholderTextColor={colors.inkFaint}
          multiline
          maxLength={LONGEST_PROMPT}
          underlineColorAndroid="transparent"
          style={styles.field}
        />
      </Pressable>
      {children}
    </View>
  );
}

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
});
