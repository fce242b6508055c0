export type HeaderTitles = {
  title?: string;
  title_cht?: string;
  title_eng?: string;
  default_title?: string;
};

/** The header's text; empty before a language is known. */
export function chooseHeaderTitle(titles: HeaderTitles, language: string): string {
  const { title, title_cht, title_eng, default_title = '' } = titles;
  switch (language) {
    case 'CHS':
      return title || default_title;
    case 'CHT':
      return title_cht || title || default_title;
    case 'ENG':
      return title_eng || title || default_title;
    default:
      return '';
  }
}
