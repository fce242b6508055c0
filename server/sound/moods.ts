/*
 * Describes as plain data what each character of music may sound like: the ranges, instruments,
 * patterns and rhythms from which a piece is put together. The figures and the drum pattern at the
 * top are shared by several moods, and the table at the end gives each character one or more
 * moods. inventTheme in melody.ts takes mode, beatsPerBar and rhythms from a mood to make the
 * tune. Patterns carry no bar length of their own, so each mood must list only those that fit its
 * beatsPerBar.
 */
import type { InstrumentName } from './instruments';
import { dorian, gong, yu, type Mode } from './modes';

/** A step of an accompaniment: the beat it falls on, and which tones of the spread chord sound. */
type Figure = readonly (readonly [beat: number, ...tones: number[]])[];

/**
 * Hits of one bar, in order of their beats. Strength may go above 1: running plays the rim at 2,
 * an instrument whose level in instruments.ts is 0.03 against the drum's 0.13.
 */
type Drums = readonly (readonly [
  beat: number,
  drum: 'drum' | 'rim' | 'block' | 'shaker',
  strength: number,
])[];

/**
 * One way a piece of some character can turn out. Fields with a question mark are left out where
 * the usual treatment will do. The fullness ranges given below all start above 0.35, so these
 * moods keep the band playing at their quietest too.
 */
export interface Mood {
  /**
   * The length of its scale also decides where sing in melody.ts turns a straying tune back: three
   * steps from the centre for gong and yu, five for dorian.
   */
  mode: Mode;
  /**
   * inventTheme ends a question with the rhythm 1, 3 when this is 4 and with a single 3 otherwise,
   * so another metre needs a change there as well.
   */
  beatsPerBar: 3 | 4;
  /** Least and greatest number of beats per minute. */
  tempo: readonly [number, number];
  /** Lowest and highest tonic. */
  tonic: readonly [number, number];
  leads: readonly InstrumentName[];
  accompaniment: InstrumentName;
  figures: readonly Figure[];
  /** Rhythms of the melody: for each possible bar the lengths of its notes, in beats. */
  rhythms: readonly (readonly number[])[];
  /** Whether quick runs over the strings lead into new sections. */
  sweeps?: boolean;
  drums?: Drums;
  /** Beats of a bar on which the bass plays; left out for the first one alone. */
  bass?: readonly number[];
  /**
   * Least and greatest number of instruments, from 0 for little more than the tune to 1 for all.
   * The band plays from 0.35 up.
   */
  fullness?: readonly [number, number];
  /** Loudness of the tune, if it isn't the usual one. */
  tune?: number;
  /** Strength with which all instruments are played, if it isn't the full one. */
  touch?: number;
  /** True when a deep singing bowl sounds at the beginning of each phrase. */
  hasBowl?: boolean;
}

/**
 * Climbs to tone 4 and back down in half beats, ready to start again from 0. The chords in
 * modes.ts have only three tones, so a chord has to be spread over at least five before figures
 * like this can use it.
 */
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
/**
 * The first number of a step is its beat, the rest are tones struck together: here 0, 2 and 3 on
 * beat 0, then 1 and 4 on beat 2.
 */
const resting: Figure = [
  [0, 0, 2, 3],
  [2, 1, 4],
];
/**
 * Leaves beats 1 and 3 empty and plays the halves around them, which gives the hop.
 */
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
/**
 * The first six steps of rolling, which fill a bar of three beats. Of the figures only this one
 * and waltzing are used in such moods.
 */
const rocking: Figure = [
  [0, 0],
  [0.5, 1],
  [1, 2],
  [1.5, 3],
  [2, 4],
  [2.5, 3],
];

/**
 * Has no step after beat 2, so in the bars of four beats where it is used the last tones are left
 * to ring.
 */
const breathing: Figure = [
  [0, 0, 2],
  [1, 3],
  [2, 1, 4],
];

/**
 * The shaker marks every half beat, 1.2 on the beat and 0.8 between, while the rim answers the
 * drum on beats 1 and 3. The last hits fall on 3.5, so this pattern needs a bar of four beats.
 */
