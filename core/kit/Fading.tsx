import { useState, type ReactNode } from 'react';
import { StyleSheet, View, type FocusEvent, type StyleProp, type ViewStyle } from 'react-native';

import { takesTouches } from './immersiveFade';

interface FadingProps {
  opacity: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Holds buttons that fade as the page scrolls. They show again while a keyboard is on them. */
export function Fading({ opacity, style, children }: FadingProps) {
  const [hasKeyboard, setHasKeyboard] = useState(false);
  const shown = hasKeyboard ? 1 : opacity;
  return (
    <View
      onFocus={(event) => setHasKeyboard(showsFocus(event))}
      onBlur={() => setHasKeyboard(false)}
      style={[style, takesTouches(shown) ? styles.open : styles.shut, { opacity: shown }]}
    >
      {children}
    </View>
  );
}

/** Browsers give the focus to what is clicked too, but frame it only for keyboards. */
const showsFocus = ({ target }: FocusEvent) =>
  (target as Partial<HTMLElement> | null)?.matches?.(':focus-visible') ?? false;

// Browsers know `box-none` only from style sheets; set directly, it would leave the buttons shut.
const styles = StyleSheet.create({
  open: { pointerEvents: 'box-none' },
  shut: { pointerEvents: 'none' },
});
