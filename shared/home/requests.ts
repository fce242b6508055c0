import { recordsIn } from '@/core/isRecord';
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

type Reply = Partial<ListReply<unknown>> | null;

/** A label shows with whatever it came with; -1 stands for an id that it lacks. */
const toLabel = (record: Record<string, unknown>) =>
  ({
    ...record,
    smart_label_id: typeof record.smart_label_id === 'number' ? record.smart_label_id : -1,
    label_text: record.label_text ?? '',
    audios: recordsIn(record.audios),
  }) as unknown as SmartLabelRecord;

const toBatch = (reply: Reply): LabelBatch => ({
  labels: recordsIn(reply?.objects).map(toLabel),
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
