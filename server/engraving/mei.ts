import type { Text } from '../content/types';
import { escapeText } from '../pictures/lettering';
import type { Bar, Event, Notation, Setting } from './notation';

/** Title and names above the music. */
export interface Heading {
  title: Text;
  players: string;
  composer: string;
}

type Attributes = Record<string, string | number | undefined>;

function tag(name: string, attributes: Attributes, content = '') {
  const written = Object.entries(attributes).map(([key, value]) =>
    value === undefined ? '' : ` ${key}="${value}"`,
  );
  return `<${name}${written.join('')}${content ? `>${content}</${name}>` : '/>'}`;
}

const durations: Record<number, Attributes> = {
  4: { dur: 1 },
  3: { dur: 2, dots: 1 },
  2: { dur: 2 },
  1.5: { dur: 4, dots: 1 },
  1: { dur: 4 },
  0.5: { dur: 8 },
};

const naturals = { c: 0, d: 2, e: 4, f: 5, g: 7, a: 9, b: 11 };
const sharpened = ['f', 'c', 'g', 'd', 'a', 'e', 'b'];

/** Returns a function that names the tones of a key, so that they need no accidentals. */
function speller(sharps: number) {
  const letters = Object.entries(naturals).map(([letter, pitch]) => {
    const position = sharpened.indexOf(letter);
    const shift = position < sharps ? 1 : 6 - position < -sharps ? -1 : 0;
    return { letter, shift, tone: (pitch + shift + 12) % 12 };
  });
  return (pitch: number): Attributes => {
    const { letter, shift } = letters.find(({ tone }) => tone === pitch % 12) ?? letters[0]!;
    return {
      pname: letter,
      oct: Math.floor((pitch - shift) / 12) - 1,
      'accid.ges': shift === 0 ? undefined : shift > 0 ? 's' : 'f',
    };
  };
}

/** The Italian word for a tempo, by its beats per minute. */
const tempoWord = (tempo: number) =>
  [
    [56, 'Largo'],
    [66, 'Adagio'],
    [82, 'Andante'],
    [100, 'Moderato'],
    [118, 'Allegretto'],
  ].find(([limit]) => tempo < Number(limit))?.[1] ?? 'Allegro';

const metronome = (tempo: number) =>
  `${tempoWord(tempo)}\u2002<rend fontweight="normal">♩\u2009=\u2009${tempo}</rend>`;

const clefs: Record<Setting, readonly ('G' | 'F')[]> = {
  solo: ['G'],
  piano: ['G', 'F'],
  duo: ['G', 'G', 'F'],
};

function staffGroup(setting: Setting) {
  const staves = clefs[setting].map((shape, index) =>
    tag('staffDef', {
      n: index + 1,
      lines: 5,
      'clef.shape': shape,
      'clef.line': shape === 'G' ? 2 : 4,
    }),
  );
  const piano = (of: string[]) =>
    tag('staffGrp', { symbol: 'brace', 'bar.thru': 'true' }, of.join(''));
  if (setting === 'solo') return tag('staffGrp', {}, staves.join(''));
  return setting === 'piano'
    ? piano(staves)
    : tag('staffGrp', {}, staves[0] + piano(staves.slice(1)));
}

function heading({ title, players, composer }: Heading) {
  const line = (halign: string, valign: string, size: number, text: string) =>
    tag('rend', { halign, valign, fontsize: `${size}%`, fontstyle: 'normal' }, escapeText(text));
  return tag(
    'pgHead',
    { func: 'first' },
    line('center', 'top', 190, title[0]) +
      line('center', 'middle', 60, '\u00a0') +
      line('center', 'bottom', 90, title[2]) +
      line('left', 'bottom', 80, players) +
      line('right', 'bottom', 80, composer),
  );
}

const idOf = (bar: number, staff: number, event: number) => `b${bar}s${staff}e${event}`;

