import { useEffect, useState } from 'react';
import { listen } from '@/core/events';
import { askPage } from '@/core/navigation';
import { useAppState } from '@/core/state';
import { hasExpress, noExpress, toExpress, type ChosenAddress, type Express } from './records';

/**
 * An order's destination: `usual`, if the page has one, until the listener has chosen an address
 * from the book, which it follows from then on. `choose` opens the book; leaving it without a choice
 * changes nothing.
 */
export function useDelivery(usual = noExpress) {
  const userId = useAppState((state) => state.my_profile.id);
  const [chosen, setChosen] = useState<{ userId: number; id?: number; express: Express }>();
  const express = chosen?.userId === userId ? chosen.express : usual;

  useEffect(
    () =>
      listen('onSaveAddress', ({ address_id, now }) =>
        setChosen((last) =>
          address_id !== undefined && last?.id === address_id
            ? { ...last, express: now ? toExpress(now) : noExpress }
            : last,
        ),
      ),
    [],
  );

  return {
    express,
    isComplete: hasExpress(express),
    async choose() {
      const address = await askPage<ChosenAddress>('FullAddressSelect');
      if (address) setChosen({ userId, id: address.address_id, express: toExpress(address) });
    },
  };
}
