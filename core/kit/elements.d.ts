import type { ReactElement } from 'react';

declare module 'react-native' {
  /** Browsers only: draws any element of the page with the framework's styles. */
  export function unstable_createElement(element: string, props: object): ReactElement;
}
