/*
 * Computes single notes from sine partials and noise, and holds the table of instruments with
 * their settings for the mix. playTone turns a pitch into a frequency, lets the instrument's play
 * function make the samples, and then scales the whole tone to the instrument's level, so play
 * functions needn't agree on loudness. Struck and plucked instruments here choose their own
 * length, while the sustained ones take held and add a tail for the release. recording.ts asks for
 * place and room when it mixes the notes.
 */
import { seededRandom, type Random } from '@/server/random';
import { foley } from './foley';
import {
  addNoise,
  fadeIn,
  fadeOut,
  harmonics,
  ring,
  sampleRate,
  shake,
  silence,
} from './waveforms';

export interface Touch {
  frequency: number;
  /** Seconds until the player lets go. Plucked and struck notes sound on by themselves. */
  held: number;
  /**
   * Seeded by playTone from name and pitch alone, so the same note gets the same noise each time.
   */
  random: Random;
}

export interface Instrument {
  play(touch: Touch): Float32Array;
  /** True when the tone depends on how long it is held. */
  sustained?: boolean;
  /** Loudness of a strong note at its loudest moment. */
  level: number;
  /** Place on the stage: -1 is the left end, 1 the right end. */
  place: number;
  /** How much further to the right each higher semitone is heard. */
  spread?: number;
  /** How much echo the hall adds. */
  room: number;
}

const instruments = {
  zither: {
    play: (touch) =>
      shake(
        pluck(touch, { point: 0.14, softness: 0.85, ring: 1.5, noise: 0.08 }),
        0.00022,
        5.2,
        0.35,
      ),
    level: 0.13,
    place: -0.25,
    room: 0.22,
  },
  lute: {
    play: (touch) => pluck(touch, { point: 0.09, softness: 0.75, ring: 0.75, noise: 0.12 }),
    level: 0.12,
    place: 0.2,
    room: 0.2,
  },
  harp: {
    play: (touch) => pluck(touch, { point: 0.38, softness: 1.35, ring: 1.3, noise: 0.04 }),
    level: 0.12,
    place: 0.3,
    room: 0.24,
  },
  bass: {
    play: (touch) => pluck(touch, { point: 0.3, softness: 1.7, ring: 1.1, noise: 0.01 }),
    level: 0.1,
    place: 0,
    room: 0.05,
  },
  piano: { play: strikeString, level: 0.13, place: -0.1, room: 0.2 },
  bell: { play: strikeBell, level: 0.07, place: 0.4, room: 0.3 },
  flute: { play: blow, sustained: true, level: 0.085, place: 0.12, room: 0.26 },
  fiddle: { play: bow, sustained: true, level: 0.078, place: -0.15, room: 0.26 },
  pad: { play: breathe, sustained: true, level: 0.024, place: 0, spread: 0.05, room: 0.2 },
  drum: { play: (touch) => strikeSkin(touch, 0.3, 0.12), level: 0.13, place: 0.08, room: 0.12 },
  rim: { play: (touch) => strikeSkin(touch, 0.07, 0.5), level: 0.03, place: 0.25, room: 0.16 },
  shaker: { play: swing, level: 0.022, place: 0.35, room: 0.1 },
  block: { play: strikeWood, level: 0.025, place: -0.45, room: 0.22 },
  ...foley,
} satisfies Record<string, Instrument>;

/**
 * The table is checked with satisfies instead of being annotated, so its own keys survive here,
 * those of foley included.
 */
export type InstrumentName = keyof typeof instruments;

/**
 * recording.ts passes and caches a length of 0 for all instruments that aren't sustained, so a
 * play function that reads held needs the flag.
 */
export function isSustained(name: InstrumentName): boolean {
  return (instruments[name] as Instrument).sustained === true;
}

export function placeOf(name: InstrumentName, pitch: number): number {
  const { place, spread }: Instrument = instruments[name];
  // The pad at pitch 72 lands at 0.05 * 12 = 0.6; at 80 it would reach 1 and is held at 0.7, so
  // nothing sits quite at an edge.
  return Math.max(-0.7, Math.min(0.7, place * 0.7 + (spread ?? 0) * (pitch - 60)));
}

