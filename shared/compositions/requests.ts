import { act } from '@/core/acting/act';
import type { Fields } from '@/core/loading/read';
import { list } from '@/core/loading/read';
import { readProgress, readTask, type CompositionTaskRecord } from './records';

const isTask = (reply: Fields) =>
  reply.code === undefined && reply.error_message === undefined && readTask(reply) !== undefined;

/** Asks for a new piece, from the fragments of one library and the listener's words. */
export async function createTask(composition_clip_storage_id: number | string, input_text: string) {
  const { outcome, code, reply } = await act(
    {
      path: ['zivramuse_task'],
      body: { composition_clip_storage_id, input_text },
      success: isTask,
    },
    {
      success: 'created',
      40001: 'notLogin',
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
