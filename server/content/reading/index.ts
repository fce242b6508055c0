import { Converter } from 'opencc-js/cn2t';
import type { Text } from '../types';
import type { BookEntry, Pair } from './entry';
import { courtyardYear } from './courtyardYear';
import { kettle } from './kettle';
import { nightLetters } from './nightLetters';
import { oldInstruments } from './oldInstruments';
import { places } from './places';
import { slowLearning } from './slowLearning';

export type { ArticleEntry, BookEntry } from './entry';

export const books: readonly BookEntry[] = [
  places,
  oldInstruments,
  courtyardYear,
  kettle,
  nightLetters,
  slowLearning,
];

/** All articles, the newest first. */
export const articles = books
  .flatMap((book) => book.articles)
  .sort((one, other) => other.published.localeCompare(one.published));

let convert: ((text: string) => string) | undefined;

/**
 * Adds the traditional text. Loading the tables takes a moment, so it happens at the first request.
 */
export function inThree([chs, eng]: Pair): Text {
  if (eng === '') return [chs, '', ''];
  convert ??= Converter({ from: 'cn', to: 'tw' });
  return [chs, convert(chs), eng];
}
