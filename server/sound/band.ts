import type { Random } from '@/server/random';

import { isSustained, type InstrumentName } from './instruments';
import { semitones, type MelodyNote, type Phrase } from './melody';
import type { Chord } from './modes';
import type { Mood } from './moods';

export interface Note {
  /** Seconds from the beginning of the piece. */
  start: number;
  instrument: InstrumentName;
  /** Pitch in semitones; 69 is the A of 440 Hz. */
  pitch: number;
  held: number;
  strength: number;
}

export interface Section {
  phrase: Phrase;
  lead: InstrumentName;
  figure: Mood['figures'][number];
  /** How many semitones the section is higher than written. */
  lift: number;
  /** How many instruments play: 0 is little more than the tune, 1 all of them. */
  fullness: number;
}

/** Possible places of the lowest held voice. */
const lowestVoices = Array.from({ length: 12 }, (_, index) => 49 + index);

const lowestBass = 34;

const drumPitches = { drum: 43, rim: 67, block: 84, shaker: 60 };

/** The chord's tones from a low root upwards, wide enough to sound clear. */
export function spread(chord: Chord, tonic: number): number[] {
  const [root, third, fifth] = chord as [number, number, number];
  const low = tonic + root - (tonic + root > 62 ? 24 : 12);
  const toThird = (third - root + 12) % 12;
  const toFifth = (fifth - root + 12) % 12;
  return [low, low + toFifth, low + 12, low + 12 + toThird, low + 12 + toFifth];
}

/** The players: they turn the plan of a piece into notes, each in their own way. */
export class Band {
  readonly notes: Note[] = [];
  private counterDegree: number;
  private tonic: number;
  /** The last chord of the pads. */
  private held = [53, 57, 62];

  constructor(
    private readonly random: Random,
    private readonly mood: Mood,
    private readonly home: number,
    private readonly timeOf: (beat: number) => number,
  ) {
    this.tonic = home;
    this.counterDegree = mood.mode.scale.length - 1;
  }

  playIntro(bars: number, { phrase }: Section): void {
    const { mood } = this;
    for (let bar = 0; bar < bars; bar++) {
      const chord = phrase.chords[bar % 2]!;
      const growth = 0.45 + (0.35 * (bar + 1)) / bars;
      this.accompany(chord, mood.figures[0]!, bar * mood.beatsPerBar, growth);
      this.playPads(chord, bar * mood.beatsPerBar, mood.beatsPerBar, 0.4 + growth / 3);
    }
  }

  playSection(section: Section, begin: number): void {
    const { beatsPerBar } = this.mood;
    const { phrase, fullness, figure, lift } = section;
    this.tonic = this.home + lift;
    phrase.chords.forEach((chord, bar) => {
      const beat = begin + bar * beatsPerBar;
      this.accompany(chord, figure, beat, 0.5 + 0.25 * fullness);
      if (fullness > 0.4) this.playBass(chord, beat, 0.5 + 0.3 * fullness);
      if (fullness > 0.45) this.playPads(chord, beat, beatsPerBar, 0.5 + 0.5 * fullness);
      if (fullness > 0.55) this.playDrums(beat, fullness);
      if (fullness > 0.75) this.playCounter(chord, section.lead, beat);
    });
    if (this.mood.hasBowl) this.play('bell', begin, 4, this.home - 12, 0.8);
    this.playTune(section, begin);
    if (fullness > 0.5) this.playEcho(phrase.notes.at(-1)!, begin);
  }

  /** A quick run over the strings that leads to the beat. */
  playSweep(beat: number): void {
    const count = 8;
    for (let i = 0; i < count; i++) {
      const strength = 0.16 + 0.03 * i;
      this.play('zither', beat - (count - i) * 0.11, 0.1, this.pitchOf(i), strength);
    }
  }

  /** The last chord, played from the lowest tone upwards. */
  playEnding(beat: number): void {
    const home = this.mood.mode.answers[0]!.at(-1)!;
    const rolled = [...spread(home, this.tonic), this.tonic + 12];
    rolled.forEach((pitch, index) => {
      this.play(this.mood.accompaniment, beat + index * 0.17, 4, pitch, 0.5 - index * 0.03);
    });
    this.playBass(home, beat, 0.6);
    this.playPads(home, beat, 2, 0.6);
    this.play('bell', beat + 1.3, 2, this.tonic + 24, 0.35);
  }

