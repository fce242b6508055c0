/** Tones of a chord from the root upwards, in semitones above the tonic. */
export type Chord = readonly number[];

export interface Mode {
  /** The tones that melodies use, in semitones above the tonic. */
  scale: readonly number[];
  /** Semitones from the tonic up to that of the major key with the same tones. */
  toMajor: number;
  /** Groups of four chords that sound open at their end. */
  questions: readonly (readonly Chord[])[];
  /** Groups of four chords that end on the tonic. */
  answers: readonly (readonly Chord[])[];
}

const major = {
  I: [0, 4, 7],
  ii: [2, 5, 9],
  iii: [4, 7, 11],
  IV: [5, 9, 0],
  V: [7, 11, 2],
  vi: [9, 0, 4],
};
const minor = {
  i: [0, 3, 7],
  III: [3, 7, 10],
  iv: [5, 8, 0],
  v: [7, 10, 2],
  VI: [8, 0, 3],
  VII: [10, 2, 5],
};
const majorFourth = [5, 9, 0];

export const gong: Mode = {
  scale: [0, 2, 4, 7, 9],
  toMajor: 0,
  questions: [
    [major.I, major.vi, major.IV, major.V],
    [major.I, major.iii, major.vi, major.V],
    [major.I, major.IV, major.ii, major.V],
    [major.vi, major.IV, major.I, major.V],
  ],
  answers: [
    [major.I, major.vi, major.ii, major.I],
    [major.IV, major.iii, major.ii, major.I],
    [major.vi, major.IV, major.V, major.I],
  ],
};

export const yu: Mode = {
  scale: [0, 3, 5, 7, 10],
  toMajor: 3,
  questions: [
    [minor.i, minor.VI, minor.III, minor.VII],
    [minor.i, minor.VII, minor.VI, minor.v],
    [minor.i, minor.iv, minor.VI, minor.VII],
  ],
  answers: [
    [minor.i, minor.III, minor.VII, minor.i],
    [minor.VI, minor.III, minor.v, minor.i],
    [minor.iv, minor.VII, minor.III, minor.i],
  ],
};

export const dorian: Mode = {
  scale: [0, 2, 3, 5, 7, 9, 10],
  toMajor: 10,
  questions: [
    [minor.i, majorFourth, minor.i, minor.VII],
    [minor.i, minor.III, majorFourth, minor.v],
  ],
  answers: [
    [minor.i, majorFourth, minor.VII, minor.i],
    [minor.III, minor.VII, majorFourth, minor.i],
  ],
};
