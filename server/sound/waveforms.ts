import type { Random } from '@/server/random';

export const sampleRate = 32000;

export function silence(seconds: number): Float32Array {
  return new Float32Array(Math.ceil(seconds * sampleRate));
}

/** Adds a sine that dies away; `decay` is the time to a third of its strength. */
export function ring(out: Float32Array, frequency: number, strength: number, decay: number): void {
  if (frequency > sampleRate * 0.42) return;
  const step = (2 * Math.PI * frequency) / sampleRate;
  const loss = Math.exp(-1 / (decay * sampleRate));
  const turn = 2 * loss * Math.cos(step);
  const drop = loss * loss;
  const audible = Math.min(
    out.length,
    decay * sampleRate * Math.log(Math.max(strength, 1e-4) / 2e-5),
  );
  let before = 0;
  let now = strength * loss * Math.sin(step);
  for (let i = 1; i < audible; i++) {
    out[i]! += now;
    const after = turn * now - drop * before;
    before = now;
    now = after;
  }
}

export function harmonics(frequency: number, seconds: number, strengths: number[]): Float32Array {
  const out = silence(seconds);
  strengths.forEach((strength, index) => ring(out, frequency * (index + 1), strength, 1000));
  return out;
}

export function addNoise(out: Float32Array, random: Random, strength: number, decay: number): void {
  if (strength === 0) return;
  let smooth = 0;
  const end = Math.min(out.length, decay * 7 * sampleRate);
  for (let i = 0; i < end; i++) {
    smooth += (random.between(-1, 1) - smooth) * 0.35;
    out[i]! += smooth * strength * 4 * Math.exp(-i / sampleRate / decay);
  }
}

/** Vibrato: reads the sound a little earlier and later in turn, growing for `delay` seconds. */
export function shake(
  sound: Float32Array,
  depth: number,
  rate: number,
  delay: number,
): Float32Array {
  const out = new Float32Array(sound.length);
  const turn = 2 * Math.cos((2 * Math.PI * rate) / sampleRate);
  let before = turn / 2;
  let swing = 1;
  for (let i = 0; i < out.length; i++) {
    const growth = Math.min(1, i / (sampleRate * delay));
    const position = Math.max(0, i - depth * sampleRate * growth * growth * (1 - swing));
    const whole = Math.floor(position);
    const here = sound[whole]!;
    out[i] = here + (sound[Math.min(i, whole + 1)]! - here) * (position - whole);
    const after = turn * swing - before;
    before = swing;
    swing = after;
  }
  return out;
}

export function fadeIn(sound: Float32Array, seconds: number): void {
  const length = Math.min(sound.length, Math.round(seconds * sampleRate));
  for (let i = 0; i < length; i++) sound[i]! *= 0.5 - 0.5 * Math.cos((Math.PI * i) / length);
}

export function fadeOut(sound: Float32Array, seconds: number): Float32Array {
  const length = Math.min(sound.length, Math.round(seconds * sampleRate));
  for (let i = 0; i < length; i++)
    sound[sound.length - 1 - i]! *= 0.5 - 0.5 * Math.cos((Math.PI * i) / length);
  return sound;
}
