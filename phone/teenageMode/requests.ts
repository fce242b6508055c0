import { act } from '@/core/acting/act';
import type { AskForCode } from '@/shared/account/requests';

const ofEmail = {
  notLogin: 15101,
  15102: 'notBindEmail',
  15103: 'emailFormatError',
} as const;

/** Has a code mailed to the signed-in user's own address. */
export const askForPinCode: AskForCode<'notLogin' | 'notBindEmail' | 'emailFormatError'> = () =>
  act(
    { path: ['user', 'send_verification_code_to_reset_teenage_mode'] },
    { 200: 'sent', 71105: 'sendEmailTooFrequently', ...ofEmail },
  );

/** Whether the server accepts the code, so that the PIN may be removed. */
export async function proveByCode(verification_code: string) {
  const { outcome } = await act(
    { path: ['user', 'reset_teenage_mode_password'], body: { verification_code } },
    {
      200: 'proved',
      ...ofEmail,
      15104: 'notInputVerificationCode',
      15105: 'notGetVerificationCode',
      15106: 'verificationCodeError',
    },
  );
  return outcome;
}

const SHOWN_END = 8;

/** Hides the middle of an e-mail address. Of a short one even less can be read. */
export const hideMiddle = (email: string) =>
  email.length > SHOWN_END + 2
    ? `${email.slice(0, 2)}***${email.slice(-SHOWN_END)}`
    : `${email.slice(0, 1)}***${email.slice(email.lastIndexOf('.'))}`;
