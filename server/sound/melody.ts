import type { Random } from '@/server/random';

import type { Mode } from './modes';
import type { Mood } from './moods';

export interface MelodyNote {
  /** Beats from the beginning of the phrase. */
  beat: number;
  beats: number;
  /** Height in steps of the scale above the tonic. */
  degree: number;
}

/** Four bars of tune over four chords. */
export interface Phrase {
  chords: readonly (readonly number[])[];
  notes: MelodyNote[];
}

export interface Theme {
  question: Phrase;
  answer: Phrase;
}

interface Bar {
  rhythm: readonly number[];
  steps: number[];
}

const steps = [-2, -1, -1, -1, 0, 1, 1, 1, 2];

/** The semitones of a degree, which may lie below the tonic or above its octave. */
export function semitones({ scale }: Mode, degree: number): number {
  const octave = Math.floor(degree / scale.length);
  return octave * 12 + scale[degree - octave * scale.length]!;
}

/**
 * Question and answer begin with the same motif. The third bar of each takes the motif up again
 * from another tone; the last rests, first on an open tone, then at home.
 */
export function inventTheme(random: Random, mood: Mood, centre: number): Theme {
  const newBar = (): Bar => {
    const rhythm = random.pick(mood.rhythms);
    return { rhythm, steps: rhythm.map(() => random.pick(steps)) };
  };
  const motif = newBar();
  const reply = newBar();
  const turn = newBar();
  const rest = { rhythm: mood.beatsPerBar === 4 ? [1, 3] : [3], steps: [-1, -1] };
  const close = { rhythm: [mood.beatsPerBar], steps: [0] };

  const begin = centre + random.whole(-1, 1);
  const question = random.pick(mood.mode.questions);
  const answer = random.pick(mood.mode.answers);
  const singQuestion = sing(mood, question, [motif, reply, motif, rest], begin, centre);
  const singAnswer = sing(mood, answer, [motif, turn, reply, close], begin, centre);
  singAnswer.at(-1)!.degree = nearest(
    singAnswer.at(-2)!.degree,
    (degree) => degree % mood.mode.scale.length === 0,
  );
  return {
    question: { chords: question, notes: singQuestion },
    answer: { chords: answer, notes: singAnswer },
  };
}

function sing(
  mood: Mood,
  chords: Phrase['chords'],
  bars: Bar[],
  begin: number,
  centre: number,
): MelodyNote[] {
  const reach = mood.mode.scale.length - 2;
  const notes: MelodyNote[] = [];
  let degree = begin;
  bars.forEach((bar, barIndex) => {
    const chord = chords[barIndex]!;
    let beat = 0;
    bar.rhythm.forEach((beats, index) => {
      degree += bar.steps[index]!;
      if (degree > centre + reach) degree -= 2;
      if (degree < centre - reach) degree += 2;
      // Avoids a third tone of the same height in a row.
      const worn = notes.at(-1)?.degree === notes.at(-2)?.degree ? notes.at(-1)?.degree : undefined;
      if (degree === worn) degree += bar.steps[index]! < 0 ? -1 : 1;
      const isStrong = beat === 0 || beats >= 1.5;
      const fits = (tone: number) => tone !== worn && isInChord(mood.mode, chord, tone);
      if (isStrong) degree = nearest(degree, fits);
      notes.push({ beat: barIndex * mood.beatsPerBar + beat, beats, degree });
      beat += beats;
    });
  });
  return notes;
}

function isInChord(mode: Mode, chord: readonly number[], degree: number): boolean {
  return chord.includes(((semitones(mode, degree) % 12) + 12) % 12);
}

function nearest(degree: number, fits: (degree: number) => boolean): number {
  for (let distance = 0; distance < 8; distance++) {
    if (fits(degree - distance)) return degree - distance;
    if (fits(degree + distance)) return degree + distance;
  }
  return degree;
}

/** The same tune told again: some of its longer notes gain a neighbour. */
export function vary(random: Random, phrase: Phrase): Phrase {
  const notes = phrase.notes.flatMap((note, index): MelodyNote[] => {
    const next = phrase.notes[index + 1];
    if (!next) return [note];
    if (note.beats >= 1.5 && random.chance(0.55)) {
      const passing =
        next.degree === note.degree
          ? note.degree + 1
          : note.degree + Math.sign(next.degree - note.degree);
      return [
        { ...note, beats: note.beats - 0.5 },
        { beat: note.beat + note.beats - 0.5, beats: 0.5, degree: passing },
      ];
    }
    if (note.beats === 1 && random.chance(0.25)) {
      return [
        { ...note, beats: 0.5 },
        { beat: note.beat + 0.5, beats: 0.5, degree: note.degree + random.pick([-1, 1]) },
      ];
    }
    return [note];
  });
  return { chords: phrase.chords, notes };
}
