import { act } from '@/core/acting/act';
import { personFields } from '@/core/loading/person';
import { record, type Read } from '@/core/loading/read';
import { mergeProfile, refreshProfile } from '@/core/session';
import { getState } from '@/core/state';
import type { AskForCode } from '@/shared/account/requests';

/** Whether an account gets its first address or another one. */
export type EmailKind = 'set' | 'reset';

const readHolder = record(personFields);
/** The other account that uses the address. */
export type Holder = Read<typeof readHolder>;

/** Asks whether an address is free. One that somebody else holds can be taken over. */
export async function checkEmail(email: string) {
  const { outcome, reply } = await act(
    {
      method: 'GET',
      path: ['user', 'check_email'],
      query: { email },
      success: ({ code }) => code === 0,
    },
    { success: 'free', 11302: 'emailInputTip', 11303: 'emailFormatError', 11304: 'held' },
  );
  return { outcome, holder: readHolder(reply.data) ?? { nickname: '', photo: '' } };
}

export const askForEmailCode =
  (kind: EmailKind): AskForCode<'notLogin'> =>
  (email) =>
    act(
      { path: ['user', `send_verification_code_to_${kind}_email`], body: { email } },
      {
        success: 'sent',
        71104: 'sendVerificationCodeFailed',
        71105: 'sendEmailTooFrequently',
        notLogin: 15101,
      },
    );

export async function bindEmail(kind: EmailKind, email: string, verification_code: string) {
  const { id } = getState().my_profile;
  const { outcome } = await act(
    { path: ['user', `${kind}_email`], body: { email, verification_code } },
    {
      success: 'saved',
      notLogin: 15101,
      11301: 'notInputEmail',
      11302: 'notInputEmail',
      11303: 'badEmail',
      81104: 'validCodeError',
      81105: 'validCodeError',
      11304: 'emailHasUsed',
    },
  );
  if (outcome === 'saved') mergeProfile(id, { user: { ...getState().my_profile.user, email } });
  if (outcome === 'saved' || outcome === 'notLogin') return outcome;
  // It may be bound all the same, if the answer was lost now or the last time.
  await refreshProfile();
  const { my_profile } = getState();
  const isBound = my_profile.user.email.toLowerCase() === email.toLowerCase();
  return isBound && my_profile.id === id ? 'saved' : outcome;
}
