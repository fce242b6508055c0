/** The space key chooses what is drawn to be chosen; devices see to it themselves. */
export const serveSpaceKey = () => {};