/** The events of one staff in one bar; short notes of the same beats share a beam. */
function writeLayer(events: Event[], bar: number, staff: number, shape: Shape) {
  if (events.length === 1 && events[0]!.pitches.length === 0) return tag('mRest', {});
  const { spell, span, fermata } = shape;
  let beat = 0;
  let wasTied = false;
  const groups: { beam: number; content: string[] }[] = [];
  events.forEach(({ beats, pitches, isTied = false }, index) => {
    const length = durations[beats]!;
    const tie = isTied ? (wasTied ? 'm' : 'i') : wasTied ? 't' : undefined;
    const notes = pitches.map((pitch) => ({ ...spell(pitch), tie }));
    const head = { 'xml:id': idOf(bar, staff, index), ...length, fermata };
    const [first, ...others] = notes;
    const content = !first
      ? tag('rest', length)
      : others.length === 0
        ? tag('note', { ...head, ...first })
        : tag('chord', head, notes.map((note) => tag('note', note)).join(''));
    const beam = beats < 1 && first ? Math.floor(beat / span) : -1;
    const last = groups.at(-1);
    if (beam >= 0 && last?.beam === beam) last.content.push(content);
    else groups.push({ beam, content: [content] });
    wasTied = isTied;
    beat += beats;
  });
  return groups
    .map(({ content }) => (content.length > 1 ? tag('beam', {}, content.join('')) : content[0]))
    .join('');
}

interface Shape {
  spell: (pitch: number) => Attributes;
  /** How many beats one beam can connect. */
  span: number;
  fermata?: 'above';
}

/** A slur from the first note of a bar to the last one of the next. */
function writeSlur(bar: Bar, next: Bar | undefined, number: number) {
  const sounding = (events: Event[]) =>
    events.flatMap(({ pitches }, index) => (pitches.length > 0 ? [index] : []));
  const first = sounding(bar.staves[0]!)[0];
  const last = next && sounding(next.staves[0]!).at(-1);
  if (first === undefined || last === undefined) return '';
  const [startid, endid] = [idOf(number, 1, first), idOf(number + 1, 1, last)];
  return tag('slur', { startid: `#${startid}`, endid: `#${endid}` });
}

/** Number of lines on a page; the first page has fewer, because of the title. */
const linesPerPage: Record<Setting, number> = { solo: 9, piano: 6, duo: 4 };

/** The whole piece in the format of the Music Encoding Initiative, a phrase to each line. */
export function toMei(notation: Notation, setting: Setting, head: Heading): string {
  const { bars, beatsPerBar, sharps, tempo } = notation;
  const spell = speller(sharps);
  const span = beatsPerBar === 4 ? 2 : beatsPerBar;
  let marks = 0;
  let lines = 1;
  let position = 0;
  const measures = bars.map((bar, index) => {
    const number = index + 1;
    const isLast = number === bars.length;
    const shape: Shape = { spell, span, fermata: isLast ? 'above' : undefined };
    const staves = bar.staves.map((events, at) =>
      tag(
        'staff',
        { n: at + 1 },
        tag('layer', { n: 1 }, writeLayer(events, number, at + 1, shape)),
      ),
    );
    const place = { staff: 1, place: 'above' };
    const above = [
      index === 0 && tag('tempo', { tstamp: 1, ...place }, metronome(tempo)),
      // The first theme has no mark.
      bar.hasMark &&
        marks++ > 0 &&
        tag('reh', place, tag('rend', { rend: 'box' }, String.fromCharCode(63 + marks))),
      bar.dynamic && tag('dynam', { tstamp: 1, staff: 1, place: 'below' }, bar.dynamic),
      position % 2 === 0 && !bar.endsPhrase && writeSlur(bar, bars[number], number),
    ];
    const content = staves.join('') + above.filter(Boolean).join('');
    const measure = tag('measure', { n: number, right: isLast ? 'end' : undefined }, content);
    position = bar.endsPhrase ? 0 : position + 1;
    // Keeps the last bar on the line of its phrase.
    if (!bar.endsPhrase || number >= bars.length - 1) return measure;
    const turns = ++lines % linesPerPage[setting] === 0;
    return measure + (turns ? '<pb/>' : '<sb/>');
  });
  const signature = sharps === 0 ? '0' : `${Math.abs(sharps)}${sharps > 0 ? 's' : 'f'}`;
  const definition = tag(
    'scoreDef',
    { keysig: signature, 'meter.count': beatsPerBar, 'meter.unit': 4 },
    heading(head) + staffGroup(setting),
  );
  const score = tag('score', {}, definition + tag('section', {}, measures.join('')));
  return tag(
    'mei',
    { xmlns: 'http://www.music-encoding.org/ns/mei', meiversion: '5.0' },
    '<meiHead><fileDesc><titleStmt><title/></titleStmt><pubStmt/></fileDesc></meiHead>' +
      tag('music', {}, tag('body', {}, tag('mdiv', {}, score))),
  );
}
