import { randomInt } from 'node:crypto';
import { passwordFits } from '../../accounts/passwords';
import { LONGEST_NAME, userByAccount } from '../../accounts/rules';
import { newUser, type Identity, type Provider, type User } from '../../accounts/users';
import { route, typed, type Call } from '../../http/router';
import { pictureUrl } from '../../media';
import { seededRandom } from '../../random';
import type { State } from '../../state';

const NICKNAMES = ['小雨', '阿禾', '林间路', '北窗', '一粒盐', '周末失踪', '晴时多云', '木棉'];

/**
 * Whom WeChat or QQ would name for what the app got from them. The same code or openid is always the
 * same person, so that a test can come back as somebody it knows.
 */
function outsideIdentity(provider: 'wechat' | 'qq', { query, origin }: Call) {
  const proof = query.get(provider === 'wechat' ? 'code' : 'openid');
  if (!proof) return null;
  const union_id = `${provider}-${proof}`;
  return {
    union_id,
    nickname: seededRandom(union_id).pick(NICKNAMES),
    avatar: pictureUrl(origin, 'avatar', seededRandom(union_id).whole(100, 999)),
  };
}

function holder({ users }: State, provider: Provider, id: string) {
  return users.find(({ identities }) => identities[provider]?.user_id === id) ?? null;
}

function signedIn(call: Call, user: User) {
  call.signIn(user);
  return { code: 12101, username: user.username };
}

function signInBy(provider: 'wechat' | 'qq') {
  return (call: Call) => {
    const identity = outsideIdentity(provider, call);
    if (!identity) return { code: 12105, message: 'No authorisation data' };
    const user = holder(call.state, provider, identity.union_id);
    return user ? signedIn(call, user) : { code: 12107, data: identity };
  };
}

function lookUp(provider: 'wechat' | 'qq') {
  return (call: Call) => {
    const identity = outsideIdentity(provider, call);
    if (!identity) return { success: false, code: 12105, message: 'No authorisation data' };
    return { success: true, union_id: identity.union_id, nickname: identity.nickname };
  };
}

/** The identity that a body names: a union id with a nickname, or an Apple id with a full name. */
function namedIdentity(provider: Provider, call: Call): Identity | null {
  const isApple = provider === 'apple';
  const user_id = typed(call, isApple ? 'apple_uid' : 'union_id');
  if (user_id === '') return null;
  return { user_id, account_name: typed(call, isApple ? 'fullname' : 'nickname') || user_id };
}

function automaticUsername({ users }: State) {
  for (;;) {
    const username = `lan${randomInt(10 ** 9, 10 ** 10)}`;
    if (!users.some((user) => user.username === username)) return username;
  }
}

function signUpBy(provider: Provider) {
  return (call: Call) => {
    const { state } = call;
    const identity = namedIdentity(provider, call);
    if (!identity) return { code: 12106 };
    if (holder(state, provider, identity.user_id)) return { code: 12107 };
    const user = newUser(state.nextId++, automaticUsername(state));
    const avatar = typed(call, 'avatar');
    Object.assign(user, {
      username_is_automatic: true,
      nickname: [...identity.account_name].slice(0, LONGEST_NAME).join(''),
      photo: /^https?:\/\//.test(avatar) ? avatar : user.photo,
      identities: { [provider]: identity },
    });
    state.users.push(user);
    return signedIn(call, user);
  };
}

/** Binds an identity to the account whose password comes along, else to the signed-in one. */
function bind(provider: Provider) {
  return async (call: Call) => {
    const byPassword = 'username_or_email' in call.body;
    const user = byPassword
      ? userByAccount(call.state, typed(call, 'username_or_email'))
      : call.user;
    if (byPassword && !(await passwordFits(typed(call, 'password'), user?.password ?? null))) {
      return { code: 12102 };
    }
    if (!user) return { code: 15101 };
    const identity = namedIdentity(provider, call);
    if (!identity) return { code: 12106 };
    if (user.identities[provider] || holder(call.state, provider, identity.user_id))
      return { code: 11503 };
    user.identities[provider] = identity;
    return byPassword ? signedIn(call, user) : { code: 12101 };
  };
}

/** Refuses to unlink a service that is the user's only way to sign in. */
function refuseUnbinding(user: User | null, provider: Provider) {
  if (!user) return 15101;
  if (!user.identities[provider]) return 15301;
  if (user.username_is_automatic) return 15102;
  return user.email === '' ? 15103 : null;
}

function unbind(provider: Provider) {
  return ({ user }: Call) => {
    const code = refuseUnbinding(user, provider);
    if (code !== null) return { success: false, code };
    delete user?.identities[provider];
    return { success: true };
  };
}

export const identityRoutes = [
  route('GET', 'user/login_by_wechat', signInBy('wechat')),
  route('GET', 'user/login_by_qq', signInBy('qq')),
  route('GET', 'user/login_by_apple', (call) => {
    const uid = call.query.get('uid');
    if (!uid) return { code: 12106, message: 'No Apple user id' };
    const user = holder(call.state, 'apple', uid);
    return user ? signedIn(call, user) : { code: 12107 };
  }),
  route('GET', 'user/wechat_union_id', lookUp('wechat')),
  route('GET', 'user/qq_union_id', lookUp('qq')),
  ...(['wechat', 'qq', 'apple'] as const).flatMap((provider) => [
    route('POST', `user/sign_up_by_${provider}`, signUpBy(provider)),
    route('POST', `user/bind_${provider}`, bind(provider)),
    route('POST', `user/unbind_${provider}`, unbind(provider)),
  ]),
];