export function roomOf(name: InstrumentName): number {
  return instruments[name].room;
}

/** One note at full strength. `pitch` counts semitones; 69 is the A of 440 Hz. */
export function playTone(name: InstrumentName, pitch: number, held: number): Float32Array {
  const { play, level }: Instrument = instruments[name];
  const frequency = 440 * 2 ** ((pitch - 69) / 12);
  const tone = play({ frequency, held, random: seededRandom(`${name} ${pitch}`) });
  // A silent or empty tone would give no usable gain, so play must return some sound.
  const gain = level / loudness(tone);
  for (let i = 0; i < tone.length; i++) tone[i]! *= gain;
  return tone;
}

/** The mean strength of the loudest tenth of a second. */
function loudness(tone: Float32Array): number {
  // The window slides along the tone: the newest square is added, the one that leaves is taken
  // off. Shorter tones are measured whole. The span is also an index offset, so sampleRate has to
  // be divisible by ten.
  const span = Math.min(tone.length, sampleRate / 10);
  let loudest = 0;
  let energy = 0;
  for (let i = 0; i < tone.length; i++) {
    energy += tone[i]! ** 2 - (i < span ? 0 : tone[i - span]! ** 2);
    loudest = Math.max(loudest, energy);
  }
  return Math.sqrt(loudest / span);
}

interface String {
  /** Where the string is plucked, as a part of its length. */
  point: number;
  softness: number;
  ring: number;
  noise: number;
}

function pluck({ frequency, random }: Touch, string: String): Float32Array {
  // Low strings ring longer: at 260 Hz the decay is string.ring itself, an octave lower about 1.37
  // times that.
  const decay = string.ring * (260 / frequency) ** 0.45;
  const out = silence(Math.min(4.5, decay * 4.5));
  for (let k = 1; k <= 26 && k * frequency < 12000; k++) {
    const stretched = k * frequency * Math.sqrt(1 + 0.00012 * k * k);
    // Partials with a node where the string is plucked stay silent: at point 0.3 the tenth gets
    // sin(3π), practically nothing.
    const strength = Math.abs(Math.sin(Math.PI * k * string.point)) / k ** string.softness;
    ring(out, stretched, strength, decay / (1 + 0.22 * (k - 1)));
  }
  addNoise(out, random, string.noise, 0.006);
  fadeIn(out, 0.002);
  return fadeOut(out, 0.2);
}

function strikeString({ frequency, random }: Touch): Float32Array {
  const decay = 1.5 * (260 / frequency) ** 0.5;
  const out = silence(Math.min(4.5, decay * 4));
  for (let k = 1; k <= 16 && k * frequency < 9000; k++) {
    const stretched = k * frequency * Math.sqrt(1 + 0.0004 * k * k);
    const strength = Math.abs(Math.sin(Math.PI * k * 0.12)) / (k ** 1.35 * 0.37);
    ring(out, stretched, strength * 0.65, decay / (2.4 + 0.5 * k));
    // Each partial sounds twice: a strong part that dies quickly, and this weaker, slightly
    // sharper one that lingers. The two also beat slowly against each other.
    ring(out, stretched * 1.0004, strength * 0.35, decay / (0.8 + 0.2 * k));
  }
  addNoise(out, random, 0.02, 0.012);
  fadeIn(out, 0.005);
  return fadeOut(out, 0.2);
}

function strikeBell({ frequency }: Touch): Float32Array {
  const decay = 1.1 * (600 / frequency) ** 0.4;
  const out = silence(Math.max(3.2, decay * 3));
  ring(out, frequency, 1, decay);
  ring(out, frequency * 2.003, 0.22, decay * 0.7);
  ring(out, frequency * 2.76, 0.16, decay * 0.35);
  ring(out, frequency * 5.4, 0.07, decay * 0.12);
  fadeIn(out, 0.003);
  return fadeOut(out, 0.2);
}

