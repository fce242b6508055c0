import { useAct, whileLoading } from '@/core/acting';
import { formatShortPrice } from '@/core/kit/formatters';
import { showAlert, type OverlayButton } from '@/core/kit/overlay';
import { openRoute } from '@/core/navigation';
import { getState } from '@/core/state';
import { textsFor } from '@/core/state/language';
import { BlindBoxPage } from '@/shared/blindBox/BlindBoxPage';
import { boxTexts, coinTexts } from '@/shared/blindBox/texts';
import { useBlindBox, type Wish } from '@/shared/blindBox/useBlindBox';
import { buyWithCoins } from '@/shared/payments/coinPurchase';

/** A tablet sells the box for coins, at once. */
export default function BlindBox() {
  const box = useBlindBox();
  const asking = useAct();
  const { run } = useAct();
  const words = () => textsFor(coinTexts, getState().current_language);

  const say = (message: string, ...buttons: (string | OverlayButton)[]) =>
    showAlert({
      title: words().title,
      message,
      buttons: buttons.length > 0 ? buttons : [words().ok],
    });

  async function isSure({ album }: Wish) {
    const { current_language, my_profile } = getState();
    const { price, memberPrice } = textsFor(boxTexts, current_language);
    const cost = my_profile.is_vip
      ? memberPrice.replace('{price}', formatShortPrice(album.vip_price))
      : price.replace('{price}', formatShortPrice(album.price));
    const { ask, notNow, confirm } = words();
    const answer = await asking.run(() =>
      say(`${ask}\n${cost}`, notNow, { text: confirm, bold: true }),
    );
    return answer === 1;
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
      const answer = await say(t.bought, t.fine, { text: t.details, bold: true });
      if (answer === 1) openRoute('PurchaseRecord', { id: Number(reply.purchase_record_id) });
    } else if (outcome === 'tooFewCoins') {
      const answer = await say(t.tooFewCoins, t.notNow, { text: t.recharge, bold: true });
      if (answer === 1) openRoute('RechargeCoins');
    } else if (outcome === 'refused') await say(`${t.unknownError}[${code}]`);
    else if (outcome === 'neverSent' || outcome === 'unknown') await say(t.unknownError);
    else await say(t[outcome]);
  }

  return <BlindBoxPage box={box} onBuy={() => void buy()} />;
}
