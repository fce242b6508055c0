import { Parser } from 'htmlparser2';

import type { ImageSize } from '@/core/kit/images';
import { isSensible } from '../proportions';

/** A piece of text in one style. */
export interface Run {
  text: string;
  isBold?: boolean;
  isItalic?: boolean;
  isUnderlined?: boolean;
  /** Address of the web page that the text links to. */
  link?: string;
}

/** Role of a paragraph. The platform's editors mark the first five by classes. */
export type Role =
  'context' | 'intro' | 'lyric' | 'imageLabel' | 'imageDescription' | 'heading' | 'quote' | 'item';

type Align = 'left' | 'center' | 'right';

export type Block =
  | { kind: 'text'; role: Role; align?: Align; marker?: string; runs: Run[] }
  | { kind: 'picture'; source: string; label: string; size?: ImageSize }
  | { kind: 'rule' };

type Attributes = Record<string, string>;

/** Style and role of text at the present place of the document. */
type Context = Omit<Run, 'text'> & { role: Role; align?: Align; marker?: string };

/** Elements that are left out with everything in them. */
const left = new Set(
  'script style title head noscript template iframe object embed svg math form button input select textarea audio video canvas'.split(
    ' ',
  ),
);
const paragraphs = new Set(
  'p div section article header footer main figure figcaption blockquote ul ol li table tr pre address dl dt dd h1 h2 h3 h4 h5 h6'.split(
    ' ',
  ),
);
const classes: readonly Role[] = ['context', 'intro', 'lyric', 'imageLabel', 'imageDescription'];

const webAddress = (address = '') => (/^https?:\/\//i.test(address.trim()) ? address.trim() : '');

const alignments: Record<string, Align> = { left: 'left', center: 'center', right: 'right' };

function contextOf(name: string, attribs: Attributes, around: Context): Context {
  const style = attribs.style ?? '';
  const names = (attribs.class ?? '').split(/\s+/);
  const align = /text-align:\s*(\w+)/i.exec(style)?.[1] ?? attribs.align ?? '';
  const isHeading = /^h[1-6]$/.test(name);
  return {
    ...around,
    role:
      classes.find((one) => names.includes(one)) ??
      (isHeading ? 'heading' : name === 'blockquote' ? 'quote' : around.role),
    align: alignments[align.toLowerCase()] ?? around.align,
    isBold:
      around.isBold || /^(b|strong)$/.test(name) || /font-weight:\s*(bold|[6-9]00)/i.test(style),
    isItalic: around.isItalic || /^(i|em|cite)$/.test(name) || /font-style:\s*italic/i.test(style),
    isUnderlined: around.isUnderlined || name === 'u' || /underline/i.test(style),
    link: name === 'a' ? webAddress(attribs.href) || undefined : around.link,
  };
}

/** An element whose end is still to come. */
interface Open {
  context: Context;
  /** How many items of a list have begun in it. */
  items: number;
  isLeftOut: boolean;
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

  function close() {
    const first = runs[0];
    const last = runs.at(-1);
    if (first) first.text = first.text.replace(/^[ \n]+/, '');
    if (last) last.text = last.text.replace(/[ \n]+$/, '');
    const sound = runs.filter(({ text }) => text !== '');
    if (open && sound.some(({ text }) => text.trim() !== '')) {
      const { role, align, marker } = open;
      blocks.push({
        kind: 'text',
        role,
        ...(align && { align }),
        ...(marker && { marker }),
        runs: sound,
      });
    }
    runs = [];
    open = undefined;
  }

  function add(text: string, context: Context) {
    const { isBold, isItalic, isUnderlined, link } = context;
    open ??= context;
    // Spaces and line ends of the markup count as one space; the wide spaces of Chinese stay.
    const before = runs.at(-1)?.text ?? '';
    const joined = /[ \n]$/.test(before) ? text.replace(/^ /, '') : text;
    const look = {
      ...(isBold && { isBold }),
      ...(isItalic && { isItalic }),
      ...(isUnderlined && { isUnderlined }),
      ...(link && { link }),
    };
    const last = runs.at(-1);
    if (last && JSON.stringify({ ...last, text: '' }) === JSON.stringify({ text: '', ...look })) {
      last.text += joined;
    } else if (joined !== '') runs.push({ text: joined, ...look });
  }

  function addPicture({ src, width, height, alt: label = '' }: Attributes) {
    const source = webAddress(src);
    if (!source) return;
    close();
    const size = { width: Number(width), height: Number(height) };
    const isKnown = size.width > 0 && size.height > 0 && isSensible(size);
    blocks.push({ kind: 'picture', source, label, ...(isKnown && { size }) });
  }

  // Elements are read as they come, since text may lie thousands of elements deep.
  const elements: Open[] = [{ context: { role: 'context' }, items: 0, isLeftOut: false }];
  const parser = new Parser({
    onopentag(name, attribs) {
      const around = elements.at(-1)!;
      const isLeftOut = around.isLeftOut || left.has(name);
      const context = contextOf(name, attribs, around.context);
      elements.push({ context, items: 0, isLeftOut });
      if (isLeftOut) return;
      if (name === 'br') add('\n', around.context);
      else if (name === 'img') addPicture(attribs);
      else if (name === 'hr') {
        close();
        blocks.push({ kind: 'rule' });
      } else if (paragraphs.has(name)) close();
      // Cells of a table's row are written in one line, with a wide space between them.
      else if (open && /^t[dh]$/.test(name)) add('\u3000', around.context);
      if (name === 'li') {
        around.items += 1;
        context.role = 'item';
        context.marker = around.context.marker === '1' ? `${around.items}.` : '•';
      }
      if (name === 'ol') context.marker = '1';
    },
    ontext(text) {
      const { context, isLeftOut } = elements.at(-1)!;
      if (!isLeftOut) add(text.replace(blanks, ' '), context);
    },
    onclosetag(name) {
      if (!elements.pop()!.isLeftOut && paragraphs.has(name)) close();
    },
  });
  parser.end(html);
  close();
  return blocks;
}
