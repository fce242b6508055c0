import { AccessibilityInfo, Platform, type ViewInstance } from 'react-native';

export const screenReader = {
  /** Reads out what has just appeared in a part with `aria-live`, where the system doesn't by itself. */
  read(text: string) {
    if (Platform.OS === 'ios') AccessibilityInfo.announceForAccessibility(text);
  },
  /** Goes on from a button, in browsers with the keyboard too. */
  goTo(button: ViewInstance) {
    AccessibilityInfo.sendAccessibilityEvent(button, 'focus');
  },
};
