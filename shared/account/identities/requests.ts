import { getState } from '@/core/state';
import { enter, mergeProfile } from '@/core/session';
import { ask } from '../ask';
import type { Identity, Provider } from '../records';
import { authorise, type Proof } from './authorise';

/** QQ's proof stands after what the app says of itself, the others before. */
const proofQuery = (provider: Provider, { query }: Proof) =>
  provider === 'qq' ? { lastQuery: query } : { query };

/**
 * Signs in with what another service says of the listener. `newcomer` comes with the identity, for
 * which there is no account yet.
 */
export async function signInWith(provider: Provider, proof: Proof) {
  const { outcome, reply } = await ask(
    `login_by_${provider}`,
    {
      12101: 'signedIn',
      12107: 'newcomer',
      ...(provider === 'wechat' && { 12105: 'noWechatData' }),
    },
    { method: 'GET', ...proofQuery(provider, proof) },
  );
  if (outcome === 'signedIn') {
    const entered = await enter(reply.username);
    return { outcome: entered === 'notEntered' ? ('unreachable' as const) : outcome };
  }
  if (outcome !== 'newcomer') return { outcome, message: reply.message };

  const { union_id, nickname = '', avatar = '' } = reply.data ?? {};
  const identity: Identity | undefined = proof.id
    ? { id: proof.id, name: proof.name ?? proof.id }
    : union_id
      ? { id: union_id, name: nickname, avatar }
      : undefined;
  return identity ? { outcome, identity } : { outcome: 'othersError' as const };
}

const idField = (provider: Provider) => (provider === 'apple' ? 'apple_uid' : 'union_id');

/** Creates an account from an identity. A success has opened the session already. */
export const signUpWith = (provider: Provider, { id, name, avatar }: Identity) =>
  ask(
    `sign_up_by_${provider}`,
    { 12101: 'signedIn', 12106: 'authError', 12107: 'hasBindAndBack' },
    { body: { [idField(provider)]: id, nickname: name, avatar } },
  );

/** The name that a binding sends; Apple's has a field of its own. */
const named = (provider: Provider, id: string, name: string | null) => ({
  [idField(provider)]: id,
  [provider === 'apple' ? 'fullname' : 'nickname']: name,
});

/** Signs in to an account by its password and binds the identity to it. */
export const bindByPassword = (
  provider: Provider,
  { id, name }: Identity,
  account: { username_or_email: string; password: string },
) =>
  ask(
    `bind_${provider}`,
    { 12101: 'signedIn', 12102: 'loginError', 11503: 'hasBind' },
    { body: { ...named(provider, id, name), ...account } },
  );

type NamedIdentity = { id: string; name: string | null };

/** Who the listener is at another service: Apple says so itself, the others tell our server. */
async function identify(provider: Provider, proof: Proof, unnamed: 'id' | 'null') {
  if (proof.id) {
    const name = proof.name ?? (unnamed === 'id' ? proof.id : null);
    return { outcome: 'known' as const, identity: { id: proof.id, name } as NamedIdentity };
  }
  const { outcome, reply } = await ask(
    `${provider}_union_id`,
    { success: 'known', 12103: 'noUserInfo', 12105: 'noUserInfo' },
    { method: 'GET', ...proofQuery(provider, proof) },
  );
  if (outcome !== 'known') return { outcome, message: reply.message };
  if (!reply.union_id) return { outcome: 'othersError' as const };
  return { outcome, identity: { id: reply.union_id, name: reply.nickname ?? '' } as NamedIdentity };
}

const profileField = (provider: Provider) => `${provider}_account` as const;

/** What differs between the layouts when an account is linked. */
export interface LinkOptions {
  qqScope: string;
  /** What stands for the name that Apple didn't tell. */
  unnamed: 'id' | 'null';
}

/** Lets the signed-in user sign in with another service, too. */
export async function linkAccount(provider: Provider, { qqScope, unnamed }: LinkOptions) {
  const userId = getState().my_profile.id;
  const proof = await authorise(provider, qqScope);
  if (typeof proof === 'string') return { outcome: proof };
  const found = await identify(provider, proof, unnamed);
  if (!found.identity) return found;

  const { id, name } = found.identity;
  const { outcome } = await ask(
    `bind_${provider}`,
    { 12101: 'linked', 11503: 'hasBind', 15101: 'notLogin' },
    { body: named(provider, id, name) },
  );
  if (outcome === 'linked') {
    const account = { user_id: id, account_name: name ?? '' };
    mergeProfile(userId, { [profileField(provider)]: account });
  }
  return { outcome };
}

/** Takes the link out of the profile of the user it was asked for. */
export const forgetLink = (userId: number, provider: Provider) =>
  mergeProfile(userId, { [profileField(provider)]: undefined });

export async function unlinkAccount(provider: Provider) {
  const userId = getState().my_profile.id;
  const { outcome } = await ask(`unbind_${provider}`, {
    success: 'unlinked',
    15101: 'notLogin',
    15102: 'notSetZivraNumber',
    15103: 'notSetEmail',
    15301: 'notBind',
  });
  if (outcome === 'unlinked') forgetLink(userId, provider);
  return outcome;
}
