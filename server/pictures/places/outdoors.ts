import { mix } from '../palettes';
import {
  backdrop,
  circle,
  lamp,
  line,
  path,
  place,
  repeat,
  ridge,
  shape,
  type Scene,
} from '../sheet';
import { dark, WOOD } from './tones';

/** The house's dog, who has a question. */
export const dog: Scene = (sheet) => {
  const { palette, width } = sheet;
  const { accent, far, light } = palette;
  const x = width / 2;
  const body =
    path('M-150 300C-160 130 -92 60 0 60C92 60 160 130 150 300Z', '#dfb47e') +
    path('M-62 300C-70 180 -40 118 0 118C40 118 70 180 62 300Z', '#fffdf7') +
    path('M-118 -122C-190 -128 -206 20 -160 52C-128 66 -112 10 -104 -40Z', '#b98a55') +
    path('M118 -122C190 -128 206 20 160 52C128 66 112 10 104 -40Z', '#b98a55') +
    path(
      'M0 -172C92 -172 138 -112 134 -36C130 46 70 84 0 84C-70 84 -130 46 -134 -36C-138 -112 -92 -172 0 -172Z',
      '#e6bf8c',
    ) +
    path(
      'M0 -172C16 -120 18 -70 46 -34C72 10 44 70 0 70C-44 70 -72 10 -46 -34C-18 -70 -16 -120 0 -172Z',
      '#fffdf7',
    ) +
    shape('ellipse', { cx: -68, cy: -44, rx: 13, ry: 19, fill: '#2b2a26' }) +
    shape('ellipse', { cx: 68, cy: -44, rx: 13, ry: 19, fill: '#2b2a26' }) +
    circle(-63, -52, 5, '#ffffff') +
    circle(73, -52, 5, '#ffffff') +
    shape('ellipse', { cy: -4, rx: 23, ry: 16, fill: '#2b2a26' }) +
    line('M0 12V26M0 26Q-18 44 -32 28M0 26Q18 44 32 28', '#2b2a26', 5) +
    shape('ellipse', { cx: -92, cy: 4, rx: 18, ry: 11, fill: '#f0a58a', opacity: 0.6 }) +
    shape('ellipse', { cx: 92, cy: 4, rx: 18, ry: 11, fill: '#f0a58a', opacity: 0.6 }) +
    path('M-112 66Q0 124 112 66L118 92Q0 152 -118 92Z', '#7db765') +
    path('M-16 116H16L0 148Z', '#4c8745');
  const bubble = (dx: number, y: number, size: number, fill: string, side: 1 | -1) =>
    place(
      x + dx,
      y,
      size,
      path(
        `M-74 -40Q-74 -62 -52 -62H52Q74 -62 74 -40V8Q74 30 52 30H${side * 10}L${side * -30} 62L${side * -26} 30H-52Q-74 30 -74 8Z`,
        fill,
      ) +
        circle(-32, -16, 8, mix(fill, '#2b2a26', 0.45)) +
        circle(0, -16, 8, mix(fill, '#2b2a26', 0.45)) +
        circle(32, -16, 8, mix(fill, '#2b2a26', 0.45)),
    );
  return (
    backdrop(sheet) +
    circle(x, 330, 290, light, { opacity: 0.55 }) +
    path(ridge(sheet, 540, 60, 5), mix(far, light, 0.35)) +
    place(x, 350, 1, body) +
    bubble(-205, 130, 0.9, '#ffffff', -1) +
    bubble(212, 110, 1.05, mix(accent, '#ffffff', 0.45), 1)
  );
};

