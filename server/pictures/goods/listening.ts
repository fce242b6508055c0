/*
 * Each drawing is SVG markup joined from shapes with +, listed from back to front, since later
 * markup paints over earlier. The point 0, 0 is the middle of the foot and y grows downwards, so
 * heights are negative. Only the palette is read from the sheet, so the layouts don't vary with
 * its random numbers.
 */
import { mix } from '../palettes';
import { circle, line, path, place, repeat, shape } from '../sheet';
import type { Good } from './types';

/**
 * The sleeve's right edge, -180 + 250 = 70, is also the disc's centre, so the sleeve, painted
 * later, hides exactly the left half. The groove radii 106, 91, 76 and 61 stay between rim and
 * label.
 */
export const record: Good = ({ palette }) =>
  circle(70, -130, 122, '#1d1b1e') +
  repeat(4, (index) =>
    circle(70, -130, 106 - index * 15, 'none', { stroke: '#3b373c', 'stroke-width': 2 }),
  ) +
  circle(70, -130, 40, palette.accent) +
  circle(70, -130, 6, palette.light) +
  shape('rect', { x: -180, y: -262, width: 250, height: 262, rx: 4, fill: palette.near }) +
  circle(-55, -148, 66, palette.accent) +
  path(
    'M-180 -96C-120 -150 -80 -70 -20 -120C10 -140 40 -120 70 -100V0H-180Z',
    mix(palette.near, palette.far, 0.5),
  ) +
  path('M-180 -52C-110 -90 -40 -30 70 -64V0H-180Z', palette.far);

/**
 * The three faces share corners such as (150, -120), so moving one corner means editing its
 * neighbours too. The pins are strokes of no length (h0), which SVG paints only with round or
 * square caps.
 */
export const musicBox: Good = ({ palette }) =>
  path('M-150 -120H150V0H-150Z', palette.near) +
  path('M-150 -120L-126 -152H174L150 -120Z', mix(palette.near, palette.far, 0.5)) +
  path('M150 -120L174 -152V-30L150 0Z', mix(palette.near, '#000000', 0.3)) +
  circle(0, -60, 32, palette.accent) +
  path('M-8 -46V-78L14 -84V-54', 'none', { stroke: palette.light, 'stroke-width': 5 }) +
  circle(-13, -46, 7, palette.light) +
  circle(9, -53, 7, palette.light) +
  shape('rect', { x: -90, y: -186, width: 190, height: 44, rx: 20, fill: palette.accent }) +
  line(
    'M-70 -172h0M-44 -158h0M-18 -174h0M8 -160h0M34 -172h0M60 -158h0M80 -174h0',
    palette.light,
    8,
  ) +
  line('M174 -90H206V-126', palette.accent, 9) +
  circle(206, -134, 13, palette.accent);

/**
 * The bands come first so that the cups cover their lower ends; the right half is the left with x
 * mirrored.
 */
export const headphones: Good = ({ palette }) =>
  line('M-112 -110C-124 -300 124 -300 112 -110', palette.near, 22) +
  line('M-92 -214C-60 -262 60 -262 92 -214', palette.accent, 9) +
  shape('rect', { x: -142, y: -146, width: 58, height: 126, rx: 28, fill: palette.near }) +
  shape('rect', { x: 84, y: -146, width: 58, height: 126, rx: 28, fill: palette.near }) +
  shape('rect', { x: -98, y: -134, width: 30, height: 102, rx: 15, fill: palette.accent }) +
  shape('rect', { x: 68, y: -134, width: 30, height: 102, rx: 15, fill: palette.accent });

export const speaker: Good = ({ palette }) =>
  shape('rect', { x: -104, y: -292, width: 208, height: 280, rx: 40, fill: palette.near }) +
  path('M-70 -12H-46V0H-70ZM46 -12H70V0H46Z', palette.accent) +
  circle(0, -106, 70, palette.far) +
  circle(0, -106, 48, mix(palette.near, palette.far, 0.3)) +
  circle(0, -106, 18, palette.accent) +
  circle(0, -226, 32, palette.far) +
  circle(0, -226, 13, palette.accent);

