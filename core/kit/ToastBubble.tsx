import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { Motion } from './Motion';
import { sized } from './sized';
import { Text } from './Text';

type ToastBubbleProps = { text: string; isLeaving?: boolean; style?: StyleProp<ViewStyle> };

/** A short message on dark ground that lets touches through. */
export function ToastBubble({ text, isLeaving = false, style }: ToastBubbleProps) {
  return (
    <Motion
      from={{ opacity: 0, y: 8 }}
      to={{ opacity: isLeaving ? 0 : 1 }}
      ms={isLeaving ? 250 : 160}
      role="status"
      aria-live="polite"
      style={[styles.bubble, style]}
    >
      <Text style={styles.text}>{text}</Text>
    </Motion>
  );
}

const styles = StyleSheet.create({
  bubble: {
    maxWidth: '84%',
    paddingVertical: sized(10),
    paddingHorizontal: sized(18),
    borderRadius: sized(12),
    backgroundColor: 'rgba(0,0,0,0.8)',
    pointerEvents: 'none',
  },
  text: { color: 'white', fontSize: sized(15), lineHeight: sized(21), textAlign: 'center' },
});
