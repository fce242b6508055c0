import { colord, extend } from 'colord';
import a11y from 'colord/plugins/a11y';

extend([a11y]);

/** Least contrast between words and their ground. */
const ENOUGH = 4.5;

/** Darkens a colour until words in it can be read on their ground; it keeps its hue. */
export function readableInk(color: string, ground = '#ffffff'): string {
  let ink = colord(color);
  while (ink.contrast(ground) < ENOUGH && ink.brightness() > 0) ink = ink.darken(0.02);
  return ink.toHex();
}
