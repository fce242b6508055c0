import { enter } from '@/core/session';
import { ask, type Answer } from './ask';
import type { NewPassword } from './rules';

/** Signs in and loads the profile. */
export async function signIn(username_or_email: string, password: string) {
  const { outcome, reply } = await ask(
    'login',
    { 12101: 'signedIn', 12102: 'wrongPassword' },
    { body: { username_or_email, password } },
  );
  if (outcome !== 'signedIn') return outcome;
  return (await enter(reply.username)) === 'notEntered' ? 'unreachable' : outcome;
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
  ask(
    'sign_up',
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
    { introduction: 'app1', body: account },
  );

/** What every request for a mailed code can come to. */
export type CodeOutcome = 'sent' | 'sendVerificationCodeFailed' | 'sendEmailTooFrequently';
export type AskForCode<More extends string> = (
  email: string,
) => Promise<Answer<CodeOutcome | More>>;

const codeOutcomes = {
  success: 'sent',
  71104: 'sendVerificationCodeFailed',
  71105: 'sendEmailTooFrequently',
} as const;

export const askForSignUpCode: AskForCode<'emailFormatError2' | 'emailIsExists'> = (email) =>
  ask(
    'send_verification_code_to_sign_up',
    { ...codeOutcomes, 11303: 'emailFormatError2', 11304: 'emailIsExists' },
    { body: { email } },
  );

export const askForResetCode: AskForCode<'emailNotRegister'> = (email) =>
  ask(
    'send_verification_code_to_email',
    { ...codeOutcomes, 71102: 'emailNotRegister' },
    { body: { email } },
  );

export async function resetPassword(
  entries: NewPassword & { email: string; verification_code: string },
) {
  const { outcome } = await ask(
    'reset_password',
    {
      success: 'changed',
      81102: 'emailNotRegister',
      81104: 'verificationCodeError',
      81105: 'verificationCodeError',
    },
    { body: entries },
  );
  return outcome;
}

export async function changePassword(entries: NewPassword & { old_password: string }) {
  const { outcome } = await ask(
    'change_password',
    {
      success: 'changed',
      15101: 'notLogin',
      81107: 'inputNewPassword',
      81109: 'passwordVerifyFailed',
      81110: 'inputOldPassword',
      81111: 'oldPasswordNotRight',
    },
    { body: entries },
  );
  return outcome;
}

export async function removeAccount() {
  const { outcome } = await ask('remove_account', {
    success: 'removed',
    14001: 'notLogin',
    14002: 'superUser',
  });
  return outcome;
}
