import { mailCode, refuseCode, useUpCode, type MailKind } from '../../accounts/mailCodes';
import { refuseEmail, refuseUsername, userByEmail } from '../../accounts/rules';
import { profileRecord, type User } from '../../accounts/users';
import { DAY } from '../../dates';
import { forUser, route, typed, type Call } from '../../http/router';

const refused = (code: number) => ({ success: false, code });
const notSignedIn = refused(15101);

type OwnCall = Call & { user: User };

const RENAMING_DAYS = 365;

function resetUsername({ state, user, ...call }: OwnCall) {
  const username = typed(call, 'username');
  const others = { ...state, users: state.users.filter((one) => one !== user) };
  const refusal = refuseUsername(others, username);
  if (refusal !== null) return refused(refusal);
  if (Date.now() - user.username_changed < RENAMING_DAYS * DAY) return refused(15103);
  Object.assign(user, { username, username_is_automatic: false, username_changed: Date.now() });
  return { success: true };
}

/** Whether another user has the address. It can be taken over by whoever proves it. */
const isTaken = (refusal: number | null) => refusal === 11304;

function checkEmail({ state, query, user, origin }: OwnCall) {
  const email = query.get('email') ?? '';
  const refusal = refuseEmail(state, email);
  const holder = userByEmail(state, email);
  if (!isTaken(refusal) || holder === user) return { code: isTaken(refusal) ? 0 : (refusal ?? 0) };
  const { nickname, photo, user: account } = profileRecord(holder!, null, origin);
  return { code: refusal, data: { nickname, photo, username: account.username } };
}

const sendCode = (kind: MailKind) =>
  forUser(notSignedIn, ({ state, ...call }) => {
    const email = typed(call, 'email');
    const refusal = refuseEmail(state, email);
    return refusal === null || isTaken(refusal) ? mailCode(state, kind, email) : refused(refusal);
  });

const setEmail = (kind: MailKind) =>
  forUser(notSignedIn, ({ state, user, ...call }) => {
    const email = typed(call, 'email');
    const refusal = refuseEmail(state, email);
    if (refusal !== null && !isTaken(refusal)) return refused(refusal);
    const wrongCode = refuseCode(state, kind, email, typed(call, 'verification_code'));
    if (wrongCode !== null) return refused(wrongCode);
    useUpCode(state, kind, email);
    const holder = userByEmail(state, email);
    if (holder) holder.email = '';
    user.email = email;
    return { success: true };
  });

/** A user's own address, to which the code for a forgotten PIN goes. */
const refuseOwnEmail = ({ email }: User) => (email === '' ? 15102 : null);

function sendTeenageCode({ state, user }: OwnCall) {
  const refusal = refuseOwnEmail(user);
  if (refusal !== null) return { code: refusal };
  const { success, ...reply } = mailCode(state, 'reset_teenage_mode', user.email);
  return success ? { code: 200 } : reply;
}

function resetTeenagePassword({ state, user, ...call }: OwnCall) {
  const code = typed(call, 'verification_code');
  const refusal = refuseOwnEmail(user) ?? (code === '' ? 15104 : null);
  if (refusal !== null) return { code: refusal };
  const wrongCode = refuseCode(state, 'reset_teenage_mode', user.email, code);
  if (wrongCode !== null) return { code: wrongCode === 81104 ? 15105 : 15106 };
  useUpCode(state, 'reset_teenage_mode', user.email);
  return { code: 200 };
}

/** Routes for the e-mail address, the username and the password. */
export const credentialRoutes = [
  route('POST', 'user/reset_username', forUser(notSignedIn, resetUsername)),
  route('GET', 'user/check_email', forUser(notSignedIn, checkEmail)),
  route('POST', 'user/send_verification_code_to_set_email', sendCode('set_email')),
  route('POST', 'user/send_verification_code_to_reset_email', sendCode('reset_email')),
  route('POST', 'user/set_email', setEmail('set_email')),
  route('POST', 'user/reset_email', setEmail('reset_email')),
  route(
    'POST',
    'user/send_verification_code_to_reset_teenage_mode',
    forUser({ code: 15101 }, sendTeenageCode),
  ),
  route('POST', 'user/reset_teenage_mode_password', forUser({ code: 15101 }, resetTeenagePassword)),
];
