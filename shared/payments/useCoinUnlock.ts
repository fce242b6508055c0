import { useAct, whileLoading } from '@/core/acting';
import { now } from '@/core/device/clock';
import { announcer } from '@/core/kit/announcer';
import { showAlert } from '@/core/kit/overlay';
import { isSignedIn, refreshProfile } from '@/core/session';
import { getState } from '@/core/state';
import { buyItem } from './buyItem';
import { coinText, isPriceOld, priceFor, type Price } from './money';
import { askToRecharge, askToSignIn } from './prompts';
import { failureText, wordsFor } from './road/texts';
import { usePaying } from './road/usePaying';
import type { UnlockTexts } from './unlockTexts';

/** Content that coins unlock. Some kinds lack some of these fields. */
export interface Lock {
  item: (Price & { purchasable_item_id?: number }) | undefined;
  productId: number | undefined;
}

interface Content {
  buy_all_purchasable_item?: Lock['item'];
  product?: { product_id?: number };
}

/** The lock of a whole series, season or film. */
export const lockOf = (content: Content | undefined): Lock | undefined =>
  content && {
    item: content.buy_all_purchasable_item,
    productId: content.product?.product_id,
  };

/**
 * Unlocks paid content with coins: asks, buys, says what came of it, and has the page load the
 * content again with `reload`.
 */
export function useCoinUnlock(texts: UnlockTexts, reload: () => Promise<unknown>) {
  const asking = useAct();
  const reloading = useAct();
  const { pay, isBusy, isOpen } = usePaying();
  const { words, say } = announcer(texts);

  async function tell(end: Awaited<ReturnType<typeof buyItem>>) {
    const { outcome, code } = end;
    const t = words();
    if (outcome === 'paid' || outcome === 'paidBefore' || outcome === 'owned') {
      await say(t[outcome]);
      if (isOpen()) await reloading.run(() => whileLoading(words().loading, reload));
    } else if (outcome === 'notLogin') await askToSignIn(t);
    else if (outcome === 'tooFewCoins') await askToRecharge(t);
    else if (outcome === 'refused') await say(`${t.unknownError}[${code}]`);
    else if (outcome === 'offline') await say(`${t.unknownError}[-1]`);
    else if (outcome === 'unanswered')
      await say(`${t.unknownError}[-1]\n${failureText('unheard')}`);
    else {
      const text = wordsFor(end, t);
      if (text) await say(text);
    }
  }

  /** `load` brings the lock as it is now: the price in the question is the one that is taken. */
  async function unlock(load: () => Promise<Lock | undefined>) {
    if (isBusy) return;
    if (!isSignedIn()) return void (await askToSignIn(words()));
    const { askTitle: title, ask, nextTime, buyNow, notForSale, unknownError, ...t } = words();
    const { id: buyer } = getState().my_profile;
    // Loading the profile may show that the session has ended, also while the question is open.
    const isGone = () => getState().my_profile.id !== buyer;
    const loaded = await asking.run(
      () => whileLoading(t.loading, () => Promise.all([load(), refreshProfile()])),
      { changesUser: true },
    );
    if (!loaded) return;
    if (isGone()) return void (await askToSignIn(words()));
    const [lock, isProfileNew] = loaded;
    if (!lock || !isProfileNew) return void (await say(`${unknownError}[-1]`));
    const { item, productId: product_id } = lock;
    if (item?.purchasable_item_id === undefined || product_id === undefined)
      return void (await say(notForSale));

    const { purchasable_item_id } = item;
    const sum = priceFor(item, getState().my_profile.is_vip);
    const buttons = [nextTime, buyNow];
    const message = ask.replace('{n}', coinText(sum));
    const asked = now();
    const answer = await asking.run(() => showAlert({ title, message, buttons }), {
      changesUser: true,
    });
    if (answer !== 1) return;
    if (isGone()) return void (await askToSignIn(words()));
    if (isPriceOld(asked)) return unlock(load);
    const purchase = { purchasable_item_id, product_id, loading: t.buying, isWanted: isOpen };
    await pay(() => buyItem(purchase), tell);
  }

  return {
    unlock: (load: () => Promise<Lock | undefined>) => void unlock(load),
    askToSignIn: () => void askToSignIn(words()),
    isBusy,
  };
}
