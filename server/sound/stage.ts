import { seededRandom, type Random } from '@/server/random';
import type { Note } from './band';
import type { InstrumentName } from './instruments';
import { compose, type Piece } from './score';

/** Place of a story, by its sounds. */
export type Setting = 'rain' | 'sea' | 'wind' | 'train' | 'night';

interface Surroundings {
  background: InstrumentName;
  /** Seconds until the next part of the background begins. */
  every: number;
  /** Sounds that are heard there now and then. */
  events: readonly ((random: Random) => Note[])[];
}

const note = (
  instrument: InstrumentName,
  start: number,
  pitch: number,
  strength = 1,
  held = 0,
): Note => ({ start, instrument, pitch, held, strength });

/** Steps of somebody who walks over the stage. */
function walk(random: Random, from: number, to: number): Note[] {
  const count = 8;
  const pace = random.between(0.52, 0.66);
  return Array.from({ length: count }, (_, index) => {
    const part = index / (count - 1);
    const nearness = 0.35 + 0.65 * Math.sin((Math.PI * (part + 0.25)) / 1.5);
    const pitch = Math.round(from + (to - from) * part);
    return note('step', index * pace + random.between(0, 0.03), pitch, nearness);
  });
}

const passBy = (random: Random) =>
  random.chance(0.5) ? walk(random, 50, 70) : walk(random, 70, 50);
const thunder = (random: Random) => [note('thunder', 0, random.whole(54, 66), 0.8)];
const clock = () =>
  Array.from({ length: 9 }, (_, second) => note('clock', second, 69 - (second % 2) * 3, 0.8));
const buoy = () => [
  note('bell', 0, 67, 0.5),
  note('bell', 1.9, 67, 0.35),
  note('bell', 4.1, 67, 0.2),
];
const door = () => [note('door', 0, 60, 0.8)];

const settings: Record<Setting, Surroundings> = {
  rain: { background: 'rain', every: 8, events: [thunder, passBy, passBy] },
  sea: { background: 'surf', every: 5.5, events: [buoy, passBy] },
  wind: { background: 'wind', every: 8, events: [passBy, door] },
  train: { background: 'rails', every: 7.5, events: [door, clock] },
  night: { background: 'crickets', every: 8, events: [clock, passBy, door] },
};

/** Length of the opening before the theme, in seconds. */
const OPENING = 7;
const CLOSING = 4;

/** Three pips of a station's time signal. */
const signal = [0, 1, 2].map((second) =>
  note('pip', 3.6 + second * 0.8, second < 2 ? 81 : 86, 0.7, second < 2 ? 0.1 : 0.45),
);

/**
 * An episode of a radio play: a dial finds the station, somebody comes through the place where the
 * story is set, and the theme begins. That place stays to be heard beneath it.
 */
export function stage({ setting = 'night', ...piece }: Piece): Note[] {
  const random = seededRandom(`stage ${piece.key}`);
  const { background, every, events } = settings[setting];
  const { seconds } = piece;
  const notes = [note('static', 0, 60, 1, 3.8), ...signal];

  for (let start = 3.4; start < seconds - 1; start += every) {
    // The background is heard from two sides, which never sound the same.
    for (const side of [54, 66]) {
      const strength = start < OPENING ? 1 : 0.7;
      notes.push(note(background, start, side + random.whole(-1, 1), strength, every));
    }
  }

  const happen = (event: Note[], start: number) =>
    notes.push(...event.map((one) => ({ ...one, start: one.start + start })));
  happen(walk(random, 48, 60), OPENING - 1.2);
  happen(door(), OPENING + 4.4);
  for (let start = OPENING + 18; start < seconds - 12; start += random.between(14, 26))
    happen(random.pick(events)(random), start);

  const theme = compose({ ...piece, seconds: seconds - OPENING - CLOSING });
  happen(
    theme.map((one) => ({ ...one, strength: one.strength * 0.8 })),
    OPENING,
  );
  return notes.sort((a, b) => a.start - b.start);
}
