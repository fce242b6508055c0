import { useState } from 'react';
import { askPage } from '@/core/navigation';
import { hasExpress, noExpress, toExpress, type ChosenAddress } from './records';

/**
 * Where an order goes: nowhere until the listener has chosen an address from the book. `choose`
 * opens that; leaving it without a choice changes nothing.
 */
export function useDelivery() {
  const [express, setExpress] = useState(noExpress);
  return {
    express,
    isComplete: hasExpress(express),
    async choose() {
      const address = await askPage<ChosenAddress>('FullAddressSelect');
      if (address) setExpress(toExpress(address));
    },
  };
}
