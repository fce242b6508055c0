import type { Text } from '../../content/types';

/**
 * A skin's pictures. Their names are the ids of its resources, and their sizes, in widths of the
 * phone, stand in `index.ts`.
 */
export type SkinPictures = {
  cover: () => string;
  /** Behind the whole home page. */
  home_sky: () => string;
  /** The land at the foot of the home page; its lower half lies behind the bars. */
  home_ground: () => string;
  home_left: () => string;
  home_right: () => string;
  /** Behind lists, so pale that text reads well on it. */
  page: () => string;
  banner: () => string;
  garland: () => string;
  keepsake: () => string;
  mypage_header: () => string;
  falling_one: () => string;
  falling_two: () => string;
};

export type Skin = {
  id: number;
  productId: string;
  name: Text;
  /** 0 is ordinary, 1 marked as a skin for VIP members. */
  unlockMode: 0 | 1;
  /** The colour of the status bar over the skin's backgrounds. */
  topColour: string;
  pictures: SkinPictures;
};
