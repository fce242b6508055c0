/** On devices the system presses what has the focus. */
export const servePressingKeys = (_onOtherKey: () => void) => {};