/** A garden whose beds grow what was sung to them. */
export const garden: Scene = (sheet) => {
  const { palette, width, height } = sheet;
  const { accent, far, near } = palette;
  const x = width / 2;
  const green = '#7fae6b';
  const house =
    shape('rect', { x: -96, y: -120, width: 192, height: 120, fill: '#fff7e6' }) +
    path(
      'M-132 -112C-70 -128 -50 -190 0 -204C50 -190 70 -128 132 -112L120 -96H-120Z',
      mix(accent, near, 0.3),
    ) +
    path('M-24 0V-62Q-24 -84 0 -84Q24 -84 24 -62V0Z', dark(WOOD, 0.25)) +
    shape('rect', { x: -78, y: -82, width: 36, height: 36, rx: 4, fill: '#f7cf78' }) +
    shape('rect', { x: 42, y: -82, width: 36, height: 36, rx: 4, fill: '#f7cf78' });
  const tones = [accent, '#f0b23e', '#e98a9b', '#ffffff', '#8e7cc3'];
  const flowers = repeat(Math.round(width / 34), (index) => {
    const row = index % 3;
    const at = 20 + index * 34;
    const y = 470 + row * 52;
    const tone = tones[index % tones.length]!;
    return (
      line(`M${at} ${y + 40}V${y - 34}`, dark(green, 0.35), 5) +
      path(
        `M${at} ${y + 16}q-26 -4 -28 -28q26 2 28 24q4 -20 26 -26q0 26 -26 30z`,
        dark(green, 0.2),
      ) +
      (index % 2
        ? line(`M${at} ${y - 34}q24 2 22 26`, dark(green, 0.35), 5) +
          circle(at - 9, y - 30, 13, tone)
        : repeat(5, (petal) =>
            circle(
              at + Math.cos(petal * 1.257) * 12,
              y - 38 + Math.sin(petal * 1.257) * 12,
              9,
              tone,
            ),
          ) + circle(at, y - 38, 7, '#f7dd8a'))
    );
  });
  return (
    backdrop(sheet) +
    lamp(sheet, x + 170, 130, 46, '#f8c45c') +
    path(ridge(sheet, 340, 130, 4), mix(far, '#ffffff', 0.25)) +
    path(`M0 380Q${x} 300 ${width} 380V${height}H0Z`, mix(green, '#ffffff', 0.2)) +
    path(
      `M${x - 24} 348C${x - 60} 430 ${x + 60} 480 ${x - 40} 600H${x + 90}C${x + 130} 480 ${x + 10} 430 ${x + 24} 348Z`,
      '#f3e3bf',
    ) +
    place(x, 352, 1.12, house) +
    path(
      `M0 470Q${x * 0.5} 430 ${x - 30} 600H0ZM${width} 470Q${x * 1.5} 430 ${x + 96} 600H${width}Z`,
      green,
    ) +
    flowers
  );
};

/** Stones across a pond; each one has its note. */
export const pond: Scene = (sheet) => {
  const { palette, width, height } = sheet;
  const { accent } = palette;
  const x = width / 2;
  const water = '#4f9a96';
  const stones = [
    [-210, 500, 1.3],
    [-90, 430, 1.1],
    [50, 384, 0.95],
    [170, 320, 0.8],
    [70, 262, 0.66],
    [-40, 216, 0.54],
  ] as const;
  const frog =
    path('M-50 0C-62 -44 -34 -66 0 -66C34 -66 62 -44 50 0C30 14 -30 14 -50 0Z', '#8cc152') +
    path('M-58 6C-80 -10 -66 -40 -44 -30L-26 6ZM58 6C80 -10 66 -40 44 -30L26 6Z', '#76a943') +
    circle(-24, -66, 17, '#8cc152') +
    circle(24, -66, 17, '#8cc152') +
    circle(-24, -69, 10, '#ffffff') +
    circle(24, -69, 10, '#ffffff') +
    circle(-21, -69, 5, '#23302a') +
    circle(27, -69, 5, '#23302a') +
    line('M-22 -34Q0 -18 22 -34', '#3f6a24', 4);
  return (
    shape('rect', {
      width,
      height,
      fill: sheet.gradient([
        [0, '#bfe3d2'],
        [1, water],
      ]),
    }) +
    repeat(16, (index) =>
      line(`M${(index * 211) % width} ${120 + ((index * 97) % 460)}q30 -8 62 0`, '#ffffff', 3, {
        opacity: 0.4,
      }),
    ) +
    path(`M0 0H${width}V90Q${x} 150 0 84Z`, '#86b56f') +
    stones
      .map(([dx, y, size], index) =>
        place(
          x + dx,
          y,
          size,
          shape('ellipse', { cy: 14, rx: 82, ry: 36, fill: dark(water, 0.3), opacity: 0.5 }) +
            shape('ellipse', { rx: 78, ry: 34, fill: index % 2 ? '#f4ead2' : '#e4d3ae' }) +
            (index === 1
              ? ''
              : line('M-6 8V-18L16 -22V4', accent, 5) +
                shape('ellipse', { cx: -12, cy: 9, rx: 8, ry: 6, fill: accent }) +
                shape('ellipse', { cx: 10, cy: 5, rx: 8, ry: 6, fill: accent })),
        ),
      )
      .join('') +
    line(`M${x - 60} 330Q${x} 250 ${x + 40} 356`, '#ffffff', 5, { 'stroke-dasharray': '2 14' }) +
    place(x - 90, 428, 1.35, frog) +
    place(
      x + 200,
      500,
      1.2,
      path('M-70 0A70 34 0 1 1 40 28L0 0L50 -22A70 34 0 0 0 -70 0Z', '#5f9f56') +
        path('M-10 -10C-40 -30 -26 -60 -4 -44C4 -70 30 -56 20 -30C34 -16 10 0 -10 -10Z', '#f4a7b5'),
    )
  );
};

