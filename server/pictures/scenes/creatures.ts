import { mix } from '../palettes';
import {
  backdrop,
  circle,
  curve,
  lamp,
  line,
  path,
  place,
  repeat,
  ridge,
  round,
  stars,
  type Scene,
} from '../sheet';

export const cat: Scene = (sheet) => {
  const { palette, width, height } = sheet;
  const x = sheet.across(0.62);
  const body = path(
    'M-46 0C-64 -44 -40 -96 -22 -116C-34 -128 -38 -146 -35 -164L-32 -190L-12 -176Q0 -179 12 -176L32 -190L35 -164C38 -146 34 -128 22 -116C40 -96 64 -44 46 0Z',
    palette.near,
  );
  const tail = line('M34 -8C92 0 104 -38 84 -60C72 -72 58 -58 68 -48', palette.near, 13);
  const tiles = repeat(Math.ceil(width / 44) + 1, (index) => `M${index * 44 - 22} 470V${height}`);
  const edge = repeat(Math.ceil(width / 44) + 1, (index) =>
    circle(index * 44, 474, 15, palette.near),
  );
  const roof =
    path(`M0 448H${width}V${height}H0Z`, mix(palette.near, palette.far, 0.25)) +
    line(tiles, palette.near, 6) +
    path(`M0 440H${width}V462H0Z`, palette.near) +
    edge;
  return (
    backdrop(sheet) +
    stars(sheet, 24, 380) +
    lamp(sheet, x, 270, 150, palette.accent) +
    roof +
    place(x, 444, 1.15, tail + body)
  );
};

export const cranes: Scene = (sheet) => {
  const { palette, width, height } = sheet;
  const white = palette.light;
  const dark = palette.near;
  const crane =
    line('M-44 6L-138 26M-44 10L-134 34', dark, 4) +
    path('M10 -4C0 -50 24 -104 78 -140C84 -96 70 -40 40 -2Z', mix(white, palette.far, 0.35)) +
    path('M78 -140C84 -122 82 -100 76 -82L46 -112C56 -124 66 -132 78 -140Z', dark) +
    path(
      'M-56 8C-30 -20 30 -22 62 -6C92 -10 116 -26 146 -30L148 -25C122 -16 96 6 64 12C28 26 -22 24 -56 8Z',
      white,
    ) +
    path('M34 -6C10 -58 -42 -110 -112 -126C-108 -74 -66 -16 -14 8Z', white) +
    path('M-112 -126C-110 -104 -102 -82 -90 -62L-46 -92C-66 -108 -88 -120 -112 -126Z', dark) +
    line('M100 -8C118 -18 132 -25 146 -28', dark, 5) +
    line('M148 -28L176 -29', dark, 3.5) +
    circle(146, -31, 6, '#d3382a');
  const turn = sheet.quiet === 'left' ? -1 : 1;
  const fly = (part: number, y: number, size: number) =>
    `<g transform="translate(${round(sheet.across(part))} ${y}) scale(${turn * size} ${size}) rotate(-8)">${crane}</g>`;
  const clouds = repeat(5, (index) =>
    line(
      `M${round(width * (0.05 + index * 0.17))} ${470 + (index % 3) * 42}h${round(width * 0.27)}`,
      white,
      26,
      { opacity: 0.5 },
    ),
  );
  return (
    backdrop(sheet) +
    circle(sheet.across(0.62), 270, 170, palette.accent) +
    path(ridge(sheet, 560, 130, Math.round(4 * (width / height))), palette.far) +
    clouds +
    fly(0.6, 290, 1.45) +
    fly(0.3, 440, 0.62) +
    fly(0.86, 120, 0.5)
  );
};

export const caravan: Scene = (sheet) => {
  const { random, palette, width, height } = sheet;
  const camel = path(
    'M-40 -34C-38 -50 -28 -52 -24 -64C-16 -78 -6 -66 -3 -56C2 -62 4 -76 14 -74C24 -72 26 -56 32 -50C44 -46 48 -58 50 -72C52 -82 62 -84 72 -78L71 -72C62 -71 60 -68 59 -60C57 -40 46 -30 34 -28L36 0H30L25 -24H-22L-27 0H-33L-31 -24C-38 -24 -41 -28 -40 -34ZM-18 0L-14 -26H-8L-13 0ZM14 0L18 -26H24L20 0Z',
    palette.near,
  );
  const turn = sheet.quiet === 'left' ? 1 : -1;
  const crest = 432;
  const walkers = repeat(
    4,
    (index) =>
      `<g transform="translate(${round(sheet.across(0.9 - index * 0.2))} ${crest - index * 5 + 6}) scale(${-turn * 0.82} .82)">${camel}</g>`,
  );
  const dune = (y: number, colour: string, shade: string) => {
    const top = width * random.between(0.3, 0.7);
    return (
      path(`M0 ${y}Q${round(top)} ${y - 40} ${width} ${y + 6}V${height}H0Z`, colour) +
      path(
        `M${round(top)} ${y - 16}C${round(top + 60)} ${y + 40} ${round(top - 80)} ${y + 80} ${round(top + 30)} ${height}H${width}V${y + 6}Q${round(top + width * 0.2)} ${y - 20} ${round(top)} ${y - 16}Z`,
        shade,
      )
    );
  };
  return (
    backdrop(sheet) +
    lamp(sheet, sheet.across(0.62), 245, 108, palette.accent) +
    dune(375, palette.far, mix(palette.far, palette.near, 0.18)) +
    walkers +
    dune(440, mix(palette.far, palette.near, 0.35), mix(palette.far, palette.near, 0.5)) +
    dune(530, mix(palette.far, palette.near, 0.6), mix(palette.far, palette.near, 0.75))
  );
};

