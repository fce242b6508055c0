import { createContext } from 'react';

interface OpenPage {
  name: string;
  params?: object;
}

/**
 * Whether the floating bar of the tablet's sections leaves a page alone, given the pages of its
 * stack up to it. Such a page has the window's top, and the way back, to itself.
 */
export const HidesTopBarContext = createContext<(pages: readonly OpenPage[]) => boolean>(
  () => false,
);
