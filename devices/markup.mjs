/** A colour as the native side gets it, for style sheets. */
export function colorOf(color) {
  if (typeof color !== 'number') return typeof color === 'string' ? color : 'transparent';
  const [alpha, ...rgb] = [24, 16, 8, 0].map((bits) => (color >>> bits) & 255);
  return `rgb(${rgb.join(' ')} / ${+(alpha / 255).toFixed(3)})`;
}

export const escape = (text) =>
  String(text)
    .replaceAll('&', '&amp;')
    .replaceAll('"', '&quot;')
    .replaceAll('<', '&lt;')
    .replaceAll('>', '&gt;');

/** A property's name as style sheets and drawings write it, such as `fill-opacity`. */
export const nameOf = (property) => property.replace(/[A-Z]/g, (sign) => `-${sign.toLowerCase()}`);
