/** The page itself is the launch screen: the first drawing of the app replaces it. */
export const launchScreen = {
  keep() {},
  hide() {},
};
