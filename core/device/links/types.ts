/** Links that the system hands to the app. */
export interface Links {
  /** How an address begins that belongs to the app. */
  prefixes: string[];
  /** The address that the app was started with, where that is known at once. */
  firstAddress?: string;
  /** Tells the path of each link that arrives while the app runs, without its prefix. */
  listen(listener: (path: string) => void): () => void;
}
