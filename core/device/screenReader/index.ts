import { AccessibilityInfo, Platform } from 'react-native';

export const screenReader = {
  /** Reads out what has just appeared in a part with `aria-live`, where the system doesn't by itself. */
  read(text: string) {
    if (Platform.OS === 'ios') AccessibilityInfo.announceForAccessibility(text);
  },
};
