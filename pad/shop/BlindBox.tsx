import { useAct, whileLoading } from '@/core/acting';
import { now } from '@/core/device/clock';
import { announcer } from '@/core/kit/announcer';
import { formatShortPrice } from '@/core/kit/formatters';
import { showAlert } from '@/core/kit/overlay';
import { openRoute } from '@/core/navigation';
import { refreshProfile } from '@/core/session';
import { getState } from '@/core/state';
import { textsNow } from '@/core/state/language';
import { BlindBoxPage } from '@/shared/blindBox/BlindBoxPage';
import { boxTexts, coinTexts } from '@/shared/blindBox/texts';
import { useBlindBox, type Wish } from '@/shared/blindBox/useBlindBox';
import { buyItem } from '@/shared/payments/buyItem';
import { isPriceOld, priceFor } from '@/shared/payments/money';
import { askToRecharge } from '@/shared/payments/prompts';
import { wordsFor } from '@/shared/payments/road/texts';
import { usePaying } from '@/shared/payments/road/usePaying';

const { words, say } = announcer(coinTexts);

async function tell(end: Awaited<ReturnType<typeof buyItem>>) {
  const { outcome, code, reply } = end;
  const t = words();
  if (outcome === 'paid' || outcome === 'paidBefore') {
    const { title, fine, details } = t;
    const answer = await showAlert({ title, message: t[outcome], buttons: [fine, details] });
    if (answer === 1) openRoute('PurchaseRecord', { id: Number(reply.purchase_record_id) });
  } else if (outcome === 'tooFewCoins') await askToRecharge(t);
  else if (outcome === 'refused') await say(`${t.unknownError}[${code}]`);
  else if (outcome === 'offline') await say(t.unknownError);
  else {
    const text = wordsFor(end, t);
    if (text) await say(text);
  }
}

/** The page of the blind box, which tablets sell directly for coins. */
export default function BlindBox() {
  const box = useBlindBox();
  const asking = useAct();
  const { pay, isOpen } = usePaying();

  async function isSure(sum: number) {
    const { price, memberPrice } = textsNow(boxTexts);
    const cost = getState().my_profile.is_vip ? memberPrice : price;
    const { title, ask, nextTime, confirm } = words();
    const message = `${ask}\n${cost.replace('{price}', formatShortPrice(sum))}`;
    const buttons = [nextTime, confirm];
    const answer = await asking.run(() => showAlert({ title, message, buttons }), {
      changesUser: true,
    });
    return answer === 1;
  }

  async function buy(wish: Wish) {
    // The price in the question is the one that is taken, so both it and the buyer's rights are
    // asked for anew. Loading the profile may show that the session has ended, also while the
    // question is open.
    const { id: buyer } = getState().my_profile;
    const isGone = () => getState().my_profile.id !== buyer;
    const loaded = await asking.run(
      () => whileLoading('', () => Promise.all([box.renew(wish), refreshProfile()])),
      { changesUser: true },
    );
    if (!loaded) return;
    if (isGone()) return box.askToSignIn();
    const [latest, isProfileNew] = loaded;
    if (!latest || !isProfileNew) return void (await say(words().unknownError));
    const { product, album, express } = latest;
    const asked = now();
    if (!(await isSure(priceFor(album, getState().my_profile.is_vip)))) return;
    if (isGone()) return box.askToSignIn();
    if (isPriceOld(asked)) return buy(wish);
    const purchase = {
      purchasable_item_id: album.purchasable_item_id,
      product_id: product.product_id,
      express,
      loading: '',
      isWanted: isOpen,
    };
    await pay(() => buyItem(purchase), tell);
  }

  return (
    <BlindBoxPage
      box={box}
      onBuy={() => {
        const wish = box.ready();
        if (wish) void buy(wish);
      }}
    />
  );
}
