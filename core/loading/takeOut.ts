import type { Id } from '@/core/server/readMarkers';

interface Held<Item> {
  items: readonly Item[];
  change: (to: (items: Item[]) => Item[]) => void;
}

/**
 * Takes an item out of a list at once. The returned function is told whether the server has done so
 * too: then the item also leaves what was loaded meanwhile, else it goes back to where it was.
 */
export function takeOut<Item>({ items, change }: Held<Item>, idOf: (item: Item) => Id, gone: Item) {
  const id = idOf(gone);
  const below = items.slice(items.findIndex((item) => idOf(item) === id) + 1).map(idOf);
  const without = (held: readonly Item[]) => held.filter((item) => idOf(item) !== id);
  change(without);
  return (isGone: boolean) =>
    change((held) => {
      const rest = without(held);
      if (isGone) return rest;
      const place = rest.findIndex((item) => below.includes(idOf(item)));
      return rest.toSpliced(place < 0 ? rest.length : place, 0, gone);
    });
}
