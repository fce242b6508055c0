import { act, type Act } from '@/core/acting/act';
import { emit } from '@/core/events';
import type { Fields } from '@/core/loading/read';
import { succeeded } from '@/core/server/request';
import type { Introduction } from '@/core/server/url';
import { mergeProfile, refreshProfile, storeProfile } from '@/core/session';
import { getState } from '@/core/state';
import { ownFields, type OwnFields } from './records';

const isSaved = ({ code, success }: Fields, status: number) =>
  succeeded(status) && !code && success !== false;

/** Sends changed fields of the signed-in profile, whose new record the server answers. */
async function save(fields: Partial<OwnFields>, order: (userId: number) => Act) {
  const before = getState().my_profile;
  const { id } = before;
  const { outcome, reply } = await act(
    { ...order(id), body: fields, success: isSaved },
    {
      success: 'saved',
      notLogin: 15101,
      14201: 'nicknameIsEmpty',
      14202: 'nicknameTooLong',
      14301: 'profileItemIsEmpty',
      14303: 'profileItemIsEmpty',
      14305: 'profileItemIsEmpty',
      14302: 'profileItemTooLong',
      14304: 'profileItemTooLong',
      14306: 'profileItemTooLong',
    },
  );
  const now = getState().my_profile;
  if (outcome !== 'saved' || now.id !== id) return outcome;
  // If the profile has changed since the request, this answer may lack what was saved later.
  const isNewest = now === before && storeProfile({ ...fields, ...reply }, now.user.username);
  if (!isNewest && !(await refreshProfile())) mergeProfile(id, fields);
  return outcome;
}

export const saveField = (field: Partial<OwnFields>) =>
  save(field, (userId) => ({ method: 'PATCH', path: ['profile', userId] }));

/**
 * Saves what was changed on a profile's page. The server takes all fields at once, so the others are
 * sent as they stand there now: they may have been changed on another device.
 */
export async function saveChanges(changes: Partial<OwnFields>) {
  const { id } = getState().my_profile;
  if (!(await refreshProfile()) || getState().my_profile.id !== id) return 'neverSent';
  const profile = getState().my_profile;
  const fields = Object.fromEntries(
    ownFields.map((name) => [name, changes[name] ?? profile[name]]),
  ) as OwnFields;
  return save(fields, (userId) => ({ path: ['profile', userId, 'update'] }));
}

export type SaveOutcome = Awaited<ReturnType<typeof saveField>>;

export async function resetUsername(username: string) {
  const { id } = getState().my_profile;
  const { outcome } = await act(
    { path: ['user', 'reset_username'], body: { username } },
    {
      success: 'saved',
      notLogin: 15101,
      11104: 'zivraNumberIsEmpty',
      11105: 'zivraNumberTooLong',
      11101: 'zivraNumberFormatError',
      11102: 'zivraNumberIsExists',
      15103: 'changedInOneYear',
    },
  );
  if (outcome === 'saved') {
    const { user } = getState().my_profile;
    mergeProfile(id, {
      user: { ...user, username },
      system_auto_created_Corvala_number: false,
      last_updated_Corvala_number_time: Date.now(),
    });
  }
  // The server may know the user by the new name alone.
  if (outcome === 'unknown') emit('sessionDoubted');
  return outcome;
}

/** Makes a picture, a JPEG as bare Base64, the avatar. */
export async function changeAvatar(picture: string) {
  const userId = getState().my_profile.id;
  const upload = await act(
    {
      path: ['media', 'upload_base64_image'],
      body: picture,
      bodyKind: 'form',
      isAnonymous: true,
      success: ({ key }) => Boolean(key),
    },
    { success: 'uploaded' },
  );
  if (upload.outcome !== 'uploaded') return upload.outcome;
  const { outcome, reply } = await act(
    {
      method: 'PATCH',
      path: ['profile', 'avatar', userId],
      body: { oss_temp_url: upload.reply.key },
      userId,
      success: ({ photo }) => typeof photo === 'string' && photo !== '',
    },
    { success: 'changed', notLogin: 15101 },
  );
  if (outcome === 'changed') mergeProfile(userId, { photo: reply.photo as string });
  return outcome;
}

/** Hides somebody's messages from the signed-in user, or shows them again. */
export async function setShielded(
  profileId: number,
  isShielded: boolean,
  introduction?: Introduction,
) {
  const { outcome } = await act(
    {
      path: ['profile', getState().my_profile.id, isShielded ? 'shield' : 'unshield', profileId],
      introduction,
    },
    { success: 'done', notLogin: 15101 },
  );
  if (outcome === 'done') emit('onChangeShielded', {});
  return outcome;
}
