/**
 * The server's rule for e-mail addresses: a letter or digit, more of them with "_" or "-", then one
 * name, a dot and a short ending.
 */
const emailForm = /^[a-z\d][a-z\d_-]+@[a-z\d]+\.[a-z\d]{2,5}$/i;

type EmailFault = 'emailInputTip' | 'emailFormatError';

export function faultOfEmail(email: string): EmailFault | undefined {
  if (email === '') return 'emailInputTip';
  return emailForm.test(email) ? undefined : 'emailFormatError';
}

const SHORTEST_PASSWORD = 8;

export interface NewPassword {
  new_password: string;
  input_password_again: string;
}

/** The faults of a new password and of its repetition, found independently. */
export function faultsOfNewPassword({ new_password, input_password_again }: NewPassword) {
  return {
    new_password:
      new_password === ''
        ? ('inputNewPassword' as const)
        : new_password.length < SHORTEST_PASSWORD
          ? ('passwordTooShort' as const)
          : undefined,
    input_password_again:
      input_password_again === ''
        ? ('inputPasswordAgain' as const)
        : input_password_again === new_password
          ? undefined
          : ('passwordVerifyFailed' as const),
  };
}

/** Family name first, with nothing between the two; "" when neither is known. */
export const joinName = (
  name: { familyName?: string | null; givenName?: string | null } | null | undefined,
) => `${name?.familyName ?? ''}${name?.givenName ?? ''}`;

/**
 * What a countdown from `seconds` shows after so many milliseconds: each second once, down to 0,
 * then nothing.
 */
export function secondsLeft(seconds: number, passedMs: number): number | undefined {
  const left = seconds - Math.round(passedMs / 1000);
  return left < 0 ? undefined : left;
}
