import type { Text } from '../types';

/** A variant that can be bought. Prices are cents. */
export type Style = {
  id: number;
  name: Text;
  price: number;
  vipPrice: number;
  /** How many there are; without a number there are always enough. */
  stock?: number;
  /** Why it isn't for sale. */
  closed?: Text;
  /** Its picture is this album's cover. */
  album?: number;
};

export type Product = {
  id: number;
  /** Leads to a page of its own. */
  key?: string;
  name: Text;
  slogan: Text;
  description: Text;
  /** From the platform's own workshop. */
  isHandmade?: boolean;
  /** Takes a whole row of the store. */
  isWide?: boolean;
  takesCoupons?: boolean;
  /** How many photos its buyers have sent. */
  buyerPhotos?: number;
  /** Why none of it is for sale. */
  closed?: Text;
  styles: readonly Style[];
};
