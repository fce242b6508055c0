import { sampleRate, type Stereo } from './stereo';

const lineSeconds = [0.0297, 0.0371, 0.0411, 0.0497, 0.0571, 0.0643, 0.0731, 0.0817];
const diffuserSeconds = [0.0047, 0.0073, 0.0113];
const reverberation = 2.1;
const damping = 0.35;

/** Adds the sound of a small hall: eight delay lines that feed each other, heard from two sides. */
export function addRoom(dry: Stereo, amount: number): void {
  const length = dry.left.length;
  const wet = diffuse(dry);
  const count = lineSeconds.length;
  const sizes = lineSeconds.map((seconds) => Math.round(seconds * sampleRate));
  const lines = sizes.map((size) => new Float32Array(size));
  const gains = lineSeconds.map((seconds) => 10 ** ((-3 * seconds) / reverberation));
  const cursors = new Int32Array(count);
  const damped = new Float64Array(count);

  for (let i = 0; i < length; i++) {
    let sum = 0;
    for (let k = 0; k < count; k++) {
      const heard = lines[k]![cursors[k]!]! * gains[k]!;
      damped[k] = heard + (damped[k]! - heard) * damping;
      sum += damped[k]!;
    }
    const shared = (sum * 2) / count;
    const input = wet[i]!;
    for (let k = 0; k < count; k++) {
      lines[k]![cursors[k]!] = input + damped[k]! - shared;
      cursors[k] = cursors[k]! + 1 === sizes[k] ? 0 : cursors[k]! + 1;
    }
    dry.left[i]! += amount * (damped[0]! - damped[2]! + damped[4]! - damped[6]!);
    dry.right[i]! += amount * (damped[1]! - damped[3]! + damped[5]! - damped[7]!);
  }
}

/** Blurs the onset, so that the first echoes don't rattle. */
function diffuse(dry: Stereo): Float32Array {
  const signal = new Float32Array(dry.left.length);
  for (let i = 0; i < signal.length; i++) signal[i] = (dry.left[i]! + dry.right[i]!) * 0.5;
  for (const seconds of diffuserSeconds) {
    const line = new Float32Array(Math.round(seconds * sampleRate));
    let cursor = 0;
    for (let i = 0; i < signal.length; i++) {
      const delayed = line[cursor]!;
      const input = signal[i]! + delayed * 0.6;
      line[cursor] = input;
      signal[i] = delayed - input * 0.6;
      cursor = cursor + 1 === line.length ? 0 : cursor + 1;
    }
  }
  return signal;
}
