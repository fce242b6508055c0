/*
 * Builds the pictures of a winter skin as SVG text, from shapes drawn around their own origin and
 * put in place by `place`. Snowfall and valley each start a generator from a text, so the same
 * arguments give the same picture. The valley is layered from back to front and reused at
 * different heights, while lanterns and flakes are added by the single pictures.
 */
import { seededRandom } from '../random';
import { circle, hills, picture, place, scatter, SHEET } from './draw';
import type { Skin } from './skin';

/**
 * `topColour` below repeats the first of these as its own literal, so a change here doesn't reach
 * it.
 */
const sky = ['#d5e2ee', '#f8f3ec'] as const;
const pale = ['#eef3f8', '#fbf9f6'] as const;

/**
 * Each bar runs through the centre and has branches at both ends, so three turns of 60 degrees are
 * enough for six arms.
 */
const flake = [0, 60, 120]
  .map(
    (turn) =>
      `<path d="M0-46V46M0-30l-11-10M0-30l11-10M0 30l-11 10M0 30l11 10" transform="rotate(${turn})"/>`,
  )
  .join('');
const snowflake = (colour: string) =>
  `<g fill="none" stroke="${colour}" stroke-width="7" stroke-linecap="round">${flake}</g>`;

/** A silk lantern hanging from a cord that begins above the picture. */
const lantern = (cord: number) =>
  `<path d="M0-${cord}V0" stroke="#8a5a44" stroke-width="4"/><ellipse cy="74" rx="118" ry="104" fill="#f6b26b" opacity=".22"/><rect x="-26" y="-4" width="52" height="14" rx="5" fill="#d9a441"/><ellipse cy="74" rx="76" ry="66" fill="#cf4a39"/><ellipse cy="74" rx="46" ry="66" fill="#dd6348"/><ellipse cy="74" rx="16" ry="66" fill="#f08f5f"/><rect x="-26" y="136" width="52" height="14" rx="5" fill="#d9a441"/><path d="M-12 150v54M0 150v68M12 150v54" stroke="#cf4a39" stroke-width="5" stroke-linecap="round"/>`;

const pine = (colour: string) =>
  `<path d="M0-150l44 66h-20l42 58h-24l46 62h-176l46-62h-24l42-58h-20z" fill="${colour}"/><path d="M0-150l44 66c-22-14-30 6-44-6s-26 16-44 6zM-42-26c20 12 30-8 44 4s26-10 40-4l-18-26h-46z" fill="#fff" opacity=".9"/><path d="M-7 36h14v28h-14z" fill="#7d6555"/>`;

const house = `<path d="M-78 0v-58h156v58z" fill="#a8705a"/><path d="M-98-54l98-62 98 62z" fill="#fff"/><path d="M-98-54h196l-14 12h-168z" fill="#d5e0ea"/><rect x="-48" y="-38" width="32" height="26" rx="3" fill="#ffd98a"/><rect x="18" y="-44" width="32" height="44" rx="3" fill="#7c4c3d"/>`;

const snowfall = (seed: string, count: number, bottom: number) => {
  const random = seededRandom(seed);
  return scatter(random, count, [0, 0, SHEET, bottom], (x, y) =>
    circle(x, y, random.between(3, 10), '#ffffff', 0.85),
  );
};

/**
 * Hills and small pines share one generator in turn, so an added or moved draw can change whatever
 * comes after it. The order is also the paint order: the last hill is painted over the trunk of
 * the large pine at 160, which ends at 190 + 64 * 1.05 = 257 below `top`.
 */
