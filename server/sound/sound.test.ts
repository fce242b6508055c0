import { describe, expect, test } from 'vitest';

import { openAudio, openPreview, openTape, type Piece } from './index';
import { compose } from './score';
import { stage } from './stage';

const headerBytes = 44;

const piece = (key: string, seconds: number, character: Piece['character'] = 'bright') => ({
  key,
  seconds,
  character,
});

function samplesOf(bytes: Uint8Array): Int16Array {
  return new Int16Array(bytes.slice(headerBytes).buffer);
}

/** The mean strength of a stretch of samples, 1 for full scale. */
function strength(samples: Int16Array): number {
  return Math.sqrt(
    samples.reduce((sum, sample) => sum + (sample / 32768) ** 2, 0) / samples.length,
  );
}

describe('a piece', () => {
  test('sounds the same whichever ranges are read, in any order', () => {
    const cuts = [0, 7, 44, 45, 1001, 262_188, 262_189, 700_003];
    const ranges = cuts.map((cut, index) => [cut, cuts[index + 1] ?? 900_000] as const);
    const inPieces = new Uint8Array(900_000);
    for (const [start, end] of ranges.toReversed()) {
      inPieces.set(openAudio(piece('range', 30)).read(start, end), start);
    }
    expect(Buffer.compare(inPieces, openAudio(piece('range', 30)).read(0, 900_000))).toBe(0);
  });

  test.each([20, 47, 240])(
    'of %i seconds plays throughout, begins softly and dies away',
    (length) => {
      const { size, read } = openAudio(piece(`piece ${length}`, length));
      const bytes = read(0, size);
      expect(bytes.length).toBe(size);
      const samples = samplesOf(bytes);
      const second = samples.length / length;
      const seconds = Array.from({ length }, (_, index) =>
        strength(samples.subarray(index * second, (index + 1) * second)),
      );
      const loudest = Math.max(...seconds);
      expect(seconds[0]).toBeLessThan(loudest * 0.7);
      expect(Math.min(...seconds.slice(0, -4))).toBeGreaterThan(0.02);
      expect(seconds.at(-1)).toBeLessThan(0.02);
      expect(samples.at(-1)).toBe(0);
      expect(samples.reduce((peak, sample) => Math.max(peak, Math.abs(sample)), 0)).toBeLessThan(
        32_000,
      );
    },
  );

  test('belongs to its key', () => {
    const [first, second] = ['audio/1', 'audio/2'].map((key) =>
      openAudio(piece(key, 20)).read(0, 300_000),
    );
    expect(Buffer.compare(first!, second!)).not.toBe(0);
  });
});

test('a preview is a part of the piece, faded at both ends', () => {
  const whole = samplesOf(openAudio(piece('preview', 60)).read(0, 60 * 128_000 + headerBytes));
  const { size, read } = openPreview(piece('preview', 60), 20, 10);
  const preview = samplesOf(read(0, size));
  const begin = 20 * 64_000;
  expect(preview.length).toBe(10 * 64_000);
  expect(preview.subarray(64_000, 8 * 64_000)).toEqual(
    whole.subarray(begin + 64_000, begin + 8 * 64_000),
  );
  expect(preview[0]).toBe(0);
  expect(Math.abs(preview.at(-1)!)).toBeLessThan(10);
});

test('a tape is its pieces, one after the other', () => {
  const pieces = [piece('first', 20), piece('second', 25)];
  const tape = openTape(pieces);
  const [first, second] = pieces.map((one) => {
    const { size, read } = openAudio(one);
    return read(headerBytes, size);
  });
  const begin = headerBytes + first!.length;
  expect(tape.size).toBe(begin + second!.length);
  expect(tape.read(begin - 1000, begin + 1000)).toEqual(
    Uint8Array.from([...first!.subarray(-1000), ...second!.subarray(0, 1000)]),
  );
});

test('quiet characters have no drums and few notes, quick ones many of both', () => {
  const drums = ['drum', 'rim', 'block', 'shaker'];
  const heard = (character: Piece['character']) => {
    const scores = ['one', 'two', 'three'].map((key) => compose(piece(key, 120, character)));
    const notes = scores.flat();
    const beats = notes.filter(({ instrument }) => drums.includes(instrument));
    return { notes: notes.length, drums: beats.length };
  };
  const [sleep, lullaby, lively, sport] = (['sleep', 'lullaby', 'lively', 'sport'] as const).map(
    heard,
  );
  expect([sleep!.drums, lullaby!.drums]).toEqual([0, 0]);
  expect(sleep!.notes).toBeLessThan(lively!.notes / 2);
  expect(sport!.notes).toBeGreaterThan(lively!.notes);
  expect(sport!.drums).toBeGreaterThan(lively!.drums);
});

test.each(['rain', 'sea', 'wind', 'train', 'night'] as const)(
  'a radio play in the %s begins with the radio, and its place is heard to the end',
  (setting) => {
    const episode = { ...piece('episode', 60), setting };
    const { size, read } = openAudio(episode);
    const samples = samplesOf(read(0, size));
    const second = samples.length / 60;
    const loudness = Array.from({ length: 57 }, (_, index) =>
      strength(samples.subarray(index * second, (index + 1) * second)),
    );
    expect(Math.min(...loudness)).toBeGreaterThan(0.004);
    expect(stage(episode)[0]!.instrument).toBe('static');
  },
);
