/*
 * Calculates noises and short sounds frame by frame and lists them as instruments with a loudness
 * and a place. Those marked `sustained` take their length from `held`; the others have a fixed
 * length and ignore it. The backgrounds, except the crickets, start from `hiss`, get knocks or a
 * loudness curve of their own, and leave through `background`, which fades both ends. Helpers
 * change the array they are given, so a sound is layered by writing into one array in turn, with
 * the fades last.
 */
import type { Random } from '@/server/random';
import type { Instrument, Touch } from './instruments';
import { addNoise, fadeIn, fadeOut, ring, sampleRate, silence } from './waveforms';

/**
 * What is heard around a story, made as a radio's sound maker makes it. Notes of it lie where their
 * pitch says: 60 is the middle of the stage.
 */
export const foley = {
  rain: { play: rain, sustained: true, level: 0.03, place: 0, spread: 0.1, room: 0.04 },
  surf: { play: surf, sustained: true, level: 0.045, place: 0, spread: 0.1, room: 0.05 },
  wind: { play: wind, sustained: true, level: 0.04, place: 0, spread: 0.1, room: 0.08 },
  rails: { play: rails, sustained: true, level: 0.05, place: 0, spread: 0.1, room: 0.05 },
  crickets: { play: crickets, sustained: true, level: 0.012, place: 0, spread: 0.1, room: 0.1 },
  static: { play: tuneIn, sustained: true, level: 0.07, place: 0, room: 0 },
  pip: { play: pip, sustained: true, level: 0.05, place: 0, room: 0.02 },
  step: { play: step, level: 0.06, place: 0, spread: 0.07, room: 0.35 },
  door: { play: shut, level: 0.1, place: 0.1, room: 0.4 },
  thunder: { play: thunder, level: 0.08, place: 0, spread: 0.07, room: 0.2 },
  clock: { play: tick, level: 0.03, place: -0.5, room: 0.3 },
} satisfies Record<string, Instrument>;

/** How long two parts of a background overlap, in seconds. */
const OVERLAP = 2;

/** Noise between two frequencies. */
function hiss(seconds: number, random: Random, low: number, high: number): Float32Array {
  const out = silence(seconds);
  const follow = (frequency: number) => 1 - Math.exp((-2 * Math.PI * frequency) / sampleRate);
  const [slow, quick] = [follow(low), follow(high)];
  let below = 0;
  let within = 0;
  for (let i = 0; i < out.length; i++) {
    // `within` follows the noise but is too slow for what lies above `high`; `below` follows
    // `within` and keeps what lies under `low`. The difference is the band between them, with soft
    // edges, so `low` has to be the smaller.
    within += (random.between(-1, 1) - within) * quick;
    below += (within - below) * slow;
    out[i] = within - below;
  }
  return out;
}

/** Changes the loudness of a sound over time; `strength` gets the seconds since its beginning. */
function swell(sound: Float32Array, strength: (time: number) => number): Float32Array {
  for (let i = 0; i < sound.length; i++) sound[i]! *= strength(i / sampleRate);
  return sound;
}

/**
 * Callers make the sound `OVERLAP` longer than `held`. With 10 seconds held it lasts 12, so a part
 * that begins 10 seconds later fades in while this one fades out.
 */
function background(sound: Float32Array): Float32Array {
  fadeIn(sound, OVERLAP);
  return fadeOut(sound, OVERLAP);
}

/**
 * A view of the same memory, not a copy: what is written into it lands in the whole sound. A time
 * past the end gives an empty view, but a negative one would count from the end.
 */
const at = (sound: Float32Array, seconds: number) =>
  sound.subarray(Math.round(seconds * sampleRate));

function rain({ held, random }: Touch): Float32Array {
  const seconds = held + OVERLAP;
  const out = hiss(seconds, random, 700, 6500);
  for (let drop = 0; drop < seconds * 28; drop++) {
    // The power makes faint drops more frequent: 0.05 to 0.4 becomes about 0.011 to 0.253.
    const strength = random.between(0.05, 0.4) ** 1.5;
    ring(at(out, random.between(0, seconds)), random.between(900, 4200), strength, 0.006);
  }
  return background(out);
}

/** One wave that comes in and runs out. */
function surf({ held, random }: Touch): Float32Array {
  const seconds = held + OVERLAP;
  const wave = (time: number) => 0.12 + Math.sin((Math.PI * time) / seconds) ** 4;
  return background(swell(hiss(seconds, random, 90, 1900), wave));
}

