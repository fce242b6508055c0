/** The places as the list of discoveries shows them: a look in at the door. */
import { layer } from '../draw/layers.mjs';
import { picture, rect } from '../draw/svg.mjs';
import { composerCover } from './composer.mjs';
import * as jingCafePage from './jingCafePage.mjs';
import * as kennelPage from './kennelPage.mjs';
import * as musicRoomPage from './musicRoomPage.mjs';
import { noticeBoard } from './noticeBoard.mjs';
import { background as northernTown } from './northernTown.mjs';
import * as shenCafePage from './shenCafePage.mjs';
import { elementsFrame } from './templeBoxes.mjs';
import * as templePage from './templePage.mjs';

const size = { width: 900, height: 660 };

/** A part of a page that is 1200 wide: where it begins, and how wide it is. */
const part = (page, height, x, y, width) => () => {
  const scale = size.width / width;
  return picture(size.width, size.height, [
    layer(page(), -x * scale, -y * scale, 1200 * scale, height * scale),
  ]);
};

export const covers = {
  'Studio.webp': part(musicRoomPage.page, 2048, 130, 580, 1070),
  'JingCafe.webp': part(jingCafePage.page, 2048, 0, 20, 1200),
  'ShenCafe.webp': part(shenCafePage.page, 2048, 0, 450, 1200),
  'Bazi.webp': () =>
    picture(size.width, size.height, [
      rect(0, 0, size.width, size.height, '#ead9bf'),
      layer(elementsFrame(), 160, 40, 580, 580),
    ]),
  'FiveElements.webp': part(templePage.page, 2191, 870, 740, 330),
  'Temple.webp': part(templePage.page, 2191, 0, 260, 1200),
  'MyWorldLegacy.webp': part(northernTown, 2140, 100, 900, 1000),
  'DogHome.webp': part(kennelPage.room, 2800, 300, 1150, 900),
  'NewComposition.webp': composerCover,
  'Workhub.webp': noticeBoard,
};
