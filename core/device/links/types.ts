/** Links that the system hands to the app. */
export interface Links {
  /** How an address begins that belongs to the app. */
  prefixes: string[];
  /** The address that a browser shows now. */
  address?: () => string | undefined;
  /**
   * Asks for the link that the app was started with. Missing in browsers, where the navigation
   * reads the address itself.
   */
  askFirst?: () => Promise<string | null | undefined>;
  /** Tells the path of each link that arrives while the app runs, without its prefix. */
  listen(listener: (path: string) => void): () => void;
}
