import { settings } from '@/core/device/settings';
import { textsNow, type Texts } from '@/core/state/language';
import { text } from './read';

const texts = { somebody: ['岚友', '嵐友', 'A listener'] } satisfies Texts;

/** Picture and name of a person, with the usual ones for people who have given none. */
export const personFields = {
  photo: (value: unknown) => text()(value) || settings.defaultAvatarUrl,
  nickname: (value: unknown) => text()(value) || textsNow(texts).somebody,
};
