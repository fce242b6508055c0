import { shadowUnit } from './shadowUnit';

/** Light or shade around words over a picture. iOS draws none without an offset. */
export const glow = (textShadowColor: string, textShadowRadius: number) => ({
  textShadowColor,
  textShadowRadius: textShadowRadius * shadowUnit,
  textShadowOffset: { width: 0, height: 0 },
});
