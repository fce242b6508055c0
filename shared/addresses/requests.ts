import { act, type Act } from '@/core/acting/act';
import { info } from '@/core/device/info';
import { emit } from '@/core/events';
import { succeeded, type Request } from '@/core/server/request';

const book = ['profile', 'my_address'] as const;

export const addressesRequest: Request = { path: book };
export const addressRequest = (id: string | number): Request => ({ path: [...book, id] });

export type AddressEntries = Record<'full_name' | 'phone' | 'detail', string>;

/** Saves an address; a new one has no number yet. Only the server judges what was typed. */
async function save(
  order: Pick<Act, 'method' | 'path'> & { body: AddressEntries & { default?: boolean } },
  address_id?: number,
) {
  const { outcome } = await act(
    { ...order, bodyKind: 'plain', success: 'code', tag: 'address' },
    {
      success: 'saved',
      notLogin: 15101,
      16101: 'inputReceiver',
      16102: 'receiverNameTooLong',
      16103: 'inputPhone',
      16104: 'inputRightPhone',
      16105: 'inputAddress',
    },
  );
  // The form may be closed by now; its book is told all the same, also when the answer was lost.
  if (outcome === 'saved' || outcome === 'unknown')
    emit('onSaveAddress', { address_id, now: outcome === 'saved' ? order.body : undefined });
  return outcome;
}

export const addAddress = (entries: AddressEntries, isDefault: boolean) =>
  save({ path: book, body: { ...entries, default: isDefault } });

export const changeAddress = (id: number, entries: AddressEntries) =>
  save({ method: 'PATCH', path: [...book, id], body: entries }, id);

/** Acts on an address. Successes have no common form here, but a refusal has a code or a status. */
async function settle(id: number, order: Omit<Act, 'path'>) {
  const success: Act['success'] = ({ code = 200 }, status) => succeeded(status) && code === 200;
  const { outcome } = await act(
    { ...order, path: [...book, id], success, tag: 'address' },
    { success: 'done', notLogin: 15101, 404: 'gone' },
  );
  if (outcome === 'done' || outcome === 'gone' || outcome === 'unknown') {
    const isKept = order.method === 'PATCH' && outcome !== 'gone';
    emit('onSaveAddress', isKept ? {} : { address_id: id });
  }
  return outcome;
}

export const setDefaultAddress = (id: number) =>
  settle(id, {
    method: 'PATCH',
    body: { default: true },
    bodyKind: 'plain',
    introduction: info.layout === 'phone' ? 'app' : 'none',
  });

export const deleteAddress = (id: number) => settle(id, { method: 'DELETE' });
