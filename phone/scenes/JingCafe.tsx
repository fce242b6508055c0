import albums from '@/assets/pictures/scenes/jingCafe/albums.svg';
import background from '@/assets/pictures/scenes/jingCafe/background.webp';
import { units, type Pieces } from '@/shared/scenes/pieces';
import { useScene } from '@/shared/scenes/scene';
import { ScenePage } from '@/shared/scenes/ScenePage';
import { linesOf, postersOf, useWords } from '@/shared/scenes/words';
import { appointmentMachine, entertainment, receptionist } from './reception';

const pieces = {
  background: { at: [0, 0], size: units(1200, 2048), picture: background, fit: 'stretch' },
  albums: { at: [0.987 - 58 / 1200, 0.73], size: units(58, 566), picture: albums },
  ...entertainment,
  machine: appointmentMachine([0.81, 1.39]),
  receptionist: receptionist(
    [0.393, 1.165],
    [
      '你好呀~我是巧芸，欢迎来到栖息站~',
      '妳好呀~我是巧芸，歡迎來到棲息站~',
      "Hello~ I'm Qiaoyun. Welcome~",
    ],
    [
      '这里有美好的动画放映厅~还有好喝的酒水，请问你要什么？',
      '這裏有美好的動畫放映廳~還有好喝的酒水，請問妳要什麽？',
      'We have a wonderful animation screening room here, and also delicious drinks. What would you like?',
    ],
    [
      '如果你想来线下参观，欢迎在右下角预约机取号~',
      '如果妳想來線下參觀，歡迎在右下角預約機取號~',
      "If you'd like to visit, pick up your number at the bottom right corner machine.",
    ],
  ),
} satisfies Pieces;

const words = [
  linesOf('npc', 'receptionist'),
  ...postersOf('album', 'albums', ['album1', 'album2', 'album3']),
];

/** The café where trams stop: a receptionist, films on the televisions and a shelf of albums. */
export default function JingCafe() {
  const scene = useScene(pieces);
  useWords('jing_cafe', scene, words);
  return <ScenePage scene={scene} title={['栖息站', '棲息站', 'Habitat Station']} />;
}
