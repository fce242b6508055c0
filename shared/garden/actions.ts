/*
 * Works out every change to a garden without keeping it. Each action first normalizes the garden
 * it is given, then checks its input, and ends in `refused` or `changed`, so the garden passed in
 * is never altered. A refusal hands back the normalized garden with the reason as its status.
 * `updateGarden` in the store runs an action on the garden that was read, and takes over the new
 * state only when `changed` is true.
 */
import { dayOf, now } from '@/core/device/clock';
import {
  addUp,
  BLOOM_WATERINGS,
  clean,
  GARDEN_PLOT_COUNT,
  inOneLine,
  isCatch,
  isFlower,
  lengthOf,
  MAX_NAME_LENGTH,
  MAX_WISH_LENGTH,
  MAX_WISHES,
  normalizeGardenState,
  stamp,
  type GardenPlot,
  type GardenState,
} from './state';

/**
 * `added`, `removed`, `renamed`, `planted`, `replaced`, `watered`, `bloomed` and `caught` come
 * with `changed: true`; the others are refusals.
 */
export type GardenStatus =
  | 'added'
  | 'empty_text'
  | 'wish_too_long'
  | 'wish_limit'
  | 'removed'
  | 'not_found'
  | 'renamed'
  | 'name_too_long'
  | 'unchanged'
  | 'planted'
  | 'replaced'
  | 'watered'
  | 'bloomed'
  | 'empty_plot'
  | 'already_watered'
  | 'already_bloomed'
  | 'caught'
  | 'invalid_slot'
  | 'invalid_flower'
  | 'invalid_catch'
  | 'invalid_date';

export interface GardenActionResult {
  state: GardenState;
  /** Whether there is something new to keep. */
  changed: boolean;
  status: GardenStatus;
}

/**
 * The form that `updateGarden` takes: slot, text or id are bound beforehand in a closure, so that
 * the garden can be read just before the action runs.
 */
export type GardenAction = (state: GardenState) => GardenActionResult;

const refused = (state: GardenState, status: GardenStatus) => ({ state, changed: false, status });

const changed = (state: GardenState, changes: Partial<GardenState>, status: GardenStatus) => ({
  state: { ...state, ...changes },
  changed: true,
  status,
});

/**
 * With 12 plots, 0 to 11 pass; 12, -1, 1.5 and NaN don't.
 */
const isSlot = (slot: number) => Number.isInteger(slot) && slot >= 0 && slot < GARDEN_PLOT_COUNT;

const withPlot = ({ plots }: GardenState, slot: number, plot: GardenPlot) => ({
  plots: plots.map((one, index) => (index === slot ? plot : one)),
});

export function addWish(garden: GardenState, text: string, moment = now()): GardenActionResult {
  const state = normalizeGardenState(garden);
  const words = clean(text);
  const createdAt = stamp(moment);
  if (!words) return refused(state, 'empty_text');
  // Counted in code points, so an emoji that takes two UTF-16 units counts once.
  if (lengthOf(words) > MAX_WISH_LENGTH) return refused(state, 'wish_too_long');
  if (state.wishes.length >= MAX_WISHES) return refused(state, 'wish_limit');
  if (!createdAt) return refused(state, 'invalid_date');

  // Wishes made in the same millisecond differ only in this number. Ids must stay unique:
  // `removeWish` drops every wish with the id, and normalizing keeps only the first of two alike.
  // A number freed by a removal is used again.
  let number = 0;
  const idOf = () => `wish-${moment}-${number}`;
  while (state.wishes.some(({ id }) => id === idOf())) number++;
  const wish = { id: idOf(), text: words, createdAt };
  return changed(state, { wishes: [wish, ...state.wishes] }, 'added');
}

export function removeWish(garden: GardenState, wishId: string): GardenActionResult {
  const state = normalizeGardenState(garden);
  const wishes = state.wishes.filter(({ id }) => id !== wishId);
  if (wishes.length === state.wishes.length) return refused(state, 'not_found');
  return changed(state, { wishes }, 'removed');
}

export function renameGarden(garden: GardenState, text: string): GardenActionResult {
  const state = normalizeGardenState(garden);
  // The length is checked after runs of space have shrunk to one. An empty text is no error here:
  // it takes the name away.
  const name = inOneLine(clean(text));
  if (lengthOf(name) > MAX_NAME_LENGTH) return refused(state, 'name_too_long');
  if (name === state.name) return refused(state, 'unchanged');
  return changed(state, { name }, 'renamed');
}

export function plantFlower(
  garden: GardenState,
  slot: number,
  flowerId: string,
  moment = now(),
): GardenActionResult {
  const state = normalizeGardenState(garden);
  const plantedAt = stamp(moment);
  if (!isSlot(slot)) return refused(state, 'invalid_slot');
  if (!isFlower(flowerId)) return refused(state, 'invalid_flower');
  if (!plantedAt) return refused(state, 'invalid_date');
  const status = state.plots[slot] ? 'replaced' : 'planted';
  // Replacing a flower also drops its watered days, so growth starts from none.
  return changed(state, withPlot(state, slot, { flowerId, plantedAt, wateredDays: [] }), status);
}

export function waterFlower(garden: GardenState, slot: number, moment = now()): GardenActionResult {
  const state = normalizeGardenState(garden);
  if (!isSlot(slot)) return refused(state, 'invalid_slot');
  const plot = state.plots[slot];
  if (!plot) return refused(state, 'empty_plot');
  const today = dayOf(moment);
  if (!today) return refused(state, 'invalid_date');
  // Asked before the check for today, so a flower that bloomed today answers `already_bloomed`. It
  // also holds the list at three days, which is all that normalizing keeps.
  if (plot.wateredDays.length >= BLOOM_WATERINGS) return refused(state, 'already_bloomed');
  if (plot.wateredDays.includes(today)) return refused(state, 'already_watered');

  // Days written as year, month, day sort rightly as texts. Sorting matters when the device's
  // clock has gone back.
  const wateredDays = [...plot.wateredDays, today].sort();
  const status = wateredDays.length === BLOOM_WATERINGS ? 'bloomed' : 'watered';
  return changed(state, withPlot(state, slot, { ...plot, wateredDays }), status);
}

export function recordCatch(garden: GardenState, id: string, moment = now()): GardenActionResult {
  const state = normalizeGardenState(garden);
  const caughtAt = stamp(moment);
  if (!isCatch(id)) return refused(state, 'invalid_catch');
  if (!caughtAt) return refused(state, 'invalid_date');

  const before = state.fishCollection.find((one) => one.id === id);
  const record = {
    id,
    count: addUp(before?.count ?? 0, 1),
    firstCaughtAt: before?.firstCaughtAt ?? caughtAt,
    lastCaughtAt: caughtAt,
  };
  // `before` is the only record of its kind, since normalizing merges doubles. A new kind goes to
  // the end until the next normalizing puts the kinds in the order of `CATCH_IDS`.
  const fishCollection = before
    ? state.fishCollection.map((one) => (one === before ? record : one))
    : [...state.fishCollection, record];
  const catchCount = addUp(state.catchCount, 1);
  return changed(state, { fishCollection, catchCount, lastCatch: { id, caughtAt } }, 'caught');
}
