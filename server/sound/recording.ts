import type { Note } from './band';
import { addHall, hallTail } from './hall';
import { isSustained, placeOf, playTone, roomOf } from './instruments';
import { Recent } from './recent';
import { compose, type Piece } from './score';
import { stage } from './stage';
import { sampleRate } from './waveforms';

export const blockFrames = hallTail;

interface Stereo {
  left: Float32Array;
  right: Float32Array;
}

/** Factor that makes the music as loud as other recordings. */
const loudness = 1.8;
const lastFade = 2.5 * sampleRate;
const longestTone = 12 * sampleRate;
const tones = new Recent<Float32Array>(200);
const scores = new Recent<Note[]>(40);
const performances = new Recent<Stereo>(24);
const blocks = new Recent<Int16Array>(150);

/** Key of a quiet tone that is played in place of music and takes no work. */
export const plainTone = 'tone';
const toneFrames = 128;
const toneBlock = Int16Array.from(
  { length: blockFrames * 2 },
  (_, i) => 1000 * Math.sin((2 * Math.PI * (i >> 1)) / toneFrames),
);

const nameOf = ({ key, seconds, character, setting }: Piece) =>
  `${seconds} ${character} ${setting} ${key}`;

/**
 * A stretch of a piece as interleaved 16-bit samples. Blocks can be asked for in any order and
 * always sound the same: each is what is played in it, and what still rings from the one before.
 */
export function recordBlock(piece: Piece, index: number): Int16Array {
  const { key, seconds } = piece;
  if (key === plainTone) return toneBlock;
  return blocks.get(`${index} ${nameOf(piece)}`, () => {
    const now = perform(piece, index);
    const before = index > 0 ? perform(piece, index - 1) : undefined;
    const samples = new Int16Array(blockFrames * 2);
    const end = seconds * sampleRate - index * blockFrames;
    for (let i = 0; i < blockFrames; i++) {
      const gain = 32767 * Math.min(1, Math.max(0, (end - i) / lastFade)) ** 2;
      const left = now.left[i]! + (before ? before.left[blockFrames + i]! : 0);
      const right = now.right[i]! + (before ? before.right[blockFrames + i]! : 0);
      samples[i * 2] = soften(left * loudness) * gain;
      samples[i * 2 + 1] = soften(right * loudness) * gain;
    }
    return samples;
  });
}

/** Plays a block in the hall. The second half of the result is the echo after the block. */
function perform(piece: Piece, index: number): Stereo {
  return performances.get(`${index} ${nameOf(piece)}`, () => {
    const score = scores.get(nameOf(piece), () => (piece.setting ? stage(piece) : compose(piece)));
    const left = new Float32Array(blockFrames + hallTail);
    const right = new Float32Array(blockFrames + hallTail);
    const intoHall = new Float32Array(blockFrames + hallTail);
    for (const note of score) {
      const offset = Math.round(note.start * sampleRate) - index * blockFrames;
      if (offset >= blockFrames) break;
      if (offset < -longestTone) continue;
      const tone = toneOf(note);
      const angle = ((placeOf(note.instrument, note.pitch) + 1) * Math.PI) / 4;
      const leftGain = note.strength * Math.cos(angle);
      const rightGain = note.strength * Math.sin(angle);
      const hallGain = note.strength * roomOf(note.instrument);
      const last = Math.min(blockFrames, offset + tone.length);
      for (let i = Math.max(0, offset); i < last; i++) {
        const sample = tone[i - offset]!;
        left[i]! += sample * leftGain;
        right[i]! += sample * rightGain;
        intoHall[i]! += sample * hallGain;
      }
    }
    addHall(intoHall, left, right);
    return { left, right };
  });
}

function toneOf({ instrument, pitch, held }: Note): Float32Array {
  const length = isSustained(instrument) ? Math.ceil(held * 10) / 10 : 0;
  return tones.get(`${instrument} ${pitch} ${length}`, () => playTone(instrument, pitch, length));
}

/** Keeps loud moments below full scale, and leaves all others as they are. */
function soften(sample: number): number {
  const size = Math.abs(sample);
  if (size < 0.7) return sample;
  return Math.sign(sample) * (0.7 + 0.25 * Math.tanh((size - 0.7) / 0.25));
}
