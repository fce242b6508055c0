import chessCover from '@/assets/pictures/games/ChineseChess2.webp';
import gomokuCover from '@/assets/pictures/games/GomokuGame2.webp';
import mahjongCover from '@/assets/pictures/games/Mahjong2.webp';
import type { ImageSource } from '@/core/kit/images';
import type { Lazy } from '@/core/navigation/table';

/** A button that a game puts into the header above it. */
export interface GameHeaderAction {
  label: string;
  onPress: () => void;
}

export interface GameProps {
  /** Shows the game's button in the header; nothing takes it away. The last call counts. */
  onRegisterHeaderAction?: (action?: GameHeaderAction) => void;
}

export interface HallGame {
  /** Names the game in addresses and to the server. */
  key: string;
  name: string;
  name_cht: string;
  name_eng: string;
  bgm_label: string;
  gbcCover: ImageSource;
  component: Lazy<GameProps>;
}

export const GAME_TYPE = ['棋牌游戏', '棋牌遊戲', 'Chess & Card Game'] as const;

/** The games of the hall, in their order there. */
export const HALL_GAMES: readonly HallGame[] = [
  {
    key: 'ChineseChess',
    name: '中国象棋',
    name_cht: '中國象棋',
    name_eng: 'Chinese Chess',
    bgm_label: '今日份象棋BGM',
    gbcCover: chessCover,
    component: () => import('./chess/ChineseChess'),
  },
  {
    key: 'Gomoku',
    name: '五子棋',
    name_cht: '五子棋',
    name_eng: 'Gomoku',
    bgm_label: '今日份五子棋BGM',
    gbcCover: gomokuCover,
    component: () => import('./gomoku/GomokuGame'),
  },
  {
    key: 'Mahjong',
    name: '麻将',
    name_cht: '麻將',
    name_eng: 'Mahjong',
    bgm_label: '今日份麻将BGM',
    gbcCover: mahjongCover,
    component: () => import('./mahjong/MahjongGame'),
  },
];
