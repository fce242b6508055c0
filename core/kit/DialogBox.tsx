import type { ReactNode } from 'react';
import {
  Pressable,
  StyleSheet,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { Motion } from './Motion';
import type { OverlayButton } from './overlay';
import { sized } from './sized';
import { Text } from './Text';
import { colors, corners, shadows } from './theme';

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
      style={[styles.box, !title && styles.untitled, style]}
    >
      {!!title && (
        <Text role="heading" style={[styles.title, titleStyle]}>
          {title}
        </Text>
      )}
      {!!message && <Text style={[styles.message, !title && styles.onlyText]}>{message}</Text>}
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
                { color: button.color ?? '#333' },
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
    backgroundColor: colors.paper,
    borderRadius: corners.card + 2,
    boxShadow: shadows.raised,
    overflow: 'hidden',
  },
  untitled: { paddingTop: sized(10) },
  title: {
    paddingTop: sized(22),
    paddingBottom: sized(2),
    paddingHorizontal: sized(20),
    fontSize: sized(17),
    fontWeight: 'bold',
    color: 'black',
    textAlign: 'center',
  },
  message: {
    paddingVertical: sized(6),
    paddingHorizontal: sized(22),
    fontSize: sized(13.8),
    lineHeight: sized(20),
    color: 'black',
    textAlign: 'center',
  },
  onlyText: { paddingTop: sized(16), fontSize: sized(15), lineHeight: sized(22) },
  buttons: {
    marginTop: sized(16),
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
  },
  lineBefore: { borderLeftWidth: StyleSheet.hairlineWidth, borderColor: colors.line },
  lineAbove: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: colors.line },
  pressed: { backgroundColor: colors.mist },
  buttonText: { fontSize: sized(16), textAlign: 'center' },
  bold: { fontWeight: 'bold' },
});
