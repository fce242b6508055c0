/*
 * Runs the garden's actions, normalizing, storage and map geometry together, with the device's
 * key-value store replaced by a Map. The action tests pass one garden through a chain of actions
 * and compare the statuses with the state at the end. The storage tests go through `updateGarden`
 * and `saveGarden` and look at what reached the Map. The map tests calculate with the real records
 * in `GARDEN_MAPS`, so moving a spot or resizing a picture there can change their numbers.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { keyValue } from '@/core/device/keyValue';
import {
  addWish,
  plantFlower,
  recordCatch,
  removeWish,
  renameGarden,
  waterFlower,
  type GardenAction,
} from './actions';
import {
  GARDEN_MAPS,
  initialMapOffset,
  mapCanvasSize,
  mapSpotFrame,
  signShift,
  type GardenMapRecord,
} from './maps';
import { createGardenState, normalizeGardenState } from './state';
import { loadGarden, saveGarden, updateGarden } from './store';

/**
 * A date and time without a zone is read as local time, so noon falls on the named day wherever
 * the tests run.
 */
const at = (day: string) => new Date(`${day}T12:00`).getTime();

/** What each action says, one after another in one garden. */
function doAll(actions: GardenAction[], garden = createGardenState()) {
  // `garden` is reassigned in each round, so every action sees what the earlier ones left, refused
  // ones included.
  const said = actions.map((action) => {
    const result = action(garden);
    garden = result.state;
    return result.status;
  });
  return { garden, said };
}

const stored = new Map<string, string>();

// Every test starts with an empty store and fresh spies, so a garden kept by one can't turn up in
// the next.
beforeEach(() => {
  vi.restoreAllMocks();
  stored.clear();
  vi.spyOn(keyValue, 'get').mockImplementation(async (key) => stored.get(key) ?? null);
  vi.spyOn(keyValue, 'set').mockImplementation(async (key, value) => void stored.set(key, value));
});

it('lets a flower bloom on the third day of watering, with days between', () => {
  const water = (day: string) => (state: object) => waterFlower(state as never, 3, at(day));
  const { said, garden } = doAll([
    water('2024-05-01'),
    (state) => plantFlower(state, 12, 'daisy'),
    (state) => plantFlower(state, 3, 'rose'),
    (state) => plantFlower(state, 3, 'daisy', NaN),
    (state) => plantFlower(state, 3, 'cosmos', at('2024-05-01')),
    water('2024-05-01'),
    water('2024-05-01'),
    water('2024-05-04'),
    water('2024-06-01'),
    water('2024-06-02'),
    (state) => plantFlower(state, 3, 'daisy'),
  ]);
  // One status for each action, in order. The second watering on 2024-05-01 doesn't count, so
  // 05-01, 05-04 and 06-01 make the three days, and 06-02 comes too late although it is a new day.
  expect(said).toEqual([
    ...['empty_plot', 'invalid_slot', 'invalid_flower', 'invalid_date', 'planted', 'watered'],
    ...['already_watered', 'watered', 'bloomed', 'already_bloomed', 'replaced'],
  ]);
  expect(garden.plots[3]).toMatchObject({ flowerId: 'daisy', wateredDays: [] });
});

// The eighty emoji take 160 UTF-16 units but must pass. They and the eleven numbered wishes fill
// all twelve places, with ids from `wish-5-0` to `wish-5-11`.
it('hangs twelve wishes of eighty characters, the newest first', () => {
  const wish = (text: string) => (state: object) => addWish(state as never, text, 5);
  const { said, garden } = doAll([
    wish(' \t '),
    wish('愿'.repeat(81)),
    wish('😀'.repeat(80)),
    ...Array.from({ length: 11 }, (_, index) => wish(`${index}`)),
    wish('one too many'),
    (state) => removeWish(state, 'wish-5-3'),
    (state) => removeWish(state, 'wish-5-3'),
    wish('again'),
  ]);
  expect(said.filter((status) => status !== 'added')).toEqual([
    ...['empty_text', 'wish_too_long', 'wish_limit', 'removed', 'not_found'],
  ]);
  // All wishes share moment 5, so the last one takes number 3, which the removal freed, and still
  // stands first.
  expect(garden.wishes.map(({ id }) => id).slice(0, 2)).toEqual(['wish-5-3', 'wish-5-11']);
  expect(garden.wishes).toHaveLength(12);
});

it('names the garden in one line', () => {
  const name = (text: string) => (state: object) => renameGarden(state as never, text);
  const { said, garden } = doAll([name('  春 \n\u3000院 '), name('春 院'), name('院'.repeat(17))]);
  expect(said).toEqual(['renamed', 'unchanged', 'name_too_long']);
  expect(garden.name).toBe('春 院');
});

