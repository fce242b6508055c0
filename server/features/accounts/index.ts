import { STAFF } from '@/core/state/records';
import { mailCode, refuseCode, useUpCode } from '../../accounts/mailCodes';
import { hashPassword, passwordFits } from '../../accounts/passwords';
import {
  refuseEmail,
  refuseNewPassword,
  refuseNickname,
  refuseUsername,
  userByAccount,
  userByEmail,
} from '../../accounts/rules';
import { endSessions } from '../../accounts/sessions';
import { removedUsers } from '../../accounts/removed';
import { newUser } from '../../accounts/users';
import { route, typed, type Call } from '../../http/router';
import { identityRoutes } from './identities';

const refused = (code: number) => ({ success: false, code });

async function signIn(call: Call) {
  const user = userByAccount(call.state, typed(call, 'username_or_email'));
  if (!(await passwordFits(typed(call, 'password'), user?.password ?? null)) || !user)
    return { code: 12102 };
  call.signIn(user);
  return { code: 12101, username: user.username };
}

async function signUp(call: Call) {
  const { state } = call;
  const [username, nickname, email] = [
    typed(call, 'username'),
    typed(call, 'nickname'),
    typed(call, 'email'),
  ];
  const password = typed(call, 'password');
  const check = () =>
    refuseUsername(state, username) ??
    refuseNickname(nickname) ??
    refuseEmail(state, email) ??
    (password === '' ? 11402 : null);
  const refusal = check() ?? refuseCode(state, 'sign_up', email, typed(call, 'verification_code'));
  if (refusal !== null) return { code: refusal };

  const hash = await hashPassword(password);
  // Checked again, as another sign-up may have taken the name while the password was hashed.
  const late = check();
  if (late !== null) return { code: late };
  useUpCode(state, 'sign_up', email);
  const user = { ...newUser(state.nextId++, username), nickname, email, password: hash };
  state.users.push(user);
  call.signIn(user);
  return { code: 11106, username };
}

async function resetPassword(call: Call) {
  const { state } = call;
  const email = typed(call, 'email');
  const user = userByEmail(state, email);
  if (!user) return refused(81102);
  const password = typed(call, 'new_password');
  const refusal =
    refuseNewPassword(password, typed(call, 'input_password_again')) ??
    refuseCode(state, 'reset_password', email, typed(call, 'verification_code'));
  if (refusal !== null) return refused(refusal);
  useUpCode(state, 'reset_password', email);
  user.password = await hashPassword(password);
  // Ends the user's other sessions, but not the one that asked.
  endSessions(state, user);
  if (call.user === user) call.signIn(user);
  return { success: true };
}

async function changePassword(call: Call) {
  const { state, user } = call;
  if (!user) return refused(15101);
  if (user.password !== null) {
    const old = typed(call, 'old_password');
    if (old === '') return refused(81110);
    if (!(await passwordFits(old, user.password))) return refused(81111);
  }
  const password = typed(call, 'new_password');
  const refusal = refuseNewPassword(password, typed(call, 'input_password_again'));
  if (refusal !== null) return refused(refusal);
  user.password = await hashPassword(password);
  // Ends the sessions that were opened with the old password, but not the one that asked.
  endSessions(state, user);
  call.signIn(user);
  return { success: true };
}

function removeAccount({ state, user, signIn: setSession }: Call) {
  if (!user) return refused(14001);
  if (user.identity === STAFF) return refused(14002);
  endSessions(state, user);
  state.users = state.users.filter((other) => other !== user);
  removedUsers(state).push(user);
  setSession(null);
  return { success: true };
}

export const accountRoutes = [
  route('POST', 'user/login', signIn),
  ...['GET', 'POST'].map((method) =>
    route(method, 'user/logout', (call) => {
      call.signIn(null);
      return { success: true };
    }),
  ),
  route('POST', 'user/send_verification_code_to_sign_up', (call) => {
    const email = typed(call, 'email');
    const refusal = refuseEmail(call.state, email);
    return refusal === null ? mailCode(call.state, 'sign_up', email) : refused(refusal);
  }),
  route('POST', 'user/sign_up', signUp),
  route('POST', 'user/send_verification_code_to_email', (call) => {
    const email = typed(call, 'email');
    return userByEmail(call.state, email)
      ? mailCode(call.state, 'reset_password', email)
      : refused(71102);
  }),
  route('POST', 'user/reset_password', resetPassword),
  route('POST', 'user/change_password', changePassword),
  route('POST', 'user/remove_account', removeAccount),
  ...identityRoutes,
];
