import { json } from '../http/reply';
import { forUser, route, typed, type Call } from '../http/router';
import { countIds, keep, type User } from '../state';

type Address = { id: number; full_name: string; phone: string; detail: string };

const LONGEST_NAME = 20;

const nextId = countIds(2);

/** A user's addresses, the default first if there is one. */
const books = keep((user: User) => {
  const first: Address[] =
    user.username === 'vip'
      ? [
          {
            id: 1,
            full_name: '远航',
            phone: '13800000031',
            detail: '浙江省杭州市上城区清河坊听松巷 12 号 3 楼',
          },
          {
            id: 2,
            full_name: '远航（工作室）',
            phone: '0571-80000032',
            detail: '浙江省杭州市西湖区满觉陇路 88 号桂花院',
          },
        ]
      : [];
  return { addresses: first, defaultId: first[0]?.id };
});

function addressRecord({ id, ...address }: Address, user: User) {
  return { address_id: id, ...address, default: books(user).defaultId === id };
}

function refusalOf(fields: Omit<Address, 'id'>) {
  const { full_name, phone, detail } = fields;
  if (full_name.trim() === '') return 16101;
  if ([...full_name.trim()].length > LONGEST_NAME) return 16102;
  if (phone.trim() === '') return 16103;
  if (!/^\+?[\d\s-]{7,20}$/.test(phone.trim())) return 16104;
  return detail.trim() === '' ? 16105 : undefined;
}

/** Finds an address among the user's own only. */
const findAddress = (user: User, { id }: Call['params']) =>
  books(user).addresses.find((address) => address.id === Number(id));

const signedOut = { code: 15101 };
const missing = () => json({ error_message: 'No such address' }, 404);

function makeDefault(user: User, address: Address) {
  const book = books(user);
  book.defaultId = address.id;
  book.addresses = [address, ...book.addresses.filter((other) => other !== address)];
}

export const addressRoutes = [
  route(
    'GET',
    'profile/my_address',
    forUser(signedOut, ({ user }) => ({
      meta: { next: null },
      objects: books(user).addresses.map((address) => addressRecord(address, user)),
    })),
  ),
  route(
    'POST',
    'profile/my_address',
    forUser(signedOut, (call) => {
      const { state, user, body } = call;
      const fields = {
        full_name: typed(call, 'full_name'),
        phone: typed(call, 'phone'),
        detail: typed(call, 'detail'),
      };
      const code = refusalOf(fields);
      if (code) return { code };
      const address = { id: nextId(state), ...fields };
      books(user).addresses.push(address);
      if (body.default === true) makeDefault(user, address);
      return { code: 200, address_id: address.id };
    }),
  ),
  route(
    'GET',
    'profile/my_address/:id',
    forUser(signedOut, ({ user, params }) => {
      const address = findAddress(user, params);
      return address ? addressRecord(address, user) : missing();
    }),
  ),
  route(
    'PATCH',
    'profile/my_address/:id',
    forUser(signedOut, ({ user, params, body }) => {
      const address = findAddress(user, params);
      if (!address) return missing();
      const { full_name, phone, detail } = { ...address, ...body };
      const fields = {
        full_name: String(full_name),
        phone: String(phone),
        detail: String(detail),
      };
      const code = refusalOf(fields);
      if (code) return { code };
      Object.assign(address, fields);
      if (body.default === true) makeDefault(user, address);
      return { code: 200 };
    }),
  ),
  route(
    'DELETE',
    'profile/my_address/:id',
    forUser(signedOut, ({ user, params }) => {
      const address = findAddress(user, params);
      if (!address) return missing();
      const book = books(user);
      book.addresses = book.addresses.filter((other) => other !== address);
      if (book.defaultId === address.id) book.defaultId = undefined;
      return { code: 200 };
    }),
  ),
  route(
    'GET',
    'profile/my_default_address',
    forUser(signedOut, ({ user }) => {
      const { addresses, defaultId } = books(user);
      const address = addresses.find(({ id }) => id === defaultId);
      return address ? addressRecord(address, user) : {};
    }),
  ),
];
