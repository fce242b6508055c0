/*
 * Draws a search field with a button that empties it and another that leaves it. The text belongs
 * to the caller: it comes in as a prop, and typing or clearing reports the new one through
 * onChangeText. Searching and leaving are only reported too, so the caller decides what follows.
 */
import { StyleSheet, TextInput, View } from 'react-native';
import { Icon } from '@/core/kit/Icon';
import { Pressable } from '@/core/kit/Pressable';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, corners, looks, space } from '@/core/kit/theme';
import { useLength } from '@/core/kit/useTyped';
import { useTexts } from '@/core/state/language';
import { texts } from './texts';

interface SearchFieldProps {
  text: string;
  /**
   * Also called with an empty string by the clear button; the caller has to store the text and
   * pass it back for the field to change.
   */
  onChangeText: (text: string) => void;
  /** Called by the keyboard's search key. */
  onSearch: () => void;
  /**
   * The text isn't emptied on leaving; a caller that wants that does it here.
   */
  onCancel: () => void;
  autoFocus?: boolean;
  maxLength?: number;
  /** False where the text has no button that empties it. */
  canClear?: boolean;
}

/** A field for a search, with the button that leaves it. */
export function SearchField({
  text,
  onChangeText,
  onSearch,
  onCancel,
  autoFocus,
  maxLength = 36,
  canClear = true,
}: SearchFieldProps) {
  const words = useTexts(texts);
  // Text, change handler and limit go through useLength, and its result is spread into the input,
  // which gets none of them directly.
  const typed = useLength({ value: text, onChangeText, maxLength });
  // The label repeats the placeholder, which disappears once something is typed. The small clear
  // button is 17 wide, and its hitSlop of 12 on each side makes 41 to press, before scaling.
  return (
    <View style={styles.bar}>
      <View style={styles.field}>
        <Icon name="search" size={sized(16)} color={colors.inkFaint} />
        <TextInput
          autoFocus={autoFocus}
          allowFontScaling={false}
          {...typed}
          onSubmitEditing={onSearch}
          placeholder={words.search}
          placeholderTextColor={colors.inkFaint}
          aria-label={words.search}
          autoCapitalize="none"
          autoCorrect={false}
          returnKeyType="search"
          enterKeyHint="search"
          style={styles.input}
        />
        {canClear && text !== '' && (
          <Pressable
            role="button"
            aria-label={words.clear}
            hitSlop={sized(12)}
            onPress={() => onChangeText('')}
            style={styles.clear}
          >
            <Icon name="close" size={sized(11)} color={colors.paper} strokeWidth={3} />
          </Pressable>
        )}
      </View>
      <Pressable role="button" hitSlop={sized(12)} onPress={onCancel}>
        <Text look="body">{words.cancel}</Text>
      </Pressable>
    </View>
  );
}

/**
 * In a browser, minWidth 0 lets the input shrink within its row instead of pushing the clear
 * button out, and outlineWidth 0 removes the focus ring.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: space[12] },
  field: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space[8],
    height: sized(38),
    paddingHorizontal: space[12],
    borderRadius: corners.pill,
    backgroundColor: colors.mist,
  },
  input: {
    flex: 1,
    minWidth: 0,
    padding: 0,
    fontSize: looks.body.fontSize,
    color: colors.ink,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  clear: {
    width: sized(17),
    height: sized(17),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: corners.pill,
    backgroundColor: colors.inkFaint,
  },
});
