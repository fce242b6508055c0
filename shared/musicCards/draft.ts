import { isRecord } from '@/core/isRecord';
import { keep } from '@/core/state/keep';
import { columns } from '@/core/state/language';
import type { Language } from '@/core/state/records';
import { OCCASIONS, type Occasion } from './occasions';
import { THEMES } from './themes';

/** A card that is being made. */
export interface CardDraft {
  occasionId: string;
  themeId: string;
  to: string;
  from: string;
  message: string;
  trackId: string;
}

export const occasionFor = (id: string) => OCCASIONS.find((one) => one.id === id) ?? OCCASIONS[0]!;
export const themeFor = (id: string) => THEMES.find((one) => one.id === id) ?? THEMES[0]!;
export const suggestion = ({ messages }: Occasion, language: Language) =>
  messages[columns[language]];

/** Whether the message is one that the occasion suggests, in whatever language. */
const isSuggested = ({ messages }: Occasion, message: string) => messages.includes(message);

export const NAME_LENGTH = 24;
export const MESSAGE_LENGTH = 140;

// Control characters, but for the line feed.
const unwritten = /[\u0000-\u0009\u000B-\u001F\u007F]/g;

const clean = (value: unknown, length: number) =>
  typeof value === 'string' ? [...value.replace(unwritten, '')].slice(0, length).join('') : '';

export function cleanDraft(value: unknown): CardDraft | undefined {
  if (!isRecord(value) || Array.isArray(value)) return undefined;
  const { occasionId, themeId, to, from, message, trackId } = value;
  if (typeof occasionId !== 'string' || typeof themeId !== 'string') return undefined;
  return {
    occasionId: clean(occasionId, 100),
    themeId: clean(themeId, 100),
    to: clean(to, NAME_LENGTH),
    from: clean(from, NAME_LENGTH),
    message: clean(message, MESSAGE_LENGTH),
    trackId: clean(trackId == null ? '' : String(trackId), 100),
  };
}

/** The unfinished card of a user; guests of a device share theirs under -1. */
export const draftOf = (userId: number) =>
  keep<CardDraft | undefined>(`@corvala/music-card/v1/${userId}`, {
    read: cleanDraft,
    first: undefined,
  });

export const newDraft = (language: Language): CardDraft => ({
  occasionId: OCCASIONS[0]!.id,
  themeId: THEMES[0]!.id,
  to: '',
  from: '',
  message: suggestion(OCCASIONS[0]!, language),
  trackId: '',
});

/** The card in another language: suggested words are translated, the listener's own stay. */
export function inLanguage(draft: CardDraft, language: Language): CardDraft {
  const occasion = occasionFor(draft.occasionId);
  return {
    ...draft,
    occasionId: occasion.id,
    themeId: themeFor(draft.themeId).id,
    message: isSuggested(occasion, draft.message) ? suggestion(occasion, language) : draft.message,
  };
}

/** The card for another occasion, whose words replace those that nobody wrote. */
export function forOccasion(draft: CardDraft, next: Occasion, language: Language): CardDraft {
  const isFree =
    draft.message.trim() === '' || isSuggested(occasionFor(draft.occasionId), draft.message);
  const message = isFree ? suggestion(next, language) : draft.message;
  return { ...draft, occasionId: next.id, message };
}
