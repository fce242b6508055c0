import { Lexer, Marked, type Token, type TokensList } from 'marked';

/** How deep blocks and runs may lie within each other. */
const DEEPEST = 10;

/**
 * Chinese has no blanks between words, and bold words often end with a mark: `**注意：**请休息`. The
 * standard takes such stars for plain ones.
 */
const bold = /^\*\*(?![\s*])([^]*?[^\s*])\*\*(?!\*)/;

const reader = new Marked({
  tokenizer: {
    emStrong(rest, masked) {
      // Stars within code are masked, and don't count.
      const length = bold.exec(masked.slice(-rest.length))?.[0].length;
      if (!length) return false;
      const text = rest.slice(2, length - 2);
      const tokens = this.lexer.inlineTokens(text, []);
      return { type: 'strong', raw: rest.slice(0, length), text, tokens };
    },
    // A single wave is a tone of voice, or stands between two numbers.
    del: (rest) => (rest.startsWith('~~') ? false : undefined),
  },
});

const asWords = (text: string): Token => ({ type: 'text', raw: text, text });

/**
 * A few hundred signs, such as ">" in a row, make blocks within blocks until reading or drawing them
 * fails. Below the deepest level all are plain words.
 */
class ShallowLexer extends Lexer {
  private depth = 0;

  private within<Found extends Token[]>(text: string, found: Found, read: () => Found): Found {
    if (this.depth > DEEPEST) {
      found.push(asWords(text));
      return found;
    }
    this.depth += 1;
    const tokens = read();
    this.depth -= 1;
    return tokens;
  }

  override blockTokens(text: string, tokens: Token[] = [], ...rest: [boolean?]) {
    return this.within(text, tokens, () => super.blockTokens(text, tokens, ...rest)) as TokensList;
  }

  override inlineTokens(text: string, tokens: Token[] = []) {
    return this.within(text, tokens, () => super.inlineTokens(text, tokens));
  }
}

/** The paragraphs, lists and other blocks of an answer; one that can't be read is one block of words. */
export function blocksOf(text: string): Token[] {
  try {
    return new ShallowLexer(reader.defaults).lex(text);
  } catch (error) {
    console.warn('answer:', (error as Error).name);
    return [asWords(text)];
  }
}

const entities = new Map([
  ['nbsp', '\u00a0'],
  ['amp', '&'],
  ['lt', '<'],
  ['gt', '>'],
  ['quot', '"'],
  ['apos', "'"],
  ['#39', "'"],
]);

/** Puts signs in place of their names, which stay only within code. */
export const decoded = (text: string) =>
  text.replace(/&(#?\w+);/g, (name, key: string) => entities.get(key) ?? name);

/** An answer's words without the signs that form them. */
export const wordsOf = (text: string) => decoded(text.replace(/[*#`>|]+/g, ''));

/** How often something stands in a text. */
const count = (text: string, part: string) => text.split(part).length - 1;

/**
 * Makes whole what has come of an answer so far, so that its signs don't show until their ends have
 * come, and a list's first dash doesn't make a heading of the line above.
 */
export function asWhole(text: string): string {
  if (count(text, '```') % 2 === 1) return text;
  const shown = text.replace(/(^|\n)[ \t]*([-+=#>]+|\d+[.)]?)?[ \t]*$/, '').replace(/\*+$/, '');
  const line = shown.slice(shown.lastIndexOf('\n') + 1);
  if (count(line, '`') % 2 === 1) return line.endsWith('`') ? shown.slice(0, -1) : `${shown}\``;
  return count(line, '**') % 2 === 1 ? `${shown.trimEnd()}**` : shown;
}
