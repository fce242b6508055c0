import { isRecord } from '@/core/isRecord';
import {
  flag,
  id,
  inLanguages,
  maybe,
  needed,
  number,
  record,
  text,
  type Read,
} from '@/core/loading/read';

/** A thing for a room. Its `configs` go to the room as they came. */
const readItem = record({
  ...inLanguages('name'),
  ...inLanguages('description'),
  ...inLanguages('can_use_in_text'),
  cover_in_shop: text(),
  can_use_in: text(),
  space_key: text(),
  configs: (value) => (isRecord(value) ? value : undefined),
  minimum_version: text(),
});

/** Something on the shelf, with its price in hundredths of a coin. */
export const readShopItem = record({
  id: id(),
  item: needed(readItem),
  price: number(0),
  free: flag(),
  has_owned: maybe(flag()),
});

export const readResource = record({ item: needed(readItem) });

export type SpaceItemRecord = Read<typeof readItem>;
export type SpaceShopItemRecord = Read<typeof readShopItem>;
export type SpaceResourceRecord = Read<typeof readResource>;

/** Several things may have one key, and nothing else that is always their own. */
export const idOfResource = ({ item }: SpaceResourceRecord) => JSON.stringify(item);
