/*
 * Draws four landscapes, each as one string of SVG markup. A scene reads size, palette and random
 * source from the sheet it is given, builds its parts as strings, and joins them in painting
 * order, so a later part covers an earlier one. That order is what puts near hills before far ones
 * and water before the foot of the hills. The scenes share no state; only the mountains use the
 * helper for birds.
 */
import { mix } from '../palettes';
import {
  backdrop,
  circle,
  curve,
  line,
  path,
  ridge,
  round,
  type Point,
  type Scene,
  type Sheet,
  repeat,
} from '../sheet';

export const mountains: Scene = (sheet) => {
  const { random, palette, width, height } = sheet;
  const sun = circle(
    sheet.across(random.between(0.6, 0.75)),
    random.between(130, 190),
    random.between(52, 78),
    palette.accent,
  );
  // Layers run from back to front: the base sinks from 0.5 to 0.96 of the height (300 to 576 at
  // height 600), while the third ridge argument falls from 210 to 90.
  const layers = [0, 1, 2, 3, 4].map((layer) => {
    const colour = mix(palette.far, palette.near, layer / 4);
    const mist = mix(palette.sky[1], colour, 0.12);
    const base = height * (0.5 + layer * 0.115);
    // The power 0.7 lets the last argument grow more slowly than the sheet widens: layer 0 gets 3
    // on a square sheet and 5, not 6, on one twice as wide.
    const outline = ridge(
      sheet,
      base,
      210 - layer * 30,
      Math.round((3 + layer * 0.5) * (width / height) ** 0.7),
    );
    return path(
      outline,
      sheet.gradient([
        [0, colour],
        [0.75, layer === 4 ? colour : mist],
      ]),
    );
  });
  return backdrop(sheet) + sun + layers.join('') + birds(sheet, sheet.across(0.45), 235);
};

function birds({ random, palette }: Sheet, x: number, y: number): string {
  return [0, 1, 2, 3]
    .map((index) => {
      const left = x + index * 26 + random.between(-6, 6);
      const top = y - index * 11 + random.between(-8, 8);
      return line(`M${round(left)} ${round(top)}q6 -7 10 0q5 -7 11 -1`, palette.near, 2.2);
    })
    .join('');
}

export const moonOverWater: Scene = (sheet) => {
  const { random, palette, width, height } = sheet;
  const shore = height * random.between(0.56, 0.62);
  const x = sheet.across(random.between(0.58, 0.68));
  const radius = random.between(80, 115);
  const glow = sheet.gradient(
    [
      [0, palette.light, 0.55],
      [1, palette.light, 0],
    ],
    'round',
  );
  const [top, bottom] = palette.sky;
  const water = path(
    `M0 ${round(shore)}H${width}V${height}H0Z`,
    sheet.gradient([
      [0, mix(bottom, palette.near, 0.25)],
      [1, mix(top, palette.near, 0.7)],
    ]),
  );
  const hills = path(ridge(sheet, shore + 4, 90, 4), mix(palette.far, palette.near, 0.35));
  const ripples = Array.from({ length: 13 }, (_, index) => {
    // The square makes the gaps widen towards the viewer, from about 6 between the first two
    // ripples to about 30 between the last two.
    const y = shore + 12 + index * index * 1.1 + index * 5;
    const half = radius * (1 - index / 17) * random.between(0.45, 1);
    const drift = random.between(-14, 14);
    return line(
      `M${round(x + drift - half)} ${round(y)}h${round(half * 2)}`,
      palette.light,
      2 + index * 0.35,
      { opacity: 0.8 - index * 0.045 },
    );
  });
  const boatX = sheet.across(0.3);
  const boat = path(
    `M${round(boatX - 62)} ${round(shore + 78)}q62 30 124 -4q-14 30 -58 31q-46 1 -66 -27z`,
    palette.near,
  );
  const cabin = path(
    `M${round(boatX - 26)} ${round(shore + 86)}q4 -32 30 -32q24 0 28 30z`,
    mix(palette.near, palette.far, 0.25),
  );
  // The water must follow the hills, whose base lies 4 below the shore, and the hull must follow
  // the cabin to cover its lower edge.
  return (
    backdrop(sheet) +
    circle(x, shore - radius * 1.25, radius * 2.2, glow) +
    circle(x, shore - radius * 1.25, radius, palette.light) +
    hills +
    water +
    ripples.join('') +
    cabin +
    boat
  );
};

export const dunes: Scene = (sheet) => {
  const { random, palette, width, height } = sheet;
  const layers = [0, 1, 2, 3].map((layer) => {
    const y = height * (0.5 + layer * 0.13);
    const crest = width * random.between(0.25, 0.8);
    const colour = mix(palette.far, palette.near, layer * 0.2);
    const shade = mix(colour, palette.near, 0.45);
    const top = y - random.between(50, 100);
    // Both faces of a dune start with this same curve up to the crest. The shaded one fills the
    // whole width first, then the lit one covers it as far as the foot line, so no gap can open
    // between them.
    const left = `M0 ${round(y)}C${round(crest * 0.5)} ${round(y)} ${round(crest * 0.8)} ${round(top + 20)} ${round(crest)} ${round(top)}`;
    const foot = `C${round(crest + 40)} ${round(y + 40)} ${round(crest - 90)} ${round(y + 70)} ${round(crest - 30)} ${height}`;
    return (
      path(
        `${left}C${round(crest + 90)} ${round(top + 50)} ${round(width * 0.95)} ${round(y)} ${width} ${round(y - 10)}V${height}H0Z`,
        shade,
      ) +
      path(
        `${left}${foot}H0Z`,
        sheet.gradient([
          [0, colour],
          [1, mix(colour, palette.sky[1], 0.4)],
        ]),
      )
    );
  });
  return backdrop(sheet) + circle(sheet.across(0.66), 165, 62, palette.accent) + layers.join('');
};

/** Lines that flow side by side, as on a map of hills or in raked sand. */
export const contours: Scene = (sheet) => {
  const { random, palette, width, height } = sheet;
  const phase = random.between(0, 6);
  const rocks = [
    { x: sheet.across(0.7), y: height * 0.47, size: 92 },
    { x: sheet.across(0.34), y: height * 0.78, size: 52 },
  ];
  const steps = Math.round(width / 33);
  const lines = repeat(23, (row) => {
    const base = (row / 22) * (height + 60) - 30;
    const calm = (x: number) => base + Math.sin(x / 130 + phase + row * 0.12) * 14;
    const points = Array.from({ length: steps + 1 }, (_, step): Point => {
      const x = (step / steps) * width;
      const pushes = rocks.map((rock) => {
        // A line passes a rock on the side on which it is where it comes nearest to it.
        const away = calm(rock.x) - rock.y;
        const near = Math.exp(-(((x - rock.x) / (rock.size * 1.25)) ** 2));
        return Math.sign(away) * rock.size * near * Math.exp(-Math.abs(away) / (rock.size * 1.5));
      });
      return [x, calm(x) + pushes[0]! + pushes[1]!];
    });
    return line(curve(points), mix(palette.far, palette.near, row / 30), 3.6);
  });
  // The cast promises two rocks to the compiler, and the sum of pushes above counts on the same
  // two, so a third rock needs a change in both places.
  const [large, small] = rocks as [(typeof rocks)[0], (typeof rocks)[0]];
  return (
    backdrop(sheet) +
    lines +
    circle(large.x, large.y, large.size * 0.7, palette.accent) +
    circle(small.x, small.y, small.size * 0.7, palette.near)
  );
};
