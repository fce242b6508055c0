import { needed, id, number, record, text, type Read } from '@/core/loading/read';

export const statuses = { waiting: 0, composing: 1, failed: 2, done: 3 } as const;

/** One piece that is, or will be, composed. */
export const readTask = record({
  task_id: id(),
  task_status: number(statuses.waiting),
  /** How many pieces are composed before it. */
  before_count: number(0),
  /** What the listener wrote. */
  input_text: text(),
  /** Empty until the piece stands. */
  audio_name: text(),
  mp3_url: text(),
  /** Length of the piece in seconds. */
  duration: number(0),
});
export type CompositionTaskRecord = Read<typeof readTask>;

const isKnown = (status: unknown) => Object.values(statuses).some((one) => one === status);

/** Reads how far a task is. A status that nobody knows says nothing, so the last one stands. */
export const readProgress = (value: unknown) => {
  const task = readTask(value);
  return task && isKnown((value as CompositionTaskRecord).task_status) ? task : undefined;
};

/** A composer's library of fragments. Its id is sent back as it came. */
export const readClipStorage = record({
  composition_clip_storage_id: needed((value) =>
    typeof value === 'number' || typeof value === 'string' ? value : undefined,
  ),
  storage_name: text(),
  compose_style: text(),
});
export type ClipStorageRecord = Read<typeof readClipStorage>;

export const idOfTask = (task: CompositionTaskRecord) => task.task_id;
export const idOfStorage = (storage: ClipStorageRecord) => storage.composition_clip_storage_id;
