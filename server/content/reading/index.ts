import { Converter } from 'opencc-js/cn2t';
import type { Text } from '../types';
import type { BookEntry, Pair } from './entry';
import { places } from './places';

export type { ArticleEntry, BookEntry } from './entry';

export const books: readonly BookEntry[] = [places];

/** All articles, the newest first. */
export const articles = books
  .flatMap((book) => book.articles)
  .sort((one, other) => other.published.localeCompare(one.published));

let convert: ((text: string) => string) | undefined;

/** Adds the traditional script. Its tables take a moment, so they wait for the first reader. */
export function inThree([chs, eng]: Pair): Text {
  convert ??= Converter({ from: 'cn', to: 'tw' });
  return [chs, convert(chs), eng];
}
