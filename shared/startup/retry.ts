/**
 * Asks again until `ask` says that it got an answer: the first time after `delayMs`, and after each
 * further failure a second later than the time before.
 */
export async function retryUntilAnswered(ask: () => Promise<boolean>, delayMs: number) {
  for (let delay = delayMs; !(await ask()); delay += 1000) {
    await new Promise((resolve) => setTimeout(resolve, delay));
  }
}
