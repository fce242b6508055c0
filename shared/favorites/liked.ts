interface Likeable {
  in_favorites: boolean;
  favorite_count: number;
}

/** The record as it looks once the listener likes it, or no longer does. */
export const liked = <Item extends Likeable>(item: Item, on: boolean): Item =>
  item.in_favorites === on
    ? item
    : {
        ...item,
        in_favorites: on,
        favorite_count: Math.max(0, item.favorite_count + (on ? 1 : -1)),
      };
