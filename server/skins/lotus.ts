/*
 * Builds the pictures of one skin as SVG text: constants hold reusable shapes, small functions
 * colour or lengthen them, and the exported object puts them together into pictures of fixed
 * sizes. Shapes are drawn around their own origin, and `place` gives them position, size and turn.
 * Several pictures share the pond, each with its own height. Scattered parts take their generator
 * from a fixed text, so a picture comes out the same each time. `pictures` holds functions, so the
 * assembling waits until one is called.
 */
import { seededRandom } from '../random';
import { circle, picture, place, scatter, SHEET } from './draw';
import type { Skin } from './skin';

const sky = ['#dcefdf', '#faf6e6'] as const;
const pale = ['#f1f8f0', '#fcfaf1'] as const;

const petal = 'M0 0c-34-28-36-78 0-118c36 40 34 90 0 118z';
/**
 * The order is the paint order: the outer petals come first and the upright one last, in front.
 * Each turn goes around the origin, where the petal has its base, so the five fan out from one
 * point.
 */
const bloom = [
  [-72, '#f6b8c3'],
  [72, '#f6b8c3'],
  [-40, '#f9ccd3'],
  [40, '#f9ccd3'],
  [0, '#fde3e6'],
]
  .map(([turn, colour]) => `<path d="${petal}" transform="rotate(${turn})" fill="${colour}"/>`)
  .join('');
const flower = `${bloom}<path d="M-52-8q52 34 104 0q-18 34-52 34t-52-34z" fill="#f3a3b3"/>`;
const bud = `<path d="${petal}" fill="#f4a9b7"/><path d="M0 0c-20-28-20-66 0-100c20 34 20 72 0 100z" fill="#f9cbd3"/>`;

const stem = (height: number) =>
  `<path d="M0 0q14 ${height / 2} 0 ${height}" fill="none" stroke="#6c9f6f" stroke-width="9" stroke-linecap="round"/>`;

/** A leaf that lies on the water, seen from the side. */
const pad = (colour: string, vein: string) =>
  `<ellipse rx="150" ry="44" fill="${colour}"/><path d="M0-2L-118-14M0-2L-70-34M0-2L20-40M0-2L104-26M0-2L124 12M0-2L40 38M0-2L-60 34" stroke="${vein}" stroke-width="4" stroke-linecap="round"/><path d="M0-2L150-8 142 12z" fill="#b9dcc8"/>`;

/** A leaf that stands above the water on its stem. */
const parasol = (colour: string, vein: string) =>
  `<path d="M-128 8q22-92 128-92t128 92q-30-20-60 0q-34-22-68 0q-34-22-68 0q-30-20-60 0z" fill="${colour}"/><path d="M0-84V0M0-84Q-70-58-92 2M0-84Q70-58 92 2" fill="none" stroke="${vein}" stroke-width="4"/>`;

const dragonfly = `<g fill="#8fc3c9" opacity=".72"><ellipse cx="-44" cy="-14" rx="46" ry="11" transform="rotate(14 -44 -14)"/><ellipse cx="44" cy="-14" rx="46" ry="11" transform="rotate(-14 44 -14)"/><ellipse cx="-36" cy="10" rx="38" ry="9" transform="rotate(-12 -36 10)"/><ellipse cx="36" cy="10" rx="38" ry="9" transform="rotate(12 36 10)"/></g><path d="M0-20V78" stroke="#d65f4b" stroke-width="9" stroke-linecap="round"/><circle cy="-28" r="12" fill="#b84a3a"/>`;

/**
 * `top` shifts the scene and also seeds the ripples, so ponds with different tops ripple
 * differently. The front water starts near `top + 400`: with `pond(60, 450)` that is 460, so
 * almost none of it shows.
 */
