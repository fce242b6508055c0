import { Parser } from 'htmlparser2';

import type { ImageSize } from '@/core/kit/images';
import { number } from '@/core/loading/read';
import { isSensible } from '../proportions';
import { pictureAddress, webAddress } from './addresses';
import { inSmallSigns, type Level } from './smallSigns';

/** A piece of text in one style. */
export interface Run {
  text: string;
  isBold?: boolean;
  isItalic?: boolean;
  isUnderlined?: boolean;
  isStruck?: boolean;
  /** Address of the web page that the text links to. */
  link?: string;
}

/** Role of a paragraph. The platform's editors mark the first five by classes. */
export type Role =
  'context' | 'intro' | 'lyric' | 'imageLabel' | 'imageDescription' | 'heading' | 'quote' | 'item';

type Align = 'left' | 'center' | 'right';

/** What stands before a list's item. Only the first of its paragraphs shows it. */
interface Marked {
  marker?: string;
  goesOn?: boolean;
}

export type Block =
  | ({ kind: 'text'; role: Role; align?: Align; runs: Run[] } & Marked)
  | { kind: 'picture'; source: string; label: string; size?: ImageSize }
  | { kind: 'rule' };

type Attributes = Record<string, string>;

/** Style and role of text at the present place of the document. */
type Context = Omit<Run, 'text'> & { role: Role; align?: Align; level?: Level };

const plain: Context = { role: 'context' };

/** Elements that are left out with everything in them. */
const left = new Set(
  'script style title head noscript template iframe object embed svg math button input select textarea audio video canvas'.split(
    ' ',
  ),
);
const paragraphs = new Set(
  'p div section article header footer main form figure figcaption blockquote ul ol li table tr td th pre address dl dt dd h1 h2 h3 h4 h5 h6'.split(
    ' ',
  ),
);
const classes: readonly Role[] = ['context', 'intro', 'lyric', 'imageLabel', 'imageDescription'];

const alignments: Record<string, Align> = { left: 'left', center: 'center', right: 'right' };

function contextOf(name: string, attribs: Attributes, around: Context): Context {
  const style = attribs.style ?? '';
  const names = (attribs.class ?? '').split(/\s+/);
  const align = /text-align:\s*(\w+)/i.exec(style)?.[1] ?? attribs.align ?? '';
  const isHeading = /^h[1-6]$/.test(name);
  // Some editors wrap all that is pasted in a bold element that isn't bold. Others write weights
  // that only they know, such as `mso-bidi-font-weight`.
  const weight =
    /(?:^|[^-])font-weight:\s*(\w+)/i.exec(style)?.[1] ?? (/^(b|strong)$/.test(name) ? 'bold' : '');
  return {
    ...around,
    role:
      classes.find((one) => names.includes(one)) ??
      (isHeading ? 'heading' : name === 'blockquote' ? 'quote' : around.role),
    align: alignments[align.toLowerCase()] ?? around.align,
    isBold:
      /^(bold|[6-9]00)/i.test(weight) ||
      (around.isBold && !/^(normal|lighter|[1-5]00)$/i.test(weight)),
    isItalic: around.isItalic || /^(i|em|cite)$/.test(name) || /font-style:\s*italic/i.test(style),
    isUnderlined: around.isUnderlined || name === 'u' || /underline/i.test(style),
    isStruck: around.isStruck || /^(s|del|strike)$/.test(name) || /line-through/i.test(style),
    level: name === 'sup' || name === 'sub' ? name : around.level,
    link: name === 'a' ? webAddress(attribs.href) || undefined : around.link,
  };
}

/** An element whose end is still to come. */
interface Open {
  context: Context;
  /** The number of the last item so far, in a list that counts them. */
  lastItem?: number;
  isLeftOut?: boolean;
  isInCell?: boolean;
}

/**
 * Reads an article's body as the server sends it. Only texts, pictures and lines come through, in
 * the few styles named here; nothing can run or load anything else.
 * `blanks` are what counts as one space.
 */
