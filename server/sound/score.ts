import { seededRandom, type Random } from '@/server/random';

import type { InstrumentName } from './instruments';
import { inventTheme, semitones, vary, type Phrase, type Theme } from './melody';
import { moods, type Mood } from './moods';

export interface Note {
  /** Seconds since the piece began. */
  start: number;
  instrument: InstrumentName;
  /** In semitones; 69 is the A of 440 Hz. */
  pitch: number;
  held: number;
  strength: number;
}

interface Section {
  phrase: Phrase;
  /** From 0, hardly more than the tune, to 1, everyone plays. */
  fullness: number;
  lead?: InstrumentName;
  figure: Mood['figures'][number];
}

const phraseBars = 4;

/** Writes a whole piece, which begins softly and has died away after `seconds`. */
export function compose(key: string, seconds: number): Note[] {
  const random = seededRandom(key);
  const mood = random.pick(moods);
  const tonic = random.whole(...mood.tonic);
  const farewell = Math.min(6, 2.5 + seconds / 40);
  const wantedBar = (mood.beatsPerBar * 60) / random.between(...mood.tempo);
  const bars = Math.max(6, Math.round((seconds - farewell) / wantedBar));
  const introBars = 1 + ((bars - 2) % phraseBars);
  const sections = planSections(random, mood, (bars - 1 - introBars) / phraseBars);
  const endBeat = (bars - 1) * mood.beatsPerBar;
  const timeOf = slowingDown(endBeat, seconds - farewell);

  const notes: Note[] = [];
  const play = (
    instrument: InstrumentName,
    beat: number,
    beats: number,
    pitch: number,
    strength: number,
  ) => {
    const start = timeOf(beat);
    const late = random.between(0, 0.012);
    notes.push({
      start: start + late,
      instrument,
      pitch,
      held: timeOf(beat + beats) - start,
      strength,
    });
  };
  const band = { random, mood, tonic, play };

  playIntro(band, introBars, sections[0]!);
  sections.forEach((section, index) =>
    playSection(band, section, (introBars + index * phraseBars) * mood.beatsPerBar),
  );
  playEnding(band, endBeat);
  return notes.sort((a, b) => a.start - b.start);
}

/** Turns beats into seconds; the last beats before the end take a little longer each. */
function slowingDown(endBeat: number, endSeconds: number): (beat: number) => number {
  const slowBeats = Math.min(8, endBeat / 3);
  const stretched = (beat: number) => beat + 0.03 * Math.max(0, beat - endBeat + slowBeats) ** 2;
  return (beat) => (stretched(beat) * endSeconds) / stretched(endBeat);
}

/** Themes return between others, each time in another dress, and the first has the last word. */
function planSections(random: Random, mood: Mood, count: number): Section[] {
  const middle = mood.mode.scale.length;
  const themes = [0, 2, -1, 1].map((lift) => inventTheme(random, mood, middle + lift));
  const order = [0, 1, 0, 2, 1, 3, 0, 2, 3, 1];
  const pairs = Math.ceil(count / 2);
  const heard = new Set<Theme>();
  const sections: Section[] = [];

  for (let pair = 0; pair < pairs; pair++) {
    const theme = themes[pair === pairs - 1 ? 0 : order[pair % order.length]!]!;
    const lead = mood.leads[pair % mood.leads.length]!;
    const figure = mood.figures[pair % mood.figures.length]!;
    const progress = pairs === 1 ? 0.6 : pair / (pairs - 1);
    const fullness =
      pair % 4 === 3 ? 0.3 : 0.35 + 0.65 * Math.sin(Math.PI * (0.1 + 0.72 * progress));
    for (const part of [theme.question, theme.answer]) {
      sections.push({
        phrase: heard.has(theme) ? vary(random, part) : part,
        lead,
        figure,
        fullness,
      });
    }
    heard.add(theme);
  }
  // An odd number of phrases leaves room for one only: the answer alone still comes home.
  if (sections.length > count) sections.splice(-2, 1);
  return sections;
}

interface Band {
  random: Random;
  mood: Mood;
  tonic: number;
  play(
    instrument: InstrumentName,
    beat: number,
    beats: number,
    pitch: number,
    strength: number,
  ): void;
}

function playIntro(band: Band, bars: number, first: Section): void {
  const { mood } = band;
  const home = first.phrase.chords[0]!;
  for (let bar = 0; bar < bars; bar++) {
    const growth = 0.45 + (0.35 * (bar + 1)) / bars;
    accompany(band, home, mood.figures[0]!, bar * mood.beatsPerBar, growth);
  }
  playChord(band, home, 0, bars * mood.beatsPerBar, 0.6);
}

