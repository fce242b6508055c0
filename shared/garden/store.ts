import { keep } from '@/core/state/keep';
import type { GardenAction, GardenActionResult } from './actions';
import { createGardenState, normalizeGardenState, type GardenState } from './state';

/** Each user has a garden of their own on the device; all guests share one. */
const gardenOf = (userId: number) =>
  keep<GardenState>(`@corvala/garden/v1/${userId === -1 ? 'guest' : `profile/${userId}`}`, {
    read: normalizeGardenState,
    first: createGardenState(),
  });

export const loadGarden = (userId: number) => gardenOf(userId).get();

/** Keeps a garden as it is now, in place of the one that was there. @public */
export async function saveGarden(userId: number, state: GardenState): Promise<GardenState> {
  const garden = normalizeGardenState(state);
  await gardenOf(userId).set(garden);
  return garden;
}

/** Does something in the garden, once all that was begun there before has been kept. */
export async function updateGarden(
  userId: number,
  action: GardenAction,
): Promise<GardenActionResult> {
  let result: GardenActionResult | undefined;
  const state = await gardenOf(userId).change((before) => {
    result = action(before);
    return result.changed ? result.state : before;
  });
  return { ...result!, state };
}
