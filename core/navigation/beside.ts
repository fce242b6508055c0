export interface Beside {
  handedOver?: unknown;
  answer?: (value: unknown) => void;
}

/**
 * What travels beside a route, by a sign in its parameters. So it lives as long as the route does,
 * and no address has it.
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
