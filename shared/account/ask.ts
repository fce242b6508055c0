import { request, type Request } from '@/core/server/request';
import type { ActionReply } from './records';

/** After this long a silent server counts as gone, so that no button waits for ever. */
export const PATIENCE_MS = 30_000;

export interface Answer<Outcome> {
  outcome: Outcome | 'othersError' | 'unreachable';
  reply: ActionReply;
}

/**
 * Sends an account action and names what came of it: by the reply's code, or as `success` where the
 * endpoint answers with that flag.
 */
export async function ask<Outcome extends string>(
  action: string,
  outcomes: Partial<Record<number | 'success', Outcome>>,
  options: Omit<Request, 'path'> = {},
): Promise<Answer<Outcome>> {
  const answer = await request<ActionReply | null>({
    method: 'POST',
    timeoutMs: PATIENCE_MS,
    ...options,
    path: ['user', action],
  });
  if (!answer.answered || typeof answer.data !== 'object') {
    return { outcome: 'unreachable', reply: {} };
  }
  const reply = answer.data ?? {};
  const key = reply.success === true ? 'success' : (reply.code ?? 0);
  return { outcome: outcomes[key] ?? 'othersError', reply };
}
