/** One way down, with the light coming up at first and going out at last. */
export const lightMs = 3000;

/** Where the light starts, how far it goes, and its size, by the picture's own proportions. */
export const lightPath = (window: { width: number; height: number }) => ({
  top: window.height * 0.2,
  reach: window.height * 0.6,
  size: { width: window.width * 0.9, height: (window.width * 0.9 * 120) / 1149 },
});
