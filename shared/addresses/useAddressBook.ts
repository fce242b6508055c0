import { useEffect, useEffectEvent, useState } from 'react';
import { useAct, whileLoading } from '@/core/acting';
import { listen, type EventPayloads } from '@/core/events';
import { showAlert } from '@/core/kit/overlay';
import { colors } from '@/core/kit/theme';
import { useRecord } from '@/core/loading';
import { openRoute } from '@/core/navigation';
import { useTexts } from '@/core/state/language';
import { useOwnContent } from '@/shared/account/useOwnContent';
import { readAddressList, type AddressRecord } from './records';
import { addressesRequest, deleteAddress, setDefaultAddress } from './requests';
import { bookTexts } from './texts';

/** Makes an address the only default and puts it first; the others keep their order. */
const withDefault = (addresses: readonly AddressRecord[], id: number): AddressRecord[] => {
  const isChosen = ({ address_id }: AddressRecord) => address_id === id;
  return [...addresses.filter(isChosen), ...addresses.filter((address) => !isChosen(address))].map(
    (address) => ({ ...address, default: isChosen(address) }),
  );
};

/** The listener's addresses, and all that can be done with them. */
export function useAddressBook(onDeleted?: (address: Pick<AddressRecord, 'address_id'>) => void) {
  const book = useRecord({ request: addressesRequest, read: readAddressList });
  const load = useOwnContent(book, book.record?.objects.length === 0);
  const t = useTexts(bookTexts);
  const { run, isBusy } = useAct();
  const [failure, setFailure] = useState('');

  const change = (to: (addresses: AddressRecord[]) => AddressRecord[]) =>
    load.change(({ objects }) => ({ objects: to(objects) }));

  const follow = useEffectEvent(({ address_id, now }: EventPayloads['onSaveAddress']) => {
    // Until the new list comes, an address that was just corrected can be chosen already.
    if (now)
      change((addresses) =>
        addresses.map((one) => (one.address_id === address_id ? { ...one, ...now } : one)),
      );
    // What is done in the book itself shows at once.
    if (!isBusy) load.retry();
  });
  useEffect(() => listen('onSaveAddress', (saved) => follow(saved)), []);

  async function setDefault({ address_id }: AddressRecord) {
    const outcome = await run(() =>
      whileLoading(t.settingDefaultAddress, () => setDefaultAddress(address_id)),
    );
    if (outcome === 'done') change((addresses) => withDefault(addresses, address_id));
    else if (outcome) setFailure(t.unknownError);
    if (outcome === 'gone') load.retry();
  }

  async function remove({ address_id }: AddressRecord) {
    const answer = await showAlert({
      title: t.alertTitle,
      message: t.askForDeleteAddress,
      buttons: [t.cancel, { text: t.confirmDelete, color: colors.seal, bold: true }],
    });
    if (answer !== 1) return;
    const outcome = await run(() => whileLoading(t.deleting, () => deleteAddress(address_id)));
    if (outcome === 'done' || outcome === 'gone') {
      change((addresses) => addresses.filter((address) => address.address_id !== address_id));
      onDeleted?.({ address_id });
    } else if (outcome) setFailure(t.unknownError);
  }

  return {
    load,
    failure,
    forgetFailure: () => setFailure(''),
    setDefault,
    remove,
    add: () => void openRoute('FullAddressAdd'),
    edit: ({ address_id }: AddressRecord) => void openRoute('FullAddressEdit', { id: address_id }),
  };
}
