export interface Beside {
  /** The part of the page's content that its opener had already. */
  known?: object;
  handedOver?: unknown;
  answer?: (value: unknown) => void;
}

/**
 * What is handed to a page beside its parameters. The key is an object within the parameters, so an
 * entry lives as long as the page's route, and never gets into an address.
 */
export const besides = new WeakMap<object, Beside>();

export interface Signed {
  beside?: object;
}

export function sign(beside: Beside): Signed {
  const sign = {};
  besides.set(sign, beside);
  return { beside: sign };
}

export const attach = (handedOver: unknown): Signed =>
  handedOver === undefined ? {} : sign({ handedOver });
