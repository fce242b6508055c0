/** Links that the system hands to the app. */
export interface Links {
  /** How an address begins that belongs to the app. */
  prefixes: string[];
  /** Tells the path of each link that arrives while the app runs, without its prefix. */
  listen(listener: (path: string) => void): () => void;
}
