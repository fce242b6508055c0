/** A number from 0 up to 1, never 1 itself. A test can decide it. */
export const chance = (): number => globalThis.corvalaDevice?.random?.() ?? Math.random();

/** A whole number from 0 up to the limit, never the limit itself. */
const below = (limit: number, random: () => number) => Math.floor(random() * limit);

export const oneOf = <Item>(items: readonly Item[], random = chance): Item | undefined =>
  items[below(items.length, random)];

/** The same items in an order left to chance. */
export function shuffled<Item>(items: readonly Item[], random = chance): Item[] {
  const mixed = [...items];
  for (let last = mixed.length - 1; last > 0; last--) {
    const other = below(last + 1, random);
    [mixed[last], mixed[other]] = [mixed[other]!, mixed[last]!];
  }
  return mixed;
}
