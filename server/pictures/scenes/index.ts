import type { Random } from '@/server/random';

import type { Scene } from '../sheet';
import { caravan, cat, cranes, foldedBird, kite } from './creatures';
import { contours, dunes, moonOverWater, mountains } from './landscapes';
import { bigMoon, brushCircle, corners, cradle, grooves, paperCut, sunrise } from './patterns';
import { city, lanternStreet, moonGate, road, room, snowHouse, train } from './places';
import { bamboo, blossom, harvest, herbal, lotus, posy, rings } from './plants';
import { books, letter, radio, steam, umbrella, zither } from './things';
import { island, koi, lighthouse, waves, whale, wake } from './water';

export interface Subject {
  draw: Scene;
  /** Words in titles for which this scene is chosen. */
  words?: RegExp;
  light?: 'day' | 'night';
}

const subjects: readonly Subject[] = [
  { draw: mountains, words: /山中|山月|远山/ },
  { draw: caravan, words: /沙海|驼|漠/, light: 'day' },
  { draw: paperCut, words: /剪纸|冬眠/ },
  { draw: lighthouse, words: /灯塔/, light: 'night' },
  { draw: bamboo, words: /竹|校/, light: 'day' },
  { draw: city, words: /城市|电影/, light: 'night' },
  { draw: steam('pot'), words: /茶|壶|头泡/ },
  { draw: waves, words: /山海|海边|浪/ },
  { draw: cat, words: /猫/, light: 'night' },
  { draw: blossom, words: /春|梅/, light: 'day' },
  { draw: train, words: /列车|夜车/ },
  { draw: brushCircle, words: /深呼吸|圆/ },
  { draw: moonGate, words: /庭院|园林|天井|青瓦/, light: 'day' },
  { draw: koi, words: /鱼|池/ },
  { draw: lanternStreet, words: /灯火|街灯/, light: 'night' },
  { draw: contours, words: /海拔|等高/ },
  { draw: cranes, words: /鹤|归来|婚礼/, light: 'day' },
  { draw: zither, words: /乐手|琴/ },
  { draw: moonOverWater, words: /渡口|江/ },
  { draw: herbal, words: /植物|菜/, light: 'day' },
  { draw: posy, words: /草木/, light: 'day' },
  { draw: bigMoon, words: /月球/, light: 'night' },
  { draw: umbrella, words: /雨|伞/ },
  { draw: letter, words: /信|邮局/ },
  { draw: island, words: /岛/, light: 'day' },
  { draw: rings, words: /木匠|年轮/ },
  { draw: whale, words: /鲸/, light: 'night' },
  { draw: lotus, words: /莲|荷塘|夏/, light: 'day' },
  { draw: corners, words: /街角/ },
  { draw: snowHouse, words: /雪/ },
  { draw: sunrise, words: /日出|太阳/ },
  { draw: foldedBird, words: /纸上|折纸/ },
  { draw: cradle, words: /摇篮|睡|晚安/, light: 'night' },
  { draw: grooves, words: /歌单|唱片|心跳/ },
  { draw: kite, words: /纸鸢|风筝/, light: 'day' },
  { draw: books, words: /图书|阅读/ },
  { draw: room, words: /房间|工作/ },
  { draw: wake, words: /慢船/ },
  { draw: radio, words: /电台/ },
  { draw: harvest, words: /小满|麦/, light: 'day' },
  { draw: road, words: /马拉松|公里|跑/ },
  { draw: dunes },
  { draw: steam('cup'), words: /咖啡|清晨厨房/ },
  { draw: steam('bowl'), words: /便当|豆腐|晚餐/ },
];

/** The scene that fits the title, or else the next one in turn. */
export function chooseSubject(random: Random, number: number, title = ''): Subject {
  const fitting = subjects.filter(({ words }) => words?.test(title));
  return fitting.length > 0 ? random.pick(fitting) : subjects[number % subjects.length]!;
}
