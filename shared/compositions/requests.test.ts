import { expect, test, vi } from 'vitest';
import { compose } from './requests';

test('a piece whose answer was lost is composed once, though the session has ended meanwhile', async () => {
  vi.spyOn(console, 'warn').mockReturnValue();
  const older = { task_id: 1, task_status: 3, input_text: 'Rain' };
  const tasks = [older];
  let isGuest = false;
  let isDead = false;
  vi.stubGlobal('fetch', async (_: string, { method }: RequestInit) => {
    if (method === 'POST' && !isGuest) {
      tasks.unshift({ ...older, task_id: tasks.length + 1, task_status: 1 });
      isDead = true;
    }
    if (isDead) throw new TypeError();
    const list = { objects: isGuest ? [] : tasks };
    return new Response(JSON.stringify(method === 'POST' ? { code: 40001 } : list));
  });
  const outcome = async () => {
    const { outcome, task } = await compose(7, 'Rain');
    return task?.task_id ?? outcome;
  };

  expect(await outcome()).toBe('unknown');
  [isDead, isGuest] = [false, true];
  expect(await outcome()).toBe('notLogin');
  isGuest = false;
  expect(await outcome()).toBe(2);
  expect(tasks).toHaveLength(2);
});
