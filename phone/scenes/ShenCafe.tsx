import background from '@/assets/pictures/scenes/shenCafe/background.webp';
import posters from '@/assets/pictures/scenes/shenCafe/posters.svg';
import { given } from '@/core/kit/given';
import { colors } from '@/core/kit/theme';
import type { TextRow } from '@/core/state/language';
import { units, type Pair, type Piece, type Pieces } from '@/shared/scenes/pieces';
import { animationQuestion } from '@/shared/scenes/questions';
import { useScene } from '@/shared/scenes/scene';
import { ScenePage } from '@/shared/scenes/ScenePage';
import { postersOf, useWords } from '@/shared/scenes/words';
import { poster } from './poster';

/** Something in the picture that only sounds when touched. */
const spot = (at: Pair, size: Pair, ...name: TextRow): Piece => ({ at, size, name });

const film = (id: number, ...title: TextRow) => ({
  name: ['动画', '動畫', 'Animation'] as const,
  question: animationQuestion(poster(id, `video/animation${id}`, title, '400x566')),
});

const pieces = {
  background: { at: [0, 0], size: units(1200, 2048), picture: background, fit: 'stretch' },
  posters: { at: [0.982 - 65 / 1200, 0.437], size: units(65, 365), picture: posters },
  cupboard: spot([0.68, 0.03], [0.27, 0.37], '柜子', '櫃子', 'Cabinet'),
  computer: spot([0.16, 0.54], [0.13, 0.14], '电脑', '電腦', 'Computer'),
  keyboard: spot([0.07, 0.69], [0.31, 0.08], '琴键', '琴鍵', 'Keyboard'),
  plant: spot([0.4, 0.15], [0.12, 0.28], '盆栽', '盆栽', 'Plant'),
  books: spot([0.21, 0.21], [0.16, 0.1], '书', '書', 'Books'),
  dogBed: spot([0.08, 0.87], [0.207, 0.24], '狗窝', '狗窩', 'Dog’s bed'),
  diary: spot([0.28, 0.32], [0.07, 0.08], '日记', '日記', 'Diary'),
  sofa: spot([0.45, 1.23], [0.16, 0.36], '沙发', '沙發', 'Sofa'),
  tea: spot([0.26, 1.21], [0.1, 0.13], '茶具', '茶具', 'Tea set'),
  animation1: {
    at: [0.9, 0.44],
    size: [0.1, 0.15],
    ...film(5, '雪人不睡觉', '雪人不睡覺', "Snowmen Don't Sleep"),
  },
  animation2: {
    at: [0.9, 0.59],
    size: [0.1, 0.14],
    ...film(3, '沙海驼铃', '沙海駝鈴', 'Bells in the Sand Sea'),
  },
} satisfies Pieces;

const words = postersOf('animation', 'posters', ['animation1', 'animation2']);

/** A private room full of things to touch, with two films on the wall. */
export default function ShenCafe() {
  const scene = useScene(pieces);
  useWords('shen_cafe', scene, words);
  return (
    <ScenePage
      scene={scene}
      title={['我的小屋', '我的小屋', 'My Room']}
      ground={given('#d3b8ac')}
      ink={colors.onNight}
    />
  );
}
