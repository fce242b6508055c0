import type { Text } from '../types';

/** A variant that can be bought. Prices are cents. */
export type Style = {
  id: number;
  name: Text;
  price: number;
  /** Left out when members pay what everybody pays. */
  vipPrice?: number;
  /** Number of pieces in stock; when left out there are always enough. */
  stock?: number;
  /** Why this style isn't for sale. */
  closed?: Text;
  /** Id of the album whose cover is its picture. */
  album?: number;
};

export type Product = {
  id: number;
  /** Key of a product that has a page of its own. */
  key?: string;
  name: Text;
  slogan: Text;
  description: Text;
  /** True for products from the platform's own workshop. */
  isHandmade?: boolean;
  /** True while the store has no picture of it, only its own page has. */
  isUnpictured?: boolean;
  /** True when it takes a whole row of the store. */
  isWide?: boolean;
  takesCoupons?: boolean;
  /** Number of photos that buyers have sent. */
  buyerPhotos?: number;
  /** Why the whole product isn't for sale. */
  closed?: Text;
  styles: readonly Style[];
};
