import { now } from '@/core/device/clock';
import { isRecord } from '@/core/isRecord';
import { loadRecord } from '@/core/loading/ask';
import { kept } from '@/core/loading/kept';
import { list, record } from '@/core/loading/read';
import { getState } from '@/core/state';
import { readSmartLabel, type SmartLabelRecord } from '@/shared/smartLabels/records';

const path = ['smart_label'];

/** How long the addresses of a label surely hold, in ms. */
const HOLDS_MS = 5 * 60_000;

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

/** The listener and their memberships, by which the server chooses what a label's addresses lead to. */
function listener() {
  const { id, is_vip, is_music_vip } = getState().my_profile;
  return [id, is_vip, is_music_vip].join();
}

/** The label with a note of when it came, and for whom. */
export const asNew = (label: SmartLabelRecord): SmartLabelRecord => ({
  ...label,
  came: { at: now(), listener: listener() },
});

/** Whether a label came for this listener so lately that its addresses still hold. */
export const isNew = ({ came }: SmartLabelRecord) =>
  came !== undefined && Math.abs(now() - came.at) < HOLDS_MS && came.listener === listener();

/** Asks for labels other than those already seen. */
export async function requestLabels(seen: readonly number[]): Promise<LabelBatch | undefined> {
  const lastQuery = seen.length > 0 ? { exclude_ids: seen.join(',') } : undefined;
  const batch = await loadRecord({ path, lastQuery }, readBatch);
  return batch && { ...batch, objects: batch.objects.map(asNew) };
}
