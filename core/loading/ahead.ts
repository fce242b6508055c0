import { load, type Request } from '@/core/server/request';
import { buildPath } from '@/core/server/url';
import { getState } from '@/core/state';

type Answer = ReturnType<typeof load>;

/** After this long, in ms, a page asks for itself: the content may have changed. */
const KEPT_MS = 10_000;

const answers = new Map<string, Answer>();

/** Tells apart what is asked for, and for whom. */
function nameOf(request: Request) {
  const { my_profile, version } = getState();
  return `${my_profile.id} ${buildPath(request, version)}`;
}

/** Asks for the content of a page whose code is still on its way. */
export function askAhead(request: Request) {
  const name = nameOf(request);
  if (answers.has(name)) return;
  const answer = load(request);
  answers.set(name, answer);
  setTimeout(() => answers.get(name) === answer && answers.delete(name), KEPT_MS);
}

/** The answer that was asked for ahead, if any. It is given out once, so that a new try is one. */
export function takeAnswer(request: Request): Answer | undefined {
  if (answers.size === 0) return undefined;
  const name = nameOf(request);
  const answer = answers.get(name);
  answers.delete(name);
  return answer;
}
