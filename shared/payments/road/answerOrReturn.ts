import { appState } from '@/core/device/appState';

/**
 * Waits for the answer of an outside app. Who comes back from it by the system's own means may bring
 * none, so this ends with nothing when there is no answer within `patience` ms after the return.
 */
export function answerOrReturn<Answer>(
  answer: Promise<Answer>,
  patience: number,
): Promise<Answer | undefined> {
  let stop = () => {};
  const isBack = new Promise<undefined>((resolve) => {
    let timer: ReturnType<typeof setTimeout>;
    let wasAway = false;
    const stopListening = appState.listen((activity) => {
      clearTimeout(timer);
      wasAway ||= activity === 'background';
      if (wasAway && activity === 'active') timer = setTimeout(() => resolve(undefined), patience);
    });
    stop = () => {
      clearTimeout(timer);
      stopListening();
    };
  });
  return Promise.race([answer, isBack]).finally(() => stop());
}
