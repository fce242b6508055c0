/*
 * Draws a head-and-shoulders figure as a string of SVG, with each feature chosen by the sheet's
 * random source. Skin, hair, hairstyle, eyes, mouth and glasses are drawn first, then the cloth
 * and collar as the result is put together, so moving one of these draws changes which values the
 * others receive. A hairstyle yields two layers, one painted under the body and one over the face.
 * All parts share coordinates centred on the head and are moved to the sheet in one step.
 */
import type { Random } from '@/server/random';

import { mix, type Palette } from '../palettes';
import { backdrop, circle, line, path, place, type Scene } from '../sheet';

interface Look {
  hair: string;
  palette: Palette;
}

/**
 * Skin and hair use fixed colours, while clothes, hat trimmings and background come from the
 * palette.
 */
const skins = ['#f6d2b3', '#eebf98', '#e0a77c', '#c98b62'];
const hairs = ['#1f1b20', '#33231f', '#4b2f25', '#2a2c3c', '#8b8a8c'];

/** What lies behind the head, and what falls over the forehead. */
const styles: readonly ((look: Look) => readonly [behind: string, before: string])[] = [
  ({ hair }) => [
    path(
      'M-112 -40C-118 -170 118 -170 112 -40C116 40 112 130 126 190H-126C-112 130 -116 40 -112 -40Z',
      hair,
    ),
    path(
      'M-94 -14C-100 -130 -40 -136 0 -132C50 -136 100 -120 94 -14C80 -50 60 -70 20 -82C-10 -60 -60 -54 -94 -14Z',
      hair,
    ),
  ],
  ({ hair }) => [
    path(
      'M-110 -30C-120 -160 120 -160 110 -30C114 20 108 54 92 74H-92C-108 54 -114 20 -110 -30Z',
      hair,
    ),
    path('M-96 -6C-104 -140 104 -140 96 -6C92 -28 86 -42 80 -48H-80C-86 -42 -92 -28 -96 -6Z', hair),
  ],
  ({ hair, palette }) => [
    circle(0, -150, 42, hair) + path('M-60 -150L64 -166L66 -159L-58 -142Z', palette.accent),
    path('M-96 0C-108 -138 108 -138 96 0C86 -56 50 -84 0 -88C-50 -84 -86 -56 -96 0Z', hair),
  ],
  ({ hair }) => [
    '',
    path(
      'M-95 -10C-112 -110 -80 -146 -20 -140C30 -160 112 -130 95 -10C90 -36 82 -52 70 -66C30 -48 -20 -60 -50 -84C-72 -62 -88 -40 -95 -10Z',
      hair,
    ),
  ],
  ({ hair }) => [
    [
      [-84, -54],
      [-62, -104],
      [-16, -128],
      [36, -124],
      [78, -90],
      [98, -44],
      [-100, -8],
      [102, 6],
    ]
      .map(([x, y]) => circle(x!, y!, 42, hair))
      .join(''),
    [
      [-58, -78],
      [-20, -94],
      [22, -94],
      [60, -76],
    ]
      .map(([x, y]) => circle(x!, y!, 29, hair))
      .join(''),
  ],
  ({ hair, palette }) => [
    path('M-98 20C-112 -120 112 -120 98 20Z', hair),
    path(
      'M-176 -46C-120 -72 -60 -150 0 -176C60 -150 120 -72 176 -46C90 -30 -90 -30 -176 -46Z',
      mix(palette.accent, '#e8c98c', 0.6),
    ) +
      line('M0 -172L-96 -42M0 -172L-34 -36M0 -172L34 -36M0 -172L96 -42', palette.near, 2.5, {
        opacity: 0.35,
      }),
  ],
  ({ hair, palette }) => [
    path('M-100 10C-110 -140 110 -140 100 10V70H-100Z', hair),
    path('M-96 -4C-104 -140 104 -140 96 -4C70 -40 30 -70 -30 -86C-50 -60 -80 -40 -96 -4Z', hair) +
      line('M-108 0C-116 -170 116 -170 108 0', palette.accent, 13) +
      path('M-126 -24h26v62h-26zM100 -24h26v62h-26z', palette.accent),
  ],
];

