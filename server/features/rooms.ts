import { isRecord } from '@/core/isRecord';
import { furnishingRecord, furnishings, type Furnishing } from '../content/furnishings';
import { page } from '../http/paging';
import { forUser, route, typed } from '../http/router';
import { keep, type User } from '../state';

/** What stands in a user's room, by the key of the thing. */
const rooms = keep((_: User) => new Map<string, object>());

/** Keys of what each user has taken from the garden's shop. */
const owned = keep((_: User) => new Set<string>());

const has = (user: User | null, { space_key }: Furnishing) =>
  user !== null && owned(user).has(space_key);

/** The shop's entries are known by their places on the shelf, counted from 1. */
const entryId = (furnishing: Furnishing) => furnishings.indexOf(furnishing) + 1;

export const roomRoutes = [
  route('GET', 'space_shop_item', (call) =>
    page(call, furnishings, (furnishing) => ({
      id: entryId(furnishing),
      item: furnishingRecord(furnishing, call.origin),
      price: furnishing.price,
      free: furnishing.free,
      has_owned: has(call.user, furnishing),
    })),
  ),
  route('POST', 'space_shop_item/get_for_free/:id', (call) => {
    const furnishing = furnishings.find((one) => String(entryId(one)) === call.params.id);
    if (!furnishing?.free) return { code: 40001 };
    if (!call.user) return { code: 40002 };
    if (has(call.user, furnishing)) return { code: 40003 };
    owned(call.user).add(furnishing.space_key);
    return { code: 200 };
  }),
  route('GET', 'space_my_resource', (call) =>
    page(
      call,
      furnishings.filter((furnishing) => has(call.user, furnishing)),
      (furnishing) => ({ item: furnishingRecord(furnishing, call.origin) }),
    ),
  ),
  route(
    'GET',
    'my_room_config/my_config',
    forUser({ code: 40001 }, ({ user }) => {
      const items = rooms(user);
      return items.size > 0
        ? { code: 200, data: { items: Object.fromEntries(items) } }
        : { code: 40001 };
    }),
  ),
  route(
    'POST',
    'my_room_config/update_item_config',
    forUser({ code: 40001 }, (call) => {
      const key = typed(call, 'item_key');
      if (!key) return { code: 40002 };
      const { item_config: config } = call.body;
      if (!isRecord(config)) return { code: 50000 };
      rooms(call.user).set(key, config);
      return { code: 200 };
    }),
  ),
];
