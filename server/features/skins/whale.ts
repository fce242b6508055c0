import { seededRandom } from '../../random';
import { circle, picture, place, scatter, SHEET, veil } from './draw';
import type { Skin } from './skin';

const sky = ['#bdbbe6', '#dcd0ec', '#fbd9d6', '#fde9d6'];
const pale = ['#eeecfa', '#f8f3fa', '#fef5f0'];

const star = 'M0-50L14-16 50-12 23 12 31 48 0 29-31 48-23 12-50-12-14-16z';
const goldStar = `<path d="${star}" fill="#f3bf5b" stroke="#f3bf5b" stroke-width="12" stroke-linejoin="round"/>`;
const creamStar = `<path d="${star}" fill="#fff1cf" stroke="#fff1cf" stroke-width="12" stroke-linejoin="round"/>`;

const moon = '<path d="M800 226a92 92 0 1 0 70 150a78 78 0 1 1-70-150z" fill="#fff4d6"/>';

const cloud = (colour: string) =>
  `<path d="M-170 40a52 52 0 0 1 12-102a82 82 0 0 1 150-34a66 66 0 0 1 112 40a50 50 0 0 1 66 96z" fill="${colour}"/>`;

/** A whale that swims to the left. */
const whale = `<path d="M-250 0c0-92 96-136 208-128c118 8 196 58 262 92c30 14 58-6 62-46c-34-8-52-34-50-64c38-4 66 12 76 40c20-24 50-32 84-20c-6 36-32 58-66 60c0 84-58 132-142 148c-60 34-156 46-250 36c-112-12-184-52-184-118z" fill="#6f7fba"/><path d="M-246 24c60 30 240 50 350 24c-40 40-110 70-170 70c-104-8-172-44-180-94z" fill="#eae6f6"/><path d="M-190 56c70 22 190 36 300 22M-160 78c60 18 140 28 220 20" fill="none" stroke="#c9c5e2" stroke-width="5" stroke-linecap="round"/><path d="M-20 56c6 50 44 84 92 88c-2-50-28-84-66-98z" fill="#5e6eaa"/><circle cx="-168" cy="-10" r="9" fill="#2f3a66"/><path d="M-186-44q18-14 38-6" fill="none" stroke="#5e6eaa" stroke-width="6" stroke-linecap="round"/>`;
const spout = `<g transform="translate(-56 10)" fill="none" stroke="#fff" stroke-width="11" stroke-linecap="round"><path d="M-90-146q-4-50-44-62M-90-146q0-60 6-84M-90-146q6-50 46-56"/></g>`;

/** It carries a small garden, with somebody at home. */
const garden = `<ellipse cx="46" cy="-112" rx="104" ry="20" fill="#8dbb94" transform="rotate(12 46 -112)"/><path d="M8-118v-46M108-96v-40" stroke="#8a6a58" stroke-width="8"/><circle cx="8" cy="-182" r="34" fill="#7fae88"/><circle cx="-10" cy="-164" r="20" fill="#93c09a"/><circle cx="110" cy="-150" r="26" fill="#93c09a"/><path d="M34-110v-46h48v56z" fill="#fff1e2"/><path d="M24-152l34-34 36 38z" fill="#d9785f"/><path d="M48-140h18v18h-18z" fill="#ffc860"/>`;

const balloon = `<path d="M0-60c44 0 62 34 54 66c-6 24-28 40-36 54h-36c-8-14-30-30-36-54c-8-32 10-66 54-66z" fill="#f08f7a"/><path d="M0-60c18 0 26 34 22 66c-4 24-10 40-14 54h-16c-4-14-10-30-14-54c-4-32 4-66 22-66z" fill="#fde3cf"/><path d="M-14 62l4 22M14 62l-4 22" stroke="#8a6a58" stroke-width="3"/><rect x="-13" y="82" width="26" height="18" rx="4" fill="#a97a5c"/>`;

