/*
 * Turns an article's introduction and its visible paragraphs into one HTML string. Each paragraph
 * goes through block, which picks the element by how the text begins, and block hands the words to
 * inline for escaping, emphasis and line breaks. Pictures are named by scene in the text, and the
 * caller's pictureOf supplies their addresses. Nothing is stored between calls.
 */
import { escapeText } from '../../pictures/lettering';

/**
 * Escaping has to come first: done last, it would also escape the em and br tags added here.
 * Emphasis needs at least one character between two asterisks, so a single asterisk or an empty
 * pair stays as written.
 */
const inline = (text: string) =>
  escapeText(text)
    .replace(/\*([^*]+)\*/g, '<em>$1</em>')
    .replaceAll('\n', '<br/>');

/**
 * The tests run from top to bottom and the first match wins; text that matches none becomes an
 * ordinary paragraph. The markers count only at the very start of the block.
 */
function block(text: string, pictureOf: (scene: string) => string) {
  // Only a block of exactly three hyphens is a rule; with more text after them it falls through to
  // the later cases.
  if (text === '---') return '<hr/>';
  // A block that opens with a tag is taken as finished HTML and returned unchanged, without a
  // paragraph around it or asterisks turned into emphasis. The table and pictures in practice are
  // built in this form.
  if (text.startsWith('<')) return text;
  if (text.startsWith('## ')) return `<h3>${inline(text.slice(3))}</h3>`;
  // The m flag strips the marker from each line of a verse, not just the first. Two lines '> a'
  // and '> b' become a and b with a line break between them, inside one paragraph.
  if (text.startsWith('> ')) return `<p class="lyric">${inline(text.replace(/^> /gm, ''))}</p>`;
  // The scene ends at the first closing bracket followed by a space and a caption. Without a match
  // the empty array leaves scene undefined. A picture marker with no caption, or with a caption
  // that runs over two lines, doesn't match either and is shown as text.
  const [, scene, words = ''] = /^\[picture (.+?)\] (.+)$/.exec(text) ?? [];
  if (!scene) return `<p>${inline(text)}</p>`;
  // The label is a div and stands after the paragraph, since HTML doesn't allow a div inside a p.
  const label = `<div class="imageLabel">${inline(words)}</div>`;
  // The alt text is escaped but doesn't go through inline, which would put tags into the
  // attribute. Asterisks in a caption therefore stay visible there.
  return `<p><img src="${pictureOf(scene)}" width="1200" height="800" alt="${escapeText(words)}"/></p>${label}`;
}

interface Shown {
  /**
   * Treated as one paragraph: emphasis and line breaks work, but block markers such as '## ' are
   * not interpreted.
   */
  introduction: string;
  /** The paragraphs that the reader may see. */
  paragraphs: string[];
  /**
   * Called once for each picture block, with the scene as written in the marker; the result
   * becomes the src.
   */
  pictureOf: (scene: string) => string;
}

/** An article's body as the platform keeps it. */
export function toHtml({ introduction, paragraphs, pictureOf }: Shown): string {
  // Filtering is up to the caller: whatever is in paragraphs is output, in the given order. An
  // empty list leaves the context div empty.
  const content = paragraphs.map((text) => block(text, pictureOf)).join('\n');
  return `<div class="intro"><p>${inline(introduction)}</p></div>\n<div class="context">\n${content}\n</div>`;
}
