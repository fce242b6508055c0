import { given } from '@/core/kit/given';
import type { TextRow } from '@/core/state/language';

export interface Theme {
  id: string;
  names: TextRow;
  background: string;
  /** Of words and fine lines. */
  ink: string;
  /** Of the frame and of what the picture shows. */
  accent: string;
  /** Of leaves, hills and waves. */
  soft: string;
}

/** The looks that a card can have. A new card starts with the first. */
export const THEMES: readonly Theme[] = given([
  {
    id: 'garden',
    names: ['花间来信', '花間來信', 'Garden letter'],
    background: '#F5F0E5',
    ink: '#344D40',
    accent: '#B57860',
    soft: '#D8DDC8',
  },
  {
    id: 'moonlight',
    names: ['月色温柔', '月色溫柔', 'Moonlit wishes'],
    background: '#243745',
    ink: '#F5EDDA',
    accent: '#DFCDA0',
    soft: '#46616B',
  },
  {
    id: 'sunrise',
    names: ['晴日小笺', '晴日小箋', 'Sunny note'],
    background: '#F8EBDB',
    ink: '#77493B',
    accent: '#CA8162',
    soft: '#E8C7AB',
  },
  {
    id: 'celebration',
    names: ['喜上眉梢', '喜上眉梢', 'A little celebration'],
    background: '#9A3F39',
    ink: '#FFF0CE',
    accent: '#E8C389',
    soft: '#B65A48',
  },
]);
