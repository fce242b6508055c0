/** The board on which people ask for music, above the table where it is made. */
import { board } from '../draw/hand.mjs';
import { shine, under } from '../draw/light.mjs';
import { cello, note } from '../draw/music.mjs';
import { colour as c, dim } from '../draw/palette.mjs';
import { blades } from '../draw/plants.mjs';
import { floor, hills, wall, window } from '../draw/room.mjs';
import { circle, down, line, path, picture, place, rect } from '../draw/svg.mjs';
import { books, cup, lamp, score, table } from '../draw/things.mjs';

/** A sheet that hangs by a pin, with something drawn on it. */
const pinned = (x, y, width, height, turn, pin, ...drawing) =>
  place(
    x,
    y,
    [
      board(-width / 2 + 4, 6, width, height, c.shade, 3, { opacity: '.2' }),
      board(-width / 2, 0, width, height, c.white, 3),
      drawing,
      circle(0, 8, 6, pin),
    ],
    { turn },
  );

const written = (x, y, width, count) =>
  line(
    Array.from(
      { length: count },
      (_, index) => `M${x} ${y + index * 13}h${index === count - 1 ? width * 0.6 : width}`,
    ).join(''),
    c.clay,
    4,
  );

const lighthouse = [
  rect(-52, 22, 104, 78, down(c.denim, c.apricot)),
  path('M0 44L-52 30V58zM0 44L52 30V58z', c.sun, { opacity: '.8' }),
  path('M-8 46h16l5 46h-26z', c.white),
  path('M-10 62h20l1 12h-22z', c.brick),
  path('M-8 46L0 36L8 46z', c.seal),
  path('M-52 90Q-20 76 10 90T52 88V100H-52z', c.lake),
];

const cat = [
  rect(-44, 22, 88, 62, c.mist),
  path('M-26 76Q-30 46-18 44L-14 36L-6 44Q14 42 22 60Q30 74 26 76z', c.walnut),
  line('M24 74q16-2 12-20', c.walnut, 6),
];

export const noticeBoard = () =>
  picture(900, 660, [
    wall(0, 0, 900, 500, c.sage),
    floor(0, 500, 900, 160),
    window(40, 60, 170, 270, hills(40, 60, 170, 270)),
    board(258, 46, 592, 330, c.teak, 8),
    rect(272, 60, 564, 302, down('#e9c996', '#dcb57f')),
    pinned(356, 84, 124, 156, -3, c.brick, lighthouse, written(-50, 112, 100, 3)),
    pinned(496, 76, 108, 120, 2, c.grove, cat, written(-42, 96, 84, 2)),
    pinned(640, 92, 130, 92, -2, c.brass, written(-52, 26, 104, 5)),
    pinned(768, 80, 104, 146, 4, c.seal, [
      line('M-40 40h80M-40 50h80M-40 60h80M-40 84h80M-40 94h80M-40 104h80', c.clay, 1.6),
      place(-22, 58, note(c.ink)),
      place(6, 52, note(c.ink)),
      place(-8, 100, note(c.brick)),
      place(24, 94, note(c.ink)),
    ]),
    pinned(468, 224, 92, 110, 3, c.brass, written(-34, 28, 68, 5)),
    pinned(604, 208, 118, 132, -2, c.brick, [
      rect(-46, 22, 92, 60, c.water),
      path('M-46 82Q-20 50 0 68T46 58V82z', c.grove),
      circle(20, 40, 10, c.sun),
      written(-46, 98, 92, 2),
    ]),
    pinned(738, 250, 96, 86, 2, c.grove, written(-36, 26, 72, 4)),
    table(120, 560, 560, 90, 34),
    under(120, 575, 560),
    place(150, 536, lamp(170, c.brick)),
    shine(150, 420, 180, 0.4),
    books(236, 528, 110, 66, 4),
    score(420, 534, -4, 1.2),
    cup(530, 532, 24, c.white),
    place(610, 532, blades(90)),
    place(770, 640, cello(dim(c.brick, 0.05)), { scale: 1.25, turn: 8 }),
  ]);
