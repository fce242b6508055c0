import type { ComponentType } from 'react';

export interface Launch {
  /** Ends when the state is there, with what can be drawn before the rest of the app. */
  opening: Promise<ComponentType | undefined>;
  /** Loads the whole app. */
  load: () => Promise<ComponentType>;
}
