import { keep, type State } from '../state';
import { text, type Reply } from './reply';
import type { Answer } from './router';

const SIGNED = /\/media\/(?:audio|compositions|videos)\/[\w/-]+\.\w+/g;

let newest = 0;

/** Signs the addresses of sounds and films in an answer, anew in each, as an object storage does. */
export function signAddresses(reply: Reply): Reply {
  if (typeof reply.body !== 'string') return reply;
  newest = Math.max(newest + 1, Date.now());
  return { ...reply, body: reply.body.replace(SIGNED, `$&?signature=${newest}`) };
}

const runOut = keep((_: State) => ({ until: 0 }));

/** Lets all addresses that were given out so far run out. */
export const endSignatures = (state: State) => void (runOut(state).until = newest);

/** Answers requests whose address is signed and hasn't run out. */
export const forSigned =
  (answer: Answer): Answer =>
  (call) =>
    Number(call.query.get('signature')) > runOut(call.state).until
      ? answer(call)
      : text('This address has run out', 403);
