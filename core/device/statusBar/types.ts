export interface StatusBarService {
  /** Sets the colour of the clock and the system's signs. */
  setContent(content: 'dark' | 'light'): void;
  setHidden(hidden: boolean): void;
  /** Height in points; 0 where there is no such bar. */
  getHeight(): Promise<number>;
}
