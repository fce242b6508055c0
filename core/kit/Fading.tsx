import { useState, type ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { takesTouches } from './immersiveFade';
import { KeyboardArea } from './KeyboardArea';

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
    <KeyboardArea
      onKeyboard={setHasKeyboard}
      style={[style, takesTouches(shown) ? styles.open : styles.shut, { opacity: shown }]}
    >
      {children}
    </KeyboardArea>
  );
}

// Browsers know `box-none` only from style sheets; set directly, it would leave the buttons shut.
const styles = StyleSheet.create({
  open: { pointerEvents: 'box-none' },
  shut: { pointerEvents: 'none' },
});
