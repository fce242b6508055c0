import { useEffect, useState } from 'react';
import { useAct } from '@/core/acting';
import type { AskForCode } from './requests';
import { secondsLeft } from './rules';

const USUAL_WAIT = 60;

/** Counts whole seconds down to 0 and is then over. */
function useCountdown() {
  const [running, setRunning] = useState<{ seconds: number; since: number }>();
  const [left, setLeft] = useState<number>();

  useEffect(() => {
    if (!running) return;
    const timer = setInterval(() => {
      const now = secondsLeft(running.seconds, Date.now() - running.since);
      setLeft(now);
      if (now === undefined) setRunning(undefined);
    }, 1000);
    return () => clearInterval(timer);
  }, [running]);

  function start(seconds: number) {
    setLeft(seconds);
    setRunning({ seconds, since: Date.now() });
  }
  return { left, start };
}

/** Has a code mailed, and says how long it takes until another one can be asked for. */
export function useMailedCode<More extends string>(askForCode: AskForCode<More>) {
  const { left, start } = useCountdown();
  const { isBusy, run } = useAct();

  return {
    /** Seconds until another code can be asked for; undefined when that is possible now. */
    secondsLeft: left,
    isBusy,
    isWaiting: isBusy || left !== undefined,
    /** Answers undefined while another request is on its way. */
    async askFor(email: string) {
      const answer = await run(() => askForCode(email));
      if (!answer) return undefined;
      const { outcome, reply } = answer;
      const isTooSoon = outcome === 'sendEmailTooFrequently';
      const seconds = (isTooSoon && Number(reply.retry_after_seconds)) || USUAL_WAIT;
      if (isTooSoon || outcome === 'sent') start(seconds);
      return { outcome, seconds };
    },
  };
}
