import { createContext, useContext } from 'react';

/** How far the floating tab bar reaches down over the pages below it. */
export const TopTabBarInsetContext = createContext(0);

export function useTopTabBarInset(): number {
  return useContext(TopTabBarInsetContext);
}
