import { useEffect, useRef, useState } from 'react';
import type { GardenAction, GardenActionResult, GardenStatus } from './actions';
import type { GardenState } from './state';
import { loadGarden, updateGarden } from './store';
import type { texts } from './texts';

/** What is said after a press, as the name of its text. */
export type GardenNotice = keyof typeof texts;

const notices: Partial<Record<GardenStatus, GardenNotice>> = {
  planted: 'plantedNote',
  replaced: 'plantedNote',
  watered: 'wateredNote',
  bloomed: 'bloomNote',
  already_watered: 'watered',
  already_bloomed: 'bloomed',
  added: 'wishSaved',
  wish_limit: 'wishLimit',
  removed: 'removed',
  renamed: 'nameSaved',
};

function noticeOf({ status, state }: GardenActionResult) {
  // The notice speaks of a new name, which is missing when the old one was only removed.
  return status === 'renamed' && !state.name ? undefined : notices[status];
}

/** One user's garden, as long as it shows. */
export function useGarden(userId: number) {
  const [state, setState] = useState<GardenState>();
  const [hasFailed, setFailed] = useState(false);
  const [attempt, setAttempt] = useState(0);
  const [isBusy, setBusy] = useState(false);
  const [notice, setNotice] = useState<GardenNotice>();
  const isRunning = useRef(false);
  /** Number of the panel opened last, so that a late notice doesn't show in the next one. */
  const subject = useRef(0);

  useEffect(() => {
    let isWanted = true;
    loadGarden(userId).then(
      (garden) => isWanted && setState(garden),
      () => isWanted && setFailed(true),
    );
    return () => {
      isWanted = false;
    };
  }, [userId, attempt]);

  async function change(action: GardenAction) {
    if (isRunning.current) return undefined;
    isRunning.current = true;
    setBusy(true);
    setNotice(undefined);
    const asked = subject.current;
    const result = await updateGarden(userId, action).catch(() => undefined);
    isRunning.current = false;
    setBusy(false);
    if (result) setState(result.state);
    if (asked === subject.current) setNotice(result ? noticeOf(result) : 'saveError');
    return result;
  }

  return {
    state,
    hasFailed,
    isBusy,
    notice,
    /** Answers nothing when the change couldn't be kept, or another one is still under way. */
    change,
    say: setNotice,
    turnTo() {
      subject.current++;
      setNotice(undefined);
    },
    reload() {
      setFailed(false);
      setAttempt((times) => times + 1);
    },
  };
}

/** A garden that has been read, as its panels use it. */
export type Garden = Omit<ReturnType<typeof useGarden>, 'state'> & { state: GardenState };
