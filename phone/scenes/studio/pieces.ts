import albums from '@/assets/pictures/scenes/studio/albums.svg';
import hangZhou from '@/assets/pictures/scenes/studio/background-hang-zhou.webp';
import music from '@/assets/pictures/scenes/studio/background-music.webp';
import product from '@/assets/pictures/scenes/studio/background-product.webp';
import shaoXing from '@/assets/pictures/scenes/studio/background-shao-xing.webp';
import blindBoxReal from '@/assets/pictures/scenes/studio/blindbox-real.webp';
import kobi from '@/assets/pictures/scenes/studio/kobi.svg';
import marvi from '@/assets/pictures/scenes/studio/marvi.svg';
import hand from '@/assets/pictures/scenes/studio/mian-chair-hand.svg';
import mianMian from '@/assets/pictures/scenes/studio/mianmian.svg';
import musicFlag from '@/assets/pictures/scenes/studio/music-flag.svg';
import orvikChair from '@/assets/pictures/scenes/studio/orvik-chair.svg';
import orvikSleeps from '@/assets/pictures/scenes/studio/orvik1.svg';
import orvikSits from '@/assets/pictures/scenes/studio/orvik2.svg';
import productFlag from '@/assets/pictures/scenes/studio/product-flag.svg';
import quillhaven from '@/assets/pictures/scenes/studio/quillhaven.svg';
import type { ImageSource } from '@/core/kit/images';
import { openRoute } from '@/core/navigation';
import type { TextRow } from '@/core/state/language';
import { units, type Pair, type Piece, type Pieces } from '@/shared/scenes/pieces';
import type { Question } from '@/shared/scenes/questions';
import { linesOf, postersOf } from '@/shared/scenes/words';
import { figure } from '../figures';
import { productLines, productRoom } from '../productRoom';
import { appointmentMachine, entertainment, receptionist } from '../reception';
import type { Room } from './rooms';

const ground = (picture: ImageSource): Piece => ({
  at: [0, 0],
  size: units(1200, 2048),
  picture,
  fit: 'stretch',
});

const door = (at: Pair, size: Pair, ...name: TextRow): Piece => ({
  at,
  size,
  name,
  isCalm: true,
  sound: 'open_door.mp3',
});

const toMusic = ['去音乐室', '去音樂室', 'To the music room'] as const;
const boss = ['老板', '老闆', 'The boss'] as const;

const blindBoxQuestion: Question = {
  title: ['岚栖盲盒', '嵐棲盲盒', 'Corvala Blindbox'],
  picture: blindBoxReal,
  pictureSize: [0.6, (0.6 * 513) / 1000],
  cancel: ['关闭', '關閉', 'Close'],
  confirm: ['去看看', '去看看', 'Go and View'],
  onConfirm: () => openRoute('BlindBox'),
};

const musicRoom = {
  musicGround: ground(music),
  productFlag: { at: [0.812, 1.464], size: units(146.3, 51.7), picture: productFlag },
  quillhaven: figure({
    at: [0.72, 0.097],
    size: units(110, 166),
    picture: quillhaven,
    name: ['Quillhaven', 'Quillhaven', 'Quillhaven'],
    bubble: ['leftBottom', [-0.18, 0.156], 4.2],
    englishBubble: [[-0.24, 0.156], 5.2],
    says: [
      [
        '混音好爽，一直混一直爽',
        '混音好爽，一直混一直爽',
        'Mixing sound is so much fun. Keep mixing, and the fun never stops.',
      ],
      [
        '用混音帮助中华民族完成伟大复兴！',
        '用混音幫助中華民族完成偉大復興！',
        'Use sound mixing to help the Chinese nation achieve great rejuvenation!',
      ],
    ],
  }),
  marvi: figure({
    at: [0.14, 1.374],
    size: units(110, 180),
    picture: marvi,
    name: ['Marvi', 'Marvi', 'Marvi'],
    bubble: ['rightTop', [0.014, -0.22], 5.2],
    englishBubble: [[0.005, -0.25], 6.2],
    says: [
      ['铛铛铛，铛铛铛', '鐺鐺鐺，鐺鐺鐺', 'Clang clang clang, clang clang clang.'],
      [
        '诶~！这个曲子可以这么做，嗯，试试看。',
        '誒~！這個曲子可以這麽做，嗯，試試看。',
        "Hey! This tune could be done like this, hmm, let's give it a try.",
      ],
      [
        '居然还有这样的需求，好刺激诶！',
        '居然還有這樣的需求，好刺激誒！',
        "I can't believe there's such a demand, it's so exciting!",
      ],
      [
        '唔..客户要爱琴海的feel，想象一下去年去爱琴海的场景...',
        '唔..客戶要愛琴海的feel，想象一下去年去愛琴海的場景...',
        "Hmm... that wants the feel of the Aegean Sea, imagine the scenes from last year's trip to the Aegean Sea...",
      ],
    ],
  }),
  orvikSits: figure({
    at: [0.225, 0.1],
    size: units(110, 170),
    picture: orvikSits,
    name: boss,
    parts: [{ at: [0.014, 0.055], size: units(80, 103), picture: orvikChair }],
    bubble: ['rightTop', [0.085, -0.07], 3.8],
    says: [
      ['老板正在认真阅读中...', '老闆正在認真閱讀中...', 'The boss is reading attentively...'],
    ],
  }),
  orvikChair: { at: [0.239, 0.13], size: units(80, 103), picture: orvikChair },
  orvikSleeps: figure({
    at: [0.153, 0.237],
    size: units(110, 196),
    picture: orvikSleeps,
    name: boss,
    bubble: ['rightTop', [0.015, -0.165], 4.1],
    says: [
      ['老板沉思中...', '老闆沈思中...', 'The boss deep in thought...'],
      [
        '老板正在做着他的春秋大梦...',
        '老闆正在做著他的春秋大夢...',
        'The boss is indulging in his grand dreams...',
      ],
    ],
  }),
  toProduct: door([0.8, 1.29], [0.2, 0.25], '去产品室', '去產品室', 'To the product room'),
  toShaoXing: door([0.44, -0.02], [0.18, 0.25], '去绍兴', '去紹興', 'To Shaoxing'),
  toHangZhou: door([0, 0.775], [0.18, 0.245], '去杭州', '去杭州', 'To Hangzhou'),
} satisfies Pieces;

