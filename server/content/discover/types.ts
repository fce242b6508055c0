import type { Pair } from '../reading/entry';

/** Another form that the story has taken, by type and id. */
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
  /** What its picture shows, and whether on white. */
  scene: string;
  isWhite?: boolean;
  album?: number;
  links: readonly Link[];
}

/** A page of the app, listed among the stories. */
export interface Place {
  id: number;
  name: Pair;
  slogan: Pair;
  /** Name of the page in the app. */
  page: string;
  /** Whether `pictures/drawn/covers` has a picture of it. */
  isDrawn?: boolean;
}
