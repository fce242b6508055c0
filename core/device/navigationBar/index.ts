import { NavigationBar } from 'expo-navigation-bar';
import { info } from '../info';

/** What is dark below the buttons now. */
const darkParts = new Set<'page' | 'film'>();

export const navigationBar = {
  /** Keeps Android's buttons visible: they lie on the page, or on a film that fills the window. */
  lieOn(part: 'page' | 'film', isDark: boolean) {
    if (info.os !== 'android') return;
    if (isDark) darkParts.add(part);
    else darkParts.delete(part);
    NavigationBar.setStyle(darkParts.size > 0 ? 'light' : 'dark');
  },
};
