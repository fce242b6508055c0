const running = new Map<string, Promise<unknown>>();

/** Runs tasks of the same key one after another, in the order in which they were given. */
export function inTurn<Result>(key: string, task: () => Promise<Result>): Promise<Result> {
  const turn = (running.get(key) ?? Promise.resolve()).then(task, task);
  running.set(key, turn);
  const leave = () => {
    if (running.get(key) === turn) running.delete(key);
  };
  turn.then(leave, leave);
  return turn;
}
