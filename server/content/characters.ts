import type { Character } from '../sound/moods';
import type { Text } from './types';

/** Words in titles that suggest a certain music. */
const promises: readonly (readonly [Character, RegExp])[] = [
  ['lullaby', /晚安|摇/],
  ['sport', /快跑|跑酷|追逐|加急/],
  ['sleep', /睡|梦|打烊|闭园|余音|海雪|月亮|失重|天亮以前|夜里|凌晨两点/],
  ['calm', /雾|雨|雪|静|湖|清晨|黄昏|无人/],
  ['lively', /集市|开市|放学|正午/],
];

/** Character of a track: by its title, or else that of its album. */
export function characterOf([title]: Text, album: Character): Character {
  return promises.find(([, words]) => words.test(title))?.[0] ?? album;
}
