import type { Character } from '../../sound/moods';

/** A composer's fragments, from which new pieces are made. */
export interface Library {
  id: number;
  name: string;
  style: string;
  /** Character of the pieces, unless the words ask for another. */
  character: Character;
  /** How many pieces are always waiting for this composer. */
  queue: number;
}

export const libraries: readonly Library[] = [
  { id: 1, name: '沈未央', style: '古琴与雨', character: 'calm', queue: 0 },
  { id: 2, name: '顾听澜', style: '海边的钢琴', character: 'wistful', queue: 1 },
  { id: 3, name: '温如许', style: '大提琴与木头', character: 'lullaby', queue: 2 },
  { id: 4, name: '林小野', style: '电子与蛙声', character: 'lively', queue: 0 },
  { id: 5, name: '苏半夏', style: '琵琶说书', character: 'bright', queue: 13 },
  { id: 6, name: '无名氏的抽屉', style: '', character: 'sleep', queue: 0 },
];
