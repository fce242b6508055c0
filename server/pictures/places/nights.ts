import { mountains } from '../scenes/landscapes';
import { mix } from '../palettes';
import {
  backdrop,
  circle,
  line,
  path,
  place,
  repeat,
  ridge,
  shape,
  stars,
  type Scene,
} from '../sheet';

/** A radio on a window sill at night; what it tells lights the sky. */
export const listening: Scene = (sheet) => {
  const { palette, width, height } = sheet;
  const { accent, light, near, far } = palette;
  const x = width / 2;
  const wood = mix('#8a5a36', near, 0.15);
  const waves = repeat(5, (ring) =>
    circle(x, 330, 175 + ring * 62, 'none', {
      stroke: accent,
      'stroke-width': 3.5,
      opacity: 0.5 - ring * 0.09,
    }),
  );
  const holes = repeat(24, (index) =>
    circle(-92 + (index % 6) * 18, -132 + Math.floor(index / 6) * 18, 4, mix(wood, '#000000', 0.6)),
  );
  const radio =
    line('M86 -196L158 -330', mix(far, light, 0.4), 5) +
    circle(158, -330, 8, accent) +
    shape('rect', { x: -150, y: -198, width: 300, height: 186, rx: 34, fill: wood }) +
    shape('rect', { x: -132, y: -180, width: 264, height: 150, rx: 22, fill: '#f3e4c4' }) +
    circle(-46, -105, 62, mix(wood, '#000000', 0.35)) +
    holes +
    shape('rect', { x: 34, y: -158, width: 82, height: 36, rx: 6, fill: accent }) +
    line('M50 -140H100M74 -152V-128', '#6b3418', 3) +
    circle(56, -72, 17, wood) +
    circle(98, -72, 17, wood) +
    path('M-120 -14h34v16h-34zM86 -14h34v16h-34z', mix(wood, '#000000', 0.4));
  return (
    backdrop(sheet) +
    stars(sheet, 70, 400) +
    waves +
    path(ridge(sheet, 470, 90, 4), mix(far, near, 0.5)) +
    shape('rect', { y: 478, width, height: height - 478, fill: mix(wood, near, 0.55) }) +
    shape('rect', { y: 478, width, height: 10, fill: mix(wood, light, 0.25) }) +
    place(x, 486, 1, radio)
  );
};

/** The last rows of a cinema. */
export const cinema: Scene = (sheet) => {
  const { palette, width, height } = sheet;
  const { near, accent, light } = palette;
  const screen = { width: 400, height: 250 };
  const left = (width - screen.width) / 2;
  const inner = mountains({
    ...sheet,
    palette: { ...palette, sky: ['#f8dfb3', '#f3b98c'], far: '#c98a74', near: '#5a3248' },
    width: 960,
    across: (part) => part * 960,
  });
  const window = sheet.clip(shape('rect', { width: 960, height: 600, rx: 14 }));
  const seats = repeat(3, (row) => {
    const size = 46 + row * 20;
    const count = Math.ceil(width / size / 1.16) + 1;
    const y = 452 + row * 52;
    return repeat(count, (seat) => {
      const x = width / 2 + (seat - (count - 1) / 2) * size * 1.16;
      const somebody =
        (seat * 3 + row) % 5 === 1
          ? circle(x, y - size * 0.2, size * 0.28, mix(near, '#000000', 0.55))
          : '';
      return (
        somebody +
        shape('rect', {
          x: x - size / 2,
          y,
          width: size,
          height: 150,
          rx: size * 0.28,
          fill: mix(mix(accent, '#7a1f1c', 0.7), near, 0.72 - row * 0.2),
        })
      );
    });
  });
  const glow = sheet.gradient(
    [
      [0.2, light, 0.5],
      [1, light, 0],
    ],
    'round',
  );
  return (
    shape('rect', { width, height, fill: mix(near, '#000000', 0.25) }) +
    circle(width / 2, 245, 420, glow) +
    path(`M${width / 2} -30L${left} 120V370H${left + screen.width}V120Z`, light, { opacity: 0.1 }) +
    shape(
      'g',
      { transform: `translate(${left} 115) scale(0.417)` },
      shape('g', { 'clip-path': window }, inner),
    ) +
    seats
  );
};

