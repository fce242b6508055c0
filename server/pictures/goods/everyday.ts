import { mix } from '../palettes';
import { circle, line, path, place, repeat, shape } from '../sheet';
import type { Good } from './types';

export const teacup: Good = ({ palette }) =>
  line('M-20 -196q26 -22 0 -44t0 -44M30 -200q20 -18 0 -36t0 -36', palette.light, 8, {
    opacity: 0.8,
  }) +
  path(
    'M-112 -168H112C110 -70 66 -16 44 -12V0H-44V-12C-66 -16 -110 -70 -112 -168Z',
    palette.light,
  ) +
  path(
    'M-104 -120C-60 -150 -30 -96 10 -118C50 -138 70 -100 104 -118C92 -54 62 -16 44 -12H-44C-62 -16 -92 -54 -104 -120Z',
    palette.far,
  ) +
  path(
    'M-94 -88C-50 -110 0 -66 94 -90C80 -44 58 -16 44 -12H-44C-58 -16 -80 -44 -94 -88Z',
    palette.near,
  ) +
  shape('ellipse', {
    cx: 0,
    cy: -168,
    rx: 112,
    ry: 17,
    fill: mix(palette.accent, '#c98b3a', 0.5),
    stroke: palette.light,
    'stroke-width': 6,
  });

export const fan: Good = ({ palette }) => {
  const at = (turn: number, reach: number) =>
    `${Math.round(Math.sin(turn) * reach)} ${Math.round(-20 - Math.cos(turn) * reach)}`;
  const folds = repeat(12, (index) => {
    const from = -1.2 + index * 0.2;
    return path(
      `M${at(from, 96)}L${at(from, 264)}L${at(from + 0.2, 264)}L${at(from + 0.2, 96)}Z`,
      index % 2 ? palette.light : mix(palette.light, palette.near, 0.16),
    );
  });
  const ribs = line(
    repeat(13, (index) => `M0 -20L${at(-1.2 + index * 0.2, 100)}`),
    palette.near,
    6,
  );
  return place(
    0,
    0,
    0.84,
    ribs +
      folds +
      circle(40, -192, 28, palette.accent) +
      path(
        'M-150 -150C-110 -200 -90 -150 -60 -176C-30 -200 -10 -150 30 -150C70 -160 90 -140 128 -130L92 -88C30 -124 -50 -124 -102 -84Z',
        palette.near,
        { opacity: 0.8 },
      ) +
      circle(0, -20, 9, palette.accent),
  );
};

export const bag: Good = ({ palette }) =>
  line('M-62 -210C-62 -330 62 -330 62 -210', palette.near, 13) +
  path('M-128 -222H128L140 0H-140Z', palette.light) +
  path('M-128 -222H128L129 -206H-129Z', palette.far) +
  circle(0, -112, 58, palette.accent) +
  path(
    'M-58 -104C-30 -136 -12 -96 12 -118C30 -130 44 -112 58 -106C54 -76 28 -54 0 -54C-28 -54 -54 -76 -58 -104Z',
    palette.near,
  );

export const notebook: Good = ({ palette }) =>
  place(
    0,
    0,
    1,
    shape('rect', { x: -120, y: -282, width: 224, height: 282, rx: 10, fill: palette.light }) +
      shape('rect', { x: -128, y: -290, width: 224, height: 282, rx: 10, fill: palette.accent }) +
      path('M-128 -280Q-128 -290 -118 -290H-96V-8H-118Q-128 -8 -128 -18Z', palette.near) +
      repeat(5, (index) => line(`M-66 ${-210 + index * 13}H66`, palette.light, 2.5)) +
      circle(-30, -178, 9, palette.light) +
      line('M-22 -179V-218', palette.light, 4) +
      circle(30, -191, 9, palette.light) +
      line('M38 -192V-231L-22 -218', palette.light, 4) +
      line('M74 -290V-8', palette.near, 7),
    -5,
  ) +
  place(
    150,
    -6,
    1,
    path('M-8 0L-9 -210H9L8 0L0 22Z', palette.near) + path('M-9 -210H9V-226H-9Z', palette.accent),
    14,
  );

export const card: Good = ({ palette }) =>
  place(
    22,
    -150,
    1,
    shape('rect', { x: -170, y: -104, width: 340, height: 208, rx: 20, fill: palette.far }),
    9,
  ) +
  place(
    0,
    -150,
    1,
    shape('rect', { x: -170, y: -104, width: 340, height: 208, rx: 20, fill: palette.near }) +
      path(
        'M-170 30C-110 -30 -70 40 -10 0C40 -34 90 30 170 -20V84Q170 104 150 104H-150Q-170 104 -170 84Z',
        mix(palette.near, palette.far, 0.45),
      ) +
      circle(110, -48, 26, palette.accent) +
      line('M-138 -66H-30M-138 -40H-70', palette.light, 9),
    -7,
  );
