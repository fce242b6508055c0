/** Browsers read parts with `aria-live` by themselves. */
export const screenReader = { read(_text: string) {} };
