import { useRef, useState } from 'react';
import { announcer } from '@/core/kit/announcer';
import { isSignedIn } from '@/core/session';
import { textsNow } from '@/core/state/language';
import type { Express } from '@/shared/addresses/records';
import { useDelivery } from '@/shared/addresses/useDelivery';
import type { ProductRecord, PurchasableItemRecord } from '@/shared/products/records';
import { useKeyedProduct } from '@/shared/products/useKeyedProduct';
import { boxTexts, buyingTexts } from './texts';

/** A complete order: the box, with the chosen album and its destination. */
export interface Wish {
  product: ProductRecord;
  album: PurchasableItemRecord;
  express: Express;
}

const { words, say } = announcer(buyingTexts);

/** The blind box holds two albums: one that the buyer chooses, and a surprise. */
export function useBlindBox() {
  const [albumId, setAlbumId] = useState<number>();
  const [isChoosing, setChoosing] = useState(false);
  const [asksToSignIn, setAsksToSignIn] = useState(false);
  const delivery = useDelivery();
  const isRefreshing = useRef(false);
  const load = useKeyedProduct('blindbox', {
    // After a refresh the chosen album may not be offered any more.
    onReply: () => isRefreshing.current && setAlbumId(undefined),
  });
  const product = load.record;
  const album = product?.purchasable_items.find((item) => item.purchasable_item_id === albumId);

  async function refresh() {
    isRefreshing.current = true;
    await load.refresh();
    isRefreshing.current = false;
  }

  return {
    load: { ...load, refresh },
    album,
    isChoosing,
    openAlbums() {
      // Prices may have changed since the page was opened.
      load.retry();
      setChoosing(true);
    },
    closeAlbums: () => setChoosing(false),
    choose(item: PurchasableItemRecord) {
      setAlbumId(item.purchasable_item_id);
      setChoosing(false);
    },
    express: delivery.express,
    chooseAddress: () => (isSignedIn() ? void delivery.choose() : setAsksToSignIn(true)),
    asksToSignIn,
    askToSignIn: () => setAsksToSignIn(true),
    closeSignIn: () => setAsksToSignIn(false),
    say,
    /** The same order as the shop sells it now; undefined when it can't be asked or has it no more. */
    async renew(wish: Wish): Promise<Wish | undefined> {
      const latest = await load.loadNow();
      const isThis = (item: PurchasableItemRecord) =>
        item.purchasable_item_id === wish.album.purchasable_item_id;
      const offered = latest?.purchasable_items.find(isThis);
      return latest && offered && { ...wish, product: latest, album: offered };
    },
    /** The order, if it is complete; otherwise the listener is told what is missing. */
    ready(): Wish | undefined {
      if (!isSignedIn()) setAsksToSignIn(true);
      else if (!album) void say(words().selectAlbum);
      else if (!delivery.isComplete) void say(textsNow(boxTexts).selectExpress);
      else if (product) return { product, album, express: delivery.express };
      return undefined;
    },
  };
}

export type BlindBoxModel = ReturnType<typeof useBlindBox>;