function blow({ frequency, held, random }: Touch): Float32Array {
  const out = harmonics(frequency, held + 0.16, [1, 0.5, 0.3, 0.13, 0.08, 0.04, 0.02]);
  const sung = shake(out, 0.00028, 5.1, 0.45);
  let smooth = 0;
  for (let i = 0; i < sung.length; i++) {
    const time = i / sampleRate;
    smooth += (random.between(-1, 1) - smooth) * 0.3;
    const breath = smooth * (0.035 + 0.14 * Math.exp(-time / 0.05));
    const swell = 0.86 + 0.14 * Math.min(1, time / 0.5);
    sung[i] = (sung[i]! + breath) * swell;
  }
  fadeIn(sung, 0.07);
  return fadeOut(sung, 0.16);
}

function bow({ frequency, held }: Touch): Float32Array {
  const strengths = Array.from({ length: 14 }, (_, index) => {
    const k = index + 1;
    // The boost depends on the partial's frequency, not its number, and peaks at 1100 Hz: for a
    // note of 550 Hz the second partial gets 1.35, the first about 1.04.
    const body = 0.35 + Math.exp(-(((k * frequency - 1100) / 900) ** 2));
    return (body / k ** 1.15) * Math.exp((-k * frequency) / 5200);
  });
  const out = shake(harmonics(frequency, held + 0.2, strengths), 0.00034, 5.6, 0.3);
  fadeIn(out, 0.11);
  return fadeOut(out, 0.2);
}

function breathe({ frequency, held }: Touch): Float32Array {
  // Two copies slightly out of tune beat at 0.003 times the frequency, at 220 Hz about once in 1.5
  // seconds.
  const first = harmonics(frequency * 1.0015, held + 1.1, [1, 0.45, 0.3, 0.16, 0.12, 0.07, 0.05]);
  const second = harmonics(frequency * 0.9985, held + 1.1, [1, 0.45, 0.3, 0.16, 0.12, 0.07, 0.05]);
  for (let i = 0; i < first.length; i++) first[i]! += second[i]!;
  fadeIn(first, Math.min(0.9, held * 0.5));
  return fadeOut(first, 1.1);
}

function strikeSkin({ frequency, random }: Touch, decay: number, noise: number): Float32Array {
  const out = silence(decay * 5);
  let phase = 0;
  for (let i = 0; i < out.length; i++) {
    const time = i / sampleRate;
    // The pitch falls from 1.5 times the frequency, so the phase is summed step by step;
    // multiplying time by the current frequency would bend the pitch wrongly during the fall.
    phase += (2 * Math.PI * frequency * (1 + 0.5 * Math.exp(-time / 0.025))) / sampleRate;
    out[i] =
      Math.sin(phase) * Math.exp(-time / decay) +
      0.25 * Math.sin(phase * 1.59) * Math.exp((-time / decay) * 3);
  }
  addNoise(out, random, noise, 0.012);
  fadeIn(out, 0.002);
  return fadeOut(out, decay);
}

function strikeWood({ frequency }: Touch): Float32Array {
  const out = silence(0.25);
  ring(out, frequency, 1, 0.035);
  ring(out, frequency * 2.42, 0.3, 0.015);
  fadeIn(out, 0.001);
  return fadeOut(out, 0.1);
}

/** Seeds in a shell: noise without its low part, which swells for a moment and is gone. */
function swing({ random }: Touch): Float32Array {
  const out = silence(0.14);
  let last = 0;
  let older = 0;
  for (let i = 0; i < out.length; i++) {
    const time = i / sampleRate;
    const noise = random.between(-1, 1);
    // A steady input cancels out, 1 - 2 + 1, while quick changes grow. The bell curve peaks after
    // 0.02 seconds.
    out[i] = (noise - 2 * last + older) * Math.exp(-(((time - 0.02) / 0.022) ** 2));
    older = last;
    last = noise;
  }
  return out;
}