/** A postman on the moon, on his way round. */
export const moonPostman: Scene = (sheet) => {
  const { palette, width } = sheet;
  const { near, accent, light } = palette;
  const x = width / 2;
  const craters = [
    [-160, 120, 40],
    [90, 150, 58],
    [-30, 240, 30],
    [210, 70, 26],
  ] as const;
  const wheel = (at: number) =>
    circle(at, -30, 30, 'none', { stroke: near, 'stroke-width': 5 }) + circle(at, -30, 4, near);
  const bicycle =
    wheel(-52) +
    wheel(52) +
    line(
      'M-52 -30L-18 -84H36L0 -32H-52M-18 -84L0 -32M36 -84L52 -30M32 -100L36 -84M24 -104H44',
      near,
      5,
    ) +
    path(
      'M-42 -128C-40 -162 -2 -164 2 -134L26 -108L20 -100L-4 -116L-8 -88L8 -58L-2 -52L-26 -84Z',
      accent,
    ) +
    path('M-72 -122h36v30h-36z', '#8a5a36') +
    line('M-72 -120l18 14l18 -14', light, 3) +
    circle(-8, -176, 19, '#f2d3b0') +
    path('M-29 -180C-28 -202 10 -204 12 -182L24 -178L12 -174H-28Z', mix(accent, near, 0.4));
  const letters = repeat(4, (index) =>
    place(
      x - 130 - index * 62,
      190 - index * 34 + (index % 2) * 26,
      0.9 - index * 0.14,
      shape('rect', { x: -22, y: -15, width: 44, height: 30, rx: 3, fill: light }) +
        line('M-21 -13L0 4L21 -13', accent, 3),
      -18 + index * 13,
    ),
  );
  return (
    backdrop(sheet) +
    stars(sheet, 120, 590) +
    circle(x + 230, 110, 44, '#7fb7d6') +
    path(`M${x + 196} 96q24 -16 40 4q14 18 34 4`, '#8fc48a') +
    circle(x, 700, 390, light, { opacity: 0.16 }) +
    circle(x, 700, 345, mix(light, palette.far, 0.18)) +
    craters
      .map(([dx, dy, size]) =>
        shape('ellipse', {
          cx: x + dx,
          cy: 350 + dy,
          rx: size,
          ry: size * 0.5,
          fill: mix(light, palette.far, 0.45),
        }),
      )
      .join('') +
    letters +
    place(x, 358, 1.3, bicycle)
  );
};

/** A house at night in which every window tells something else. */
export const windows: Scene = (sheet) => {
  const { random, palette, width, height } = sheet;
  const { near, accent, light, far } = palette;
  const tones = ['#f3c879', '#f0a65c', '#9ccbd0', '#f3a58f', '#b9d39a'];
  const inside = [
    () => circle(0, -46, 15, near) + path('M-24 0q2 -34 24 -34q22 0 24 34Z', near),
    () => path('M-20 0q-6 -34 12 -40l-2 -16l12 10l12 -8l2 20q8 20 0 34Z', near),
    () =>
      line(
        'M0 0V-34M-2 -30q-20 -4 -20 -24q20 0 22 22M2 -24q18 -4 20 -22q-20 0 -20 20',
        '#3f6b46',
        6,
      ),
    () =>
      line('M-16 -8V-48L18 -56V-16', near, 6) + circle(-22, -8, 9, near) + circle(12, -16, 9, near),
    () => path('M-30 0h60v-8h-60zM-14 -8h28l6 -30h-40z', mix(accent, near, 0.4)),
  ];
  const columns = Math.ceil(width / 132) + 1;
  const lit = repeat(columns * 4, (index) => {
    const column = index % columns;
    const row = Math.floor(index / columns);
    const x = width / 2 + (column - (columns - 1) / 2) * 132;
    const y = 24 + row * 150;
    const tone = (column * 2 + row * 3) % 7;
    const isDark = tone > 4;
    const pane = isDark ? mix(near, far, 0.35) : random.pick(tones);
    return (
      shape('rect', { x: x - 46, y, width: 92, height: 122, rx: 8, fill: pane }) +
      (isDark ? '' : place(x, y + 120, 1.05, inside[tone]!())) +
      line(`M${x} ${y}v122M${x - 52} ${y + 124}h104`, mix(near, '#000000', 0.2), 5, {
        opacity: isDark ? 1 : 0.35,
      })
    );
  });
  return (
    shape('rect', { width, height, fill: mix(near, far, 0.18) }) +
    lit +
    path(
      `M0 0H${width}V600H0Z`,
      sheet.gradient([
        [0, light, 0],
        [1, near, 0.35],
      ]),
    )
  );
};
