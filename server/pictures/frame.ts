import { escapeText, serif } from './lettering';
import { mix } from './palettes';
import { shape, type Scene, type Sheet } from './sheet';

const margin = 30;

/** A picture in a mount, as on the lid of a box, with the name below it. */
export function frame(sheet: Sheet, draw: Scene, title = ''): string {
  const { palette, width, height } = sheet;
  const foot = title ? 112 : margin;
  const inner = { width: width - 2 * margin, height: height - margin - foot };
  const scale = inner.height / height;
  const innerWidth = inner.width / scale;
  const picture = draw({
    ...sheet,
    width: innerWidth,
    across: (part) => (sheet.quiet === 'left' ? part : 1 - part) * innerWidth,
  });
  const window = sheet.clip(shape('rect', { width: innerWidth, height, rx: 26 }));
  const transform = `translate(${margin} ${margin}) scale(${Math.round(scale * 1000) / 1000})`;
  const size = Math.min(50, (width - 2 * margin) / [...title].length);
  const name = {
    x: width / 2,
    y: height - 40,
    'font-size': size,
    'font-family': serif,
    'font-weight': 700,
    'letter-spacing': 4,
    'text-anchor': 'middle',
    fill: '#3a2b26',
  };
  return (
    shape('rect', { width, height, fill: mix('#fbf6ea', palette.accent, 0.1) }) +
    shape('g', { transform }, shape('g', { 'clip-path': window }, picture)) +
    (title && shape('text', name, escapeText(title)))
  );
}
