import { createContext, useContext } from 'react';

export const TopTabBarFadeContext = createContext({ enabled: false, height: 0 });

/** Whether the tab bar above this page fades over it, and the height that the page then clears. */
export function useTopTabBarFade() {
  return useContext(TopTabBarFadeContext);
}
