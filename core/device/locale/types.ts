export interface SystemLanguage {
  /** The language of the first preferred locale, such as "zh"; "en" when there is none. */
  languageCode: string;
  /** Script of that language in lower case, such as "hant"; empty when the locale names none. */
  scriptCode: string;
}

export interface LocaleService {
  read(): SystemLanguage;
  /** Names the language that the app speaks, as "zh-Hant": by it words are read aloud and drawn. */
  tell(tag: string): void;
  /** Tells a new language of the system when the app comes back to the foreground. */
  listen(listener: (language: SystemLanguage) => void): () => void;
}
