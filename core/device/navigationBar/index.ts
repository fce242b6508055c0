import { NavigationBar } from 'expo-navigation-bar';

export const navigationBar = {
  /** The window reaches under Android's bar; dark buttons make it part of our light pages. */
  makeTransparent: () => NavigationBar.setStyle('dark'),
};