export const turntable: Good = ({ palette }) => {
  const wood = mix(palette.near, '#9a6a3c', 0.55);
  // The ellipses keep a height of about 0.38 of their width so that they lie in one plane: 43 to
  // 112 for the rim, 37 to 96 for the outer groove. Change both radii together.
  return (
    path('M-138 -150L-150 -300H150L138 -150Z', palette.light, { opacity: 0.45 }) +
    line('M-146 -250L-60 -152M-110 -294L30 -152', palette.light, 5, { opacity: 0.6 }) +
    path('M-178 -46L-138 -156H138L178 -46Z', mix(wood, palette.light, 0.28)) +
    path('M-178 -46H178V-8H-178Z', wood) +
    path('M-150 -8H-114V0H-150ZM114 -8H150V0H114Z', palette.near) +
    shape('ellipse', { cx: -30, cy: -100, rx: 112, ry: 43, fill: '#1d1b1e' }) +
    repeat(3, (index) =>
      shape('ellipse', {
        cx: -30,
        cy: -100,
        rx: 96 - index * 18,
        ry: 37 - index * 7,
        fill: 'none',
        stroke: '#413c43',
        'stroke-width': 2,
      }),
    ) +
    shape('ellipse', { cx: -30, cy: -100, rx: 36, ry: 14, fill: palette.accent }) +
    shape('ellipse', { cx: -30, cy: -101, rx: 4, ry: 2, fill: palette.light }) +
    circle(118, -128, 13, palette.near) +
    line('M118 -128L108 -86L48 -78', palette.light, 6) +
    path('M52 -84L30 -80L34 -70L54 -72Z', palette.accent) +
    circle(142, -28, 8, palette.accent) +
    circle(114, -28, 5, palette.light)
  );
};

/** A seven-stringed zither, upright on its stand. */
export const guqin: Good = ({ palette }) => {
  const lacquer = mix(palette.near, '#3a1712', 0.6);
  const body =
    'M-40 -330Q0 -346 40 -330L46 -262Q34 -246 44 -232L50 -96Q38 -82 48 -68L44 0H-44L-48 -68Q-38 -82 -50 -96L-44 -232Q-34 -246 -46 -262Z';
  // Here repeat() joins path data, so seven strings make one path, at x -27 to 27 in steps of 9.
  // They start just under the upper accent strip and reach into the lower one.
  return (
    path('M-96 0H96L80 -22H-80Z', mix(palette.near, palette.far, 0.35)) +
    place(
      0,
      -8,
      0.96,
      path(body, lacquer) +
        path('M-40 -330Q0 -346 40 -330L41 -314H-41Z', palette.accent) +
        path('M-34 -26H34V-16H-34Z', palette.accent) +
        line(
          repeat(7, (index) => `M${-27 + index * 9} -312V-24`),
          palette.light,
          1.8,
          { opacity: 0.85 },
        ) +
        line(
          repeat(11, (index) => `M38 ${-290 + index * 24}h0`),
          '#f3e6c4',
          7,
        ),
      9,
    )
  );
};

