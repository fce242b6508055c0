import type { ImageSource } from '@/core/kit/images';
import type { TextRow } from '@/core/state/language';
import type { Question } from './questions';

/*
 * A place to visit is a table of pieces, which `ScenePage` draws as a whole page:
 *
 *     const pieces = {
 *       room: { at: [0, 0], size: units(1200, 2048), picture: room },
 *       radio: { at: [0.1, 0.7], size: [0.2, 0.1], name: ['收音机', '收音機', 'Radio'], question },
 *       host: { at: [0.4, 1.1], size: units(166, 205), picture: host, name: […], speech: { lines, bubble } },
 *     } satisfies Pieces;
 *
 *     const scene = useScene(pieces);
 *     return <ScenePage scene={scene} title={…} ground={…} onPress={(name) => …} />;
 *
 * `scene.change('host', { isHidden: true })` changes a piece, and `useWords` fills in what the server
 * says. `ScrolledScene` and `Stage` are its halves, for places of several rooms or without a header.
 */

/**
 * Places and sizes in a scene are parts of its width, counted from the upper left corner of its
 * picture: [0.5, 1] is in the middle, as far down as the scene is wide.
 */
export type Pair = readonly [across: number, down: number];

export interface Place {
  at: Pair;
  size: Pair;
}

/** The pictures are drawn for a scene that is 1200 units wide. */
export const units = (across: number, down: number): Pair => [across / 1200, down / 1200];

/** Width and height after each step of the little jump that answers a touch. */
export type Jump = readonly Pair[];

/** A text as the server sends it for a scene. */
export interface Line {
  CHS?: string;
  CHT?: string;
  ENG?: string;
}

/** The lines of a figure, each in simplified and traditional Chinese and in English. */
export const lines = (...rows: TextRow[]): Line[] =>
  rows.map(([CHS, CHT, ENG]) => ({ CHS, CHT, ENG }));

/** Where a figure's words stand, seen from the figure. */
export interface Bubble {
  /** Corner of the bubble from which the tail points to the figure. */
  tail: 'bottomLeft' | 'bottomRight' | 'topRight';
  /** The end of the tail, measured from the figure's place. */
  tip: Pair;
  /** Greatest width of the bubble; its height follows its words. */
  width: number;
}

export interface Speech {
  /** What is said, one line for each touch in turn. */
  lines: readonly Line[];
  bubble: Bubble;
  /** English takes more room. */
  englishBubble?: Bubble;
  /** How long each line shows, in ms; 3 seconds when left out. */
  ms?: number;
  /** True when the figure also speaks without being touched, from time to time. */
  isTalkative?: boolean;
}

/** A thing, a figure or an area of a scene. Later pieces lie above earlier ones. */
export interface Piece extends Place {
  /** Name for screen readers. Pieces without one can't be pressed. */
  name?: TextRow;
  /** A plate at the piece's foot with its name, and a count if there is one. */
  sign?: { count?: string; isMain?: boolean; shift?: number };
  /** The picture; left out for an area over something that the ground shows. */
  picture?: ImageSource;
  fit?: 'contain' | 'stretch';
  /** Further pictures that move with the piece, placed from its corner. */
  parts?: readonly (Place & { picture: ImageSource })[];
  /** Leans the piece back by this many degrees. */
  tilt?: number;
  isMirrored?: boolean;
  isHidden?: boolean;
  speech?: Speech;
  /** A question that is asked when the piece is pressed. */
  question?: Question;
  /** True for a piece that doesn't jump when it is touched. */
  isCalm?: boolean;
  /** How it jumps when it is touched; as most do when left out. */
  jump?: Jump;
  /** Sound of a press; "bubble.mp3" when left out. */
  sound?: string | null;
}

export type Pieces<Name extends string = string> = Readonly<Record<Name, Piece>>;
