import { act } from '@/core/acting/act';
import { isRecord } from '@/core/isRecord';
import { text } from '@/core/loading/read';
import { enter, mergeProfile } from '@/core/session';
import { getState } from '@/core/state';
import type { Identity, Provider } from '../records';
import { authorise, type Proof } from './authorise';

/**
 * Puts the proof in its place in the query: QQ's comes after the introduction, the others' before.
 */
const proofQuery = (provider: Provider, { query }: Proof) =>
  provider === 'qq' ? { lastQuery: query } : { query };

const toText = text();

/** The identity that a look-up at another service found. */
const readIdentity = (found: unknown): Identity | undefined => {
  const { union_id, nickname, avatar } = isRecord(found) ? found : {};
  const id = toText(union_id);
  return id ? { id, name: toText(nickname), avatar: toText(avatar) } : undefined;
};

/**
 * Signs in with what another service says of the listener. `newcomer` comes with the identity, for
 * which there is no account yet. Nothing when another sign-in has overtaken this one.
 */
export async function signInWith(provider: Provider, proof: Proof) {
  const { outcome, reply } = await act(
    { method: 'GET', path: ['user', `login_by_${provider}`], ...proofQuery(provider, proof) },
    {
      12101: 'signedIn',
      12107: 'newcomer',
      ...(provider === 'wechat' && { 12105: 'noWechatData' }),
    },
  );
  if (outcome === 'signedIn') {
    const entered = await enter(reply.username);
    return entered && { outcome: entered };
  }
  if (outcome !== 'newcomer') return { outcome, message: toText(reply.message) };
  const identity = proof.id
    ? { id: proof.id, name: proof.name ?? proof.id }
    : readIdentity(reply.data);
  return identity ? { outcome, identity } : { outcome: 'refused' as const };
}

const idField = (provider: Provider) => (provider === 'apple' ? 'apple_uid' : 'union_id');

/** Creates an account from an identity. A success has opened the session already. */
export const signUpWith = (provider: Provider, { id, name, avatar }: Identity) =>
  act(
    {
      path: ['user', `sign_up_by_${provider}`],
      body: { [idField(provider)]: id, nickname: name, avatar },
    },
    { 12101: 'signedIn', 12106: 'authError', 12107: 'hasBindAndBack' },
  );

/** Id and name as a binding sends them; for Apple both have field names of their own. */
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
  act(
    { path: ['user', `bind_${provider}`], body: { ...named(provider, id, name), ...account } },
    { 12101: 'signedIn', 12102: 'loginError', 11503: 'hasBind' },
  );

/** Who the listener is at another service: Apple says so itself, the others tell our server. */
async function identify(provider: Provider, proof: Proof, unnamed: 'id' | 'null', userId: number) {
  if (proof.id) {
    const name = proof.name ?? (unnamed === 'id' ? proof.id : null);
    return { outcome: 'known' as const, identity: { id: proof.id, name } };
  }
  const { outcome, reply } = await act(
    {
      method: 'GET',
      path: ['user', `${provider}_union_id`],
      userId,
      isAnonymous: true,
      ...proofQuery(provider, proof),
    },
    { success: 'known', 12103: 'noUserInfo', 12105: 'noUserInfo' },
  );
  if (outcome !== 'known') return { outcome, message: toText(reply.message) };
  const identity = readIdentity(reply);
  return identity ? { outcome, identity } : { outcome: 'refused' as const };
}

const profileField = (provider: Provider) => `${provider}_account` as const;

/** What differs between the layouts when a service is linked. */
export interface LinkOptions {
  qqScope: string;
  /** Stands in for the name when Apple didn't tell one. */
  unnamed: 'id' | 'null';
}

/**
 * Lets the signed-in user sign in with another service, too. Whoever has signed in while the other
 * service was asked gets nothing of it.
 */
export async function linkAccount(provider: Provider, { qqScope, unnamed }: LinkOptions) {
  const userId = getState().my_profile.id;
  const proof = await authorise(provider, qqScope);
  if (typeof proof === 'string') return { outcome: proof };
  const found = await identify(provider, proof, unnamed, userId);
  if (!found.identity) return found;

  const { id, name } = found.identity;
  const { outcome } = await act(
    { path: ['user', `bind_${provider}`], body: named(provider, id, name), userId },
    { 12101: 'linked', 11503: 'hasBind', notLogin: 15101 },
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
  const { outcome } = await act(
    { path: ['user', `unbind_${provider}`] },
    {
      success: 'unlinked',
      notLogin: 15101,
      15102: 'notSetZivraNumber',
      15103: 'notSetEmail',
      15301: 'notBind',
    },
  );
  if (outcome === 'unlinked') forgetLink(userId, provider);
  return outcome;
}
