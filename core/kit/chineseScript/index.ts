import { counterparts, onlyToSimplified, onlyToTraditional } from './tables';

type Table = ReadonlyMap<string, string>;

const readPairs = (text: string) => text.match(/\S\S/g) ?? [];

const toTraditional: Table = new Map(
  readPairs(counterparts + onlyToTraditional).map((pair) => [pair.charAt(0), pair.charAt(1)]),
);

const toSimplified: Table = new Map([
  ...readPairs(counterparts).map((pair): [string, string] => [pair.charAt(1), pair.charAt(0)]),
  ...readPairs(onlyToSimplified).map((pair): [string, string] => [pair.charAt(0), pair.charAt(1)]),
]);

/** Character by character: no word or context counts, and the length stays the same. */
function convert(text: string, table: Table): string {
  if (!text) return '';
  let converted = '';
  for (let index = 0; index < text.length; index++) {
    const character = text.charAt(index);
    converted += character <= 'ÿ' ? character : (table.get(character) ?? character);
  }
  return converted;
}

export function convertToHant(text: string): string {
  return convert(text, toTraditional);
}

export function convertToHans(text: string): string {
  return convert(text, toSimplified);
}

/** The text in the script of a language; English leaves it as it is. */
export function adjustTextWithLang(text: string, language: string): string {
  if (language === 'CHS') return convertToHans(text);
  if (language === 'CHT') return convertToHant(text);
  return text;
}
