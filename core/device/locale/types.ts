export interface SystemLanguage {
  /** The language of the first preferred locale, such as "zh"; "en" when there is none. */
  languageCode: string;
  /** Its script in lower case, such as "hant"; empty when the locale names none. */
  scriptCode: string;
}
