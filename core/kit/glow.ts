/** Light or shade around words over a picture. iOS draws none without an offset. */
export const glow = (textShadowColor: string, textShadowRadius: number) => ({
  textShadowColor,
  textShadowRadius,
  textShadowOffset: { width: 0, height: 0 },
});
