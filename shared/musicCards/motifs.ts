import { given } from '@/core/kit/given';
import type { Theme } from './themes';

const circle = (x: number, y: number, r: number, paint: string) =>
  `<circle cx="${x}" cy="${y}" r="${r}" ${paint}/>`;
const ellipse = (x: number, y: number, rx: number, ry: number, paint: string, turn = 0) =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" ${paint}${turn ? ` transform="rotate(${turn} ${x} ${y})"` : ''}/>`;
const path = (d: string, paint: string) => `<path d="${d}" ${paint}/>`;
const fill = (color: string, opacity?: number) =>
  `fill="${color}"${opacity ? ` fill-opacity="${opacity}"` : ''}`;
const stroke = (color: string, width = 1, opacity?: number) =>
  `fill="none" stroke="${color}" stroke-width="${width}"${opacity ? ` stroke-opacity="${opacity}"` : ''}`;

const { cream, clay, sage } = given({ cream: '#EAD4A2', clay: '#D3AC83', sage: '#C8CBA8' });

function flower(x: number, y: number, scale: number, petal: string, centre: string) {
  const petals = [0, 60, 120, 180, 240, 300].map(
    (turn) =>
      `<ellipse cx="0" cy="-21" rx="13" ry="26" fill="${petal}" transform="rotate(${turn})"/>`,
  );
  return `<g transform="translate(${x} ${y}) scale(${scale})">${petals.join('')}${circle(0, 0, 13, fill(centre))}${circle(0, 0, 5, fill(petal, 0.5))}</g>`;
}

const garden = ({ ink, accent, soft }: Theme) => [
  path('M348 268Q313 189 359 145M355 264Q387 220 422 186M349 254Q305 233 282 203', stroke(ink, 3)),
  ellipse(341, 224, 10, 28, fill(soft), -38),
  ellipse(382, 238, 11, 28, fill(soft), 47),
  flower(360, 157, 0.84, accent, cream),
  flower(422, 190, 0.45, clay, ink),
  flower(280, 202, 0.4, sage, accent),
  [
    '<g opacity="0.65">',
    path('M44 874Q88 807 50 771M53 858Q94 850 125 816M620 865Q659 825 671 791', stroke(ink, 2)),
    ellipse(70, 828, 9, 26, fill(soft), -31),
    ellipse(109, 829, 10, 23, fill(soft), 52),
    flower(658, 812, 0.45, accent, cream),
    '</g>',
  ],
];

const stars = [
  [221, 152, 3],
  [456, 122, 3],
  [480, 246, 4],
  [242, 245, 2],
  [411, 273, 2],
  [310, 113, 2],
] as const;

const moonlight = ({ background, accent, soft }: Theme) => [
  circle(360, 190, 62, fill(accent)),
  circle(387, 171, 59, fill(background)),
  ...stars.map(([x, y, r]) => circle(x, y, r, fill(accent))),
  [841, 855, 869].map((y) =>
    path(`M40 ${y}Q185 ${y - 62} 320 ${y + 5}T680 ${y - 9}`, stroke(soft, 2)),
  ),
];

const sunrise = ({ background, ink, accent, soft }: Theme) => [
  circle(360, 190, 57, fill(accent, 0.85)),
  path('M204 249Q291 166 373 233Q457 178 520 253Z', fill(soft)),
  path('M205 266Q291 204 373 255Q457 220 520 270Z', fill(background)),
  path('M256 141Q267 133 278 141M450 170Q461 162 472 170', stroke(ink, 2)),
  [0, 14].map((y) =>
    path(`M42 ${824 + y}Q200 ${856 + y} 357 ${830 + y}T678 ${834 + y}`, stroke(accent, 1, 0.5)),
  ),
];

const celebration = ({ background, ink, accent }: Theme) => [
  path('M360 108V133', stroke(accent, 2)),
  ellipse(360, 191, 57, 59, fill(accent)),
  ellipse(360, 191, 29, 59, stroke(background, 2)),
  path('M360 134V249', stroke(background, 2)),
  `<rect x="340" y="130" width="40" height="7" rx="3" ${fill(ink)}/>`,
  `<rect x="340" y="246" width="40" height="7" rx="3" ${fill(ink)}/>`,
  path('M353 254V275M360 254V282M367 254V275', stroke(accent, 3)),
  path('M249 167L256 160L263 167L256 174ZM466 221L472 215L478 221L472 227Z', fill(accent)),
  [
    path(
      'M42 805Q83 782 105 805Q127 828 153 805M566 858Q603 827 634 852Q651 867 678 850',
      stroke(accent, 1, 0.5),
    ),
    circle(98, 859, 6, stroke(accent, 1, 0.5)),
    circle(620, 800, 4, stroke(accent, 1, 0.5)),
  ],
];

/** The ornaments near the card's lower edge stand in a list of their own. */
const motifs: Readonly<Record<string, (theme: Theme) => (string | string[])[]>> = {
  moonlight,
  sunrise,
  celebration,
};

/** The picture of a look; a compact one lacks those ornaments. */
export const motifOf = (theme: Theme, compact = false) =>
  (motifs[theme.id] ?? garden)(theme)
    .flatMap((part) => (compact && Array.isArray(part) ? [] : part))
    .join('');
