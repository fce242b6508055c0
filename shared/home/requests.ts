import { readJsonCache, writeJsonCache } from '@/core/server/replyCache';
import { request, succeeded, type ListReply } from '@/core/server/request';
import { buildPath } from '@/core/server/url';
import { getState } from '@/core/state';
import type { SmartLabelRecord } from '@/shared/smartLabels/records';

const path = ['smart_label'];

export interface LabelBatch {
  labels: SmartLabelRecord[];
  /** The server began again with its first labels, so those seen before count as new. */
  startsOver: boolean;
}

type Reply = Partial<ListReply<SmartLabelRecord>> | null;

const toBatch = (reply: Reply): LabelBatch => ({
  labels: Array.isArray(reply?.objects) ? reply.objects : [],
  startsOver: reply?.meta?.exclude_reset === true,
});

/** The kept reply stands for the list itself, whatever was left out when it was asked for. */
function cacheKey() {
  const { host, version } = getState();
  return host + buildPath({ path }, version);
}

export async function readKeptLabels(): Promise<LabelBatch | undefined> {
  const kept = await readJsonCache<Reply>(cacheKey());
  return kept ? toBatch(kept) : undefined;
}

export function keepLabels(objects: SmartLabelRecord[]) {
  writeJsonCache(cacheKey(), { objects }).catch((error: Error) =>
    console.warn('reply cache:', error.name),
  );
}

/** More labels, without those that were seen. */
export async function requestLabels(seen: readonly number[]): Promise<LabelBatch | undefined> {
  const lastQuery = seen.length > 0 ? { exclude_ids: seen.join(',') } : undefined;
  const reply = await request<Reply>({ path, lastQuery });
  return reply.answered && succeeded(reply.status) ? toBatch(reply.data) : undefined;
}
