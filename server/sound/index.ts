/*
 * Serves composed pieces as WAV files whose bytes can be read in any range, without first
 * rendering the whole. Each piece becomes a stretch whose number of frames is known up front and
 * whose music is made on demand, and openFile lines the stretches up behind a header. A read turns
 * byte positions into stereo frames and asks only the stretches it touches. These copy samples
 * from recordBlock, whose blocks are cached and shared, so the fades must work on the copy.
 */
import { sampleRate } from './waveforms';
import { blockFrames, recordBlock } from './recording';
import type { Piece } from './score';

export type { Piece };

export interface Sound {
  type: string;
  size: number;
  /** The bytes from `start` up to, but not including, `end`. */
  read(start: number, end: number): Uint8Array;
}

const headerBytes = 44;
/**
 * Two channels of 16 bits each.
 */
const frameBytes = 4;

/** A piece as a file of which any part can be read at once. */
export const openAudio = (piece: Piece): Sound => openFile([wholeOf(piece)]);

/** Some seconds of a piece, faded in and out. */
export const openPreview = (piece: Piece, offset: number, length: number): Sound =>
  openFile([stretch(piece, offset, Math.min(length, piece.seconds - offset))]);

/** Several pieces as one file, one after the other. */
export const openTape = (pieces: readonly Piece[]): Sound => openFile(pieces.map(wholeOf));

/**
 * Some music of the file. `record` returns its frames from the first up to, but not including, the
 * second given one.
 */
interface Stretch {
  frames: number;
  record(from: number, to: number): Int16Array;
}

const wholeOf = (piece: Piece) => stretch(piece, 0, piece.seconds);

function stretch(piece: Piece, offset: number, length: number): Stretch {
  const firstFrame = Math.round(offset * sampleRate);
  const frames = Math.round(length * sampleRate);
  // In frames. Where the stretch begins or ends with the piece itself there is no fade, and the 0
  // then keeps the loops below from running, so nothing is divided by it.
  const fadeIn = offset > 0 ? 0.4 * sampleRate : 0;
  const fadeOut = offset + length < piece.seconds ? 1.2 * sampleRate : 0;

  const record = (from: number, to: number) => {
    const samples = new Int16Array((to - from) * 2);
    let frame = from;
    while (frame < to) {
      const index = Math.floor((firstFrame + frame) / blockFrames);
      const skipped = firstFrame + frame - index * blockFrames;
      const count = Math.min(blockFrames - skipped, to - frame);
      const block = recordBlock(piece, index);
      samples.set(block.subarray(skipped * 2, (skipped + count) * 2), (frame - from) * 2);
      frame += count;
    }
    // Gains follow the place in the stretch, not in the request, so adjoining reads join without a
    // step.
    for (let i = from; i < Math.min(to, fadeIn); i++) scaleFrame(samples, i - from, i / fadeIn);
    for (let i = Math.max(from, Math.ceil(frames - fadeOut)); i < to; i++) {
      scaleFrame(samples, i - from, (frames - 1 - i) / fadeOut);
    }
    return samples;
  };
  return { frames, record };
}

function openFile(stretches: readonly Stretch[]): Sound {
  const frames = stretches.reduce((sum, { frames: length }) => sum + length, 0);
  const size = headerBytes + frames * frameBytes;

  const record = (from: number, to: number) => {
    const samples = new Int16Array((to - from) * 2);
    let begin = 0;
    for (const part of stretches) {
      // With two parts of 100 frames, a request for 80 to 130 takes 80 to 100 of the first and 0
      // to 30 of the second, placed 20 frames in.
      const first = Math.max(from, begin);
      const last = Math.min(to, begin + part.frames);
      if (first < last) samples.set(part.record(first - begin, last - begin), (first - from) * 2);
      begin += part.frames;
    }
    return new Uint8Array(samples.buffer);
  };

  const read = (start: number, end: number) => {
    const from = Math.max(0, start);
    const to = Math.min(end, size);
    if (from >= to) return new Uint8Array();
    const bytes = new Uint8Array(to - from);
    if (from < headerBytes) bytes.set(wavHeader(frames).subarray(from, to));
    if (to > headerBytes) {
      const begin = Math.max(0, from - headerBytes);
      // Reads may begin or end inside a frame, so whole frames are made and then cut: bytes 50 to
      // 60 need frames 1 up to 4, which are 12 bytes, and the first 2 are skipped.
      const first = Math.floor(begin / frameBytes);
      const music = record(first, Math.ceil((to - headerBytes) / frameBytes));
      const skipped = begin - first * frameBytes;
      const place = Math.max(0, headerBytes - from);
      bytes.set(music.subarray(skipped, skipped + bytes.length - place), place);
    }
    return bytes;
  };
  return { type: 'audio/wav', size, read };
}

function scaleFrame(samples: Int16Array, frame: number, gain: number): void {
  samples[frame * 2] = samples[frame * 2]! * gain;
  samples[frame * 2 + 1] = samples[frame * 2 + 1]! * gain;
}

function wavHeader(frames: number): Uint8Array {
  const header = Buffer.alloc(headerBytes);
  header.write('RIFF', 0);
  // RIFF counts only the bytes after this field, hence the 8 less.
  header.writeUInt32LE(headerBytes - 8 + frames * frameBytes, 4);
  header.write('WAVEfmt ', 8);
  header.writeUInt32LE(16, 16);
  header.writeUInt16LE(1, 20);
  header.writeUInt16LE(2, 22);
  header.writeUInt32LE(sampleRate, 24);
  header.writeUInt32LE(sampleRate * frameBytes, 28);
  header.writeUInt16LE(frameBytes, 32);
  header.writeUInt16LE(16, 34);
  header.write('data', 36);
  header.writeUInt32LE(frames * frameBytes, 40);
  return header;
}
