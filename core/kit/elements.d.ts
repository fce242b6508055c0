import type { ReactElement } from 'react';

declare module 'react-native' {
  /** Draws any HTML element with the framework's styles; exists in browsers only. */
  export function unstable_createElement(element: string, props: object): ReactElement;
}
