import { act } from '@/core/acting/act';
import { loadPage } from '@/core/loading/ask';
import { list, type Fields } from '@/core/loading/read';
import { getState } from '@/core/state';
import { readProgress, readTask, type CompositionTaskRecord } from './records';
import { isUnfinished } from './rules';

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

/** The user, library and words that were sent last, if nobody knows what became of them. */
let unheard = '';
/** The latest tasks before those words were sent; undefined when they couldn't be had. */
let before: CompositionTaskRecord[] | undefined;

const latestTasks = async () => (await loadPage({ path: ['zivramuse_task'] }, readTask))?.items;

/**
 * Finds the task that was made of these words since they were sent. Without a list from before, it can
 * only be one that is still under way.
 */
const newest = (latest: CompositionTaskRecord[] | undefined, words: string) =>
  latest?.find(
    (task) =>
      task.input_text === words &&
      (before ? !before.some(({ task_id }) => task_id === task.task_id) : isUnfinished(task)),
  );

/**
 * Asks for a new piece, from the fragments of one library and the listener's words. If the answer is
 * lost, the piece may be under way all the same: it is looked for at once, and before the same is
 * asked for again.
 */
export async function compose(storageId: number | string, words: string) {
  const wish = JSON.stringify([getState().my_profile.id, storageId, words]);
  const nothing = { outcome: 'unknown', code: 0, message: '' } as const;
  const latest = await latestTasks();
  if (wish === unheard) {
    const task = newest(latest, words);
    if (task) unheard = '';
    if (task || !latest) return { ...nothing, task };
  }
  const answer = await createTask(storageId, words);
  // A guest's list doesn't tell what became of an earlier wish.
  if (answer.outcome === 'notLogin') return answer;
  before = latest;
  const isLost = answer.outcome === 'unknown';
  const task = isLost ? newest(await latestTasks(), words) : answer.task;
  unheard = isLost && !task ? wish : '';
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

/** Whether the server has no such task any more. */
export async function isGone({ task_id }: CompositionTaskRecord) {
  const { outcome } = await act(
    { method: 'GET', path: ['zivramuse_task', task_id], success: 'status' },
    { 404: 'gone' },
  );
  return outcome === 'gone';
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
    { success: 'gone', 404: 'gone', notLogin: 40001 },
  );
  return outcome;
}
