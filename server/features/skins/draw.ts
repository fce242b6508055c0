import type { Random } from '../../random';

/** Pictures of a skin are drawn on a sheet 1000 wide, the width of the phone. */
export const SHEET = 1000;

/** Colours from top to bottom, evenly spread. */
type Colours = readonly string[];

const glowing =
  '<defs><radialGradient id="glow"><stop stop-color="#ffbe55" stop-opacity=".6"/><stop offset="1" stop-color="#ffd27d" stop-opacity="0"/></radialGradient></defs>';

/** Warm light around a lamp or a window. */
export const glow = (y: number, width: number, height = width) =>
  `<ellipse cy="${y}" rx="${width}" ry="${height}" fill="url(#glow)"/>`;

export function picture(width: number, height: number, art: string, sky?: Colours) {
  const stops = sky?.map(
    (colour, index) => `<stop offset="${index / (sky.length - 1)}" stop-color="${colour}"/>`,
  );
  const ground = stops
    ? `<defs><linearGradient id="sky" x2="0" y2="1">${stops.join('')}</linearGradient></defs><rect width="${width}" height="${height}" fill="url(#sky)"/>`
    : '';
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width}" height="${height}">${glowing}${ground}${art}</svg>`;
}

export function place(shape: string, x: number, y: number, scale = 1, turn = 0) {
  return `<g transform="translate(${Math.round(x)} ${Math.round(y)}) rotate(${Math.round(turn)}) scale(${Number(scale.toFixed(2))})">${shape}</g>`;
}

/** Draws a shape several times, scattered over an area. */
export function scatter(
  random: Random,
  count: number,
  [left, top, right, bottom]: readonly [number, number, number, number],
  draw: (x: number, y: number, index: number) => string,
) {
  return Array.from({ length: count }, (_, index) =>
    draw(random.between(left, right), random.between(top, bottom), index),
  ).join('');
}

/** Soft hills over the whole width: highest points around `top`, filled down to `bottom`. */
export function hills(random: Random, top: number, wave: number, bottom: number, colour: string) {
  const steps = 5;
  const points = Array.from({ length: steps + 1 }, (_, index) => ({
    x: (index * SHEET) / steps,
    y: top + (index % 2 ? wave : 0) + random.between(-wave / 3, wave / 3),
  }));
  const curve = points.slice(1).map((point, index) => {
    const before = points[index]!;
    const middle = (before.x + point.x) / 2;
    return `C${middle} ${before.y.toFixed(0)} ${middle} ${point.y.toFixed(0)} ${point.x} ${point.y.toFixed(0)}`;
  });
  return `<path d="M0 ${points[0]!.y.toFixed(0)}${curve.join('')}V${bottom}H0z" fill="${colour}"/>`;
}

/** The sky of a whole page once more, half clear: what lies beneath is pale behind a list. */
export const veil = (opacity: number) =>
  `<rect width="${SHEET}" height="2200" fill="url(#sky)" opacity="${opacity}"/>`;

/** Draws something pale, for things far away. */
export const faint = (art: string, opacity: number) => `<g opacity="${opacity}">${art}</g>`;

export const circle = (x: number, y: number, radius: number, colour: string, opacity = 1) =>
  `<circle cx="${x.toFixed(0)}" cy="${y.toFixed(0)}" r="${radius.toFixed(1)}" fill="${colour}"${opacity === 1 ? '' : ` opacity="${opacity}"`}/>`;
