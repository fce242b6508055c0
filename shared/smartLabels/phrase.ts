/** The server marks where a phrase may break its line with these two characters. */
const BREAK = '\\n';

/** A phrase on two lines, if it has a place for the break. */
export const onTwoLines = (phrase: string) => phrase.replace(BREAK, '\n');

export const onOneLine = (phrase: string) => phrase.replace(BREAK, '');
