import { useAct, whileLoading } from '@/core/acting';
import { formatShortPrice } from '@/core/kit/formatters';
import { showAlert } from '@/core/kit/overlay';
import { speaker } from '@/core/kit/speaker';
import { openRoute } from '@/core/navigation';
import { refreshProfile } from '@/core/session';
import { getState } from '@/core/state';
import { textsNow } from '@/core/state/language';
import { BlindBoxPage } from '@/shared/blindBox/BlindBoxPage';
import { boxTexts, coinTexts } from '@/shared/blindBox/texts';
import { useBlindBox, type Wish } from '@/shared/blindBox/useBlindBox';
import { buyWithCoins } from '@/shared/payments/coinPurchase';
import { askToRecharge } from '@/shared/payments/prompts';

const { words, say } = speaker(coinTexts);

/** The page of the blind box, which tablets sell directly for coins. */
export default function BlindBox() {
  const box = useBlindBox();
  const asking = useAct();
  const { run } = useAct();

  async function isSure({ album }: Wish) {
    const { price, memberPrice } = textsNow(boxTexts);
    const cost = getState().my_profile.is_vip
      ? memberPrice.replace('{price}', formatShortPrice(album.vip_price))
      : price.replace('{price}', formatShortPrice(album.price));
    const { title, ask, nextTime, confirm } = words();
    // Brings the profile up to date. If the purchase's answer gets lost, a changed balance proves
    // it.
    void refreshProfile();
    const question = { title, message: `${ask}\n${cost}`, buttons: [nextTime, confirm] };
    return (await asking.run(() => showAlert(question))) === 1;
  }

  async function buy() {
    const wish = box.ready();
    if (!wish || !(await isSure(wish))) return;
    const { product, album, express } = wish;
    const { purchasable_item_id } = album;
    const bought = await run(() =>
      whileLoading('', () =>
        buyWithCoins({ purchasable_item_id, product_id: product.product_id, express }),
      ),
    );
    if (!bought) return;
    const { outcome, code, reply } = bought;
    const t = words();
    if (outcome === 'bought') {
      const { title, bought: message, fine, details } = t;
      const answer = await showAlert({ title, message, buttons: [fine, details] });
      const id = Number(reply.purchase_record_id);
      // The order's number is missing when the answer was lost.
      if (answer === 1 && id) openRoute('PurchaseRecord', { id });
      else if (answer === 1) openRoute('PurchaseRecords');
    } else if (outcome === 'tooFewCoins') await askToRecharge(t);
    else if (outcome === 'refused') await say(`${t.unknownError}[${code}]`);
    else if (outcome === 'neverSent' || outcome === 'unknown') await say(t.unknownError);
    else await say(t[outcome]);
  }

  return <BlindBoxPage box={box} onBuy={() => void buy()} />;
}
