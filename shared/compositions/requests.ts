import { act } from '@/core/acting/act';
import { loadPage } from '@/core/loading/ask';
import { list, type Fields } from '@/core/loading/read';
import { getState } from '@/core/state';
import { readProgress, readTask, type CompositionTaskRecord } from './records';

const isTask = (reply: Fields) =>
  reply.code === undefined && reply.error_message === undefined && readTask(reply) !== undefined;

async function createTask(composition_clip_storage_id: number | string, input_text: string) {
  const { outcome, code, reply } = await act(
    {
      path: ['zivramuse_task'],
      body: { composition_clip_storage_id, input_text },
      success: isTask,
    },
    {
      success: 'created',
      notLogin: 40001,
      40002: 'notSelectStorage',
      40003: 'storageNotExists',
      40004: 'notInputText',
      40005: 'upgradeApp',
      40006: 'stopService',
    },
  );
  return {
    outcome,
    code,
    task: outcome === 'created' ? readTask(reply) : undefined,
    message: typeof reply.error_message === 'string' ? reply.error_message : '',
  };
}

/** Tasks that the listener has heard of. */
const known = new Set<number>();
/** The user, library and words that were sent last, if nobody knows what became of them. */
let unheard = '';

/** Looks for an unknown task with these words; undefined when the latest ones can't be had. */
async function lookFor(words: string) {
  const latest = await loadPage({ path: ['zivramuse_task'] }, readTask);
  const isIt = (task: CompositionTaskRecord) =>
    task.input_text === words && !known.has(task.task_id);
  return latest && { task: latest.items.find(isIt) };
}

/**
 * Asks for a new piece, from the fragments of one library and the listener's words. If the answer is
 * lost, the piece may be under way all the same: it is looked for at once, and before the same is
 * asked for again.
 */
export async function compose(storageId: number | string, words: string) {
  const wish = JSON.stringify([getState().my_profile.id, storageId, words]);
  const nothing = { outcome: 'unknown', code: 0, message: '', task: undefined } as const;
  const earlier = wish === unheard ? await lookFor(words) : { task: undefined };
  if (!earlier) return nothing;
  const answer = earlier.task ? { ...nothing, ...earlier } : await createTask(storageId, words);
  const isLost = answer.outcome === 'unknown' && !answer.task;
  const task = isLost ? (await lookFor(words))?.task : answer.task;
  unheard = isLost && !task ? wish : '';
  if (task) known.add(task.task_id);
  return { ...answer, task };
}

/** Asks how far some tasks are; undefined when the answer is of no use. */
export async function askProgress(tasks: readonly CompositionTaskRecord[]) {
  const { outcome, reply } = await act(
    {
      path: ['zivramuse_task', 'query_status'],
      body: { task_ids: tasks.map((task) => task.task_id) },
      success: 'code',
    },
    { success: 'answered' },
  );
  return outcome === 'answered' ? list(readProgress)(reply.data) : undefined;
}

/** Deletes a task, and tells whether it is gone. */
export async function deleteTask({ task_id }: CompositionTaskRecord) {
  const { outcome } = await act(
    {
      method: 'DELETE',
      path: ['zivramuse_task', task_id],
      introduction: 'none',
      success: 'status',
    },
    { success: 'gone', 404: 'gone' },
  );
  return outcome;
}
