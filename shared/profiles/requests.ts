import { act, type Act } from '@/core/acting/act';
import { emit } from '@/core/events';
import type { Fields } from '@/core/loading/read';
import type { Introduction } from '@/core/server/url';
import { mergeProfile, storeProfile } from '@/core/session';
import { getState } from '@/core/state';
import type { OwnFields } from './records';

const isProfile = (reply: Fields) => !reply.code && typeof reply.nickname === 'string';

/** Sends a change of the signed-in profile, whose new record the server answers. */
async function save(order: (userId: number) => Act) {
  const { id } = getState().my_profile;
  const { outcome, reply } = await act(
    { ...order(id), success: isProfile },
    {
      success: 'saved',
      15101: 'notLogin',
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
  if (outcome === 'saved') storeProfile(reply, getState().my_profile.user.username);
  return outcome;
}

export const saveField = (field: Partial<OwnFields>) =>
  save((userId) => ({ method: 'PATCH', path: ['profile', userId], body: field }));

export const saveAllFields = (fields: OwnFields) =>
  save((userId) => ({ path: ['profile', userId, 'update'], body: fields }));

export type SaveOutcome = Awaited<ReturnType<typeof saveField>>;

export async function resetUsername(username: string) {
  const { id } = getState().my_profile;
  const { outcome } = await act(
    { path: ['user', 'reset_username'], body: { username } },
    {
      success: 'saved',
      15101: 'notLogin',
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
  return outcome;
}

/** Makes a picture, a JPEG as bare Base64, the avatar; false when it stays as it was. */
export async function changeAvatar(picture: string): Promise<boolean> {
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
  if (upload.outcome !== 'uploaded') return false;
  const { outcome, reply } = await act(
    {
      method: 'PATCH',
      path: ['profile', 'avatar', userId],
      body: { oss_temp_url: upload.reply.key },
      userId,
      success: ({ photo }) => typeof photo === 'string' && photo !== '',
    },
    { success: 'changed' },
  );
  if (outcome === 'changed') mergeProfile(userId, { photo: reply.photo as string });
  return outcome === 'changed';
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
    { success: 'done' },
  );
  if (outcome === 'done') emit('onChangeShielded', {});
  return outcome;
}
