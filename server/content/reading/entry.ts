/**
 * A text in simplified Chinese and English; the traditional script is made from the first. Without
 * English it has no translation at all yet.
 */
export type Pair = readonly [chs: string, eng: string];

/** An article as it is written down. */
export interface ArticleEntry {
  id: number;
  title: Pair;
  introduction: Pair;
  /** The ids of its authors. */
  by: number[];
  /** What its pictures show. */
  scene: string;
  published: string;
  /** 1 is for members, 2 has to be bought. */
  unlockMode?: 0 | 1 | 2;
  /** A track to hear while reading, and the album that it belongs to. */
  audio?: number;
  album?: number;
  /**
   * Paragraphs with an empty line between them. `## ` begins a heading, `> ` a line of verse,
   * `---` is a rule, `[picture 灯塔] Words` a picture with its words, and `*word*` is stressed.
   * What begins with `<` is HTML already.
   */
  body: Pair;
}

export interface BookEntry {
  id: number;
  title: Pair;
  description: Pair;
  /** What its cover shows. */
  scene: string;
  articles: ArticleEntry[];
}
