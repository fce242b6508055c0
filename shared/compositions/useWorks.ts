import { useEffect, useEffectEvent } from 'react';
import { listen } from '@/core/events';
import { askForLogin } from '@/core/kit/LoginPrompt';
import { showToast } from '@/core/kit/overlay';
import { useList } from '@/core/loading';
import { takeOut } from '@/core/loading/takeOut';
import { textsNow } from '@/core/state/language';
import { useOwnContent } from '@/shared/account/useOwnContent';
import { idOfTask, readTask, type CompositionTaskRecord } from './records';
import { askProgress, deleteTask, isGone } from './requests';
import { isUnfinished, withProgress } from './rules';
import { composingTexts } from './texts';

const worksRequest = { path: ['zivramuse_task'] };

/** Time between an answer and the next question for the pieces that are under way, in ms. */
const EVERY_MS = 3000;

async function askForChange(tasks: CompositionTaskRecord[]) {
  const asked = tasks.filter(isUnfinished);
  const progress = await askProgress(asked);
  if (!progress) return undefined;
  // A piece that the answer leaves out may have been deleted on another device.
  const named = progress.map(idOfTask);
  const others = asked.filter((task) => !named.includes(idOfTask(task)));
  const gone = await Promise.all(others.map(async (task) => (await isGone(task)) && task.task_id));
  return (held: CompositionTaskRecord[]) =>
    withProgress(
      held.filter((task) => !gone.includes(idOfTask(task))),
      progress,
    );
}

/** The pieces that the listener has had composed, with those that are under way. */
export function useWorks() {
  const works = useList({
    request: worksRequest,
    read: readTask,
    idOf: idOfTask,
    follow: { every: EVERY_MS, while: (tasks) => tasks.some(isUnfinished), ask: askForChange },
  });
  const { items, change } = works;

  const add = useEffectEvent((value: unknown) => {
    const task = readTask(value);
    if (!task) return;
    change((held) => [task, ...held.filter((one) => one.task_id !== task.task_id)]);
  });
  useEffect(() => listen('onAddComposeTask', (task) => add(task)), []);

  async function remove(task: CompositionTaskRecord) {
    const settle = takeOut({ items, change }, idOfTask, task);
    const outcome = await deleteTask(task);
    settle(outcome === 'gone');
    if (outcome === 'gone') return;
    const { title, notLogin: message, notNow, signIn, ...t } = textsNow(composingTexts);
    if (outcome === 'notLogin') return askForLogin({ title, message, notNow, signIn });
    showToast(outcome === 'refused' ? t.unknownError : t.networkError);
  }

  async function check(task: CompositionTaskRecord) {
    if (await isGone(task)) change((held) => held.filter((one) => one.task_id !== task.task_id));
  }

  return {
    works: useOwnContent(works, items.length === 0),
    remove: (task: CompositionTaskRecord) => void remove(task),
    /** Lets go of a piece if it was deleted on another device. */
    check: (task: CompositionTaskRecord) => void check(task),
  };
}
