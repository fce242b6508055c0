import belmo from '@/assets/pictures/scenes/studio/belmo.svg';
import blindBox from '@/assets/pictures/scenes/studio/blindbox.svg';
import lirueChair from '@/assets/pictures/scenes/studio/lirue-chair.svg';
import lirueDraws from '@/assets/pictures/scenes/studio/lirue-draw.svg';
import lirue from '@/assets/pictures/scenes/studio/lirue.svg';
import vipCard from '@/assets/pictures/scenes/studio/vip-card.svg';
import vipCardReal from '@/assets/pictures/scenes/studio/vipcard-real.webp';
import { openRoute } from '@/core/navigation';
import { units, type Piece, type Pieces } from '@/shared/scenes/pieces';
import type { Question } from '@/shared/scenes/questions';
import { linesOf } from '@/shared/scenes/words';
import { figure } from './figures';

const vipQuestion: Question = {
  title: ['岚栖VIP', '嵐棲VIP', 'Corvala VIP'],
  picture: vipCardReal,
  pictureSize: [0.5, (0.5 * 539) / 1000],
  cancel: ['关闭', '關閉', 'Close'],
  confirm: ['去看看', '去看看', 'Go and View'],
  onConfirm: () => openRoute('SubscribeVip'),
};

/** The people and things of the product room, which also stand in the handcraft workshop. */
export const productRoom = {
  blindBox: {
    at: [0.375, 0.642],
    size: units(120, 190),
    picture: blindBox,
    name: ['盲盒', '盲盒', 'Blind box'],
  },
  vipCard: {
    at: [0.357, 0.923],
    size: units(100, 120),
    picture: vipCard,
    name: ['VIP卡', 'VIP卡', 'VIP card'],
    question: vipQuestion,
  },
  lirue: figure({
    at: [0.64, 0.6],
    size: units(154, 266),
    picture: lirue,
    name: ['莉如', '莉如', 'Lirue'],
    bubble: ['leftTop', [-0.157, -0.146], 3.8],
    englishBubble: [[-0.18, -0.169], 4.28],
    says: [
      [
        '哎呀，贝莫，我不会泡茶呀',
        '哎呀，贝莫，我不會泡茶呀',
        "Oh gosh, Belmo, I don't know how to make tea.",
      ],
    ],
  }),
  lirueChair: { at: [0.26, 0.936], size: units(66, 143), picture: lirueChair },
  lirueDraws: figure({
    at: [0.265, 0.873],
    size: units(150, 260),
    picture: lirueDraws,
    name: ['莉如', '莉如', 'Lirue'],
    bubble: ['rightTop', [0.04, -0.167], 3.8],
    says: [['莉如正在认真画图中...', '莉如正在認真畫圖中...', 'Lirue is earnestly drawing...']],
  }),
  belmo: figure({
    at: [0.648, 0.7],
    size: units(140, 260),
    picture: belmo,
    name: ['贝莫', '贝莫', 'Belmo'],
    bubble: ['leftBottom', [-0.23, 0.17], 4.4],
    englishBubble: [[-0.25, 0.17], 5.2],
    says: [
      [
        '不要打扰我！我要专注研发柘苓！',
        '不要打擾我！我要專註研發柘苓！',
        "Don't disturb me! I need to focus on developing the tolvane!",
      ],
      [
        '我们定了年中上线计划，夜以继日，争分夺秒！',
        '我們定了年中上線計劃，夜以繼日，爭分奪秒！',
        "We've set a mid-year launch plan, working day and night, racing against the clock!",
      ],
      [
        '柘苓一定可以让全世界人民都用上！',
        '柘苓一定可以讓全世界人民都用上！',
        'Tolvane will surely be used by people all around the world!',
      ],
      [
        '莉如，快给我倒杯茶去，口干了！没时间去！',
        '莉如，快給我倒杯茶去，口幹了！沒時間去！',
        "Lirue, quickly pour me a cup of tea. My mouth is dry! There's no time to spare!",
      ],
    ],
  }),
} satisfies Pieces;

/** The server's lines for these people, in its order. */
export const productLines = [
  linesOf('lirue', 'lirue'),
  linesOf('lirueDraw', 'lirueDraws'),
  linesOf('belmo', 'belmo'),
];

/** Lirue either stands by the tea or draws, and the VIP card lies where she isn't. */
export const lirueStands = (stands: boolean) =>
  ({
    lirue: { isHidden: !stands },
    lirueChair: { isHidden: !stands },
    lirueDraws: { isHidden: stands },
    vipCard: { at: stands ? [0.357, 0.923] : [0.6, 0.933] },
  }) satisfies Partial<Record<keyof typeof productRoom, Partial<Piece>>>;
