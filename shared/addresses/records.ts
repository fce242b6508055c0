import { isRecord } from '@/core/isRecord';
import { flag, id, list, needed, record, text, type Read, type Reader } from '@/core/loading/read';

export const readPostalAddress = record({
  address_id: id(),
  full_name: text(),
  phone: text(),
  detail: text(),
  default: flag(),
});

export type AddressRecord = Read<typeof readPostalAddress>;

/** An address for its form, which may come without its number; a refusal has no field for a name. */
export const readFormAddress = record({
  full_name: needed((value) => (value === undefined ? undefined : text()(value))),
  phone: text(),
  detail: text(),
});

/** All addresses of a user, which come in one reply. */
interface AddressList {
  objects: AddressRecord[];
}

export const readAddressList: Reader<AddressList> = (reply) =>
  isRecord(reply) ? { objects: list(readPostalAddress)(reply.objects) } : undefined;

/** What the address book answers to the page that asked: an address, or that none is wanted. */
export type ChosenAddress = Pick<AddressRecord, 'full_name' | 'phone' | 'detail'> &
  Partial<AddressRecord> & { give_up: boolean };

/** An order's destination, with the server's field names. */
export interface Express {
  receiver: string;
  phone: string;
  address: string;
}

export const noExpress: Express = { receiver: '', phone: '', address: '' };

export const toExpress = ({
  full_name,
  phone,
  detail,
}: Pick<AddressRecord, 'full_name' | 'phone' | 'detail'>): Express => ({
  receiver: full_name,
  phone,
  address: detail,
});

/** Whether something can be sent there. */
export const hasExpress = ({ receiver, phone, address }: Express) =>
  receiver !== '' && phone !== '' && address !== '';
