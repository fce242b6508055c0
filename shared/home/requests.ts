import { isRecord } from '@/core/isRecord';
import { loadRecord } from '@/core/loading/ask';
import { kept } from '@/core/loading/kept';
import { list, record } from '@/core/loading/read';
import { readSmartLabel, type SmartLabelRecord } from '@/shared/smartLabels/records';

const path = ['smart_label'];

const readBatch = record({
  objects: list(readSmartLabel),
  /** The server began again with its first labels, so those seen before count as new. */
  meta: (meta) => ({ exclude_reset: isRecord(meta) && meta.exclude_reset === true }),
});
export type LabelBatch = NonNullable<ReturnType<typeof readBatch>>;

/** The kept reply stands for the list itself, whatever was left out when it was asked for. */
export const readKeptLabels = async (userId: number) =>
  readBatch(await kept.read({ path }, userId));

export const keepLabels = (objects: SmartLabelRecord[], userId: number) =>
  kept.write({ path }, userId, { objects });

/** More labels, without those that were seen. */
export const requestLabels = (seen: readonly number[]) =>
  loadRecord(
    { path, lastQuery: seen.length > 0 ? { exclude_ids: seen.join(',') } : undefined },
    readBatch,
  );
