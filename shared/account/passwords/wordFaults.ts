/** Puts what is wrong with each field into the words of the page. */
export const wordFaults = <Name extends string, Fault extends string>(
  faults: Record<Name, Fault | undefined>,
  words: Record<Fault, string>,
) =>
  Object.fromEntries(
    Object.entries<Fault | undefined>(faults).map(([name, fault]) => [name, fault && words[fault]]),
  ) as Partial<Record<Name, string>>;
