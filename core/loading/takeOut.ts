import type { Id } from '@/core/server/readMarkers';

interface Held<Item> {
  items: readonly Item[];
  change: (to: (items: Item[]) => Item[]) => void;
}

/**
 * Takes an item out of a list at once. The returned function puts it back to where it was, for when
 * the server refuses.
 */
export function takeOut<Item>({ items, change }: Held<Item>, idOf: (item: Item) => Id, gone: Item) {
  const id = idOf(gone);
  const below = items.slice(items.findIndex((item) => idOf(item) === id) + 1).map(idOf);
  const without = (held: readonly Item[]) => held.filter((item) => idOf(item) !== id);
  change(without);
  return () =>
    change((held) => {
      const rest = without(held);
      const place = rest.findIndex((item) => below.includes(idOf(item)));
      return rest.toSpliced(place < 0 ? rest.length : place, 0, gone);
    });
}
