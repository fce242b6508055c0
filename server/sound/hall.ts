import { sampleRate } from './waveforms';

/** How long the hall is heard after a sound, in frames. */
export const hallTail = 65536;

const reverberation = 2;
const brightness = 0.62;
const lineLengths = [947, 1187, 1319, 1583, 1831, 2053, 2339, 2617];
const lineBits = 12;

/**
 * Adds the answer of a concert hall to a sound, which is used up: eight delay lines that feed each
 * other, heard from two sides. It is written out line by line because it runs for every frame.
 */
export function addHall(sound: Float32Array, left: Float32Array, right: Float32Array): void {
  diffuse(sound);
  const size = 1 << lineBits;
  const last = size - 1;
  const lines = new Float32Array(8 * size);
  const [d0, d1, d2, d3, d4, d5, d6, d7] = lineLengths as Eight;
  const [g0, g1, g2, g3, g4, g5, g6, g7] = lineLengths.map(
    (length) => 10 ** ((-3 * length) / (reverberation * sampleRate)),
  ) as Eight;
  let [a0, a1, a2, a3, a4, a5, a6, a7] = [0, 0, 0, 0, 0, 0, 0, 0];

  for (let i = 0; i < left.length; i++) {
    a0 += (lines[(i - d0) & last]! * g0 - a0) * brightness;
    a1 += (lines[size + ((i - d1) & last)]! * g1 - a1) * brightness;
    a2 += (lines[2 * size + ((i - d2) & last)]! * g2 - a2) * brightness;
    a3 += (lines[3 * size + ((i - d3) & last)]! * g3 - a3) * brightness;
    a4 += (lines[4 * size + ((i - d4) & last)]! * g4 - a4) * brightness;
    a5 += (lines[5 * size + ((i - d5) & last)]! * g5 - a5) * brightness;
    a6 += (lines[6 * size + ((i - d6) & last)]! * g6 - a6) * brightness;
    a7 += (lines[7 * size + ((i - d7) & last)]! * g7 - a7) * brightness;
    const fed = sound[i]! - (a0 + a1 + a2 + a3 + a4 + a5 + a6 + a7) / 4;
    const at = i & last;
    lines[at] = fed + a0;
    lines[size + at] = fed + a1;
    lines[2 * size + at] = fed + a2;
    lines[3 * size + at] = fed + a3;
    lines[4 * size + at] = fed + a4;
    lines[5 * size + at] = fed + a5;
    lines[6 * size + at] = fed + a6;
    lines[7 * size + at] = fed + a7;
    const fade = 0.75 * Math.min(1, (left.length - i) / 8192);
    left[i]! += (a0 - a2 + a4 - a6) * fade;
    right[i]! += (a1 - a3 + a5 - a7) * fade;
  }
}

/** Blurs a sound in place, so that its first echoes don't rattle. */
function diffuse(sound: Float32Array): void {
  for (const delay of [149, 211, 347]) {
    const line = new Float32Array(delay);
    for (let i = 0, at = 0; i < sound.length; i++) {
      const heard = line[at]!;
      const fed = sound[i]! + heard * 0.6;
      line[at] = fed;
      sound[i] = heard - fed * 0.6;
      at = at + 1 === delay ? 0 : at + 1;
    }
  }
}

type Eight = [number, number, number, number, number, number, number, number];
