/** The server marks where a phrase may break its line with these two characters. */
const BREAK = '\\n';

const LONGEST_LINE = 9;

/** A phrase as it stands in a bubble: on two lines if it has a place for the break or is long. */
export function onTwoLines(phrase: string) {
  if (phrase.includes(BREAK)) return phrase.replace(BREAK, '\n');
  return phrase.length > LONGEST_LINE ? phrase.replace(/ (?=\S+$)/, '\n') : phrase;
}

export const onOneLine = (phrase: string) => phrase.replace(BREAK, '');
