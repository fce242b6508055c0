import { useEffect, useState } from 'react';
import { useAct } from '@/core/acting';
import { showLoading, showToast } from '@/core/kit/overlay';
import { speaker } from '@/core/kit/speaker';
import { useRecord } from '@/core/loading';
import { useAnswer, useOwnPage } from '@/core/navigation';
import { isSignedIn, refreshProfile } from '@/core/session';
import { getState, useAppState } from '@/core/state';
import { toExpress } from '@/shared/addresses/records';
import { useDelivery } from '@/shared/addresses/useDelivery';
import { keepBalance } from '../coinPurchase';
import { payByChannel, type Channel } from '../payChannels';
import { payOnce } from '../payOnce';
import { coinTill, readCoinOffer, readUsualAddress, type CoinPackRecord } from './records';
import { rechargeTexts } from './texts';

const { words, say } = speaker(rechargeTexts);

async function refreshBalance() {
  if (isSignedIn()) await refreshProfile();
}

function useUsualAddress() {
  const isUser = useAppState((state) => state.my_profile.id >= 0);
  const { record } = useRecord({
    request: isUser ? { path: ['profile', 'my_default_address'] } : undefined,
    read: readUsualAddress,
  });
  return record && toExpress(record);
}

/** The chosen pack: the first one until the listener chooses another. Each user starts anew. */
function useChoice(packs: readonly CoinPackRecord[] = []) {
  const userId = useAppState((state) => state.my_profile.id);
  const [chosen, setChosen] = useState({ userId, packId: -1 });
  const isChosen = ({ product_id }: CoinPackRecord) =>
    chosen.userId === userId && product_id === chosen.packId;
  return {
    pack: packs.find(isChosen) ?? packs[0],
    choose: ({ product_id }: CoinPackRecord) => setChosen({ userId, packId: product_id }),
  };
}

/** Sells coins in packs, and says what came of it. */
export function useRecharge() {
  const offer = useRecord({ request: { path: ['coin_item'] }, read: readCoinOffer });
  const choice = useChoice(offer.record?.objects);
  const delivery = useDelivery(useUsualAddress());
  const { run } = useAct();
  const page = useOwnPage();
  const [paying, setPaying] = useState<Channel>();
  const answer = useAnswer<boolean>();
  useEffect(() => void refreshBalance(), []);

  async function buy(channel: Channel, { product_id, need_address }: CoinPackRecord) {
    const userId = getState().my_profile.id;
    const { express, isComplete } = delivery;
    let hideChecking = () => {};
    setPaying(channel);
    try {
      const paid = await payOnce({
        name: 'coins',
        pay: () =>
          payByChannel({
            channel,
            till: coinTill,
            body: need_address ? { product_id, express } : { product_id },
            objection: () => (need_address && !isComplete ? 'noAddress' : undefined),
            onChecking: () => (hideChecking = showLoading(words().checking)),
          }),
        doubtOf: ({ doubt }) => doubt,
        wasMade: (before, now) => now.coin_balance > before.coin_balance,
      });
      if (paid === 'made') return { outcome: 'paid' as const, code: 0 };
      if (paid === 'madeBefore') return { outcome: paid, code: 0 };
      if (paid === 'unknown') return { outcome: 'unanswered' as const, code: 0 };
      if (paid.outcome === 'paid') {
        keepBalance(userId, paid.reply.coin_balance);
        // The listener may have left the page while the trade was opened.
        if (!page.isOpen()) showToast(words().paid);
      }
      return paid;
    } finally {
      hideChecking();
      setPaying(undefined);
    }
  }

  async function pay(channel: Channel) {
    const { pack } = choice;
    const ended = pack && (await run(() => buy(channel, pack)));
    if (!ended) return;
    const { outcome } = ended;
    const t = words();
    switch (outcome) {
      case 'paid':
        await say(t.paid);
        return answer(true);
      case 'madeBefore':
        await say(t.paidBefore);
        return answer(true);
      case 'notPaid':
        return say(`${t.notPaid} [${ended.code}]`);
      case 'notYet':
        // Money from WeChat often arrives a moment later, so nothing is said: the balance shows it
        // at the next visit.
        return channel === 'alipay' ? say(t.unclear) : undefined;
      case 'unanswered':
        return say(t.unclear);
      case 'cancelled':
      case 'notOpened':
      case 'refused':
        return undefined;
      default:
        return say(t[outcome]);
    }
  }

  return {
    /** Pulling the page down loads only the balance. */
    offer: { ...offer, refresh: refreshBalance },
    ...choice,
    delivery,
    paying,
    pay: (channel: Channel) => void pay(channel),
  };
}
