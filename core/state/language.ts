import { createContext, use } from 'react';
import type { Language } from './records';
import { getState, useAppState } from '.';

/** A text in simplified Chinese, traditional Chinese and, where it is ever shown, English. */
export type TextRow = readonly [chs: string, cht: string, eng?: string];
export type Texts = Record<string, TextRow>;

/** Where a row has the text of each language. */
export const columns = { CHS: 0, CHT: 1, ENG: 2 } as const;

const pick = (row: TextRow, language: Language | '') =>
  row[columns[language || 'CHS'] ?? 0] ?? row[0];

export function textsFor<Rows extends Texts>(rows: Rows, language: Language | '') {
  return Object.fromEntries(
    Object.entries(rows).map(([name, row]) => [name, pick(row, language)]),
  ) as { [Name in keyof Rows]: string };
}

/** Texts in the present language, for use outside of a component's drawing, as in an alert. */
export const textsNow = <Rows extends Texts>(rows: Rows) =>
  textsFor(rows, getState().current_language);

/** Sets one language for a whole page, whatever the listener chose. */
export const SpokenLanguage = createContext<Language | undefined>(undefined);

/** The language of every text; simplified Chinese until one is chosen. */
export function useLanguage(): Language {
  const chosen = useAppState((state) => state.current_language);
  return use(SpokenLanguage) ?? (chosen || 'CHS');
}

export const useTexts = <Rows extends Texts>(rows: Rows) => textsFor(rows, useLanguage());

/** The fields of a record that have a traditional translation beside them: `title`, `title_cht`. */
export type TranslatedField<Record> = {
  [Field in keyof Record & string]: `${Field}_cht` extends keyof Record ? Field : never;
}[keyof Record & string];

/**
 * A name that a server gives for each language in one record. An empty translation shows the
 * simplified text.
 */
export const nameIn = (
  { chs, cht, eng }: { chs: string; cht?: string; eng?: string },
  language: Language | '',
) => ({ CHS: chs, CHT: cht, ENG: eng })[language || 'CHS'] || chs;

/** A record with a title in all languages. */
export interface Titled {
  title: string;
  title_cht?: string;
  title_eng?: string;
}

type OneText = <Record extends object>(
  record: Record | null | undefined,
  field: TranslatedField<Record>,
  language: Language | '',
) => string;

/**
 * A server record's field in a language: `title`, `title_cht` or `title_eng`.
 * An empty translation shows the simplified text.
 */
export const localized: OneText = (record, field, language) =>
  exactText(record, field, language) || exactText(record, field, 'CHS');

/** Reads the field without a fallback. Never for names: whatever isn't translated still has one. */
export const exactText: OneText = (record, field, language) => {
  const suffix = language === 'CHT' ? '_cht' : language === 'ENG' ? '_eng' : '';
  const value = record?.[(field + suffix) as keyof typeof record];
  return String(value ?? '');
};
