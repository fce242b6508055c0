import { appleSignIn } from '@/core/device/appleSignIn';
import { qq } from '@/core/device/qq';
import { wechat } from '@/core/device/wechat';
import { loadPart } from '@/core/loadPart';
import type { Query } from '@/core/server/url';
import { keep } from '@/core/state/keep';
import type { Provider } from '../records';
import { joinName } from '../rules';

/** Why there is no proof of who somebody is at another service. */
type NoProof = 'notInstallWechat' | 'wechatLoginError' | 'notAuthorised';

/** The proof that another service gave the app, in the form that our server expects. */
export interface Proof {
  query: Query;
  /** The user's id. Only Apple tells it to the app; the others tell it to the server. */
  id?: string;
  name?: string;
}

const WECHAT_STATE_BYTES = 16;

async function askWechat(): Promise<Proof | NoProof> {
  if (!(await wechat.isInstalled())) return 'notInstallWechat';
  const { crypto } = await loadPart(() => import('@/core/device/crypto'));
  const state = crypto.randomHex(WECHAT_STATE_BYTES);
  const answer = await wechat.signIn('snsapi_userinfo', state);
  if (!answer?.code) return 'notAuthorised';
  // Without the same `state` this isn't the answer to our question, and may name somebody else.
  if (answer.state !== state) return 'wechatLoginError';
  return { query: { code: answer.code } };
}

async function askQQ(scope: string): Promise<Proof | NoProof> {
  const answer = await qq.signIn(scope);
  if (!answer) return 'notAuthorised';
  const { oauth_consumer_key, access_token, openid } = answer;
  return { query: { oauth_consumer_key, access_token, openid } };
}

const appleName = keep('@apple:fullname', { read: String, first: '', isText: true });

/** Keeps the last known name, as Apple tells it only the first time. */
async function keptName(name: string): Promise<string | undefined> {
  if (!name) return (await appleName.get().catch(() => '')) || undefined;
  appleName.change(() => name).catch(() => console.warn('apple name: not kept'));
  return name;
}

async function askApple(): Promise<Proof | NoProof> {
  const answer = await appleSignIn.signIn();
  if (!answer?.user) return 'notAuthorised';
  const name = await keptName(joinName(answer.fullName));
  return { query: { uid: answer.user }, id: answer.user, name };
}

/** Hands the listener to another service and brings back what it says of them. */
export async function authorise(
  provider: Provider,
  qqScope = 'get_simple_userinfo',
): Promise<Proof | NoProof> {
  const services = { wechat: askWechat, qq: () => askQQ(qqScope), apple: askApple };
  try {
    return await services[provider]();
  } catch (error) {
    console.warn(`${provider} sign-in:`, error instanceof Error ? error.name : 'failed');
    return 'notAuthorised';
  }
}
