import { StyleSheet, TextInput, type TextInputProps } from 'react-native';
import { colors, corners, looks, space } from '@/core/kit/theme';
import type { MessageBoardModel } from './useMessageBoard';

interface MessageInputProps extends Pick<TextInputProps, 'onFocus' | 'onBlur' | 'style'> {
  board: MessageBoardModel;
  placeholder: string;
  onSend: () => void;
}

/** A line for a message, sent by the keyboard's return key. */
export function MessageInput({ board, placeholder, onSend, style, ...events }: MessageInputProps) {
  return (
    <TextInput
      {...events}
      value={board.text}
      onChangeText={board.setText}
      onSubmitEditing={onSend}
      placeholder={placeholder}
      placeholderTextColor={colors.inkFaint}
      aria-label={placeholder}
      returnKeyType="send"
      autoCorrect={false}
      allowFontScaling={false}
      submitBehavior="submit"
      style={[styles.input, style]}
    />
  );
}

const styles = StyleSheet.create({
  input: {
    ...looks.body,
    lineHeight: undefined,
    paddingHorizontal: space[16],
    borderRadius: corners.pill,
    color: colors.ink,
    outlineWidth: 0,
  },
});
