import { act, type Acted } from '@/core/acting/act';
import { enter } from '@/core/session';
import type { NewPassword } from './rules';

/** Opens a session; the reply names the user. `userId` is who must still be signed in. */
export const openSession = (username_or_email: string, password: string, userId?: number) =>
  act(
    { path: ['user', 'login'], body: { username_or_email, password }, userId },
    { 12101: 'signedIn', 12102: 'wrongPassword' },
  );

/** Signs in and loads the profile. Nothing when another sign-in has overtaken it. */
export async function signIn(username_or_email: string, password: string) {
  const { outcome, reply } = await openSession(username_or_email, password);
  return outcome === 'signedIn' ? enter(reply.username) : outcome;
}

export interface NewAccount {
  username: string;
  nickname: string;
  email: string;
  verification_code: string;
  password: string;
}

/** A success has opened the session already; its reply names the user. */
export const signUp = (account: NewAccount) =>
  act(
    { path: ['user', 'sign_up'], introduction: 'app1', body: account },
    {
      11106: 'signedUp',
      11104: 'zivraNumberIsEmpty',
      11105: 'zivraNumberTooLong',
      11101: 'zivraNumberFormatError',
      11102: 'zivraNumberIsExists',
      11202: 'nicknameIsEmpty',
      11203: 'nicknameTooLong',
      11302: 'emailIsEmpty',
      11303: 'emailFormatError2',
      11304: 'emailIsExists',
      81104: 'verificationCodeError',
      81105: 'verificationCodeError',
      11402: 'passwordIsEmpty',
    },
  );

/** What every request for a mailed code can come to. */
type CodeOutcome = 'sent' | 'sendVerificationCodeFailed' | 'sendEmailTooFrequently';
export type AskForCode<More extends string> = (email: string) => Promise<Acted<CodeOutcome | More>>;

const codeOutcomes = {
  success: 'sent',
  71104: 'sendVerificationCodeFailed',
  71105: 'sendEmailTooFrequently',
} as const;

export const askForSignUpCode: AskForCode<'emailFormatError2' | 'emailIsExists'> = (email) =>
  act(
    { path: ['user', 'send_verification_code_to_sign_up'], body: { email } },
    { ...codeOutcomes, 11303: 'emailFormatError2', 11304: 'emailIsExists' },
  );

export const askForResetCode: AskForCode<'emailNotRegister'> = (email) =>
  act(
    { path: ['user', 'send_verification_code_to_email'], body: { email } },
    { ...codeOutcomes, 71102: 'emailNotRegister' },
  );

export async function resetPassword(
  entries: NewPassword & { email: string; verification_code: string },
) {
  const { outcome } = await act(
    { path: ['user', 'reset_password'], body: entries },
    {
      success: 'changed',
      81102: 'emailNotRegister',
      81104: 'verificationCodeError',
      81105: 'verificationCodeError',
    },
  );
  return outcome;
}

export async function changePassword(entries: NewPassword & { old_password: string }) {
  const { outcome } = await act(
    { path: ['user', 'change_password'], body: entries },
    {
      success: 'changed',
      notLogin: 15101,
      81107: 'inputNewPassword',
      81109: 'passwordVerifyFailed',
      81110: 'inputOldPassword',
      81111: 'oldPasswordNotRight',
    },
  );
  return outcome;
}

export async function removeAccount() {
  const { outcome } = await act(
    { path: ['user', 'remove_account'] },
    {
      success: 'removed',
      notLogin: 14001,
      14002: 'superUser',
    },
  );
  return outcome;
}
