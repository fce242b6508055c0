import { isRecord } from '@/core/isRecord';

export const GARDEN_PLOT_COUNT = 12;
export const FLOWER_IDS = ['daisy', 'cosmos', 'sunflower'] as const;
export const CATCH_IDS = ['crucian', 'koi', 'minnow', 'leaf'] as const;
/** Days of watering after which a flower blooms. */
export const BLOOM_WATERINGS = 3;
export const MAX_WISHES = 12;
export const MAX_WISH_LENGTH = 80;
export const MAX_NAME_LENGTH = 16;

export type FlowerId = (typeof FLOWER_IDS)[number];
export type CatchId = (typeof CATCH_IDS)[number];

/** Moments are kept like 2024-05-01T08:30:00.000Z, days of the device's calendar like 2024-05-01. */
export interface GardenPlot {
  flowerId: FlowerId;
  plantedAt: string;
  wateredDays: string[];
}

export interface CatchRecord {
  id: CatchId;
  count: number;
  firstCaughtAt: string;
  lastCaughtAt: string;
}

export interface GardenWish {
  id: string;
  text: string;
  createdAt: string;
}

export interface GardenState {
  version: 1;
  name: string;
  plots: (GardenPlot | null)[];
  fishCollection: CatchRecord[];
  /** The newest come first. */
  wishes: GardenWish[];
  catchCount: number;
  lastCatch: { id: CatchId; caughtAt: string } | null;
}

const LONGEST_WISH_ID = 100;
const UNKNOWN_MOMENT = new Date(0).toISOString();

const isIn = <Id extends string>(ids: readonly Id[], value: unknown): value is Id =>
  ids.some((id) => id === value);
export const isFlower = (value: unknown) => isIn(FLOWER_IDS, value);
export const isCatch = (value: unknown) => isIn(CATCH_IDS, value);

/** A text without signs that can't be seen, but for line breaks, and without space around it. */
export const clean = (value: unknown) =>
  [...(typeof value === 'string' ? value : '')]
    .filter((sign) => sign === '\n' || (sign >= ' ' && sign !== '\x7f'))
    .join('')
    .trim();

export const lengthOf = (text: string) => [...text].length;

/** The beginning of a text, in whole characters. */
export const clip = (text: string, length: number) => [...text].slice(0, length).join('');

export const inOneLine = (text: string) => text.replace(/\s+/g, ' ');

/** A moment in the form that is kept; undefined for no real one. */
export function stamp(value: unknown): string | undefined {
  if (typeof value !== 'string' && typeof value !== 'number') return undefined;
  const date = new Date(value);
  const text = Number.isNaN(date.getTime()) ? '' : date.toISOString();
  // Years beyond 9999 are written longer, and would be out of order as texts.
  return text.length === 24 ? text : undefined;
}

const isDay = (value: unknown): value is string =>
  typeof value === 'string' &&
  /^\d{4}-\d\d-\d\d$/.test(value) &&
  stamp(`${value}T00:00:00.000Z`)?.slice(0, 10) === value;

const listOf = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);
const recordsOf = (value: unknown) => listOf(value).filter(isRecord);

function readPlot(value: unknown): GardenPlot | null {
  if (!isRecord(value) || !isFlower(value.flowerId)) return null;
  const days = new Set(listOf(value.wateredDays).filter(isDay));
  return {
    flowerId: value.flowerId,
    plantedAt: stamp(value.plantedAt) ?? UNKNOWN_MOMENT,
    wateredDays: [...days].sort().slice(0, BLOOM_WATERINGS),
  };
}

export const addUp = (one: number, other: number) => Math.min(one + other, Number.MAX_SAFE_INTEGER);

function countOf(value: unknown) {
  if (typeof value !== 'number' || !Number.isFinite(value)) return 0;
  return Math.min(Math.max(Math.floor(value), 0), Number.MAX_SAFE_INTEGER);
}

/** What was caught of one kind, also when it stands in several records. */
function readCatches(id: CatchId, collection: unknown): CatchRecord[] {
  const all = recordsOf(collection).filter((one) => one.id === id && countOf(one.count) > 0);
  if (all.length === 0) return [];
  const moments = all
    .flatMap((one) => [stamp(one.firstCaughtAt), stamp(one.lastCaughtAt)])
    .filter((moment) => moment !== undefined)
    .sort();
  return [
    {
      id,
      count: all.map((one) => countOf(one.count)).reduce(addUp, 0),
      firstCaughtAt: moments[0] ?? UNKNOWN_MOMENT,
      lastCaughtAt: moments.at(-1) ?? UNKNOWN_MOMENT,
    },
  ];
}

function readWishes(value: unknown): GardenWish[] {
  const wishes = new Map<string, GardenWish>();
  for (const one of recordsOf(value)) {
    if (wishes.size === MAX_WISHES) break;
    const id = clip(clean(one.id), LONGEST_WISH_ID);
    const text = clip(clean(one.text), MAX_WISH_LENGTH);
    if (!id || !text || wishes.has(id)) continue;
    wishes.set(id, { id, text, createdAt: stamp(one.createdAt) ?? UNKNOWN_MOMENT });
  }
  return [...wishes.values()];
}

function readLastCatch(value: unknown, collection: CatchRecord[]): GardenState['lastCatch'] {
  if (!isRecord(value)) return null;
  const caughtAt = stamp(value.caughtAt);
  const known = collection.find(({ id }) => id === value.id);
  return known && caughtAt ? { id: known.id, caughtAt } : null;
}

/** Makes a garden of whatever was kept, without what makes no sense in it. */
export function normalizeGardenState(value: unknown): GardenState {
  const kept = isRecord(value) ? value : {};
  const plots = listOf(kept.plots);
  const fishCollection = CATCH_IDS.flatMap((id) => readCatches(id, kept.fishCollection));
  return {
    version: 1,
    name: inOneLine(clip(clean(kept.name), MAX_NAME_LENGTH)),
    plots: Array.from({ length: GARDEN_PLOT_COUNT }, (_, slot) => readPlot(plots[slot])),
    fishCollection,
    wishes: readWishes(kept.wishes),
    catchCount: fishCollection.map(({ count }) => count).reduce(addUp, 0),
    lastCatch: readLastCatch(kept.lastCatch, fishCollection),
  };
}

export const createGardenState = () => normalizeGardenState(undefined);

/** How far a flower has grown: 0 seed, 1 sprout, 2 bud, 3 bloom. */
export const stageOf = ({ wateredDays }: GardenPlot) => wateredDays.length;
