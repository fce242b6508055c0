import type { ViewInstance } from 'react-native';

export const screenReader = {
  /** Browsers read parts with `aria-live` by themselves. */
  read(_text: string) {},
  goTo(button: ViewInstance) {
    (button as unknown as HTMLElement).focus({ preventScroll: true });
  },
};
