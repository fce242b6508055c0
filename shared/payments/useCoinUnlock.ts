import { useAct, whileLoading } from '@/core/acting';
import { showAlert } from '@/core/kit/overlay';
import { speaker } from '@/core/kit/speaker';
import { isSignedIn, refreshProfile } from '@/core/session';
import { getState } from '@/core/state';
import { buyWithCoins, type CoinPurchase } from './coinPurchase';
import { coinText, priceFor, type Price } from './money';
import { askToRecharge, askToSignIn } from './prompts';
import type { UnlockTexts } from './unlockTexts';

/** Content that coins unlock. Some kinds lack some of these fields. */
export interface Lock {
  item: (Price & { purchasable_item_id?: number }) | undefined;
  productId: number | undefined;
}

const idsOf = ({ item, productId }: Lock): CoinPurchase | undefined =>
  item?.purchasable_item_id === undefined || productId === undefined
    ? undefined
    : { purchasable_item_id: item.purchasable_item_id, product_id: productId };

/**
 * Unlocks paid content with coins: asks, buys, says what came of it, and has the page load the
 * content again with `reload`.
 */
export function useCoinUnlock(texts: UnlockTexts, reload: () => Promise<unknown>) {
  const asking = useAct();
  const { run, isBusy } = useAct();
  const { words, say } = speaker(texts);

  async function sayAndReload(message: string) {
    await say(message);
    await run(() => whileLoading(words().loading, reload));
  }

  async function buy(purchase: CoinPurchase) {
    const bought = await run(() => whileLoading(words().buying, () => buyWithCoins(purchase)));
    if (!bought) return;
    const { outcome, code } = bought;
    const { unknownError, ...t } = words();
    if (outcome === 'bought' || outcome === 'owned') await sayAndReload(t[outcome]);
    else if (outcome === 'signedOut') await askToSignIn(words());
    else if (outcome === 'tooFewCoins') await askToRecharge(words());
    else if (outcome === 'refused') await say(`${unknownError}[${code}]`);
    else if (outcome === 'neverSent' || outcome === 'unknown') await say(`${unknownError}[-1]`);
    else await say(t[outcome]);
  }

  async function unlock(lock: Lock) {
    if (isBusy) return;
    if (!isSignedIn()) return void (await askToSignIn(words()));
    const { askTitle: title, ask, nextTime, buyNow, notForSale } = words();
    if (!lock.item) return void (await say(notForSale));
    const price = coinText(priceFor(lock.item, getState().my_profile.is_vip));
    // Brings the profile up to date. If the purchase's answer gets lost, a changed balance proves
    // it.
    void refreshProfile();
    const buttons = [nextTime, buyNow];
    const message = ask.replace('{n}', price);
    const answer = await asking.run(() => showAlert({ title, message, buttons }));
    if (answer !== 1) return;
    const purchase = idsOf(lock);
    if (purchase) await buy(purchase);
    else await say(notForSale);
  }

  return {
    unlock: (lock: Lock) => void unlock(lock),
    askToSignIn: () => void askToSignIn(words()),
    isBusy,
  };
}
