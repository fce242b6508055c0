import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { given } from './given';
import { Motion } from './Motion';
import type { OverlayButton } from './overlay';
import { Pressable } from './Pressable';
import { readableInk } from './readableInk';
import { ScrollView } from './ScrollView';
import { sized } from './sized';
import { Text } from './Text';
import { colors, corners, levels, space } from './theme';

type DialogBoxProps = {
  title?: string;
  message?: string;
  children?: ReactNode;
  buttons: readonly OverlayButton[];
  onPress: (index: number) => void;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  buttonTextStyle?: StyleProp<TextStyle>;
};

/** The small white window of alerts and dialogs: title, words or a view, and a row of buttons. */
export function DialogBox({
  title,
  message,
  children,
  buttons,
  onPress,
  style,
  titleStyle,
  buttonTextStyle,
}: DialogBoxProps) {
  const isStacked = buttons.length > 2;
  return (
    <Motion
      from={{ opacity: 0, scale: 0.94 }}
      to={{}}
      ms={180}
      style={[styles.box, !title && styles.untitled, !!message && styles.inWindow, style]}
    >
      {!!title && (
        <Text look="heading" role="heading" style={[styles.title, titleStyle]}>
          {title}
        </Text>
      )}
      {!!message && (
        <ScrollView
          alwaysBounceVertical={false}
          style={styles.words}
          contentContainerStyle={styles.wordsEnd}
        >
          <Text look={title ? 'note' : 'body'} style={title ? styles.message : styles.onlyText}>
            {message}
          </Text>
        </ScrollView>
      )}
      {children}
      <View style={[styles.buttons, isStacked && styles.stacked]}>
        {buttons.map((button, index) => (
          <Pressable
            key={index}
            role="button"
            onPress={() => onPress(index)}
            style={({ pressed }) => [
              styles.button,
              index > 0 && (isStacked ? styles.lineAbove : styles.lineBefore),
              pressed && styles.pressed,
            ]}
          >
            <Text
              style={[
                styles.buttonText,
                { color: readableInk(button.color ?? colors.ink) },
                button.bold && styles.bold,
                buttonTextStyle,
              ]}
            >
              {button.text}
            </Text>
          </Pressable>
        ))}
      </View>
    </Motion>
  );
}

const styles = StyleSheet.create({
  box: {
    width: sized(290),
    maxWidth: '90%',
    ...levels.floating,
    borderRadius: corners.card,
    overflow: 'hidden',
  },
  untitled: { paddingTop: space[8] },
  // Long words scroll, up to the line above the buttons, which stay within reach.
  inWindow: { maxHeight: '85%' },
  words: { flexGrow: 0, marginBottom: -space[16] },
  wordsEnd: { paddingBottom: space[16] },
  title: {
    paddingTop: sized(22),
    paddingBottom: sized(2),
    paddingHorizontal: space[24],
    textAlign: 'center',
    ...given({ fontSize: sized(17), fontWeight: 'bold' }),
  },
  message: {
    paddingVertical: space[4],
    paddingHorizontal: space[24],
    textAlign: 'center',
    ...given({ fontSize: sized(13.8) }),
  },
  onlyText: { paddingTop: space[16], paddingHorizontal: space[24], textAlign: 'center' },
  buttons: {
    marginTop: space[16],
    flexDirection: 'row',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  stacked: { flexDirection: 'column' },
  button: {
    flexGrow: 1,
    flexBasis: 0,
    minHeight: sized(48),
    paddingVertical: sized(10),
    paddingHorizontal: sized(8),
    alignItems: 'center',
    justifyContent: 'center',
    // Keeps the keyboard's frame clear of the window's round corners.
    outlineOffset: -6,
  },
  lineBefore: { borderLeftWidth: StyleSheet.hairlineWidth, borderColor: colors.line },
  lineAbove: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: colors.line },
  pressed: { backgroundColor: colors.mist },
  buttonText: { textAlign: 'center', ...given({ fontSize: sized(16) }) },
  bold: { fontWeight: 'bold' },
});
