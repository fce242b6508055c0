const usual = '0123456789+-−=()n';
/** Older devices have no small n to stand below a line. */
const small = { sup: '⁰¹²³⁴⁵⁶⁷⁸⁹⁺⁻⁻⁼⁽⁾ⁿ', sub: '₀₁₂₃₄₅₆₇₈₉₊₋₋₌₍₎' };

export type Level = keyof typeof small;

/** Words above or below the line, in small signs if there is one for each of theirs. */
export function inSmallSigns(words: string, level: Level) {
  const signs = [...words].map((sign) => small[level][usual.indexOf(sign)]);
  return signs.includes(undefined) ? words : signs.join('');
}
