import { useEffect, useState } from 'react';
import { emit } from '@/core/events';
import { FormPage } from '@/core/kit/form/FormPage';
import { Page } from '@/core/kit/page/Page';
import { useRecord } from '@/core/loading';
import { usePageParams } from '@/core/navigation';
import { useTexts } from '@/core/state/language';
import { AddressForm } from './AddressForm';
import { formWidth } from './formWidth';
import { readFormAddress } from './records';
import { addressRequest, changeAddress, type AddressEntries } from './requests';
import { formTexts } from './texts';

export default function AddressEdit() {
  const { id } = usePageParams('FullAddressEdit');
  const load = useRecord({ request: addressRequest(id), read: readFormAddress, isAnew: true });
  const t = useTexts(formTexts);
  // An address that was deleted on another device leaves the book, too.
  const isGone = load.status === 'missing';
  useEffect(() => {
    if (isGone) emit('onSaveAddress', { address_id: id });
  }, [isGone, id]);
  // The address goes when the session ends, but what was typed into its form must wait there.
  const [opened, setOpened] = useState({ id, address: load.record });
  const address = opened.id === id ? opened.address : undefined;
  if (load.record && !address) setOpened({ id, address: load.record });
  if (!address) return <Page load={load}>{null}</Page>;
  const { full_name, phone, detail } = address;

  async function save(entries: AddressEntries) {
    const outcome = await changeAddress(id, entries);
    if (outcome === 'saved') load.change((address) => ({ ...address, ...entries }));
    return outcome;
  }

  return (
    <FormPage width={formWidth}>
      <AddressForm
        key={id}
        first={{ full_name, phone, detail }}
        savingText={t.changingAddress}
        confirmText={t.confirmEdit}
        save={save}
      />
    </FormPage>
  );
}
