const SPACE = /\s/;
const NARROW = /[ilI.,!':;]/;
const WIDE = /[WMmw@]/;

function unitsOf(character: string) {
  if (SPACE.test(character)) return 0.32;
  if (NARROW.test(character)) return 0.38;
  if (WIDE.test(character)) return 1.05;
  if (character >= 'A' && character <= 'Z') return 0.86;
  return character >= ' ' && character <= '~' ? 0.74 : 1.05;
}

/** How wide a text is at font size 1, by rule of thumb. */
export const textUnits = (text: string) =>
  [...text].reduce((sum, character) => sum + unitsOf(character), 0);

/** What belongs to the sign before it: joiners, variants, skin tones, accents and flags of regions. */
function continues(code: number) {
  return (
    code === 0x200d ||
    code === 0x20e3 ||
    (code >= 0xfe00 && code <= 0xfe0f) ||
    (code >= 0x1f3fb && code <= 0x1f3ff) ||
    (code >= 0x0300 && code <= 0x036f) ||
    (code >= 0xe0020 && code <= 0xe007f)
  );
}

const isRegional = (sign: string) => /^[\u{1F1E6}-\u{1F1FF}]$/u.test(sign);

/** The signs of a text as one sees them; an emoji of several characters is one. */
function signsOf(text: string): string[] {
  const signs: string[] = [];
  for (const character of text) {
    const last = signs.at(-1) ?? '';
    const isPart =
      last !== '' &&
      (continues(character.codePointAt(0)!) ||
        last.endsWith('\u200d') ||
        (isRegional(character) && isRegional(last)));
    if (isPart) signs[signs.length - 1] = last + character;
    else signs.push(character);
  }
  return signs;
}

const WORD = /^[A-Za-z0-9]+(?:['\-\u2019][A-Za-z0-9]+)*/;

/** Words stay whole; every other sign stands alone. */
function tokensOf(text: string): string[] {
  const tokens: string[] = [];
  let rest = text;
  while (rest) {
    const token = WORD.exec(rest)?.[0] ?? signsOf(rest.slice(0, 40))[0]!;
    tokens.push(token);
    rest = rest.slice(token.length);
  }
  return tokens;
}

/** Breaks a text into lines of at most this width. */
export function wrapCardText(text: string, width: number, size: number): string[] {
  const fits = (line: string) => textUnits(line) * size <= width;
  return text
    .replace(/\r\n?/g, '\n')
    .split('\n')
    .flatMap((paragraph) => {
      const lines: string[] = [];
      let line = '';
      for (const token of tokensOf(paragraph)) {
        if (fits(line + token)) {
          line += token;
          continue;
        }
        if (line.trim()) lines.push(line.trimEnd());
        line = '';
        for (const sign of signsOf(token.trimStart())) {
          if (line && !fits(line + sign)) {
            lines.push(line);
            line = '';
          }
          line += sign;
        }
      }
      return line || lines.length === 0 ? [...lines, line.trimEnd()] : lines;
    });
}

const MESSAGE_WIDTH = 532;
const MESSAGE_HEIGHT = 318;
const SIZES = [32, 30, 28, 26, 24, 22];

/** Distance of two lines, by the font's size. */
export const PITCH = 1.5;

/** The message in the largest letters with which all of it fits on the card. */
export function fitCardMessage(message: string) {
  const layouts = SIZES.map((size) => ({
    size,
    lines: wrapCardText(message, MESSAGE_WIDTH, size),
  }));
  const fitting = layouts.find(({ size, lines }) => lines.length * size * PITCH <= MESSAGE_HEIGHT);
  return { ...(fitting ?? layouts.at(-1)!), valid: fitting !== undefined };
}
