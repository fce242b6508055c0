import { colord, extend } from 'colord';
import a11y from 'colord/plugins/a11y';

extend([a11y]);

/** The least contrast of words to their ground. */
const ENOUGH = 4.5;

/** A given colour for words: where it is too pale for its ground, darkened in its own hue. */
export function readableInk(color: string, ground = '#ffffff'): string {
  let ink = colord(color);
  while (ink.contrast(ground) < ENOUGH && ink.brightness() > 0) ink = ink.darken(0.02);
  return ink.toHex();
}
