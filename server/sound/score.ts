import { seededRandom, type Random } from '@/server/random';

import { Band, type Note, type Section } from './band';
import { inventTheme, vary, type Theme } from './melody';
import { moods, type Character, type Mood } from './moods';
import type { Setting } from './stage';

const phraseBars = 4;

/** The same key, length and character always give the same music. */
export interface Piece {
  key: string;
  seconds: number;
  character: Character;
  /** Where an episode of a radio play is set; left out for music. */
  setting?: Setting;
}

/** What a piece is made of, before anybody plays a note. */
export function plan({ key, seconds, character }: Piece) {
  const random = seededRandom(key);
  const mood: Mood = random.pick(moods[character]);
  const farewell = Math.min(6, 2.5 + seconds / 40);
  const wantedBar = (mood.beatsPerBar * 60) / random.between(...mood.tempo);
  const bars = Math.max(6, Math.round((seconds - farewell) / wantedBar));
  const introBars = 1 + ((bars - 2) % phraseBars);
  const sections = planSections(random, mood, (bars - 1 - introBars) / phraseBars);
  const tonic = random.whole(...mood.tonic);
  const endBeat = (bars - 1) * mood.beatsPerBar;
  return { random, mood, introBars, sections, tonic, endBeat, endSeconds: seconds - farewell };
}

/** Writes a whole piece, which begins softly and has died away after `seconds`. */
export function compose(piece: Piece): Note[] {
  const { random, mood, introBars, sections, tonic, endBeat, endSeconds } = plan(piece);
  const band = new Band(random, mood, tonic, slowingDown(endBeat, endSeconds));
  band.playIntro(introBars, sections[0]!);
  sections.forEach((section, index) => {
    const beat = (introBars + index * phraseBars) * mood.beatsPerBar;
    if (mood.sweeps && index % 4 === 0) band.playSweep(beat);
    band.playSection(section, beat);
  });
  band.playEnding(endBeat);
  return band.notes.sort((a, b) => a.start - b.start);
}

/** Turns beats into seconds, with the last beats getting slower and slower. */
function slowingDown(endBeat: number, endSeconds: number): (beat: number) => number {
  const slowBeats = Math.min(8, endBeat / 3);
  const stretched = (beat: number) => beat + 0.03 * Math.max(0, beat - endBeat + slowBeats) ** 2;
  return (beat) => (stretched(beat) * endSeconds) / stretched(endBeat);
}

/**
 * Plans the order of the themes. They take turns, with other instruments each time, and the first
 * one also ends the piece.
 */
function planSections(random: Random, mood: Mood, count: number): Section[] {
  const middle = mood.mode.scale.length;
  const themes = [0, 2, -1, 1].map((lift) => inventTheme(random, mood, middle + lift));
  const order = [0, 1, 0, 2, 1, 3, 0, 2, 3, 1];
  const pairs = Math.ceil(count / 2);
  const heard = new Set<Theme>();
  const sections: Section[] = [];
  const [least, most] = mood.fullness ?? [0.35, 1];
  const firstLead = random.whole(0, mood.leads.length - 1);
  const firstFigure = random.whole(0, mood.figures.length - 1);

  for (let pair = 0; pair < pairs; pair++) {
    const chosen = pair === pairs - 1 ? 0 : order[pair % order.length]!;
    const theme = themes[chosen]!;
    const progress = pairs === 1 ? 0.5 : pair / (pairs - 1);
    const swell = least + (most - least) * Math.sin(Math.PI * (0.1 + 0.72 * progress));
    for (const part of [theme.question, theme.answer]) {
      sections.push({
        phrase: heard.has(theme) ? vary(random, part) : part,
        lead: mood.leads[(firstLead + pair) % mood.leads.length]!,
        figure: mood.figures[(firstFigure + pair) % mood.figures.length]!,
        // Long pieces travel: the low theme sounds a fourth higher than it is written.
        lift: pairs > 4 && chosen === 2 ? 5 : 0,
        // In every fourth pair the band rests, and leaves the tune almost alone.
        fullness: pair % 4 === 3 ? least - 0.05 : swell,
      });
    }
    heard.add(theme);
  }
  // One phrase too many was planned, so the last but one is left out: the piece still ends on the
  // tonic.
  if (sections.length > count) sections.splice(-2, 1);
  return sections;
}