function wind({ held, random }: Touch): Float32Array {
  const [slow, late] = [random.between(0.09, 0.16), random.between(0, 6)];
  // The squared sine keeps the strength between 0.5 and 1 and peaks twice per period: with `slow`
  // at 0.1, a gust comes every 5 seconds.
  const gusts = (time: number) => 0.5 + 0.5 * Math.sin(2 * Math.PI * slow * time + late) ** 2;
  return background(swell(hiss(held + OVERLAP, random, 160, 620), gusts));
}

/** A carriage from inside: a rumble, and two wheels over each joint. */
function rails({ held, random }: Touch): Float32Array {
  const seconds = held + OVERLAP;
  const out = hiss(seconds, random, 40, 260);
  for (let joint = 0.2; joint < seconds - 0.5; joint += 1.25) {
    for (const wheel of [0, 0.16]) {
      ring(at(out, joint + wheel), 96, 0.34, 0.05);
      ring(at(out, joint + wheel), 410, 0.05, 0.02);
    }
  }
  return background(out);
}

function crickets({ held, random }: Touch): Float32Array {
  const seconds = held + OVERLAP;
  const out = silence(seconds);
  const voice = random.between(3900, 4700);
  for (let chirp = 0.3; chirp < seconds - 0.4; chirp += random.between(0.55, 0.95))
    for (let pulse = 0; pulse < 3; pulse++) ring(at(out, chirp + pulse * 0.045), voice, 0.3, 0.009);
  return background(out);
}

/** A dial on its way through the noise between stations, until a whistle falls into place. */
function tuneIn({ held, random }: Touch): Float32Array {
  const out = hiss(held, random, 350, 3800);
  let phase = 0;
  let crackle = 1;
  for (let i = 0; i < out.length; i++) {
    const time = i / sampleRate;
    const part = time / held;
    if (i % 640 === 0) crackle = random.chance(0.12) ? random.between(0.2, 2.2) : 1;
    // Distance from the nearest station, 0 to 1. It touches 0 at about 17% and 50% of the time and
    // again at the very end, where the dial comes to rest.
    const away = Math.abs(Math.sin(2.6 * Math.PI * (1 - part) ** 1.4));
    // The pitch changes with each frame, so the phase is summed up; calculating it from the time
    // alone would make the whistle jump.
    phase += (2 * Math.PI * 2600 * away) / sampleRate;
    const whistle = Math.sin(phase) * 0.3 * (1 - away * 0.7) * Math.min(1, away * 12);
    out[i] = out[i]! * crackle * (0.35 + 0.65 * away) + whistle;
  }
  fadeIn(out, 0.05);
  return fadeOut(out, 0.5);
}

function pip({ frequency, held }: Touch): Float32Array {
  const out = silence(held);
  // The decay is so long that the tone stays even; the short fades keep its ends from clicking.
  ring(out, frequency, 0.5, 1000);
  fadeIn(out, 0.004);
  return fadeOut(out, 0.01);
}

/** Heel and sole on stone. */
function step({ random }: Touch): Float32Array {
  const out = silence(0.4);
  const weight = random.between(0.8, 1.2);
  ring(out, 105 * weight, 0.5, 0.03);
  ring(out, 620 * weight, 0.12, 0.012);
  addNoise(out, random, 0.14, 0.01);
  addNoise(at(out, 0.085), random, 0.08, 0.02);
  fadeIn(out, 0.001);
  return fadeOut(out, 0.1);
}

function shut({ random }: Touch): Float32Array {
  const out = silence(1.2);
  addNoise(out, random, 0.05, 0.008);
  const wood = at(out, 0.14);
  ring(wood, 72, 0.8, 0.11);
  ring(wood, 138, 0.4, 0.07);
  ring(wood, 330, 0.12, 0.03);
  addNoise(wood, random, 0.12, 0.025);
  return fadeOut(out, 0.3);
}

function thunder({ random }: Touch): Float32Array {
  // The claps are drawn once, before `roll` runs for each frame. Even one that starts at 2.5
  // seconds has sunk to under 2% when the 7 seconds are over.
  const claps = Array.from({ length: 5 }, () => [random.between(0, 2.5), random.between(0.3, 1)]);
  const roll = (time: number) =>
    claps.reduce((sum, [start, strength]) => {
      const since = time - start!;
      return since < 0 ? sum : sum + strength! * Math.min(1, since * 8) * Math.exp(-since / 1.1);
    }, 0);
  return fadeOut(swell(hiss(7, random, 28, 150), roll), 2);
}

function tick({ frequency }: Touch): Float32Array {
  const out = silence(0.12);
  ring(out, frequency * 4, 0.5, 0.006);
  ring(out, frequency * 9.3, 0.3, 0.003);
  return fadeOut(out, 0.05);
}