const studioProductRoom = {
  productGround: ground(product),
  musicFlag: { at: [0.105, 1.357], size: units(139.65, 46.2), picture: musicFlag },
  ...productRoom,
  blindBox: { ...productRoom.blindBox, question: blindBoxQuestion },
  productToMusic: door([0, 1.17], [0.22, 0.25], ...toMusic),
} satisfies Pieces;

const shaoXingRoom = {
  shaoXingGround: ground(shaoXing),
  mianMian: figure({
    at: [0.15, 0.412],
    size: units(165, 267),
    picture: mianMian,
    fit: 'stretch',
    name: ['MianMian', 'MianMian', 'MianMian'],
    bubble: ['rightTop', [0.014, -0.22], 5.2],
    englishBubble: [[0.005, -0.25], 6.2],
    says: [
      [
        '用力弹钢琴就是畅快！！不好，琴键好像有点松动',
        '用力彈鋼琴就是暢快！！不好，琴鍵好像有點鬆動',
        'Playing the piano hard makes it smooth!! Oh no, the keys seem a bit loose!',
      ],
    ],
  }),
  chairArm: { at: [0.205, 0.547], size: units(70, 42), picture: hand, fit: 'stretch' },
  kobi: figure({
    at: [0.716, 1.359],
    size: units(107, 182),
    picture: kobi,
    name: ['Kobi', 'Kobi', 'Kobi'],
    bubble: ['leftTop', [-0.157, -0.146], 3.8],
    englishBubble: [[-0.18, -0.169], 4.28],
    says: [
      [
        '这个混音有点意思，待我来听听',
        '這個混音有點意思，待我來聽聽',
        'Hmm, this mix is pretty cool. Let me take a listen.',
      ],
    ],
  }),
  shaoXingToMusic: door([0.18, 1.52], [0.23, 0.23], ...toMusic),
} satisfies Pieces;

const hangZhouRoom = {
  hangZhouGround: ground(hangZhou),
  albums: { at: [0.94, 0.73], size: units(58, 566), picture: albums },
  ...entertainment,
  machine: appointmentMachine([0.12, 1.39]),
  receptionist: receptionist(
    [0.5, 1.165],
    [
      '你好呀~我是巧芸，欢迎来到工作站~',
      '妳好呀~我是巧芸，歡迎來到工作站~',
      "Hello~ I'm Qiaoyun. Welcome~",
    ],
    [
      '这里有美好的动画放映厅~还有好喝的酒水，请问你要什么？',
      '這裏有美好的動畫放映廳~還有好喝的酒水，請問妳要什麽？',
      'We have a wonderful animation screening room here, and also delicious drinks. What would you like?',
    ],
    [
      '如果你想来线下参观，欢迎在左下角预约机取号~',
      '如果妳想來線下參觀，歡迎在左下角預約機取號~',
      "If you'd like to visit, pick up your number at the bottom left corner machine.",
    ],
  ),
  hangZhouToMusic: door([0.86, 1.32], [0.14, 0.3], ...toMusic),
} satisfies Pieces;

export const pieces = { ...musicRoom, ...studioProductRoom, ...shaoXingRoom, ...hangZhouRoom };

export type StudioPiece = keyof typeof pieces;

const namesOf = <Name extends string>(room: Pieces<Name>) => Object.keys(room) as Name[];

/** What stands in each room. */
export const piecesIn: Record<Room, readonly StudioPiece[]> = {
  music: namesOf(musicRoom),
  product: namesOf(studioProductRoom),
  shaoXing: namesOf(shaoXingRoom),
  hangZhou: namesOf(hangZhouRoom),
};

export const doors: Partial<Record<StudioPiece, Room>> = {
  toProduct: 'product',
  toShaoXing: 'shaoXing',
  toHangZhou: 'hangZhou',
  productToMusic: 'music',
  shaoXingToMusic: 'music',
  hangZhouToMusic: 'music',
};

/** The boss either sleeps on the floor, beside his empty chair, or sits and reads. */
export const bossSleeps = (sleeps: boolean) =>
  ({
    orvikSleeps: { isHidden: !sleeps },
    orvikChair: { isHidden: !sleeps },
    orvikSits: { isHidden: sleeps },
  }) satisfies Partial<Record<StudioPiece, Partial<Piece>>>;

/** What the server says for the studio, in its order. */
export const words = [
  linesOf('orvikSleep', 'orvikSleeps'),
  linesOf('orvikSit', 'orvikSits'),
  linesOf('quillhaven', 'quillhaven'),
  linesOf('marvi', 'marvi'),
  ...productLines,
  linesOf('mianmian', 'mianMian', { isOptional: true }),
  linesOf('kobi', 'kobi', { isOptional: true }),
  linesOf('qianyun', 'receptionist', { isOptional: true }),
  ...postersOf('album', 'albums', ['album1', 'album2', 'album3']),
];
