/** Does nothing: devices press the focused button with the space key by themselves. */
export const serveSpaceKey = () => {};
