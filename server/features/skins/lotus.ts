import { seededRandom } from '../../random';
import { circle, faint, picture, place, scatter, SHEET, veil } from './draw';
import type { Skin } from './skin';

const sky = ['#cfe9dc', '#eaf4e2', '#fdf3dc', '#fdf3dc'];
const pale = ['#ecf6ee', '#f8faf2', '#fdfaf0'];

const petal = 'M0 0c-34-28-36-78 0-118c36 40 34 90 0 118z';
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

const bridge = `<path d="M-190 0Q0-150 190 0h-62Q0-92-128 0z" fill="#f7f3e6"/><path d="M-190 0Q0-150 190 0" fill="none" stroke="#c98d6b" stroke-width="7"/><path d="M-150-42v-26M-90-62v-28M-30-74v-28M30-74v-28M90-62v-28M150-42v-26" stroke="#c98d6b" stroke-width="6" stroke-linecap="round"/><path d="M-172-44Q0-174 172-44" fill="none" stroke="#c98d6b" stroke-width="6" stroke-linecap="round"/>`;

const pavilion = `<path d="M-58 0v-74M58 0v-74M-24 0v-74M24 0v-74" stroke="#b8654a" stroke-width="9"/><path d="M-74 0h148v12h-148z" fill="#e9dfcb"/><path d="M-104-66Q-50-78 0-140Q50-78 104-66Q52-72 0-72T-104-66z" fill="#5f8f86"/><circle cy="-144" r="8" fill="#d9a441"/>`;

const mist = (top: number) =>
  `<path d="M0 ${top + 110}V${top + 20}q90-80 190-30q80-90 190-10q120 50 210-20q110-80 220 0q90-40 190 30v120z" fill="#c3e0d0" opacity=".8"/><path d="M0 ${top + 110}V${top + 70}q160-60 300-6q150-60 330 4q170-70 370 0v42z" fill="#add3c0" opacity=".8"/>`;

function pond(top: number, bottom: number) {
  const random = seededRandom(`pond ${top}`);
  const tall = (shape: string, x: number, y: number, scale: number) =>
    place(stem(360) + shape, x, top + y, scale);
  return [
    mist(top),
    place(pavilion, 392, top + 100, 0.74),
    place(bridge, 612, top + 108, 0.72),
    `<path d="M0 ${top + 100}q250-18 500 0t500 0V${bottom}H0z" fill="#cfe9db"/>`,
    faint(place(bridge, 612, top + 112, 0.72).replace('scale(0.72)', 'scale(0.72 -0.5)'), 0.28),
    scatter(random, 10, [0, top + 150, 1000, top + 330], (x, y) =>
      place(
        '<path d="M-70 0q35-12 70 0t70 0" fill="none" stroke="#fff" stroke-width="5" opacity=".7"/>',
        x,
        y,
      ),
    ),
    place(pad('#9ccaa2', '#86b68e'), 640, top + 214, 0.5),
    place(pad('#93c39a', '#7dae86'), 330, top + 232, 0.56),
    tall(parasol('#8fbf8d', '#79ac7b'), 214, 80, 0.7),
    tall(bud, 300, 96, 0.44),
    tall(parasol('#7fb384', '#6a9f72'), 880, 40, 0.95),
    tall(flower, 752, 92, 0.72),
    tall(flower, 84, 70, 1.05),
    place(pad('#6ea97a', '#5b9569'), 92, top + 320, 1.1),
    place(pad('#79b083', '#649b70'), 900, top + 336, 1.15),
    `<path d="M0 ${top + 420}q250 22 500 0t500 0V${bottom}H0z" fill="#bfe0cf"/>`,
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
  topColour: '#ecf6ee',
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
    home_ground: () => picture(SHEET, 1100, pond(240, 1100)),
    home_left: () => picture(220, 500, place(dragonfly, 96, 250, 0.95, 34)),
    home_right: () => picture(180, 400, place(dragonfly, 96, 210, 0.66, -28)),
    page: () => picture(SHEET, 2200, pond(1360, 2200) + veil(0.6) + drops('page', 40, 1500), pale),
    banner: () => picture(SHEET, 620, drops('banner', 12, 300) + pond(210, 620), sky),
    garland: () => {
      const leaves = [14, 34, 54, 74, 92]
        .map((y, index) =>
          place('<path d="M0 0q8 12 1 32q-9-16-1-32z"/>', 0, y, 1, index % 2 ? 34 : -34),
        )
        .join('');
      const twig = `<path d="M0-20V96" stroke="#7cae80" stroke-width="2.5"/>${leaves}`;
      const willow = Array.from({ length: 21 }, (_, index) =>
        place(twig, 10 + index * 49, -((index * 37) % 64), 1, ((index * 7) % 5) * 3 - 6),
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
    falling_one: () => picture(140, 140, place(`<path d="${petal}" fill="#f6b8c3"/>`, 70, 130)),
    falling_two: () =>
      picture(140, 140, place(`<path d="${petal}" fill="#f9ccd3"/>`, 70, 120, 0.85)),
  },
};
