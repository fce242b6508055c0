import { locale, type SystemLanguage } from '@/core/device/locale';
import { dispatch, getState, subscribe } from '@/core/state';
import type { Language } from '@/core/state/records';

export function languageFor({ languageCode, scriptCode }: SystemLanguage): Language {
  if (languageCode !== 'zh') return 'ENG';
  return scriptCode.includes('hant') ? 'CHT' : 'CHS';
}

/** Keeps the app in the system's language until the listener chooses one. */
export function followSystemLanguage() {
  const follow = () => {
    const { current_language, language_follows_system } = getState();
    const language = languageFor(locale.read());
    const isFree = language_follows_system || current_language === '';
    if (!isFree || language === current_language) return;
    // Written out, as the function for it would bring all other actions into the start.
    dispatch({ type: 'SET_CURRENT_LANGUAGE', current_language: language });
  };
  let wasFollowing = getState().language_follows_system;
  follow();
  locale.listen(follow);
  subscribe(() => {
    const isFollowing = getState().language_follows_system;
    if (isFollowing === wasFollowing) return;
    wasFollowing = isFollowing;
    follow();
  });
}

const tags = { CHS: 'zh-Hans', CHT: 'zh-Hant', ENG: 'en' } satisfies Record<Language, string>;

/** Lets a browser know which language the app's words are in. */
export function tellLanguage() {
  const tell = () => locale.tell(tags[getState().current_language || 'CHS']);
  tell();
  subscribe(tell);
}
