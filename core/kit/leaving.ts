import { createContext } from 'react';

/** True for what has been closed and only fades yet: it takes no touches, no keys and no focus. */
export const LeavingContext = createContext(false);
