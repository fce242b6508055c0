import type { Pair } from '../reading/entry';

/** What a story also lives in: a type of content and its id there. */
export type Link =
  | readonly [
      type: 'article' | 'book' | 'audiodramacomp' | 'shortvideocomp' | 'musicvideo' | 'product',
      id: number,
    ]
  | readonly [type: 'bookcomp', title: Pair, books: readonly number[]]
  | readonly [type: 'game', title: Pair, game: number]
  | readonly [type: 'miniprogram', title: Pair, page: string];

export interface Story {
  id: number;
  name: Pair;
  slogan: Pair;
  about: Pair;
  /** What its picture shows. */
  scene: string;
  album?: number;
  links: readonly Link[];
}

/** A page of the app that is found among the stories. */
export interface Place {
  id: number;
  name: Pair;
  slogan: Pair;
  /** The app's name for the page. */
  page: string;
}