function playSection(band: Band, section: Section, begin: number): void {
  const { random, mood, tonic, play } = band;
  const { phrase, fullness, lead } = section;
  const length = phraseBars * mood.beatsPerBar;

  phrase.chords.forEach((chord, bar) => {
    const beat = begin + bar * mood.beatsPerBar;
    accompany(band, chord, section.figure, beat, 0.5 + 0.25 * fullness);
    if (fullness > 0.45) playChord(band, chord, beat, mood.beatsPerBar, 0.5 + 0.5 * fullness);
    if (fullness > 0.4)
      play('bass', beat, mood.beatsPerBar, bassPitch(tonic, chord), 0.5 + 0.3 * fullness);
    if (fullness > 0.55) {
      for (const [at, drum, strength] of mood.drums ?? []) {
        if (strength < 0.6 && random.chance(0.2)) continue;
        play(
          drum,
          beat + at,
          0.5,
          drumPitches[drum],
          strength * fullness * random.between(0.75, 1),
        );
      }
    }
  });

  if (!lead) return;
  for (const note of phrase.notes) {
    const pitch = tonic + semitones(mood.mode, note.degree);
    const arc = Math.sin((Math.PI * (note.beat + 1)) / (length + 1));
    const accent = note.beat % mood.beatsPerBar === 0 ? 0.08 : 0;
    const strength = 0.62 + 0.25 * arc + accent;
    if (isPlucked(lead) && note.beats >= 1.5 && random.chance(0.3)) {
      const neighbour = tonic + semitones(mood.mode, note.degree - 1);
      play(lead, begin + note.beat - 0.12, 0.1, neighbour, strength * 0.5);
    }
    play(lead, begin + note.beat, note.beats, pitch, strength);
  }
  const last = phrase.notes.at(-1)!;
  if (fullness > 0.5) echo(band, begin + last.beat + 1, last.degree);
}

const drumPitches = { drum: 43, rim: 67, block: 84 };

function isPlucked(instrument: InstrumentName): boolean {
  return instrument === 'zither' || instrument === 'lute';
}

/** A few high tones that answer while the tune rests. */
function echo({ random, mood, tonic, play }: Band, beat: number, degree: number): void {
  const count = mood.beatsPerBar - 1;
  const direction = random.pick([-1, 1]);
  for (let i = 0; i < count; i++) {
    const pitch = tonic + 12 + semitones(mood.mode, degree + direction * (i + 1));
    play('bell', beat + i * 0.5, 0.5, pitch, 0.4 - i * 0.06);
  }
}

function bassPitch(tonic: number, chord: readonly number[]): number {
  const pitch = tonic - 24 + chord[0]!;
  return pitch > 45 ? pitch - 12 : pitch;
}

/** The chord's tones from a low root upwards, wide enough to sound clear. */
function spread(tonic: number, chord: readonly number[]): number[] {
  const root = tonic + chord[0]! - (tonic + chord[0]! > 62 ? 24 : 12);
  const third = (chord[1]! - chord[0]! + 12) % 12;
  const fifth = (chord[2]! - chord[0]! + 12) % 12;
  return [root, root + fifth, root + 12, root + 12 + third, root + 12 + fifth];
}

function accompany(
  { random, mood, tonic, play }: Band,
  chord: readonly number[],
  figure: Section['figure'],
  beat: number,
  strength: number,
): void {
  const tones = spread(tonic, chord);
  for (const [at, ...picked] of figure) {
    if (at >= mood.beatsPerBar) continue;
    const accent = at === 0 ? 1 : 0.8;
    for (const tone of picked) {
      play(
        mood.accompaniment,
        beat + at,
        1,
        tones[tone]!,
        (strength * accent * random.between(0.8, 1)) / picked.length ** 0.5,
      );
    }
  }
}

function playChord(
  { tonic, play }: Band,
  chord: readonly number[],
  beat: number,
  beats: number,
  strength: number,
): void {
  for (const tone of spread(tonic, chord).slice(1, 4)) play('pad', beat, beats, tone, strength);
}

/** The home chord, rolled upwards and left to ring. */
function playEnding(band: Band, beat: number): void {
  const { mood, tonic, play } = band;
  const home = mood.mode.answers[0]!.at(-1)!;
  const rolled = [...spread(tonic, home), tonic + 12 + home[0]!];
  rolled.forEach((pitch, index) =>
    play(mood.accompaniment, beat + index * 0.16, 4, pitch, 0.7 - index * 0.05),
  );
  play('bass', beat, 4, bassPitch(tonic, home), 0.6);
  play('bell', beat + 1.2, 2, tonic + 24, 0.35);
  playChord(band, home, beat, 2, 0.6);
}
