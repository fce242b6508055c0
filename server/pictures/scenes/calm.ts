import { mix } from '../palettes';
import {
  backdrop,
  circle,
  curve,
  line,
  path,
  place,
  repeat,
  round,
  shape,
  type Point,
  type Scene,
} from '../sheet';

/** Bands that swing across the sheet, each a shade further on. */
const ribbons: Scene = (sheet) => {
  const { random, palette, width, height } = sheet;
  const phase = random.between(0, 6);
  const bands = repeat(7, (index) => {
    const points = Array.from({ length: 9 }, (_, step): Point => [
      (step / 8) * (width + 80) - 40,
      150 + index * 68 + Math.sin(step * 0.85 + phase + index * 0.42) * (70 - index * 5),
    ]);
    const colour = index === 2 ? palette.accent : mix(palette.far, palette.near, index / 7);
    return path(`${curve(points)}V${height}H-40Z`, colour);
  });
  return backdrop(sheet) + bands;
};

/** Clear discs that lie over one another. */
const discs: Scene = (sheet) => {
  const { random, palette, width } = sheet;
  const turn = random.between(0, 6);
  const colours = [palette.accent, palette.far, palette.near, palette.light];
  const drawing = colours.map((colour, index) => {
    const angle = turn + (index * Math.PI) / 2;
    return circle(width / 2 + Math.cos(angle) * 92, 300 + Math.sin(angle) * 92, 168, colour, {
      opacity: 0.72,
    });
  });
  return backdrop(sheet) + drawing.join('') + circle(width / 2, 300, 30, palette.light);
};

const rosette: Scene = (sheet) => {
  const { random, palette, width } = sheet;
  const count = random.pick([8, 10, 12]);
  const petal = sheet.reuse(
    path('M0 0C-58 -70 -50 -170 0 -236C50 -170 58 -70 0 0Z', palette.accent, { opacity: 0.42 }),
  );
  const inner = sheet.reuse(
    path('M0 0C-30 -40 -28 -100 0 -136C28 -100 30 -40 0 0Z', palette.light, { opacity: 0.6 }),
  );
  const ring = (drawing: string, shift: number) =>
    repeat(count, (index) => place(width / 2, 300, 1, drawing, ((index + shift) * 360) / count));
  return (
    backdrop(sheet) +
    circle(width / 2, 300, 262, palette.far, { opacity: 0.5 }) +
    ring(petal, 0) +
    ring(inner, 0.5) +
    circle(width / 2, 300, 22, palette.near)
  );
};

const arches: Scene = (sheet) => {
  const { random, palette, width } = sheet;
  const x = width / 2 + random.between(-50, 50);
  const colours = [palette.near, palette.far, palette.accent, palette.light];
  const bows = repeat(6, (index) => circle(x, 470, 385 - index * 60, colours[index % 4]!));
  return (
    backdrop(sheet) +
    bows +
    path(`M0 470H${width}V600H0Z`, palette.near) +
    circle(x, 470, 44, palette.accent) +
    path(`M${round(x - 50)} 470h100v50h-100z`, palette.near)
  );
};

const horizon: Scene = (sheet) => {
  const { random, palette, width, height } = sheet;
  const x = width / 2 + random.between(-70, 70);
  const sun = sheet.gradient([
    [0, palette.accent],
    [1, mix(palette.accent, palette.light, 0.7)],
  ]);
  const water = sheet.gradient([
    [0, mix(palette.far, palette.light, 0.25)],
    [1, palette.near],
  ]);
  const image = sheet.clip(shape('rect', { y: 360, width, height: 240 }));
  return (
    backdrop(sheet) +
    circle(x, 360, 170, sun) +
    path(`M0 360H${width}V${height}H0Z`, water) +
    shape('g', { 'clip-path': image }, circle(x, 360, 170, palette.accent, { opacity: 0.35 })) +
    repeat(5, (index) =>
      line(
        `M${round(x - 150 + index * 22)} ${396 + index * 30}h${300 - index * 44}`,
        palette.light,
        5,
        { opacity: 0.55 },
      ),
    )
  );
};

const drops: Scene = (sheet) => {
  const { random, palette, width } = sheet;
  const centres = [
    [0.36, 0.36],
    [0.7, 0.68],
    [0.78, 0.2],
  ] as const;
  const rings = centres.map(([left, top], place) =>
    repeat(5, (index) =>
      circle(left * width, top * 600, 16 + index * (38 - place * 8), 'none', {
        stroke: index === 0 ? palette.accent : palette.text,
        'stroke-width': 9 - index * 1.4 + random.between(-0.6, 0.6),
        opacity: 0.95 - index * 0.17,
      }),
    ),
  );
  return backdrop(sheet) + rings.join('');
};

const prisms: Scene = (sheet) => {
  const { random, palette, width } = sheet;
  const count = Math.round(width / 60);
  const bars = repeat(count, (index) => {
    const wave = Math.sin((index / count) * Math.PI * random.pick([1.9, 2, 2.1]) + 0.6);
    const tall = 150 + 115 * wave;
    const colour =
      index % 4 === 1 ? palette.accent : mix(palette.far, palette.near, (wave + 1) / 2);
    const x = ((index + 0.5) / count) * width;
    return line(`M${round(x)} ${round(300 - tall)}V${round(300 + tall)}`, colour, 34);
  });
  return backdrop(sheet) + bars;
};

/** Pictures without a subject, for moods instead of records. */
export const calmScenes: readonly Scene[] = [
  ribbons,
  discs,
  horizon,
  rosette,
  drops,
  arches,
  prisms,
];
