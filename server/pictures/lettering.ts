/*
 * Writes a title onto a sheet as SVG text. One Chinese sign is enough to send the whole title into
 * columns that run from right to left and end in a seal; other titles are wrapped into at most
 * four lines. Both ways escape the text and keep to the sheet's quiet side.
 */
import { mix } from './palettes';
import { round, shape, type Sheet } from './sheet';

export const serif = "'Noto Serif CJK SC','Source Han Serif SC','Songti SC',STSong,SimSun,serif";
/**
 * Each entry needs two signs, as seal() sets exactly two positions.
 */
const seals = ['清音', '知音', '雅集', '听松', '和鸣', '抱朴'];

export function escapeText(text: string): string {
  // One pass over the text, so the & of a new reference isn't escaped again: "<" becomes "&#60;".
  return text.replace(/[&<>"']/g, (sign) => `&#${sign.charCodeAt(0)};`);
}

/** Sets the title on the quiet side: Chinese from top to bottom with a seal below, else in lines. */
export function setTitle(sheet: Sheet, title: string): string {
  // Spreading splits by code points, so the cut at 60 can't halve a rare sign. The limit applies
  // to columns only.
  const signs = [...title.trim()].slice(0, 60);
  if (signs.length === 0) return '';
  return /[\u3400-\u9fff]/.test(title) ? setColumns(sheet, signs) : setLines(sheet, title.trim());
}

function setColumns(sheet: Sheet, signs: string[]): string {
  const isLong = signs.length > 15;
  const columns = Math.ceil(signs.length / (isLong ? 9 : 5));
  // Spreads the signs evenly: 7 signs need 2 columns, of 4 and 3, rather than 5 and 2.
  const columnLength = Math.ceil(signs.length / columns);
  const size = isLong ? 30 : signs.length <= 3 ? 60 : signs.length <= 4 ? 52 : 44;
  const edge = sheet.across(0.1);
  // Columns run leftwards from here. On a quiet left side the first one therefore starts further
  // in, and the last one lands on the edge.
  const right = sheet.quiet === 'right' ? edge : edge + (columns - 1) * size * 1.25;
  // Starts below the corner that lists may cover with a badge.
  const top = 66 + size;
  const xs = signs.map((_, index) => round(right - Math.floor(index / columnLength) * size * 1.25));
  const ys = signs.map((_, index) => round(top + (index % columnLength) * size * 1.14));
  const text = shape(
    'text',
    {
      x: xs.join(' '),
      y: ys.join(' '),
      fill: sheet.palette.text,
      'font-size': size,
      'font-family': serif,
      'font-weight': 700,
      'text-anchor': 'middle',
    },
    escapeText(signs.join('')),
  );
  const lastColumn = right - (columns - 1) * size * 1.25;
  const lastLength = signs.length - (columns - 1) * columnLength;
  return text + seal(sheet, lastColumn, top + lastLength * size * 1.14 - size * 0.55);
}

function setLines(sheet: Sheet, title: string): string {
  const lines: string[] = [];
  for (const word of title.split(/\s+/)) {
    const last = lines.at(-1);
    if (last !== undefined && last.length + word.length < 14)
      lines[lines.length - 1] = `${last} ${word}`;
    else lines.push(word);
  }
  // Counts 0.62 of the font size per letter to keep the widest line within 520: 14 letters stay at
  // 46, 20 letters shrink to about 42. A long word is never split.
  const size = Math.min(46, 520 / Math.max(...lines.map((each) => each.length * 0.62)));
  const x = sheet.across(0.07);
  return lines
    .slice(0, 4)
    .map((each, index) =>
      shape(
        'text',
        {
          x,
          y: 82 + index * size * 1.2,
          fill: sheet.palette.text,
          'font-size': size,
          'font-family': serif,
          'font-weight': 700,
          'text-anchor': sheet.quiet === 'left' ? 'start' : 'end',
        },
        escapeText(each),
      ),
    )
    .join('');
}

function seal({ random, palette }: Sheet, x: number, top: number): string {
  const red = mix(palette.accent, '#b3261e', 0.8);
  const frame = shape('rect', { x: x - 15, y: top, width: 30, height: 50, rx: 4, fill: red });
  const text = shape(
    'text',
    {
      x: `${round(x)} ${round(x)}`,
      y: `${round(top + 21)} ${round(top + 42)}`,
      fill: '#fff6e6',
      'font-size': 19,
      'font-family': serif,
      'font-weight': 700,
      'text-anchor': 'middle',
    },
    random.pick(seals),
  );
  return frame + text;
}
