import type { InstrumentName } from './instruments';

/** Semitones above the tonic. A chord lists its tones from the root upwards. */
export type Chord = readonly number[];

export interface Mode {
  /** The tones that melodies use. */
  scale: readonly number[];
  /** Four chords that leave a question open. */
  questions: readonly (readonly Chord[])[];
  /** Four chords that come home. */
  answers: readonly (readonly Chord[])[];
}

/** A step of an accompaniment: the beat it falls on, and which tones of the spread chord sound. */
type Figure = readonly (readonly [beat: number, ...tones: number[]])[];

export interface Mood {
  mode: Mode;
  beatsPerBar: 3 | 4;
  /** Beats in a minute, slowest and fastest. */
  tempo: readonly [number, number];
  /** The tonic, lowest and highest. */
  tonic: readonly [number, number];
  leads: readonly InstrumentName[];
  accompaniment: InstrumentName;
  figures: readonly Figure[];
  /** Bars of rhythm for the melody, as the lengths of its notes in beats. */
  rhythms: readonly (readonly number[])[];
  /** Whether quick runs over the strings lead into new sections. */
  sweeps?: boolean;
  drums?: readonly (readonly [beat: number, drum: 'drum' | 'rim' | 'block', strength: number])[];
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

const gong: Mode = {
  scale: [0, 2, 4, 7, 9],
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

const yu: Mode = {
  scale: [0, 3, 5, 7, 10],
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

const dorian: Mode = {
  scale: [0, 2, 3, 5, 7, 9, 10],
  questions: [
    [minor.i, majorFourth, minor.i, minor.VII],
    [minor.i, minor.III, majorFourth, minor.v],
  ],
  answers: [
    [minor.i, majorFourth, minor.VII, minor.i],
    [minor.III, minor.VII, majorFourth, minor.i],
  ],
};

const rolling: Figure = [
  [0, 0],
  [0.5, 1],
  [1, 2],
  [1.5, 3],
  [2, 4],
  [2.5, 3],
  [3, 2],
  [3.5, 1],
];
const strolling: Figure = [
  [0, 0],
  [1, 2],
  [1.5, 3],
  [2, 1],
  [3, 3],
];
const resting: Figure = [
  [0, 0, 2, 3],
  [2, 1, 4],
];
const hopping: Figure = [
  [0, 0],
  [0.5, 2],
  [1.5, 3],
  [2, 1],
  [2.5, 2],
  [3.5, 4],
];
const waltzing: Figure = [
  [0, 0],
  [1, 2, 3],
  [2, 2, 4],
];
const rocking: Figure = [
  [0, 0],
  [0.5, 1],
  [1, 2],
  [1.5, 3],
  [2, 4],
  [2.5, 3],
];

export const moods: readonly Mood[] = [
  {
    mode: gong,
    beatsPerBar: 4,
    tempo: [62, 72],
    tonic: [60, 65],
    sweeps: true,
    leads: ['zither', 'flute'],
    accompaniment: 'harp',
    figures: [strolling, resting, rolling],
    rhythms: [
      [2, 1, 1],
      [1.5, 0.5, 2],
      [1, 1, 2],
      [1, 0.5, 0.5, 2],
      [3, 1],
    ],
  },
  {
    mode: yu,
    beatsPerBar: 4,
    tempo: [58, 68],
    tonic: [57, 62],
    leads: ['piano', 'fiddle'],
    accompaniment: 'piano',
    figures: [rolling, strolling, resting],
    rhythms: [
      [2, 2],
      [1.5, 0.5, 1, 1],
      [1, 1, 2],
      [3, 1],
      [1, 0.5, 0.5, 2],
    ],
  },
  {
    mode: gong,
    beatsPerBar: 4,
    tempo: [92, 108],
    tonic: [57, 62],
    sweeps: true,
    leads: ['lute', 'flute', 'zither'],
    accompaniment: 'harp',
    figures: [hopping, rolling],
    rhythms: [
      [1, 0.5, 0.5, 1, 1],
      [1.5, 0.5, 1, 1],
      [1, 1, 0.5, 0.5, 1],
      [0.5, 0.5, 1, 2],
    ],
    drums: [
      [0, 'drum', 0.9],
      [1.5, 'rim', 0.5],
      [2, 'drum', 0.55],
      [2.5, 'drum', 0.4],
      [3, 'rim', 0.7],
    ],
  },
  {
    mode: gong,
    beatsPerBar: 3,
    tempo: [84, 98],
    tonic: [60, 65],
    leads: ['bell', 'piano', 'flute'],
    accompaniment: 'piano',
    figures: [waltzing, rocking],
    rhythms: [
      [2, 1],
      [1, 1, 1],
      [1.5, 0.5, 1],
      [1, 0.5, 0.5, 1],
    ],
  },
  {
    mode: dorian,
    beatsPerBar: 4,
    tempo: [84, 96],
    tonic: [57, 62],
    leads: ['fiddle', 'lute', 'flute'],
    accompaniment: 'zither',
    figures: [hopping, strolling],
    rhythms: [
      [1, 0.5, 0.5, 2],
      [1.5, 0.5, 1, 1],
      [1, 1, 1, 1],
      [0.5, 0.5, 1, 1.5, 0.5],
    ],
    drums: [
      [0, 'drum', 0.9],
      [0.75, 'rim', 0.35],
      [1.5, 'drum', 0.5],
      [2, 'rim', 0.7],
      [3, 'drum', 0.6],
      [3.5, 'rim', 0.4],
    ],
  },
  {
    mode: yu,
    beatsPerBar: 3,
    tempo: [76, 90],
    tonic: [57, 62],
    sweeps: true,
    leads: ['flute', 'zither', 'fiddle'],
    accompaniment: 'harp',
    figures: [rocking, waltzing],
    rhythms: [
      [2, 1],
      [1.5, 0.5, 1],
      [1, 1, 1],
      [0.5, 0.5, 2],
    ],
    drums: [
      [0, 'drum', 0.5],
      [2, 'block', 0.5],
    ],
  },
  {
    mode: yu,
    beatsPerBar: 4,
    tempo: [54, 62],
    tonic: [55, 60],
    sweeps: true,
    leads: ['zither'],
    accompaniment: 'zither',
    figures: [resting, strolling],
    rhythms: [
      [3, 1],
      [2, 1, 1],
      [1.5, 0.5, 2],
      [1, 1, 2],
      [2, 0.5, 0.5, 1],
    ],
  },
  {
    mode: gong,
    beatsPerBar: 4,
    tempo: [76, 88],
    tonic: [57, 62],
    leads: ['piano', 'bell', 'fiddle'],
    accompaniment: 'harp',
    figures: [rolling, hopping],
    rhythms: [
      [1.5, 1.5, 1],
      [1, 1, 1, 1],
      [1.5, 0.5, 2],
      [0.5, 0.5, 1, 2],
    ],
    drums: [
      [0, 'drum', 0.6],
      [1, 'block', 0.6],
      [2.5, 'drum', 0.45],
      [3, 'block', 0.6],
    ],
  },
  {
    mode: dorian,
    beatsPerBar: 3,
    tempo: [92, 108],
    tonic: [55, 60],
    leads: ['flute', 'piano', 'lute'],
    accompaniment: 'piano',
    figures: [rocking, waltzing],
    rhythms: [
      [1, 1, 1],
      [1.5, 0.5, 1],
      [2, 1],
      [1, 0.5, 0.5, 1],
    ],
  },
];
