import { NavigationBar } from 'expo-navigation-bar';
import { info } from '../info';

type Part = 'page' | 'film' | 'picture';

/** What is dark below the buttons now. */
const darkParts = new Set<Part>();

export const navigationBar = {
  /** Keeps Android's buttons visible: they lie on the page, or on what fills the window before it. */
  lieOn(part: Part, isDark: boolean) {
    if (info.os !== 'android') return;
    if (isDark) darkParts.add(part);
    else darkParts.delete(part);
    NavigationBar.setStyle(darkParts.size > 0 ? 'light' : 'dark');
  },
};
