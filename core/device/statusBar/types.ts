export interface StatusBarService {
  /** The colour of clock and signs. */
  setContent(content: 'dark' | 'light'): void;
  setHidden(hidden: boolean): void;
  /** In points; 0 where there is no such bar. */
  getHeight(): Promise<number>;
}
