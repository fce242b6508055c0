import { useState } from 'react';
import { useAct } from '@/core/acting';
import { emit } from '@/core/events';
import { announcer } from '@/core/kit/announcer';
import { askForLogin } from '@/core/kit/LoginPrompt';
import { useList, useRecord } from '@/core/loading';
import { isSignedIn } from '@/core/session';
import { useAppState } from '@/core/state';
import { useTexts, type TextRow } from '@/core/state/language';
import {
  idOfStorage,
  readClipStorage,
  readProgress,
  statuses,
  type CompositionTaskRecord,
} from './records';
import { compose } from './requests';
import { isUnfinished, restTime, storageLabel } from './rules';
import { composingTexts, unitTexts } from './texts';

const storagesRequest = { path: ['zivramuse_composition_clip_storage'] };

/** Time between two questions for the piece that is being composed, in ms. */
const EVERY_MS = 2000;

type OwnTexts = Record<'notSelectStorage' | 'storageNotExists', TextRow>;

/**
 * Has a piece composed, and follows it until it stands or has failed. A screen brings its own words
 * for the libraries.
 */
export function useComposition(ownTexts: OwnTexts) {
  const { words, say } = announcer({ ...composingTexts, ...ownTexts });
  const storages = useList({
    request: storagesRequest,
    read: readClipStorage,
    idOf: idOfStorage,
  });
  const [storage, chooseStorage] = useState<string | number>();
  const [inspiration, setInspiration] = useState('');

  const userId = useAppState((state) => state.my_profile.id);
  const [asked, setAsked] = useState<{ userId: number; task: CompositionTaskRecord }>();
  const first = asked?.userId === userId ? asked.task : undefined;
  const followed = useRecord<CompositionTaskRecord>({
    request: first && { path: ['zivramuse_task', first.task_id] },
    read: readProgress,
    follow: { every: EVERY_MS, while: isUnfinished },
    onReply(task) {
      if (task.task_status === statuses.failed) void say(words().failed);
    },
  });
  // A task that was deleted meanwhile is followed no longer.
  const task = followed.status === 'missing' ? undefined : (followed.record ?? first);
  const { run, isBusy: isAsking } = useAct();
  const isBusy = isAsking || (task !== undefined && isUnfinished(task));

  async function start() {
    if (isBusy) return;
    setAsked(undefined);
    const t = words();
    if (!isSignedIn()) {
      const { title, notLogin: message, notNow, signIn } = t;
      return askForLogin({ title, message, notNow, signIn });
    }
    if (storage === undefined) return say(t.notSelectStorage);
    if (inspiration === '') return say(t.notInputText);
    const answer = await run(() => compose(storage, inspiration));
    if (!answer) return;
    const { outcome, code, message, task: created } = answer;
    if (!created) {
      if (outcome in t) return say(t[outcome as keyof typeof t]);
      if (outcome !== 'refused') return say(t.networkError);
      return say(t.unknownError + (code ? ` [${code}]` : message && `\n${message}`));
    }
    const isNext = created.before_count === 0;
    const task_status = created.task_status || (isNext ? statuses.composing : statuses.waiting);
    const task = { ...created, input_text: created.input_text || inspiration };
    setAsked({ userId, task: { ...task, task_status } });
    // What was typed meanwhile is for the next piece.
    setInspiration((typed) => (typed === inspiration ? '' : typed));
    // Lists show it as the server said: one that is next still waits there.
    emit('onAddComposeTask', task);
  }

  const t = useTexts(composingTexts);
  const units = useTexts(unitTexts);
  const progress: Record<number, string> = {
    [statuses.waiting]: t.waiting.replace('{restTime}', restTime(task?.before_count ?? 0, units)),
    [statuses.composing]: t.composing,
  };
  return {
    storages,
    items: storages.items.map((one) => ({ value: idOfStorage(one), label: storageLabel(one) })),
    storage,
    chooseStorage,
    inspiration,
    setInspiration,
    /** The piece that is followed, or was composed last. */
    task,
    isBusy,
    /** How far the piece is, in words; "" unless it is under way. */
    progress: (task && progress[task.task_status]) ?? '',
    start: () => void start(),
    /** Shows the piece no longer. It goes on, among the listener's works. */
    forget: () => setAsked((now) => (now === asked ? undefined : now)),
  };
}

export type Composition = ReturnType<typeof useComposition>;