  private playTune({ phrase, lead }: Section, begin: number): void {
    const { random, mood } = this;
    const length = phrase.chords.length * mood.beatsPerBar;
    for (const note of phrase.notes) {
      const arc = Math.sin((Math.PI * (note.beat + 1)) / (length + 1));
      const accent = note.beat % mood.beatsPerBar === 0 ? 0.08 : 0;
      const strength = (0.62 + 0.25 * arc + accent) * (mood.tune ?? 1);
      const beat = begin + note.beat;
      if (!isSustained(lead) && note.beats >= 1.5 && random.chance(0.3)) {
        this.play(lead, beat - 0.12, 0.1, this.pitchOf(note.degree - 1), strength * 0.45);
      }
      this.play(lead, beat, note.beats, this.pitchOf(note.degree), strength);
    }
  }

  /** A few high tones that answer while the tune rests. */
  private playEcho(last: MelodyNote, begin: number): void {
    const direction = this.random.pick([-1, 1]);
    for (let i = 0; i < this.mood.beatsPerBar - 1; i++) {
      const pitch = this.pitchOf(last.degree + direction * (i + 1));
      this.play('bell', begin + last.beat + 1 + i * 0.5, 0.5, pitch + 12, 0.36 - i * 0.06);
    }
  }

  /** A calm second voice below the tune: one tone of the chord in each bar, the nearest to the last. */
  private playCounter(chord: Chord, lead: InstrumentName, beat: number): void {
    const isInChord = (degree: number) =>
      chord.includes((this.pitchOf(degree) - this.tonic + 24) % 12);
    const near = [0, -1, 1, -2, 2].map((step) => this.counterDegree + step);
    this.counterDegree = near.find(isInChord) ?? this.counterDegree;
    const voice = lead === 'fiddle' ? 'flute' : 'fiddle';
    this.play(voice, beat, this.mood.beatsPerBar, this.pitchOf(this.counterDegree), 0.42);
  }

  private accompany(chord: Chord, figure: Section['figure'], beat: number, strength: number): void {
    const tones = spread(chord, this.tonic);
    for (const [at, ...picked] of figure) {
      const accent = at === 0 ? 0.55 : 0.44;
      for (const tone of picked) {
        const touch = (accent * this.random.between(0.8, 1)) / Math.sqrt(picked.length);
        this.play(this.mood.accompaniment, beat + at, 1, tones[tone]!, strength * touch);
      }
    }
  }

  private playPads(chord: Chord, beat: number, beats: number, strength: number): void {
    this.held = this.nextVoices(chord);
    for (const pitch of this.held) this.play('pad', beat, beats, pitch, strength);
  }

  /** The tones of a chord that the held voices can reach with the smallest steps. */
  private nextVoices(chord: Chord): number[] {
    const isTone = (pitch: number) => chord.includes((pitch - this.tonic + 60) % 12);
    const positions = lowestVoices.filter(isTone).map((lowest) => {
      const voices = [lowest];
      for (let pitch = lowest + 1; voices.length < 3; pitch++)
        if (isTone(pitch)) voices.push(pitch);
      return voices;
    });
    const way = (voices: number[]) =>
      voices.reduce((sum, pitch, index) => sum + Math.abs(pitch - this.held[index]!), 0);
    return positions.reduce((best, voices) => (way(voices) < way(best) ? voices : best));
  }

  private playBass(chord: Chord, beat: number, strength: number): void {
    // Low enough for a bass, and high enough for small speakers.
    const pitch = lowestBass + ((this.tonic + chord[0]! - lowestBass) % 12);
    const beats = this.mood.bass ?? [0];
    beats.forEach((at, index) => {
      const end = beats[index + 1] ?? this.mood.beatsPerBar;
      this.play('bass', beat + at, end - at, pitch, index === 0 ? strength : strength * 0.6);
    });
  }

  private playDrums(beat: number, fullness: number): void {
    for (const [at, drum, strength] of this.mood.drums ?? []) {
      if (strength < 0.6 && this.random.chance(0.2)) continue;
      const touch = strength * fullness * this.random.between(0.75, 1);
      this.play(drum, beat + at, 0.5, drumPitches[drum], touch);
    }
  }

  private pitchOf(degree: number): number {
    return this.tonic + semitones(this.mood.mode, degree);
  }

  private play(
    instrument: InstrumentName,
    beat: number,
    beats: number,
    pitch: number,
    strength: number,
  ): void {
    const start = Math.max(0, this.timeOf(beat));
    const held = this.timeOf(beat + beats) - start;
    const late = this.random.between(0, 0.012);
    const touch = strength * (this.mood.touch ?? 1);
    this.notes.push({ start: start + late, instrument, pitch, held, strength: touch });
  }
}
