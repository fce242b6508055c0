import { useEffect, useEffectEvent, useState } from 'react';
import { useAct } from '@/core/acting';
import { listen } from '@/core/events';
import { announcer } from '@/core/kit/announcer';
import { showLoading } from '@/core/kit/overlay';
import { useRecord } from '@/core/loading';
import { useAnswer } from '@/core/navigation';
import { isSignedIn, refreshProfile } from '@/core/session';
import { useAppState } from '@/core/state';
import { toExpress } from '@/shared/addresses/records';
import { useDelivery } from '@/shared/addresses/useDelivery';
import { wordsFor } from '../road/texts';
import type { Channel } from '../road/tills';
import { usePaying } from '../road/usePaying';
import { buyCoins, type CoinEnd } from './buyCoins';
import { readCoinOffer, readUsualAddress, type CoinPackRecord } from './records';
import { rechargeTexts } from './texts';

const { words, say } = announcer(rechargeTexts);

async function refreshBalance() {
  if (isSignedIn()) await refreshProfile();
}

function useUsualAddress() {
  const isUser = useAppState((state) => state.my_profile.id >= 0);
  const { record, change, retry } = useRecord({
    request: isUser ? { path: ['profile', 'my_default_address'] } : undefined,
    read: readUsualAddress,
  });
  // Once the book has changed there is no usual address until the server names it.
  const renew = useEffectEvent(() => {
    change(() => ({ full_name: '', phone: '', detail: '' }));
    retry();
  });
  useEffect(() => listen('onSaveAddress', () => renew()), []);
  return record && toExpress(record);
}

/** The chosen pack: the first one until the listener chooses another. Each user starts anew. */
function useChoice(packs: readonly CoinPackRecord[] = []) {
  const userId = useAppState((state) => state.my_profile.id);
  const [chosen, setChosen] = useState<{ userId: number; packId?: number | string }>({ userId });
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
  const { run, isBusy: isRefreshing } = useAct();
  const { pay, isOpen } = usePaying();
  const [paying, setPaying] = useState<Channel>();
  const answer = useAnswer<boolean>();
  useEffect(() => void refreshBalance(), []);

  async function buy(channel: Channel, pack: CoinPackRecord) {
    let hideChecking = () => {};
    setPaying(channel);
    try {
      return await buyCoins({
        pack,
        channel,
        express: delivery.isComplete ? delivery.express : undefined,
        isWanted: isOpen,
        onChecking: () => (hideChecking = showLoading(words().checking)),
      });
    } finally {
      hideChecking();
      setPaying(undefined);
    }
  }

  async function tell(end: CoinEnd) {
    const { outcome } = end;
    const t = words();
    if (outcome === 'paid' || outcome === 'paidBefore') {
      await say(t[outcome]);
      if (isOpen()) answer(true);
      return;
    }
    const text = wordsFor(end, t);
    if (text) await say(text);
  }

  return {
    /** Pulling the page down loads only the balance. */
    offer: { ...offer, isRefreshing, refresh: () => run(refreshBalance) },
    ...choice,
    delivery,
    paying,
    pay(channel: Channel) {
      const { pack } = choice;
      if (pack) void pay(() => buy(channel, pack), tell);
    },
  };
}
