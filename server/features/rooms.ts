import { isRecord } from '@/core/isRecord';
import { forUser, route, typed } from '../http/router';
import { keep, type User } from '../state';

/** What stands in a user's room, by the key of the thing. */
const rooms = keep((_: User) => new Map<string, object>());

export const roomRoutes = [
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
