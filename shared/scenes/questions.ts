/*
 * Builds the questions that lead from a touched thing to a page. Two are constants with fixed
 * routes, while those for albums and animations are made from a poster and open its content. Each
 * carries its texts and an onConfirm that navigates only when called, so building a question opens
 * nothing.
 */
import type { ImageSource } from '@/core/kit/images';
import { openRoute } from '@/core/navigation';
import type { TextRow } from '@/core/state/language';
import { openContent } from '@/shared/content/openContent';
import type { Pair } from './pieces';

/** What a touched thing asks before it leads to a page. */
export interface Question {
  title: TextRow;
  /** Text below the title; an empty one takes no room. */
  message?: TextRow;
  picture?: ImageSource;
  /**
   * Parts of the scene's width, like other sizes: an album's 0.36 across gives about 0.376 down,
   * which keeps the proportions 508 to 531.
   */
  pictureSize?: Pair;
  cancel: TextRow;
  confirm: TextRow;
  onConfirm: () => void;
}

const close = ['关闭', '關閉', 'Close'] as const;

export const appointmentQuestion: Question = {
  title: ['预约', '預約', 'Appointment'],
  message: ['您是否想来线下参观？', '您是否想來線下參觀？', 'Would you like to visit offline?'],
  cancel: ['取消', '取消', 'Cancel'],
  confirm: ['前往预约', '前往預約', 'Confirm'],
  onConfirm: () => openRoute('Appointment'),
};

export const televisionQuestion: Question = {
  title: ['提示', '提示', 'Alert'],
  message: ['电视机正在播放动画', '電視機正在播放動畫', 'The TV is playing an animation.'],
  cancel: close,
  confirm: ['前往观看', '前往觀看', 'Go and View'],
  onConfirm: () => openRoute('Animations'),
};

export interface Poster {
  id: number;
  cover: string;
  title: TextRow;
}

/**
 * Spreads the title by position, so a poster's title must be in the order simplified, traditional,
 * English. Titles and cover go along with the id.
 */
function openAlbum({ id, cover, title }: Poster) {
  const [chinese_title, traditional_chinese_title, english_title] = title;
  const titles = { chinese_title, traditional_chinese_title, english_title };
  const known = { ...titles, album_image_url: cover };
  openContent('album', { ...known, album_id: id });
}

export const albumQuestion = (poster: Poster): Question => ({
  title: ['专辑', '專輯', 'Album'],
  message: poster.title,
  picture: poster.cover,
  pictureSize: [0.36, (0.36 * 531) / 508],
  cancel: close,
  confirm: ['去听听', '去聽聽', 'Goto listen'],
  onConfirm: () => openAlbum(poster),
});

export const animationQuestion = ({ id, cover, title }: Poster): Question => ({
  title: ['动画', '動畫', 'Animation'],
  message: title,
  picture: cover,
  pictureSize: [0.36, (0.36 * 566) / 400],
  cancel: close,
  confirm: ['去看看', '去看看', 'Go and View'],
  // Passes the id alone, unlike an album, which also brings its titles and cover.
  onConfirm: () => openContent('animation', { animation_id: id }),
});