export function parseArticle(html: string, blanks = /[ \t\r\n\f\v]+/g): Block[] {
  const blocks: Block[] = [];
  let runs: Run[] = [];
  let open: Context | undefined;
  let item: Marked = {};
  /** What parts a table's cell that has ended from the next words: a gap in its line, or a new line. */
  let gap = '';

  function close() {
    const first = runs[0];
    const last = runs.at(-1);
    if (first) first.text = first.text.replace(/^[ \n]+/, '');
    if (last) last.text = last.text.replace(/[ \n]+$/, '');
    const sound = runs.filter(({ text }) => text !== '');
    if (open && sound.some(({ text }) => text.trim() !== '')) {
      const { role, align } = open;
      blocks.push({ kind: 'text', role, ...(align && { align }), ...item, runs: sound });
      if (item.marker) item = { ...item, goesOn: true };
    }
    runs = [];
    open = undefined;
    gap = '';
  }

  const hasWords = () => runs.some(({ text }) => /[^ \n]/.test(text));

  /** Ends a paragraph. In a table's cell it waits, as the next cell goes on in the same line. */
  function end(isInCell = false) {
    if (!isInCell) close();
    else if (hasWords()) gap ||= '\n';
  }

  function add(text: string, context: Context) {
    if (gap && text.trim() === '') return;
    if (gap === '\n') close();
    else if (gap) write(gap, plain);
    gap = '';
    write(text, context);
  }

  function write(text: string, context: Context) {
    const { isBold, isItalic, isUnderlined, isStruck, link } = context;
    open ??= context;
    // Spaces and line ends of the markup count as one space; the wide spaces of Chinese stay.
    const before = runs.at(-1)?.text ?? '';
    const joined = /[ \n]$/.test(before) ? text.replace(/^ /, '') : text;
    const look = {
      ...(isBold && { isBold }),
      ...(isItalic && { isItalic }),
      ...(isUnderlined && { isUnderlined }),
      ...(isStruck && { isStruck }),
      ...(link && { link }),
    };
    const last = runs.at(-1);
    if (last && JSON.stringify({ ...last, text: '' }) === JSON.stringify({ text: '', ...look })) {
      last.text += joined;
    } else if (joined !== '') runs.push({ text: joined, ...look });
  }

  function addPicture({ width, height, alt: label = '', ...attribs }: Attributes) {
    const source = pictureAddress(attribs);
    if (!source) return;
    close();
    const size = { width: Number(width), height: Number(height) };
    const isKnown = size.width > 0 && size.height > 0 && isSensible(size);
    blocks.push({ kind: 'picture', source, label, ...(isKnown && { size }) });
  }

  // Elements are read as they come, since text may lie thousands of elements deep.
  const elements: Open[] = [{ context: plain }];
  const parser = new Parser({
    onopentag(name, attribs) {
      const around = elements.at(-1)!;
      const isLeftOut = around.isLeftOut || left.has(name);
      const context = contextOf(name, attribs, around.context);
      const isCell = /^t[dh]$/.test(name);
      const isInCell = isCell || (around.isInCell && !/^(table|li)$/.test(name));
      const lastItem = name === 'ol' ? number(1)(attribs.start) - 1 : undefined;
      elements.push({ context, lastItem, isLeftOut, isInCell });
      if (isLeftOut) return;
      if (name === 'br') add('\n', around.context);
      else if (name === 'img') addPicture(attribs);
      else if (name === 'hr') {
        close();
        blocks.push({ kind: 'rule' });
      } else if (isCell) {
        // Cells of a table's row are written in one line, with a wide space between them.
        if (hasWords()) gap = gap.replace('\n', '') + '\u3000';
      } else if (paragraphs.has(name)) end(isInCell);
      if (name === 'li') {
        context.role = 'item';
        item = { marker: '•' };
        if (around.lastItem !== undefined) {
          around.lastItem = number(around.lastItem + 1)(attribs.value);
          item.marker = `${around.lastItem}.`;
        }
      }
    },
    ontext(text) {
      const { context, isLeftOut } = elements.at(-1)!;
      if (isLeftOut) return;
      const words = text.replace(blanks, ' ');
      add(context.level ? inSmallSigns(words, context.level) : words, context);
    },
    onclosetag(name) {
      const { isLeftOut, isInCell } = elements.pop()!;
      if (isLeftOut) return;
      if (paragraphs.has(name)) end(isInCell);
      if (name === 'li') item = {};
    },
  });
  parser.end(html);
  close();
  return blocks;
}
