/** The one-legged beast of the old tales that makes music, writing some before the low sun. */
import { shadow, shine } from '../draw/light.mjs';
import { note } from '../draw/music.mjs';
import { colour as c, dim, lit, mix } from '../draw/palette.mjs';
import { pine, tuft } from '../draw/plants.mjs';
import {
  circle,
  down,
  ellipse,
  inside,
  line,
  path,
  picture,
  place,
  rect,
  slant,
} from '../draw/svg.mjs';

const coat = c.lake;
const dark = mix(c.lake, c.night, 0.45);

const sun = [
  circle(236, 132, 116, down(c.sun, c.apricot)),
  inside(
    'M120 132a116 116 0 0 0 232 0z',
    path('M90 214Q150 150 206 186Q262 136 318 184Q350 168 390 200V260H90z', c.sage),
    path('M90 236Q170 190 236 222Q300 192 390 232V270H90z', c.leaf),
  ),
];

/** The sheet that it writes on, blown about it by the wind. */
const sheet = [
  path(
    'M286 196C330 168 356 214 402 188Q430 172 452 188L456 238Q430 224 406 240C360 266 330 218 290 246z',
    slant(c.white, c.paper, c.plaster),
  ),
  line(
    'M296 209C334 186 358 228 404 202Q430 188 448 200M297 221C334 198 358 240 405 214Q430 200 449 212M298 233C334 210 358 252 406 226Q430 212 450 224',
    c.clay,
    1.6,
  ),
  place(326, 212, note(c.ink), { scale: 0.8 }),
  place(394, 218, note(c.seal), { scale: 0.8 }),
];

const head = [
  // Its ears hang like those of an ox; horns it has none.
  path('M-46-24C-78-36-98-20-94-4C-76 8-58 2-44-8z', dark),
  path('M46-24C78-36 98-20 94-4C76 8 58 2 44-8z', dim(coat, 0.12)),
  path(
    'M0-62C38-62 56-40 56-10C56 30 36 46 0 46S-56 30-56-10C-56-40-38-62 0-62z',
    down(lit(coat), coat),
  ),
  path('M-16-60Q-6-84 10-78Q2-70 14-60Q24-72 30-66Q24-54 18-52z', dark),
  ellipse(0, 26, 38, 24, c.mist),
  ellipse(-11, 20, 3.6, 4.6, dark),
  ellipse(11, 20, 3.6, 4.6, dark),
  line('M-10 34q10 8 20 0', dark, 3.4),
  ellipse(-26, -12, 5.4, 7, c.ink),
  ellipse(26, -12, 5.4, 7, c.ink),
  circle(-28, -15, 2, c.white),
  circle(24, -15, 2, c.white),
  ellipse(-40, 4, 9, 6, c.blush, { opacity: '.5' }),
  ellipse(40, 4, 9, 6, c.blush, { opacity: '.5' }),
];

const body = [
  line('M178 238C140 246 132 214 146 200', dark, 9),
  ellipse(145, 196, 9, 11, dark),
  // The one leg with its hoof.
  path('M214 246Q218 280 210 296H262Q254 280 258 246z', down(coat, dim(coat))),
  path('M208 290h56q6 14-4 16h-48q-10-2-4-16z', dark),
  path(
    'M236 140C284 140 304 184 302 220C300 256 270 266 236 266S172 256 170 220C168 184 188 140 236 140z',
    down(lit(coat, 0.15), coat, dim(coat, 0.12)),
  ),
  path(
    'M236 182C262 182 272 204 270 226C268 248 254 254 236 254S204 248 202 226C200 204 210 182 236 182z',
    c.mist,
  ),
  path(
    'M184 160Q236 196 288 160Q296 176 286 184Q236 212 186 184Q176 176 184 160z',
    down(c.leaf, c.grove),
  ),
];

const brush = [
  line('M300 214L330 158', c.teak, 6),
  path('M296 208l10 5q-4 16-16 22q-2-14 6-27z', c.ink),
];

const writing = [
  shadow(242, 306, 110, 16, 0.4),
  body,
  place(236, 108, head, { turn: -3 }),
  sheet,
  brush,
  // The arms lie over what they hold.
  line('M276 188Q300 186 314 200', dim(coat, 0.1), 24),
  line('M196 190Q182 206 188 224', dim(coat, 0.06), 23),
];

const notes = [
  place(392, 130, note(c.brick), { scale: 1.2, turn: 8 }),
  place(430, 98, note(c.grove), { turn: -8 }),
  place(100, 92, note(c.brass), { scale: 1.1, turn: -10 }),
];

export const composer = () =>
  picture(500, 330, [
    sun,
    ellipse(250, 304, 214, 18, mix(c.leaf, c.sage, 0.5)),
    place(110, 306, tuft(24)),
    writing,
    notes,
  ]);

/** The same among hills, as the list of discoveries shows it. */
export const composerCover = () =>
  picture(900, 660, [
    rect(0, 0, 900, 660, down(c.sun, c.apricot, c.rose)),
    shine(430, 250, 330, 0.9),
    circle(430, 250, 176, c.white, { opacity: '.75' }),
    path('M0 400Q140 250 300 360Q420 250 560 350Q720 230 900 380V660H0z', c.sage),
    path('M0 470Q220 360 430 450Q640 370 900 460V660H0z', c.leaf),
    path('M0 560Q300 500 560 548Q760 520 900 556V660H0z', down(c.grove, c.moss)),
    place(130, 580, pine(330)),
    place(800, 590, tuft(46)),
    place(250, 616, tuft(34)),
    place(60, 50, [writing, notes], { scale: 1.66 }),
  ]);