it('makes sense of a garden that was kept badly', () => {
  const days = ['2024-02-30', '2024-03-01', '2024-03-01', '2023-12-31', '2024-01-05', '2024-02-29'];
  const [early, late] = ['2024-01-01T00:00:00.000Z', '2024-02-01T00:00:00.000Z'];
  const garden = normalizeGardenState({
    name: 5,
    plots: [{ flowerId: 'daisy', wateredDays: days }, { flowerId: 'rose' }, 'daisy'],
    fishCollection: [
      { id: 'koi', count: 2, firstCaughtAt: late, lastCaughtAt: late },
      { id: 'koi', count: 3.5, firstCaughtAt: early },
      { id: 'minnow', count: '4' },
    ],
    catchCount: 99,
    lastCatch: { id: 'minnow', caughtAt: late },
    wishes: [{ id: 'a', text: 'x' }, { id: 'a', text: 'y' }, { text: 'z' }, null],
  });
  // 2024-02-30 is no real day and 2024-03-01 stands twice. Of the four days left, the three
  // earliest stay. A missing planting moment becomes the start of 1970, while an unknown flower or
  // a bare string leaves the plot empty.
  expect(garden.plots.slice(0, 3)).toEqual([
    {
      flowerId: 'daisy',
      plantedAt: '1970-01-01T00:00:00.000Z',
      wateredDays: ['2023-12-31', '2024-01-05', '2024-02-29'],
    },
    null,
    null,
  ]);
  // Koi counts 2 + 3 = 5, as 3.5 is rounded down. The minnow's count is a string and reads as 0,
  // so its record goes, and `lastCatch` with it. The total 99 is counted anew from the records.
  expect(garden).toMatchObject({
    name: '',
    fishCollection: [{ id: 'koi', count: 5, firstCaughtAt: early, lastCaughtAt: late }],
    catchCount: 5,
    lastCatch: null,
    wishes: [{ id: 'a', text: 'x' }],
  });
  expect(normalizeGardenState('no garden')).toEqual(createGardenState());
});

it('keeps a garden for each user, and every change that is asked for at once', async () => {
  expect(await loadGarden(-1)).toEqual(createGardenState());
  await updateGarden(-1, (state) => waterFlower(state, 0));
  expect(stored.size).toBe(0);

  // Both start from the same empty garden. If each read it before the other had written, the later
  // write would lose a change; the checks below look for both.
  await Promise.all([
    updateGarden(-1, (state) => recordCatch(state, 'koi')),
    updateGarden(-1, (state) => plantFlower(state, 0, 'cosmos')),
  ]);
  expect(stored.get('@corvala/garden/v1/guest')).toMatch(
    /^\{"version":1,"name":"","plots":\[\{"flowerId":"cosmos","plantedAt":".*Z","wateredDays":\[\]\},null/,
  );
  expect(await loadGarden(-1)).toMatchObject({ catchCount: 1 });
  expect(await loadGarden(7)).toEqual(createGardenState());

  const given = { ...createGardenState(), name: '春  院', catchCount: 9 };
  const saving = saveGarden(7, given);
  // `saveGarden` normalizes before it first waits, so a change made to the object after the call
  // must not reach the store.
  given.name = '园';
  expect(await saving).toMatchObject({ name: '春 院', catchCount: 0 });
  expect((await loadGarden(7)).name).toBe('春 院');
});

it('changes nothing in a garden that can’t be read', async () => {
  await updateGarden(7, (state) => renameGarden(state, '院'));
  // Only the next read fails. The update must reject instead of taking the failure for an empty
  // garden and writing over the kept one.
  vi.mocked(keyValue.get).mockRejectedValueOnce(new Error('full'));
  await expect(updateGarden(7, (state) => renameGarden(state, '园'))).rejects.toThrow('full');
  expect((await loadGarden(7)).name).toBe('院');
});

it('covers the window with the map, and begins at its middle', () => {
  const phone = { width: 390, height: 700 };
  const map = GARDEN_MAPS.default;
  const canvas = mapCanvasSize(map, phone);
  // Height decides the scale: 700 / 1668 is about 0.42, more than 390 / 1200, and 1200 times that
  // is 503.6. The focus at 620 lies at 260.2, less half the window, 195, gives 65.2.
  expect(canvas.width).toBeCloseTo(503.6, 1);
  expect(initialMapOffset(map, phone)).toBeCloseTo(65.2, 1);
  expect(initialMapOffset(map, { width: 1180, height: 740 })).toBe(0);
  expect(initialMapOffset(GARDEN_MAPS.beijing, phone)).toBe(0);
  const pet = map.spots.find(({ id }) => id === 'MyPet')!;
  // At scale 0.1 the spot is only 11.2 wide, so the least size of 44 holds. Its middle is at 87.3,
  // which puts the left edge at 65.3.
  const { left, width, height } = mapSpotFrame(pet, 0.1, 120);
  expect([Math.round(left), width, height]).toEqual([65, 44, 44]);
});

it.each([
  [320, 640],
  [390, 734],
  [430, 900],
])('shows every sign whole in a window of %i by %i', (width, height) => {
  for (const map of Object.values<GardenMapRecord>(GARDEN_MAPS)) {
    const canvas = mapCanvasSize(map, { width, height });
    for (const spot of map.spots) {
      const frame = mapSpotFrame(spot, canvas.width / map.width, canvas.width);
      const middle =
        frame.left +
        frame.width / 2 -
        initialMapOffset(map, { width, height }) +
        signShift(spot, map, { width, height });
      // Signs of pages keep 36 points from both sides and those of activities 68; 35.9 leaves room
      // for rounding.
      expect(Math.min(middle, width - middle)).toBeGreaterThanOrEqual(35.9);
    }
  }
});
