import { createContext, use } from 'react';
import type { Language } from './records';
import { getState, useAppState } from '.';

/** A text in simplified Chinese, traditional Chinese and, where it is ever shown, English. */
export type TextRow = readonly [chs: string, cht: string, eng?: string];
export type Texts = Record<string, TextRow>;

const columns = { CHS: 0, CHT: 1, ENG: 2 } as const;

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

/**
 * A server record's field in a language: `title`, `title_cht` or `title_eng`.
 * An empty translation shows the simplified text.
 */
export const localized = (
  record: object | null | undefined,
  field: string,
  language: Language | '',
): string => exactText(record, field, language) || exactText(record, field, 'CHS');

/** Reads the field without a fallback: an empty translation stays empty. */
export function exactText(
  record: object | null | undefined,
  field: string,
  language: Language | '',
): string {
  const suffix = language === 'CHT' ? '_cht' : language === 'ENG' ? '_eng' : '';
  return String((record as Record<string, unknown> | null | undefined)?.[field + suffix] ?? '');
}

/** Reads the field with a fallback for English only. */
export const exactInChinese = (
  record: object | null | undefined,
  field: string,
  language: Language | '',
): string => (language === 'ENG' ? localized : exactText)(record, field, language);
