import { act, type Act } from '@/core/acting/act';
import { isRecord } from '@/core/isRecord';
import { getState } from '@/core/state';
import { boundedText, plainText } from '@/shared/works/clean';
import type { CatalogWork } from '@/shared/works/records';
import { readWorks, type Message } from './messages';

/** `unready`: the platform has no such service yet. */
export type Picks =
  | { outcome: 'picked'; works: CatalogWork[]; reply: string }
  | { outcome: 'notLogin' | 'unready' | 'failed' | 'stopped' };

/** Greatest length of what a listener says at once. */
export const LONGEST_PROMPT = 1500;

const MOST_BEFORE = { prompts: 6, length: 4500, works: 20 };

/** What the listener asks for, with what was said and picked before. */
export function requestFor(messages: readonly Message[]) {
  const [prompt = '', ...earlier] = messages
    .filter(({ role }) => role === 'user')
    .map(({ content }) => boundedText(content, LONGEST_PROMPT))
    .reverse();
  let length = 0;
  const previousPrompts = earlier
    .slice(0, MOST_BEFORE.prompts)
    .filter((one) => (length += one.length) <= MOST_BEFORE.length)
    .reverse();
  const picked = messages.findLast(({ works }) => works)?.works ?? [];
  return {
    prompt,
    language: getState().current_language || 'CHS',
    previousPrompts,
    previousWorkIds: picked.map(({ id }) => id).slice(-MOST_BEFORE.works),
    limit: 6,
  };
}

interface RecommendationConfig {
  /** Where the platform picks music. Without a path it has no such service yet. */
  path?: Act['path'];
  /** How long that may take: at most a minute, and 20 seconds when left out. */
  timeoutMs?: number;
}

export const YINYIN_RECOMMENDATION_CONFIG: RecommendationConfig = {
  path: ['chat_ai', 'recommend_music'],
};

const patienceOf = (timeoutMs = 0) =>
  timeoutMs > 0 && Number.isFinite(timeoutMs) ? Math.min(timeoutMs, 60_000) : 20_000;

/** Has the platform pick music for what the listener said last. */
export async function fetchYinyinRecommendations(
  messages: readonly Message[],
  signal: AbortSignal,
  { path, timeoutMs } = YINYIN_RECOMMENDATION_CONFIG,
): Promise<Picks> {
  if (!path) return { outcome: 'unready' };
  if (getState().my_profile.id < 0) return { outcome: 'notLogin' };
  const body = requestFor(messages);
  if (!body.prompt) return { outcome: 'failed' };
  const { outcome, reply } = await act(
    {
      path,
      body,
      accept: 'application/json',
      patience: patienceOf(timeoutMs),
      signal,
      success: (answer, status) =>
        status < 300 && (answer.code === undefined || answer.code === 200),
    },
    { success: 'picked', notLogin: [10001, 401] },
  );
  if (signal.aborted) return { outcome: 'stopped' };
  if (outcome === 'notLogin') return { outcome };
  const answer = isRecord(reply.data) ? reply.data : reply;
  if (outcome !== 'picked' || !Array.isArray(answer.works)) return { outcome: 'failed' };
  const works = readWorks(answer.works);
  if (answer.works.length > 0 && works.length === 0) return { outcome: 'failed' };
  return { outcome, works, reply: plainText(answer.reply, 2000) };
}
