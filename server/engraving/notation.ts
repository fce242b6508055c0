import { spread, type Section } from '../sound/band';
import { semitones, type MelodyNote } from '../sound/melody';
import type { Chord } from '../sound/modes';
import type { Mood } from '../sound/moods';
import { plan, type Piece } from '../sound/score';

/** Tones that begin together; a rest has none. With a tie, they sound on in the next event. */
export interface Event {
  beats: number;
  /** Pitches in semitones; 69 is the A of 440 Hz. */
  pitches: readonly number[];
  isTied?: boolean;
}

/** The events of a bar, by staff from the top down. */
export interface Bar {
  staves: Event[][];
  /** True when a new theme begins here. */
  hasMark?: boolean;
  /** Loudness from here on, such as "mf". */
  dynamic?: string;
  /** True for the last bar of a phrase, after which a line may end. */
  endsPhrase?: boolean;
}

export interface Notation {
  beatsPerBar: number;
  /** Tempo in beats per minute. */
  tempo: number;
  /** Number of sharps in the key signature; flats are negative. */
  sharps: number;
  bars: Bar[];
}

/** What is written down: the tune alone, a piano piece, or the tune above a piano. */
export type Setting = 'solo' | 'piano' | 'duo';

/** Sharps of the major keys, from C upwards by semitones. */
const sharpsOf = [0, -5, 2, -3, 4, -1, 6, 1, -4, 3, -2, 5];

const toLoudness = ({ fullness }: Section) =>
  fullness < 0.42 ? 'p' : fullness < 0.6 ? 'mp' : fullness < 0.85 ? 'mf' : 'f';

/** Writes down what is heard in a piece: its tune, and the accompaniment where there is one. */
export function notate(piece: Piece, setting: Setting): Notation {
  const { mood, introBars, sections, tonic, endBeat, endSeconds } = plan(piece);
  const { mode, beatsPerBar } = mood;
  const withPiano = (tune: Event[], chord: Chord, figure: Section['figure']) => {
    const low = accompaniment(spread(chord, tonic), figure, beatsPerBar);
    if (setting === 'solo') return [tune];
    return setting === 'piano' ? [tune, low] : [tune, [held(chord, tonic, beatsPerBar)], low];
  };
  const silence: Event[] = [{ beats: beatsPerBar, pitches: [] }];

  const first = sections[0]!;
  const intro = Array.from({ length: setting === 'solo' ? 0 : introBars }, (_, bar): Bar => ({
    staves: withPiano(silence, first.phrase.chords[bar % 2]!, mood.figures[0]!),
    endsPhrase: bar === introBars - 1 && introBars > 2,
  }));

  let loudness = '';
  const main = sections.flatMap((section, index) => {
    const { phrase, figure } = section;
    const tune = barsOf(phrase.notes, mood, (degree) => tonic + semitones(mode, degree));
    return phrase.chords.map((chord, bar): Bar => {
      const next = bar === 0 ? toLoudness(section) : loudness;
      const dynamic = next === loudness ? undefined : next;
      loudness = next;
      return {
        staves: withPiano(tune[bar]!, chord, figure),
        hasMark: bar === 0 && index % 2 === 0,
        dynamic,
        endsPhrase: bar === phrase.chords.length - 1,
      };
    });
  });

  const home = mode.answers[0]!.at(-1)!;
  const last = (pitches: number[]): Event[] => [{ beats: beatsPerBar, pitches }];
  const [root = 0, fifth = 0, octave = 0] = spread(home, tonic);
  const ending = [last([tonic + 12]), last([tonic]), last([root, fifth, octave])];
  const staves = { solo: [0], piano: [0, 2], duo: [0, 1, 2] }[setting];
  return {
    beatsPerBar,
    tempo: Math.round((endBeat * 60) / endSeconds),
    sharps: sharpsOf[(tonic + mode.toMajor) % 12]!,
    bars: [...intro, ...main, { staves: staves.map((index) => ending[index]!), endsPhrase: true }],
  };
}

/** Lengths that one note can have, the longest first. */
const lengths = [4, 3, 2, 1.5, 1, 0.5];

/** Splits lengths that no single note has into tied notes. */
function written(beats: number, pitches: readonly number[]): Event[] {
  const length = lengths.find((one) => one <= beats) ?? beats;
  const rest = beats - length;
  if (rest <= 0) return [{ beats, pitches }];
  return [{ beats: length, pitches, isTied: pitches.length > 0 }, ...written(rest, pitches)];
}

/** The tune, bar by bar. Where a phrase ends on a long tone, the player breathes. */
function barsOf(notes: MelodyNote[], { beatsPerBar }: Mood, pitchOf: (degree: number) => number) {
  const bars: Event[][] = [];
  notes.forEach(({ beat, beats, degree }, index) => {
    const bar = (bars[Math.floor(beat / beatsPerBar)] ??= []);
    const breathes = index === notes.length - 1 && beats > 2;
    bar.push(...written(breathes ? beats - 1 : beats, [pitchOf(degree)]));
    if (breathes) bar.push({ beats: 1, pitches: [] });
  });
  return bars;
}

/** The figure that the accompaniment repeats, each tone held until the next. */
function accompaniment(tones: number[], figure: Section['figure'], beatsPerBar: number): Event[] {
  return figure
    .filter(([at]) => at < beatsPerBar)
    .flatMap(([at, ...picked], index, all) => {
      const end = Math.min(all[index + 1]?.[0] ?? beatsPerBar, beatsPerBar);
      return written(
        end - at,
        picked.map((tone) => tones[tone]!),
      );
    });
}

/** A held chord, around the middle of the keyboard. */
function held(chord: Chord, tonic: number, beats: number): Event {
  const pitches = chord.map((tone) => 57 + ((tonic + tone - 57 + 120) % 12));
  return { beats, pitches: pitches.sort((a, b) => a - b) };
}
