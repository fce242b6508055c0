import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { given } from './given';
import { useReadOut } from './LiveText';
import { Motion } from './Motion';
import { Text } from './Text';
import { corners, space } from './theme';

type ToastBubbleProps = { text: string; isLeaving?: boolean; style?: StyleProp<ViewStyle> };

/** A short message on dark ground that lets touches through. */
export function ToastBubble({ text, isLeaving = false, style }: ToastBubbleProps) {
  useReadOut(text);
  return (
    <Motion
      from={{ opacity: 0, y: 8 }}
      to={{ opacity: isLeaving ? 0 : 1 }}
      ms={isLeaving ? 250 : 160}
      role="status"
      aria-live="polite"
      style={[styles.bubble, style]}
    >
      <Text look="body" ink="white" style={styles.text}>
        {text}
      </Text>
    </Motion>
  );
}

const styles = StyleSheet.create({
  bubble: {
    maxWidth: '84%',
    paddingVertical: space[12],
    paddingHorizontal: space[16],
    borderRadius: corners.card,
    backgroundColor: given('rgba(0,0,0,0.8)'),
    pointerEvents: 'none',
  },
  text: { textAlign: 'center' },
});
