/** A text's first characters, with no half of a character at the end. */
export const shorten = (text: string, length: number) =>
  `${text.slice(0, length).replace(/[\uD800-\uDBFF]$/, '')}...`;
