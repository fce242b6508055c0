import fish from '@/assets/pictures/scenes/temple/fish.svg';
import floor from '@/assets/pictures/scenes/temple/floor.webp';
import frameBottom from '@/assets/pictures/scenes/temple/frame_bottom.webp';
import frameTop from '@/assets/pictures/scenes/temple/frame_top.webp';
import ground from '@/assets/pictures/scenes/temple/bottom.svg';
import items from '@/assets/pictures/scenes/temple/items.webp';
import { units, type Pieces } from '@/shared/scenes/pieces';

const HEIGHT = 2048 / 1200;
const STEPS_TOP = 1609 / 1200;

/** In a low window the steps before the hall come up by so much at most, in parts of its width. */
const GREATEST_RISE = 250 / 1200;

/** How far the steps come up, so that the whole hall can be seen in a window of this height. */
export const riseOfSteps = (width: number, visibleHeight: number) =>
  Math.min(GREATEST_RISE, Math.max(0, HEIGHT - visibleHeight / width));

/** Where the steps and the ground before them lie, and the height of the whole picture. */
export const placeSteps = (rise: number) => ({
  steps: [0, STEPS_TOP - rise] as const,
  ground: [0, STEPS_TOP - rise + 438 / 1200] as const,
  height: HEIGHT - rise,
});

/** A thing that the picture shows; it only gives way to the finger. */
const thing = { isCalm: true, sound: 'press.mp3' };

export const pieces = {
  floor: { at: [0, 0], size: units(1200, 2048), picture: floor, fit: 'stretch' },
  frameTop: { at: [0, 0], size: units(1200, 1609), picture: frameTop, fit: 'stretch' },
  steps: { at: [0, STEPS_TOP], size: units(1200, 439), picture: frameBottom, fit: 'stretch' },
  items: { at: [0, 0], size: units(1200, 1600), picture: items, fit: 'stretch' },
  ground: { at: [0, HEIGHT], size: units(1200, 600), picture: ground },
  woodenFish: {
    at: [0.42, 0.627],
    size: [0.165, 0.25],
    name: ['木鱼', '木魚', 'Wooden fish'],
    sound: 'wooden_fish.mp3',
    parts: [{ at: units(-13, 39.6), size: units(224, 176), picture: fish }],
  },
  byobuLeft: {
    ...thing,
    at: [0.32, 1.167],
    size: [0.18, 0.11],
    name: ['屏风：松鹤', '屏風：松鶴', 'Folding screen with cranes'],
  },
  byobuRight: {
    ...thing,
    at: [0.5, 1.167],
    size: [0.18, 0.11],
    name: ['屏风：荷塘', '屏風：荷塘', 'Folding screen with lotus'],
  },
  mingLiMachine: {
    ...thing,
    at: [0.81, 0.417],
    size: [0.125, 0.176],
    name: ['算五行', '算五行', 'Five elements'],
  },
  xiangTable: {
    ...thing,
    at: [0.37, 0.167],
    size: [0.265, 0.16],
    name: ['香案', '香案', 'Incense table'],
  },
  bookshelf: {
    ...thing,
    at: [0.06, 0.157],
    size: [0.2, 0.56],
    name: ['书架', '書架', 'Bookshelf'],
  },
} satisfies Pieces;
