import albums from '@/assets/pictures/scenes/jingCafe/albums.svg';
import machine from '@/assets/pictures/scenes/jingCafe/appointment-machine.svg';
import background from '@/assets/pictures/scenes/jingCafe/background.webp';
import npc from '@/assets/pictures/scenes/jingCafe/npc.svg';
import { given } from '@/core/kit/given';
import { units, type Pieces } from '@/shared/scenes/pieces';
import { albumQuestion, appointmentQuestion, televisionQuestion } from '@/shared/scenes/questions';
import { useScene } from '@/shared/scenes/scene';
import { ScenePage } from '@/shared/scenes/ScenePage';
import { linesOf, postersOf, useWords } from '@/shared/scenes/words';

const album = (id: number, title: readonly [string, string, string]) => ({
  name: ['专辑', '專輯', 'Album'] as const,
  question: albumQuestion({ id, cover: '', title }),
});

const pieces = {
  background: { at: [0, 0], size: units(1200, 2048), picture: background, fit: 'stretch' },
  albums: { at: [0.987 - 58 / 1200, 0.73], size: units(58, 566), picture: albums },
  television: {
    at: [0.02, 0.75],
    size: [0.16, 0.45],
    name: ['电视机', '電視機', 'Television'],
    question: televisionQuestion,
  },
  album1: { at: [0.9, 0.73], size: [0.1, 0.18], ...album(46, ['', '', '']) },
  album2: { at: [0.9, 0.915], size: [0.1, 0.14], ...album(54, ['', '', '']) },
  album3: { at: [0.9, 1.06], size: [0.1, 0.14], ...album(14, ['', '', '']) },
  machine: {
    at: [0.81, 1.39],
    size: [0.09, 0.1665],
    picture: machine,
    name: ['预约机', '預約機', 'Appointment machine'],
    sound: 'press.mp3',
    question: appointmentQuestion,
  },
  receptionist: {
    at: [0.393, 1.165],
    size: [0.138, 0.171],
    picture: npc,
    tilt: 25,
    name: ['巧芸', '巧芸', 'Qiaoyun'],
    speech: {
      isTalkative: true,
      ms: 5000,
      bubble: { tail: 'bottomLeft', tip: [0.08, -0.005], width: 0.38 },
      lines: [
        {
          CHS: '你好呀~我是巧芸，欢迎来到栖息站~',
          CHT: '妳好呀~我是巧芸，歡迎來到棲息站~',
          ENG: "Hello~ I'm Qiaoyun. Welcome~",
        },
        {
          CHS: '这里有美好的动画放映厅~还有好喝的酒水，请问你要什么？',
          CHT: '這裏有美好的動畫放映廳~還有好喝的酒水，請問妳要什麽？',
          ENG: 'We have a wonderful animation screening room here, and also delicious drinks. What would you like?',
        },
        {
          CHS: '如果你想来线下参观，欢迎在右下角预约机取号~',
          CHT: '如果妳想來線下參觀，歡迎在右下角預約機取號~',
          ENG: "If you'd like to visit, pick up your number at the bottom right corner machine.",
        },
      ],
    },
  },
} satisfies Pieces;

const words = [
  linesOf('npc', 'receptionist'),
  ...postersOf('album', 'albums', ['album1', 'album2', 'album3']),
];

/** The café where trams stop: a receptionist, films on the televisions and a shelf of albums. */
export default function JingCafe() {
  const scene = useScene(pieces);
  useWords('jing_cafe', scene, words);
  return (
    <ScenePage
      scene={scene}
      title={['栖息站', '棲息站', 'Habitat Station']}
      ground={given('#f9f5f3')}
    />
  );
}