/** Two bamboo flutes that lean on each other. */
export const flutes: Good = ({ palette }) => {
  // Stands upright with its foot at 0, so the caller can turn it about the foot. The last band is
  // at -26 for any length: 330 gives -296, -206, -116 and -26. The holes start at 62 percent of
  // the height and go down by 25, so a length under about 202 would put one below the foot.
  const tube = (length: number, colour: string) =>
    shape('rect', { x: -13, y: -length, width: 26, height: length, rx: 8, fill: colour }) +
    shape('rect', {
      x: -9,
      y: 6 - length,
      width: 6,
      height: length - 12,
      rx: 3,
      fill: palette.light,
      opacity: 0.35,
    }) +
    repeat(4, (index) =>
      shape('rect', {
        x: -14,
        y: -length + 34 + (index * (length - 60)) / 3,
        width: 28,
        height: 7,
        fill: palette.accent,
      }),
    ) +
    line(
      repeat(6, (index) => `M2 ${-length * 0.62 + index * 25}h0`),
      '#2a211a',
      9,
    );
  const bamboo = mix('#b9935a', palette.far, 0.3);
  // The cord starts at (-14, -196), about where the leaning tubes cross, so a new foot or turn for
  // either tube means moving the cord too.
  return (
    place(84, 0, 1, tube(330, mix(bamboo, palette.near, 0.45)), -24) +
    place(-84, 0, 1, tube(350, bamboo), 22) +
    line('M-14 -196C-54 -160 -34 -120 -52 -92', palette.accent, 5) +
    circle(-52, -88, 10, palette.accent) +
    line('M-60 -80L-64 -34M-52 -78V-30M-44 -80L-40 -34', palette.accent, 5)
  );
};

export const kalimba: Good = ({ palette }) => {
  const wood = mix('#c08a52', palette.far, 0.25);
  // The two bars come after the tines, so that they cross over them and seem to hold them down.
  return place(
    0,
    -4,
    1.02,
    path(
      'M-112 -222C-112 -262 112 -262 112 -222L124 -60C126 -14 60 0 0 0C-60 0 -126 -14 -124 -60Z',
      wood,
    ) +
      path('M-98 -216C-98 -246 98 -246 98 -216L102 -170H-102Z', mix(wood, palette.light, 0.35)) +
      circle(0, -66, 32, mix(palette.near, '#000000', 0.25)) +
      circle(0, -66, 32, 'none', { stroke: palette.accent, 'stroke-width': 5 }) +
      repeat(11, (index) => {
        const x = -80 + index * 16;
        // The middle tine, index 5, ends lowest at -102 and the outermost at -102 - 5 * 9 = -147,
        // which makes the middle one longest.
        const low = -102 - Math.abs(index - 5) * 9;
        return line(`M${x} -226V${low}`, '#eef0ee', 9) + circle(x, low, 5, palette.accent);
      }) +
      shape('rect', { x: -98, y: -212, width: 196, height: 11, rx: 5, fill: palette.near }) +
      shape('rect', { x: -98, y: -188, width: 196, height: 8, rx: 4, fill: palette.accent }),
    -6,
  );
};

export const ocarina: Good = ({ palette }) => {
  const clay = mix(palette.accent, '#9c5a3a', 0.4);
  // The body has its own origin, moved to -58 and scaled by 1.1, so its top at -196 lands near
  // -274. The holes must follow the pale highlight, or it would tint them.
  return (
    path('M-92 -8H92L74 0H-74Z', palette.near) +
    path('M-44 -8L-30 -64H30L44 -8Z', mix(palette.near, palette.far, 0.3)) +
    place(
      0,
      -58,
      1.1,
      path(
        'M-152 -86C-138 -150 -50 -166 20 -152L46 -196H92L82 -138C132 -118 150 -74 126 -42C92 0 -30 6 -90 -20C-130 -38 -158 -58 -152 -86Z',
        clay,
      ) +
        path(
          'M-140 -90C-120 -138 -44 -148 20 -138C-40 -134 -100 -118 -126 -74C-134 -78 -142 -84 -140 -90Z',
          palette.light,
          { opacity: 0.4 },
        ) +
        line(
          'M-84 -74h0M-44 -88h0M-2 -94h0M40 -92h0M-62 -42h0M-20 -52h0M22 -56h0M64 -58h0',
          '#2c1a15',
          15,
        ) +
        line('M56 -186H84', '#2c1a15', 5) +
        path('M78 -34C92 -54 112 -52 116 -74C122 -46 106 -28 78 -34Z', palette.light),
      -5,
    )
  );
};