export const foldedBird: Scene = (sheet) => {
  const { palette } = sheet;
  const shade = (part: number) => mix(palette.light, palette.accent, part);
  const bird =
    path('M-30 20L-170 -40L-60 60Z', shade(0.55)) +
    path('M20 10L70 -170L-50 30Z', shade(0.35)) +
    path('M20 10L70 -170L96 20Z', shade(0.75)) +
    path('M-60 60L-50 30L96 20L40 92Z', shade(0.15)) +
    path('M-60 60L40 92L-10 112Z', shade(0.5)) +
    path('M96 20L40 92L150 -70Z', shade(0.3)) +
    path('M150 -70L128 -34L186 -42Z', shade(0.9)) +
    path('M-50 30L-130 -150L20 10Z', shade(0.05)) +
    path('M-50 30L-130 -150L-78 46Z', shade(0.3));
  const turn = sheet.quiet === 'left' ? -1 : 1;
  const creases = line(
    'M0 0L600 600M600 0L0 600M300 0V600M0 300H600M0 300L300 0L600 300L300 600Z',
    palette.far,
    2.5,
    { opacity: 0.3, transform: `translate(${round((sheet.width - 600) / 2)} 0)` },
  );
  return (
    backdrop(sheet) +
    creases +
    `<g transform="translate(${round(sheet.across(0.56))} 335) scale(${turn * 1.3} 1.3)">${bird}</g>`
  );
};

export const kite: Scene = (sheet) => {
  const { palette, width, height } = sheet;
  const x = sheet.across(0.66);
  const side = sheet.quiet === 'left' ? -1 : 1;
  const red = mix(palette.accent, '#d8432b', 0.5);
  const swallow =
    path(
      'M0 -70C34 -64 40 -36 26 -14C80 -44 140 -40 176 -6C130 2 70 22 24 40L64 132L0 78L-64 132L-24 40C-70 22 -130 2 -176 -6C-140 -40 -80 -44 -26 -14C-40 -36 -34 -64 0 -70Z',
      red,
    ) +
    path('M0 -8C20 4 20 44 0 66C-20 44 -20 4 0 -8Z', palette.light) +
    circle(-12, -42, 7, palette.light) +
    circle(12, -42, 7, palette.light) +
    path(
      'M70 -16C96 -22 124 -20 144 -8C116 -4 92 4 66 12ZM-70 -16C-96 -22 -124 -20 -144 -8C-116 -4 -92 4 -66 12Z',
      palette.light,
      { opacity: 0.85 },
    );
  const handX = sheet.across(0.28);
  const thread = line(
    curve([
      [x, 240],
      [x + side * 40, 380],
      [(x + handX) / 2, 470],
      [handX + 9, 486],
    ]),
    palette.near,
    2,
  );
  const boy =
    circle(0, -62, 11, palette.near) +
    path('M-10 -48H10L14 -12H-14ZM-10 -14H-2L-5 14H-11ZM2 -14H10L12 14H6Z', palette.near) +
    line(`M${-side * 6} -44L${side * 14} -68`, palette.near, 6);
  return (
    backdrop(sheet) +
    repeat(3, (index) =>
      line(
        `M${round(width * (0.1 + index * 0.33))} ${330 + (index % 2) * 60}h${90 + index * 22}`,
        palette.light,
        20,
        { opacity: 0.6 },
      ),
    ) +
    path(ridge(sheet, 560, 70, 2), palette.far) +
    path(`M0 540Q${round(handX)} 500 ${width} 590V${height}H0Z`, palette.near) +
    thread +
    place(x, 215, 1.15, swallow, side * 14) +
    place(handX, 510, 0.9, boy)
  );
};
