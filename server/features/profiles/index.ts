import { refuseNickname } from '../../accounts/rules';
import { removedUsers } from '../../accounts/removed';
import { profileRecord, type User } from '../../accounts/users';
import { page } from '../../http/paging';
import { json } from '../../http/reply';
import { forUser, route, type Answer, type Call } from '../../http/router';
import { userNamed } from '../../state';
import { uploadPath } from '../uploads';
import { credentialRoutes } from './credentials';

const notSignedIn = { success: false, code: 15101 };
const LONGEST_ITEM = 50;

type Item = 'music_styles' | 'interests' | 'signature';

/** Codes for an empty text and for one that is too long. */
const itemCodes: Record<Item, readonly [empty: number, long: number]> = {
  music_styles: [14301, 14302],
  interests: [14303, 14304],
  signature: [14305, 14306],
};

const sexes: readonly unknown[] = ['保密', '男性', '女性'];
const UNKNOWN_FIELD = 14401;

/** Why a field can't be changed so, or `null`. */
function refuseField(name: string, value: unknown, mayBeEmpty: boolean) {
  if (name === 'sex') return sexes.includes(value) ? null : UNKNOWN_FIELD;
  if (typeof value !== 'string') return UNKNOWN_FIELD;
  if (name === 'nickname') {
    const refusal = refuseNickname(value);
    return refusal && { 11202: 14201, 11203: 14202 }[refusal];
  }
  if (!Object.hasOwn(itemCodes, name)) return UNKNOWN_FIELD;
  const [empty, long] = itemCodes[name as Item];
  if (value.trim() === '' && !mayBeEmpty) return empty;
  return [...value].length > LONGEST_ITEM ? long : null;
}

/** Changes all the fields of a body, or none. */
function change({ user, body, origin }: Call & { user: User }, mayBeEmpty = false) {
  for (const [name, value] of Object.entries(body)) {
    const code = refuseField(name, value, mayBeEmpty);
    if (code !== null) return { success: false, code };
  }
  Object.assign(user, body);
  return profileRecord(user, user, origin);
}

/** Only a user's own profile can be changed. */
const forOwner = (answer: (call: Call & { user: User }) => unknown): Answer =>
  forUser(notSignedIn, (call) =>
    Number(call.params.id) === call.user.id
      ? answer(call)
      : json({ error_message: 'Not your profile' }, 403),
  );

const shield = (isShielded: boolean) =>
  forOwner(({ user, state, params }) => {
    const other = state.users.find(({ id }) => id === Number(params.other));
    if (!other || other === user) return { success: false };
    if (isShielded) user.shielded.add(other.id);
    else user.shielded.delete(other.id);
    return { success: true };
  });

export const profileRoutes = [
  route('GET', 'profile', (call) => {
    const { state, query, user: reader, origin } = call;
    const username = query.get('username');
    const user = userNamed(state, username);
    const removed = user ? null : removedUsers(state).named(username);
    return page(
      call,
      [user ?? removed].filter((one) => one !== null),
      (one) => ({
        ...profileRecord(one, reader, origin),
        is_removed: one === removed,
      }),
    );
  }),
  route(
    'PATCH',
    'profile/:id',
    forOwner((call) => change(call)),
  ),
  route(
    'POST',
    'profile/:id/update',
    forOwner((call) => change(call, true)),
  ),
  route(
    'PATCH',
    'profile/avatar/:id',
    forOwner(({ state, user, body, origin }) => {
      const path = uploadPath(state, String(body.oss_temp_url));
      if (!path) return json({ error_message: 'No such upload' }, 400);
      user.photo = path;
      return { photo: profileRecord(user, user, origin).photo };
    }),
  ),
  route('POST', 'profile/:id/shield/:other', shield(true)),
  route('POST', 'profile/:id/unshield/:other', shield(false)),
  route(
    'GET',
    'profile/:id/shield_profile',
    forOwner((call) => {
      const { state, user, origin } = call;
      const shielded = state.users.filter(({ id }) => user.shielded.has(id));
      return page({ ...call, query: new URLSearchParams({ limit: '1000' }) }, shielded, (one) =>
        profileRecord(one, user, origin),
      );
    }),
  ),
  ...credentialRoutes,
];
