import { expect, test } from 'vitest';
import { readProgress, readTask, type CompositionTaskRecord } from './records';
import { restTime, withProgress } from './rules';

const units = { hour: '小时', minute: '分钟', second: '秒' };

test.each([
  [0, '0秒'],
  [3, '15秒'],
  [12, '60秒'],
  [13, '1分钟'],
  [731, '60分钟'],
  [732, '1小时1分钟'],
  [1440, '2小时0分钟'],
])('%i pieces before one take %s', (count, text) => {
  expect(restTime(count, units)).toBe(text);
});

const task = (task_id: number, task_status: number) =>
  readTask({ task_id, task_status, input_text: `words ${task_id}` }) as CompositionTaskRecord;

test('progress reaches the task that it is of, and finished tasks never go back', () => {
  const held = [task(1, 3), task(2, 1), task(3, 0)];
  const answer = [
    { task_id: 1, task_status: 0 },
    { task_id: 2, task_status: 3, audio_name: 'Rain' },
    { task_id: 3, task_status: 9 },
    { task_id: 4, task_status: 1 },
  ];
  const progress = answer.flatMap((one) => readProgress(one) ?? []);
  const after = withProgress(held, progress);
  expect(after.map((one) => [one.task_id, one.task_status])).toEqual([
    [2, 3],
    [3, 0],
    [1, 3],
  ]);
  expect(after[0]).toMatchObject({ audio_name: 'Rain', input_text: 'words 2' });
  expect(withProgress(after, []).map((one) => one.task_id)).toEqual([3, 2, 1]);
});