const stars = (seed: string, count: number, bottom: number) => {
  const random = seededRandom(seed);
  return scatter(random, count, [20, 20, SHEET - 20, bottom], (x, y, index) =>
    index % 4 === 0
      ? place(creamStar, x, y, random.between(0.18, 0.34), random.whole(0, 70))
      : circle(x, y, random.between(3, 7), '#ffffff', 0.8),
  );
};

function cloudSea(top: number, bottom: number) {
  const random = seededRandom(`clouds ${top}`);
  const bank = (y: number, scale: number, colour: string) =>
    Array.from({ length: 5 }, (_, index) =>
      place(
        cloud(colour),
        index * 250 + random.between(-50, 50),
        top + y + random.between(-16, 16),
        scale,
      ),
    ).join('') + `<rect y="${top + y + 20}" width="${SHEET}" height="${bottom}" fill="${colour}"/>`;
  return bank(90, 0.8, '#e6dcef') + bank(210, 1, '#f6e7ea') + bank(340, 1.15, '#fff7f1');
}

const swimming = (top: number) =>
  cloudSea(top, 1200) +
  place(balloon, 150, top + 20, 0.7, 4) +
  place(balloon, 268, top + 74, 0.4, -6) +
  place(garden + whale + spout, 570, top + 156, 0.76, -5) +
  place(cloud('#fff7f1'), 250, top + 300, 1.3) +
  place(cloud('#fff7f1'), 760, top + 300, 1.2) +
  `<rect y="${top + 330}" width="${SHEET}" height="1200" fill="#fff7f1"/>`;

export const whaleSong: Skin = {
  id: 3,
  productId: 'whale_song',
  name: ['星海鲸歌', '星海鯨歌', 'Whale Song at Dusk'],
  unlockMode: 1,
  topColour: '#eeecfa',
  pictures: {
    cover: () =>
      picture(
        900,
        1200,
        stars('cover', 40, 560) + place(moon, -200, 20) + place(swimming(0), -330, 560, 1.4),
        sky,
      ),
    home_sky: () => picture(SHEET, 2200, stars('sky', 60, 1400) + moon, sky),
    home_ground: () => picture(SHEET, 1100, swimming(260)),
    home_left: () =>
      picture(
        220,
        500,
        `<path d="M90 0V320M170 0V200" stroke="#fff" stroke-width="4" opacity=".8"/>${place(goldStar, 90, 356, 0.9)}${place(creamStar, 170, 226, 0.62)}`,
      ),
    home_right: () =>
      picture(
        180,
        400,
        `<path d="M90 0V230" stroke="#fff" stroke-width="4" opacity=".8"/>${place(goldStar, 90, 264, 0.78, 12)}`,
      ),
    page: () => picture(SHEET, 2200, swimming(1400) + veil(0.55) + stars('page', 50, 1500), pale),
    banner: () => picture(SHEET, 620, stars('banner', 30, 260) + swimming(200), sky),
    garland: () => {
      const string = Array.from({ length: 11 }, (_, index) => {
        const length = 26 + ((index * 37) % 60);
        return `<path d="M${index * 96 + 20} 0v${length}" stroke="#fff" stroke-width="3"/>${place(index % 2 ? creamStar : goldStar, index * 96 + 20, length + 14, 0.32)}`;
      });
      return picture(SHEET, 130, string.join(''));
    },
    keepsake: () =>
      picture(
        300,
        300,
        place(whale + spout, 120, 170, 0.4, -6) +
          place(cloud('#e9dcf2'), 96, 250, 0.46) +
          place(cloud('#f3e8f6'), 200, 262, 0.5),
      ),
    mypage_header: () => picture(SHEET, 450, stars('mine', 26, 200) + swimming(70), sky),
    falling_one: () => picture(120, 120, place(goldStar, 60, 60)),
    falling_two: () => picture(120, 120, place(goldStar, 60, 60, 0.7, 20)),
  },
};
