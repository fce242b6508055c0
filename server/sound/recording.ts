import { isSustained, playTone } from './instruments';
import { Recent } from './recent';
import { compose, type Note } from './score';
import { sampleRate, type Stereo } from './stereo';

export const blockFrames = 16384;

const longestTone = 16 * sampleRate;
const tones = new Recent<Stereo>(160);
const scores = new Recent<Note[]>(40);
const blocks = new Recent<Int16Array>(600);

/**
 * A stretch of a piece as interleaved 16-bit samples. Blocks are played one by one, in any order,
 * and always sound the same.
 */
export function recordBlock(key: string, seconds: number, index: number): Int16Array {
  return blocks.get(`${seconds} ${index} ${key}`, () => {
    const score = scores.get(`${seconds} ${key}`, () => compose(key, seconds));
    return toSamples(mix(score, index * blockFrames), index * blockFrames, seconds * sampleRate);
  });
}

function mix(score: Note[], begin: number): Stereo {
  const mixed = { left: new Float32Array(blockFrames), right: new Float32Array(blockFrames) };
  for (const note of score) {
    const offset = Math.round(note.start * sampleRate) - begin;
    if (offset >= blockFrames) break;
    if (offset < -longestTone) continue;
    const tone = toneOf(note);
    const first = Math.max(0, offset);
    const last = Math.min(blockFrames, offset + tone.left.length);
    for (let i = first; i < last; i++) {
      mixed.left[i]! += tone.left[i - offset]! * note.strength;
      mixed.right[i]! += tone.right[i - offset]! * note.strength;
    }
  }
  return mixed;
}

function toneOf({ instrument, pitch, held }: Note): Stereo {
  const length = isSustained(instrument) ? Math.round(held * 50) / 50 : 0;
  return tones.get(`${instrument} ${pitch} ${length}`, () => playTone(instrument, pitch, length));
}

function toSamples({ left, right }: Stereo, begin: number, end: number): Int16Array {
  const samples = new Int16Array(blockFrames * 2);
  const fade = sampleRate * 1.5;
  for (let i = 0; i < blockFrames; i++) {
    const gain = Math.min(1, Math.max(0, (end - begin - i) / fade)) * 32767;
    samples[i * 2] = Math.round(soften(left[i]!) * gain);
    samples[i * 2 + 1] = Math.round(soften(right[i]!) * gain);
  }
  return samples;
}

/** Leaves all but the loudest moments alone and keeps those below full scale. */
function soften(sample: number): number {
  const size = Math.abs(sample);
  return size < 0.7 ? sample : Math.sign(sample) * (0.7 + 0.25 * Math.tanh((size - 0.7) / 0.25));
}