function valley(top: number, bottom: number) {
  const random = seededRandom(`valley ${top}`);
  return [
    hills(random, top, 60, bottom, '#c6d5e2'),
    scatter(random, 7, [40, top + 96, 960, top + 130], (x, y) =>
      place(pine('#7fa0a8'), x, y, random.between(0.42, 0.62)),
    ),
    hills(random, top + 130, 50, bottom, '#e3ebf2'),
    place(house, 700, top + 214, 1),
    place(pine('#56808a'), 160, top + 190, 1.05),
    place(pine('#648d95'), 290, top + 222, 0.8),
    place(pine('#56808a'), 890, top + 216, 0.9),
    hills(random, top + 230, 36, bottom, '#fbfcfd'),
  ].join('');
}

export const snow: Skin = {
  id: 1,
  productId: 'snow_lantern',
  name: ['雪夜归灯', '雪夜歸燈', 'Lanterns in the Snow'],
  unlockMode: 0,
  topColour: '#d5e2ee',
  pictures: {
    // The valley is shifted left because it is enlarged: the house comes to 700 * 1.4 - 420 = 560.
    // Without the shift it would stand at 980, beyond the width of 900.
    cover: () =>
      picture(
        900,
        1200,
        `${circle(640, 300, 96, '#fff8e6')}${snowfall('cover', 46, 900)}${place(valley(0, 900), -420, 700, 1.4)}${place(lantern(300), 250, 190, 1.5)}${place(lantern(400), 500, 90, 0.85)}`,
        sky,
      ),
    home_sky: () =>
      picture(SHEET, 2200, circle(770, 330, 74, '#fff8e6', 0.9) + snowfall('sky', 70, 1500), sky),
    home_ground: () => picture(SHEET, 950, valley(70, 950)),
    // The cord grows with the lantern, so cord times size has to be at least the lantern's height
    // in the picture, or the cord would end in mid-air. Here 200 * 0.86 = 172 is more than 120.
    home_left: () => picture(220, 420, place(lantern(200), 100, 120, 0.86)),
    home_right: () => picture(180, 320, place(lantern(200), 90, 60, 0.62)),
    page: () => picture(SHEET, 2200, snowfall('page', 60, 2200), pale),
    banner: () => picture(SHEET, 620, snowfall('banner', 40, 420) + valley(250, 620), sky),
    garland: () => {
      const random = seededRandom('icicles');
      const icicles = Array.from({ length: 21 }, (_, index) => {
        const x = index * 50;
        // Each icicle is 48 wide at the top, which leaves a gap of 2 to the next, and its point
        // lies at `x`. The last curve climbs 30 from the point, so a length of at least 34 keeps
        // its end below the upper edge.
        return `<path d="M${x - 24} 0h48q-18 10-24 ${random.whole(34, 96)}q-6-${random.whole(20, 50)}-24-30z"/>`;
      });
      return picture(SHEET, 130, `<g fill="#fff" opacity=".92">${icicles.join('')}</g>`);
    },
    keepsake: () =>
      picture(
        300,
        300,
        `<ellipse cx="150" cy="270" rx="104" ry="18" fill="#cbd8e4"/><circle cx="150" cy="196" r="78" fill="#fff"/><circle cx="150" cy="94" r="54" fill="#fff"/><path d="M100 128q50 26 100 0l6 22q-56 26-112 0z" fill="#cf4a39"/><path d="M186 140l26 56-24 6-16-52z" fill="#b93d2f"/>${circle(132, 86, 6, '#3d4a55')}${circle(168, 86, 6, '#3d4a55')}<path d="M150 96l42 10-42 8z" fill="#f0913f"/>`,
      ),
    mypage_header: () =>
      picture(
        SHEET,
        450,
        snowfall('mine', 40, 300) + valley(130, 450) + place(lantern(120), 120, 40, 0.8),
        sky,
      ),
    // An arm of 46 plus half the line width of 7 makes 49.5, which just fits the 50 between centre
    // and edge.
    falling_one: () => picture(100, 100, place(snowflake('#a3c1dc'), 50, 50)),
    falling_two: () => picture(100, 100, place(snowflake('#c4d8ea'), 50, 50, 0.9, 30)),
  },
};