/** A balcony on a free afternoon. */
export const balcony: Scene = (sheet) => {
  const { palette, width, height } = sheet;
  const { accent, far, near, light } = palette;
  const x = width / 2;
  const shirt = (dx: number, fill: string) =>
    place(
      x + dx,
      118,
      1,
      path('M-34 0L-14 -6Q0 8 14 -6L34 0L58 34L38 48L30 36V104H-30V36L-38 48L-58 34Z', fill),
      dx / 50,
    );
  const cup =
    path('M-54 -70H54C54 -20 34 0 0 0C-34 0 -54 -20 -54 -70Z', '#fffdf6') +
    line('M52 -58q36 0 28 26q-8 18 -38 14', '#fffdf6', 10) +
    shape('ellipse', { cy: -70, rx: 54, ry: 12, fill: '#8a5a36' }) +
    line('M-16 -96q-16 -22 0 -42t0 -42M16 -96q-16 -22 0 -42t0 -42', light, 7, { opacity: 0.8 });
  return (
    backdrop(sheet) +
    lamp(sheet, x - 120, 250, 60, mix(accent, '#f8c45c', 0.6)) +
    path(ridge(sheet, 420, 120, 5), mix(far, light, 0.2)) +
    repeat(9, (index) => {
      const tall = 70 + ((index * 53) % 90);
      return shape('rect', {
        x: (index * width) / 9,
        y: 430 - tall,
        width: width / 9 - 8,
        height: tall + 80,
        fill: mix(far, near, 0.15 + (index % 3) * 0.1),
      });
    }) +
    line(`M0 96Q${x} 132 ${width} 96`, near, 3) +
    shirt(-170, '#fffdf6') +
    shirt(-20, accent) +
    shirt(140, '#8fb8c9') +
    shape('rect', { y: 470, width, height: height - 470, fill: mix(WOOD, light, 0.15) }) +
    shape('rect', { y: 470, width, height: 12, fill: dark(WOOD, 0.2) }) +
    place(x + 20, 520, 1.25, cup) +
    place(
      x - 170,
      474,
      1.2,
      path('M-60 0Q-66 -52 -14 -54Q20 -56 30 -74L28 -96L44 -84L60 -96L62 -70Q66 -40 52 0Z', near) +
        line('M-56 -6q-44 2 -40 -40', near, 11),
    ) +
    place(
      x + 210,
      474,
      1.1,
      path('M-38 -60H38L28 0H-28Z', mix(accent, '#a8623f', 0.6)) +
        repeat(5, (leaf) =>
          place(
            0,
            -60,
            1,
            path('M0 0Q-22 -50 0 -108Q22 -50 0 0Z', leaf % 2 ? '#5f9f56' : '#7fb76d'),
            -60 + leaf * 30,
          ),
        ),
    )
  );
};
