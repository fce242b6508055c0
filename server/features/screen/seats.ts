import { json, noContent } from '../../http/reply';
import type { Call } from '../../http/router';
import { keep, type State } from '../../state';

const SEATS = 24;

/** The halls of the animations, each with its taken seats by user id. */
const halls = keep((_: State) => new Map<number, Map<number, number>>());

function hallOf(state: State, animationId: number) {
  const known = halls(state).get(animationId);
  if (known) return known;
  // Some users have a seat from the start.
  const early = [11, 12, 13, 14, 15].slice(0, 2 + (animationId % 4));
  const hall = new Map(early.map((id, index) => [id, (animationId * 5 + index * 7) % SEATS]));
  halls(state).set(animationId, hall);
  return hall;
}

export const viewerRecords = ({ state, origin }: Call, animationId: number) =>
  [...hallOf(state, animationId)].flatMap(([userId, index]) => {
    const viewer = state.users.find(({ id }) => id === userId);
    return viewer ? [{ index, photo: new URL(viewer.photo, origin).href }] : [];
  });

export function takeSeat({ id }: { id: number }, call: Call) {
  const { state, user, query } = call;
  if (!user) return json({ code: 81105 }, 401);
  const seat = Number(query.get('target_index') ?? NaN);
  if (!Number.isInteger(seat) || seat < 0 || seat >= SEATS) return json({ code: 91001 }, 400);
  const hall = hallOf(state, id);
  const isTaken = [...hall].some(([who, where]) => where === seat && who !== user.id);
  if (!isTaken) hall.set(user.id, seat);
  return { viewers: viewerRecords(call, id) };
}

export function leaveSeat({ id }: { id: number }, { state, user }: Call) {
  if (user) hallOf(state, id).delete(user.id);
  return noContent;
}
