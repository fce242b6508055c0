import machinePicture from '@/assets/pictures/scenes/jingCafe/appointment-machine.svg';
import npc from '@/assets/pictures/scenes/jingCafe/npc.svg';
import type { TextRow } from '@/core/state/language';
import { lines, type Pair, type Piece } from '@/shared/scenes/pieces';
import { albumQuestion, appointmentQuestion, televisionQuestion } from '@/shared/scenes/questions';
import { poster } from './poster';

/** What the café and the studio's house on the lake have in common. */

export const receptionist = (at: Pair, ...says: TextRow[]): Piece => ({
  at,
  size: [0.138, 0.171],
  picture: npc,
  tilt: 25,
  name: ['巧芸', '巧芸', 'Qiaoyun'],
  jump: [
    [0.9, 1.1],
    [1.1, 0.9],
    [1, 1],
  ],
  speech: {
    isTalkative: true,
    ms: 5000,
    bubble: { tail: 'bottomLeft', tip: [0.08, -0.005], width: 0.38 },
    lines: lines(...says),
  },
});

export const appointmentMachine = (at: Pair): Piece => ({
  at,
  size: [0.09, 0.1665],
  picture: machinePicture,
  name: ['预约机', '預約機', 'Appointment machine'],
  sound: 'press.mp3',
  question: appointmentQuestion,
});

const album = (id: number, ...title: TextRow) => ({
  name: ['专辑', '專輯', 'Album'] as const,
  question: albumQuestion(poster(id, `album/${id}`, title)),
});

/** The television and the albums, over what ground and wall show. */
export const entertainment = {
  television: {
    at: [0.02, 0.75],
    size: [0.16, 0.45],
    name: ['电视机', '電視機', 'Television'],
    question: televisionQuestion,
  },
  album1: {
    at: [0.9, 0.73],
    size: [0.1, 0.18],
    ...album(46, '夜车之前', '夜車之前', 'Before the Night Train'),
  },
  album2: {
    at: [0.9, 0.915],
    size: [0.1, 0.14],
    ...album(54, '湖边的夏天', '湖邊的夏天', 'Summer by the Lake'),
  },
  album3: {
    at: [0.9, 1.06],
    size: [0.1, 0.14],
    ...album(14, '山海快递', '山海快遞', 'Mountain and Sea Express'),
  },
} satisfies Record<string, Piece>;