function clothes(random: Random, palette: Palette): string {
  const cloth = random.pick([palette.near, palette.accent, palette.far]);
  // The trim takes another palette entry than the cloth: accent cloth gets the near colour, and
  // cloth in near or far gets the accent.
  const trim = cloth === palette.accent ? palette.near : palette.accent;
  // The shoulders end at 330, which lands at 290 + 330 = 620 on the sheet, below its foot at 600,
  // so no gap shows under them.
  const body = path('M-210 330C-204 210 -130 176 -46 160H46C130 176 204 210 210 330Z', cloth);
  // All three collars are built and one is kept. That is harmless because these helpers only
  // return text and store nothing on the sheet.
  const collars = [
    path('M-58 158L24 330H-18L-86 168ZM58 158L-40 330H2L86 168Z', palette.light) +
      path('M58 158L-40 330H-62L38 164Z', trim),
    path('M-56 156C-40 200 40 200 56 156L72 164C56 226 -56 226 -72 164Z', trim),
    path('M-44 138H44V180H-44Z', trim) +
      line('M0 184V330', trim, 5) +
      circle(0, 214, 7, palette.light) +
      circle(0, 258, 7, palette.light),
  ];
  return body + random.pick(collars);
}

/** Somebody, from the shoulders up. */
export const portrait: Scene = (sheet) => {
  const { random, palette, width } = sheet;
  const skin = random.pick(skins);
  const hair = random.pick(hairs);
  const ink = '#3a2320';
  // The style is called at once, so both layers get the same hair colour. The first layer may be
  // empty, as for the short cut that has nothing behind the head.
  const [behind, before] = random.pick(styles)({ hair, palette });
  // The neck starts at 70, well above the chin at 116, so the head painted later covers the join.
  // Its different tint keeps the chin visible against it.
  const neck = path('M-36 70H36V150C36 190 -36 190 -36 150Z', mix(skin, '#b0653f', 0.25));
  const ears = circle(-92, 8, 18, skin) + circle(92, 8, 18, skin);
  const head = path(
    'M-92 -20C-94 -120 94 -120 92 -20C94 60 50 116 0 116C-50 116 -94 60 -92 -20Z',
    skin,
  );
  const eyes = random.pick([
    circle(-36, 12, 7.5, ink) + circle(36, 12, 7.5, ink),
    line('M-50 14q14 12 28 0M22 14q14 12 28 0', ink, 5),
  ]);
  const brows = line('M-52 -14q14 -9 30 -3M22 -17q16 -6 30 3', hair, 5);
  const mouth = line(random.pick(['M-17 72q17 14 34 0', 'M-12 74q14 8 26 -3']), '#b14a3c', 5);
  const cheeks =
    circle(-56, 44, 15, '#e8785f', { opacity: 0.28 }) +
    circle(56, 44, 15, '#e8785f', { opacity: 0.28 });
  const nose = line('M2 24q8 18 -5 22', mix(skin, '#8a4528', 0.5), 4);
  // The lenses share their centres with the eyes. With radius 26 around -36 and 36 their inner
  // edges lie at -10 and 10, just where the bridge begins and ends.
  const glasses = random.chance(0.25)
    ? circle(-36, 12, 26, 'none', { stroke: ink, 'stroke-width': 4 }) +
      circle(36, 12, 26, 'none', { stroke: ink, 'stroke-width': 4 }) +
      line('M-10 10q10 -6 20 0', ink, 4)
    : '';
  // Later parts cover earlier ones: the head hides the inner half of the ears, and the glasses
  // must follow the eyes.
  const face = ears + head + cheeks + eyes + brows + nose + mouth + glasses;
  return (
    backdrop(sheet) +
    circle(width / 2, 290, 232, mix(palette.sky[1], palette.far, 0.6)) +
    place(width / 2, 290, 1, behind + neck + clothes(random, palette) + face + before)
  );
};
