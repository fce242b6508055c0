import { useState } from 'react';
import { afterFrame } from '@/core/afterFrame';

/**
 * Presses on a bar of tabs: the pressed one lights up with the finger, and its page, which takes
 * longer to draw, follows that frame.
 */
export function useTabPress(focusedIndex: number, open: (index: number) => void) {
  const [pressed, setPressed] = useState<number>();
  return {
    litIndex: pressed ?? focusedIndex,
    pressesOf: (index: number) => ({
      onPressIn: () => setPressed(index),
      onPressOut: () => setPressed(undefined),
      onPress() {
        setPressed(index);
        afterFrame(() => {
          open(index);
          setPressed(undefined);
        });
      },
    }),
  };
}
