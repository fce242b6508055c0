import { appState } from '@/core/device/appState';

/** How long an outside app may take to answer after the buyer has come back from it, in ms. */
const PATIENCE_MS = 5000;

/**
 * Waits for the answer of an outside app. Who comes back from it by the system's own means may bring
 * none, so some time after the return this ends with nothing.
 */
export function answerOrReturn<Answer>(answer: Promise<Answer>): Promise<Answer | undefined> {
  let stop = () => {};
  const isBack = new Promise<undefined>((resolve) => {
    let timer: ReturnType<typeof setTimeout>;
    let wasAway = false;
    const stopListening = appState.listen((activity) => {
      clearTimeout(timer);
      wasAway ||= activity === 'background';
      if (wasAway && activity === 'active')
        timer = setTimeout(() => resolve(undefined), PATIENCE_MS);
    });
    stop = () => {
      clearTimeout(timer);
      stopListening();
    };
  });
  return Promise.race([answer, isBack]).finally(() => stop());
}