const running: Drums = [
  [0, 'drum', 0.8],
  [0, 'shaker', 1.2],
  [0.5, 'shaker', 0.8],
  [1, 'rim', 2],
  [1, 'shaker', 1.2],
  [1.5, 'drum', 0.45],
  [1.5, 'shaker', 0.8],
  [2, 'drum', 0.7],
  [2, 'shaker', 1.2],
  [2.5, 'block', 1.2],
  [2.5, 'shaker', 0.8],
  [3, 'rim', 2],
  [3, 'shaker', 1.2],
  [3.5, 'block', 0.9],
  [3.5, 'shaker', 0.8],
];

/** What a piece can be like, from the quietest to the quickest. */
export type Character = 'sleep' | 'lullaby' | 'calm' | 'wistful' | 'bright' | 'lively' | 'sport';

/**
 * The lengths in each rhythm must add up to beatsPerBar, since sing starts every bar at a multiple
 * of it; otherwise the tune has gaps or overlaps. A rhythm listed twice, such as the 4 in the
 * first sleep mood, is there for two of four picks. Tempo counts beats, so a bar of that mood
 * lasts 4 * 60 / 50 = 4.8 seconds at its slowest. melody.test.ts runs through all moods, new ones
 * included.
 */
export const moods: Record<Character, readonly Mood[]> = {
  sleep: [
    {
      mode: gong,
      beatsPerBar: 4,
      tempo: [50, 58],
      tonic: [57, 62],
      leads: ['flute', 'piano'],
      accompaniment: 'harp',
      figures: [breathing, resting],
      rhythms: [[4], [3, 1], [2, 2], [4]],
      fullness: [0.46, 0.54],
      touch: 0.75,
      tune: 0.55,
    },
    {
      mode: yu,
      beatsPerBar: 4,
      tempo: [46, 54],
      tonic: [55, 60],
      leads: ['harp', 'flute'],
      accompaniment: 'harp',
      figures: [breathing],
      rhythms: [[4], [2, 2], [3, 1]],
      fullness: [0.46, 0.5],
      touch: 0.75,
      tune: 0.55,
      hasBowl: true,
    },
  ],
  lullaby: [
    {
      mode: gong,
      beatsPerBar: 3,
      tempo: [64, 74],
      tonic: [57, 62],
      leads: ['bell', 'flute'],
      accompaniment: 'harp',
      figures: [rocking, waltzing],
      rhythms: [[2, 1], [3], [2, 1], [1, 1, 1]],
      fullness: [0.46, 0.6],
      touch: 0.8,
      tune: 0.75,
    },
  ],
  calm: [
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
  ],
  wistful: [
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
  ],
  bright: [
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
  ],
  lively: [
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
  ],
  sport: [
    {
      mode: gong,
      beatsPerBar: 4,
      tempo: [122, 132],
      tonic: [57, 62],
      leads: ['lute', 'flute', 'piano'],
      accompaniment: 'harp',
      figures: [rolling, hopping],
      rhythms: [
        [1, 0.5, 0.5, 1, 1],
        [1.5, 0.5, 1, 1],
        [0.5, 0.5, 1, 2],
        [1.5, 1.5, 1],
      ],
      fullness: [0.72, 1],
      touch: 0.85,
      bass: [0, 1.5, 2, 3],
      drums: running,
    },
    {
      mode: dorian,
      beatsPerBar: 4,
      tempo: [128, 140],
      tonic: [55, 60],
      leads: ['lute', 'fiddle'],
      accompaniment: 'piano',
      figures: [hopping, rolling],
      rhythms: [
        [1.5, 1.5, 1],
        [1, 1, 0.5, 0.5, 1],
        [2, 1, 1],
        [0.5, 0.5, 1, 1, 1],
      ],
      fullness: [0.72, 1],
      touch: 0.85,
      bass: [0, 0.5, 1.5, 2, 2.5, 3.5],
      drums: running,
    },
  ],
};
