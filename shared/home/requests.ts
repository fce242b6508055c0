import { isRecord } from '@/core/isRecord';
import { loadRecord } from '@/core/loading/ask';
import { kept } from '@/core/loading/kept';
import { list, record } from '@/core/loading/read';
import { readSmartLabel, type SmartLabelRecord } from '@/shared/smartLabels/records';

const path = ['smart_label'];

const readBatch = record({
  objects: list(readSmartLabel),
  /** True when no unseen label was left and the server began again with the first ones. */
  meta: (meta) => ({ exclude_reset: isRecord(meta) && meta.exclude_reset === true }),
});
export type LabelBatch = NonNullable<ReturnType<typeof readBatch>>;

/**
 * The labels of the last visit. They are kept under one name, whatever was left out when they were
 * asked for.
 */
export const readKeptLabels = async (userId: number) =>
  readBatch(await kept.read({ path }, userId));

export const keepLabels = (objects: SmartLabelRecord[], userId: number) =>
  kept.write({ path }, userId, { objects });

/** Asks for labels other than those already seen. */
export const requestLabels = (seen: readonly number[]) =>
  loadRecord(
    { path, lastQuery: seen.length > 0 ? { exclude_ids: seen.join(',') } : undefined },
    readBatch,
  );
