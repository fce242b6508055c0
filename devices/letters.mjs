/** Widths of the signs from the space to the tilde in Roboto, in hundredths of the font's size. */
const widths = `
  25 26 32 62 56 73 62 17 34 35 43 57 20 28 26 41 56 56 56 56 56 56 56 56 56 56 24 21 51 55 52 47
  90 65 62 65 66 57 55 68 71 27 55 63 54 87 71 69 63 69 62 59 60 65 64 89 63 60 60 27 41 27 42 45
  31 54 56 52 56 53 35 56 55 24 24 51 24 88 55 57 56 57 34 52 33 55 48 75 50 47 50 34 24 34 68`
  .trim()
  .split(/\s+/)
  .map(Number);

const isWide = (sign) =>
  /[\u1100-\u115f\u2e80-\ua4cf\uac00-\ud7a3\uf900-\ufaff\ufe30-\ufe4f\uff00-\uff60\uffe0-\uffe6]|\p{Extended_Pictographic}/u.test(
    sign,
  );
const neverFirst = /[、。，．：；！？）》」』】〕〉…—”’％,.!?:;)\]}%]/;
const neverLast = /[（《「『【〔〈“‘([{]/;

const usual = { fontSize: 14 };
const inherited = [
  'fontSize',
  'lineHeight',
  'letterSpacing',
  'fontWeight',
  'fontFamily',
  'fontStyle',
  'color',
  'textDecorationLine',
  'textShadowColor',
  'textShadowRadius',
  'includeFontPadding',
  'allowFontScaling',
];

/** The texts within a text, each with the style that it has in the end. */
export function runsOf(node, fontScale = 1, above = usual) {
  if (node.view === 'RCTRawText') return [{ text: String(node.props.text ?? ''), style: above }];
  const own = inherited.filter((name) => node.props[name] !== undefined);
  const style = { ...above, ...Object.fromEntries(own.map((name) => [name, node.props[name]])) };
  if (style.allowFontScaling !== false && fontScale !== 1) {
    for (const name of ['fontSize', 'lineHeight', 'letterSpacing']) {
      if (own.includes(name)) style[name] *= fontScale;
    }
    if (above === usual && !own.includes('fontSize')) style.fontSize *= fontScale;
  }
  return node.children.flatMap((child) => runsOf(child, fontScale, style));
}

function widthOf(sign, { fontSize, fontWeight, letterSpacing = 0 }) {
  const isBold = fontWeight === 'bold' || Number(fontWeight) >= 600;
  const own = isWide(sign) ? 100 : (widths[sign.charCodeAt(0) - 32] ?? 55) * (isBold ? 1.02 : 1);
  return (fontSize * own) / 100 + letterSpacing;
}

/** Height of a line without a `lineHeight`; fonts with Chinese signs are taller. */
function heightOf(text, { fontSize, lineHeight, includeFontPadding }, os) {
  if (lineHeight) return lineHeight;
  if ([...text].some(isWide)) return fontSize * (os === 'ios' ? 1.4 : 1.45);
  if (os === 'ios') return fontSize * 1.19;
  return fontSize * (includeFontPadding === false ? 1.17 : 1.33);
}

const canBreak = (before, after) =>
  (before === ' ' || before === '-' || isWide(before) || isWide(after)) &&
  after !== ' ' &&
  !neverFirst.test(after) &&
  !neverLast.test(before);

/** Breaks signs into lines no wider than `width`. */
function breakLines(signs, width) {
  const lines = [];
  let line = [];
  let length = 0;
  const end = (rest = []) => {
    lines.push(line);
    line = rest;
    length = rest.reduce((sum, sign) => sum + sign.width, 0);
  };
  for (const sign of signs) {
    if (sign.text === '\n') {
      end();
      continue;
    }
    // Spaces may hang over the edge.
    if (line.length > 0 && sign.text !== ' ' && length + sign.width > width + 0.01) {
      let from = line.length;
      while (from > 0 && !canBreak(line[from - 1].text, (line[from] ?? sign).text)) from -= 1;
      end(from > 0 ? line.splice(from) : []);
    }
    line.push(sign);
    length += sign.width;
  }
  end();
  return lines;
}

const lengthOf = (line) => {
  const last = line.findLastIndex(({ text }) => text !== ' ');
  return line.slice(0, last + 1).reduce((sum, { width }) => sum + width, 0);
};

/** Cuts the last line that may be shown, and ends it with three dots. */
function shorten(line, width) {
  const { style } = line.at(-1) ?? { style: usual };
  const dots = { text: '…', style, width: style.fontSize * 0.67 };
  const cut = [...line];
  while (cut.length > 0 && lengthOf(cut) + dots.width > width) cut.pop();
  return [...cut, dots];
}

/** Joins the signs of a line that look alike. */
function joinSigns(line) {
  const runs = [];
  for (const { text, style } of line) {
    if (runs.at(-1)?.style === style) runs.at(-1).text += text;
    else runs.push({ text, style });
  }
  return runs;
}

/** Sets texts in lines as wide as `width`, and tells their size. */
export function setText(runs, { width = Infinity, numberOfLines = 0, os }) {
  const signs = runs.flatMap(({ text, style }) =>
    [...text].map((sign) => ({ text: sign, style, width: widthOf(sign, style) })),
  );
  if (signs.length === 0) return { width: 0, height: 0, lines: [], isCut: false };
  let lines = breakLines(signs, width);
  const isCut = numberOfLines > 0 && lines.length > numberOfLines;
  if (isCut) {
    const rest = lines.slice(numberOfLines - 1).flat();
    lines = [...lines.slice(0, numberOfLines - 1), shorten(rest, width)];
  }
  const drawn = lines.map((line) => {
    const parts = joinSigns(line);
    const heights = (parts.length > 0 ? parts : runs.slice(-1)).map(({ text, style }) =>
      heightOf(text, style, os),
    );
    return { runs: parts, width: lengthOf(line), height: Math.max(...heights) };
  });
  return {
    width: Math.ceil(Math.max(...drawn.map((line) => line.width)) * 2) / 2,
    height: Math.ceil(drawn.reduce((sum, { height }) => sum + height, 0) * 2) / 2,
    lines: drawn,
    isCut,
  };
}
