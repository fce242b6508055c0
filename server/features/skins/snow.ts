import { seededRandom } from '../../random';
import { circle, faint, glow, hills, picture, place, scatter, SHEET, veil } from './draw';
import type { Skin } from './skin';

const sky = ['#c4d8ec', '#e3ecf5', '#fbeede', '#fbeede'];
const pale = ['#eaf1f8', '#f6f8fb', '#fcf8f2'];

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
  `<path d="M0-${cord}V0" stroke="#8a5a44" stroke-width="4"/>${glow(74, 150)}<rect x="-26" y="-4" width="52" height="14" rx="5" fill="#d9a441"/><ellipse cy="74" rx="76" ry="66" fill="#cf4a39"/><ellipse cy="74" rx="46" ry="66" fill="#dd6348"/><ellipse cy="74" rx="16" ry="66" fill="#f08f5f"/><rect x="-26" y="136" width="52" height="14" rx="5" fill="#d9a441"/><path d="M-12 150v54M0 150v68M12 150v54" stroke="#cf4a39" stroke-width="5" stroke-linecap="round"/>`;

const pine = (colour: string) =>
  `<path d="M0-150l44 66h-20l42 58h-24l46 62h-176l46-62h-24l42-58h-20z" fill="${colour}"/><path d="M0-150l44 66c-22-14-30 6-44-6s-26 16-44 6zM-42-26c20 12 30-8 44 4s26-10 40-4l-18-26h-46z" fill="#fff" opacity=".9"/><path d="M-7 36h14v28h-14z" fill="#7d6555"/>`;

/** A house whose windows light the snow around it. */
const house = `${glow(-20, 190, 100)}<path d="M50-74h20v-58h-20z" fill="#8c5a49"/><path d="M60-140q-26-22 0-44t0-46" fill="none" stroke="#fff" stroke-width="10" stroke-linecap="round" opacity=".75"/><path d="M-78 0v-58h156v58z" fill="#a8705a"/><path d="M-104-52L0-122 104-52z" fill="#fff"/><path d="M-104-52h208l-16 13h-176z" fill="#cfdce8"/><rect x="-54" y="-36" width="36" height="26" rx="3" fill="#ffcf70"/><path d="M-36-36v26M-54-23h36" stroke="#a8705a" stroke-width="3"/><path d="M18 0v-44h32v44z" fill="#7c4c3d"/>`;

const peak = `<path d="M-240 0L-70-190 0-140 60-214 250 0z" fill="#b4c9dc"/><path d="M-128-126L-70-190 0-140 60-214 122-140 92-122 62-150 30-112 0-92-34-118-70-140z" fill="#fff"/>`;

/** A small lantern on a post beside the way. */
const light = `${glow(-62, 62)}<path d="M0 0v-92h20v14" fill="none" stroke="#7c5a4a" stroke-width="6" stroke-linecap="round"/><ellipse cx="20" cy="-60" rx="13" ry="17" fill="#dd5a42"/><ellipse cx="20" cy="-60" rx="5" ry="17" fill="#f9a56b"/>`;

const snowfall = (seed: string, count: number, bottom: number) => {
  const random = seededRandom(seed);
  return scatter(random, count, [0, 0, SHEET, bottom], (x, y) =>
    circle(x, y, random.between(3, 10), '#ffffff', 0.85),
  );
};

function valley(top: number, bottom: number) {
  const random = seededRandom(`valley ${top}`);
  return [
    faint(place(peak, 190, top + 100, 1.05) + place(peak, 690, top + 120, 1.35), 0.75),
    hills(random, top + 30, 50, bottom, '#c3d4e3'),
    scatter(random, 9, [40, top + 116, 960, top + 140], (x, y) =>
      place(pine('#86a6b0'), x, y, random.between(0.36, 0.56)),
    ),
    hills(random, top + 140, 46, bottom, '#dfe8f1'),
    place(house, 790, top + 206, 0.62),
    place(house, 610, top + 226, 0.9),
    place(pine('#56808a'), 130, top + 196, 1.1),
    place(pine('#648d95'), 262, top + 226, 0.8),
    place(pine('#56808a'), 920, top + 232, 0.95),
    hills(random, top + 236, 30, bottom, '#fafcfe'),
    place(light, 350, top + 290, 0.95),
    place(light, 472, top + 262, 0.7),
    place(light, 180, top + 332, 1.2),
  ].join('');
}

export const snow: Skin = {
  id: 1,
  productId: 'snow_lantern',
  name: ['雪夜归灯', '雪夜歸燈', 'Lanterns in the Snow'],
  unlockMode: 0,
  topColour: '#eaf1f8',
  pictures: {
    cover: () =>
      picture(
        900,
        1200,
        `${circle(640, 300, 96, '#fff8e6')}${snowfall('cover', 46, 900)}${place(valley(0, 900), -420, 700, 1.4)}${place(lantern(300), 250, 190, 1.5)}${place(lantern(400), 500, 90, 0.85)}`,
        sky,
      ),
    home_sky: () =>
      picture(SHEET, 2200, circle(770, 330, 74, '#fff8e6', 0.9) + snowfall('sky', 70, 1500), sky),
    home_ground: () => picture(SHEET, 1100, valley(220, 1100)),
    home_left: () => picture(220, 500, place(lantern(240), 100, 190, 0.9)),
    home_right: () => picture(180, 400, place(lantern(260), 90, 160, 0.66)),
    page: () =>
      picture(SHEET, 2200, valley(1360, 2200) + veil(0.6) + snowfall('page', 70, 1500), pale),
    banner: () => picture(SHEET, 620, snowfall('banner', 40, 420) + valley(250, 620), sky),
    garland: () => {
      const random = seededRandom('icicles');
      const icicles = Array.from({ length: 26 }, (_, index) => {
        const x = index * 40;
        const tip = random.whole(40, 116);
        return `<path d="M${x - 12} 12Q${x - 3} 24 ${x} ${tip}Q${x + 3} 24 ${x + 12} 12z"/>`;
      });
      const edge = `<path d="M0 0h1000v18${'q-20 18-40 0'.repeat(25)}z" fill="#f7fafd"/>`;
      return picture(SHEET, 130, `<g fill="#c6daec">${icicles.join('')}</g>${edge}`);
    },
    keepsake: () =>
      picture(
        300,
        300,
        `<ellipse cx="150" cy="270" rx="104" ry="18" fill="#cbd8e4"/><circle cx="150" cy="196" r="78" fill="#dce7f2"/><circle cx="142" cy="190" r="68" fill="#f7fafd"/><circle cx="150" cy="94" r="54" fill="#dce7f2"/><circle cx="145" cy="90" r="47" fill="#f7fafd"/><path d="M100 128q50 26 100 0l6 22q-56 26-112 0z" fill="#cf4a39"/><path d="M186 140l26 56-24 6-16-52z" fill="#b93d2f"/>${circle(132, 86, 6, '#3d4a55')}${circle(168, 86, 6, '#3d4a55')}<path d="M150 96l42 10-42 8z" fill="#f0913f"/>`,
      ),
    mypage_header: () =>
      picture(
        SHEET,
        450,
        snowfall('mine', 40, 300) + valley(130, 450) + place(lantern(120), 120, 40, 0.8),
        sky,
      ),
    falling_one: () => picture(100, 100, place(snowflake('#a3c1dc'), 50, 50)),
    falling_two: () => picture(100, 100, place(snowflake('#c4d8ea'), 50, 50, 0.9, 30)),
  },
};
