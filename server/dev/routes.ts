import { mails } from '../accounts/mailCodes';
import { profileRecord, type User } from '../accounts/users';
import { YEAR } from '../dates';
import { json } from '../http/reply';
import { route } from '../http/router';
import { endSignatures } from '../http/signatures';
import { userNamed } from '../state';
import type { createRequestLog } from './requestLog';
import { checkRule, type createRules } from './rules';

type Tools = {
  rules: ReturnType<typeof createRules>;
  log: ReturnType<typeof createRequestLog>;
  reset(): void;
};

/** A membership and its end belong together: switched on it lasts a year, switched off it has ended. */
function endOfMembership(active: boolean, end: number) {
  const running = end > Date.now();
  if (active === running) return end;
  return active ? Date.now() + YEAR : Date.now();
}

function changeUser(user: User, changes: Record<string, unknown>): string | null {
  const fields = user as Record<string, unknown>;
  for (const [key, value] of Object.entries(changes)) {
    if (key === 'id' || key === 'password' || !(key in fields)) return `no such field: ${key}`;
    if (fields[key] !== null && typeof value !== typeof fields[key]) return `wrong type: ${key}`;
  }
  Object.assign(user, changes);
  if (!('vip_expired_time' in changes) && 'is_vip' in changes) {
    user.vip_expired_time = endOfMembership(user.is_vip, user.vip_expired_time);
  }
  if (!('music_vip_expired_time' in changes) && 'is_music_vip' in changes) {
    user.music_vip_expired_time = endOfMembership(user.is_music_vip, user.music_vip_expired_time);
  }
  return null;
}

/** What tests and developers steer the server with, under `/__dev/`. */
export function createDevelopmentRoutes({ rules, log, reset }: Tools) {
  return [
    route('GET', '/__dev/requests', () => log.all()),
    route('DELETE', '/__dev/requests', () => {
      log.clear();
      return {};
    }),
    route('POST', '/__dev/rules', ({ body }) => {
      const rule = checkRule(body);
      if (typeof rule === 'string') return json({ error_message: rule }, 400);
      rules.add(rule);
      return rule;
    }),
    route('DELETE', '/__dev/rules', () => {
      rules.clear();
      return {};
    }),
    // Sounds and films answer 403 at the addresses that were given out so far.
    route('DELETE', '/__dev/signatures', ({ state }) => {
      endSignatures(state);
      return {};
    }),
    route('PATCH', '/__dev/users/:username', ({ state, params, body, origin }) => {
      const user = userNamed(state, params.username ?? '');
      if (!user) return json({ error_message: 'no such user' }, 404);
      const refusal = changeUser(user, body);
      return refusal ? json({ error_message: refusal }, 400) : profileRecord(user, user, origin);
    }),
    // The codes that were mailed, the latest last; `?to=` names one address.
    route('GET', '/__dev/mails', ({ state, query }) => {
      const to = query.get('to');
      return mails(state).filter((mail) => to === null || mail.to === to);
    }),
    route('POST', '/__dev/reset', () => {
      reset();
      return {};
    }),
  ];
}