function pond(top: number, bottom: number) {
  const random = seededRandom(`pond ${top}`);
  const tall = (shape: string, x: number, y: number, scale: number) =>
    place(stem(360) + shape, x, top + y, scale);
  // Later strings cover earlier ones. The front water comes last and hides the foot of the large
  // flower on the left, whose stem ends at 70 + 360 * 1.05 = 448 below `top`.
  return [
    `<path d="M0 ${top + 96}q250-26 500 0t500 0V${bottom}H0z" fill="#c9e5d5"/>`,
    scatter(random, 9, [0, top + 130, 1000, top + 330], (x, y) =>
      place(
        '<path d="M-70 0q35-12 70 0t70 0" fill="none" stroke="#fff" stroke-width="5" opacity=".7"/>',
        x,
        y,
      ),
    ),
    tall(parasol('#8fbf8d', '#79ac7b'), 250, 60, 0.78),
    tall(bud, 372, 40, 0.5),
    tall(parasol('#7fb384', '#6a9f72'), 820, 30, 0.95),
    tall(flower, 660, 36, 0.72),
    place(pad('#84b98a', '#6fa577'), 500, top + 236, 0.8),
    place(pad('#6ea97a', '#5b9569'), 130, top + 300, 1.2),
    tall(flower, 110, 70, 1.05),
    place(pad('#79b083', '#649b70'), 850, top + 330, 1.25),
    `<path d="M0 ${top + 400}q250 22 500 0t500 0V${bottom}H0z" fill="#b4d9c5"/>`,
  ].join('');
}

const drops = (seed: string, count: number, bottom: number) => {
  const random = seededRandom(seed);
  return scatter(random, count, [0, 0, SHEET, bottom], (x, y) =>
    circle(x, y, random.between(6, 26), '#ffffff', 0.45),
  );
};

export const lotus: Skin = {
  id: 2,
  productId: 'lotus_pond',
  name: ['荷塘小暑', '荷塘小暑', 'Lotus Pond in July'],
  unlockMode: 1,
  topColour: '#dcefdf',
  pictures: {
    cover: () =>
      picture(
        900,
        1200,
        circle(660, 280, 110, '#fff3c9') +
          place(dragonfly, 300, 420, 1.5, 24) +
          place(pond(0, 900), -40, 610, 1.4),
        sky,
      ),
    home_sky: () =>
      picture(SHEET, 2200, circle(210, 300, 92, '#fff3c9', 0.9) + drops('sky', 26, 1500), sky),
    home_ground: () => picture(SHEET, 950, pond(90, 950)),
    home_left: () => picture(220, 420, place(dragonfly, 96, 250, 0.95, 34)),
    home_right: () => picture(180, 320, place(dragonfly, 96, 130, 0.66, -28)),
    page: () => picture(SHEET, 2200, drops('page', 44, 2200), pale),
    banner: () => picture(SHEET, 620, drops('banner', 12, 300) + pond(210, 620), sky),
    garland: () => {
      const leaf = '<path d="M0 0q30 34 0 92q-30-58 0-92z"/>';
      // Remainders stand in for chance: sizes repeat after 4 leaves and turns after 5 (-18, 0, 18,
      // -9, 9), so the pair repeats only after 20. The last leaf hangs at 20 + 25 * 39 = 995.
      const willow = Array.from({ length: 26 }, (_, index) =>
        place(leaf, 20 + index * 39, -14, 0.75 + (index % 4) * 0.14, ((index * 7) % 5) * 9 - 18),
      );
      return picture(SHEET, 130, `<g fill="#8cc08f">${willow.join('')}</g>`);
    },
    keepsake: () =>
      picture(
        300,
        300,
        place(pad('#7fb384', '#6a9f72'), 150, 244, 0.9) + place(flower, 150, 222, 1.25),
      ),
    mypage_header: () =>
      picture(SHEET, 450, place(dragonfly, 420, 110, 0.8, 40) + pond(60, 450), sky),
    // The petal grows upwards from its base, so it is placed near the lower edge: from 130 its tip
    // reaches 130 - 118 = 12.
    falling_one: () => picture(140, 140, place(`<path d="${petal}" fill="#f6b8c3"/>`, 70, 130)),
    falling_two: () =>
      picture(140, 140, place(`<path d="${petal}" fill="#f9ccd3"/>`, 70, 120, 0.85)),
  },
};
