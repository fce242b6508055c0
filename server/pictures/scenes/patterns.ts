/*
 * Draws pictures from repeated simple shapes, such as wedges, tiles, arcs and rings, and returns
 * each as a string of SVG markup. The usual path is to pick a centre with the sheet, let a loop
 * turn an index into radius, angle or position, and join the results over a background. Later
 * strings cover earlier ones, so filled shapes are stacked from large to small. Many heights are
 * fixed numbers, while widths follow the sheet, so a scene stretches sideways more readily than it
 * grows taller.
 */
import { mix } from '../palettes';
import {
  backdrop,
  circle,
  curve,
  lamp,
  line,
  path,
  repeat,
  round,
  shape,
  stars,
  type Point,
  type Scene,
} from '../sheet';

/** Sheets of cut paper, one below the other, each with a smaller opening. */
export const paperCut: Scene = (sheet) => {
  const { random, palette, width, height } = sheet;
  const x = sheet.across(0.6);
  const phase = random.between(0, 6);
  const layers = repeat(6, (index) => {
    // The radius shrinks from 330 to 90. Layers are filled shapes, not sheets with holes: each
    // smaller one is painted over the last and leaves only its rim in view.
    const radius = 330 - index * 48;
    const points = Array.from({ length: 12 }, (_, step): Point => {
      const angle = (step / 12) * Math.PI * 2;
      const reach = radius * (1 + 0.1 * Math.sin(angle * 3 + phase + index * 0.55));
      return [x + Math.cos(angle) * reach, 330 + Math.sin(angle) * reach * 0.92];
    });
    // The outline passes through the midpoints between neighbouring points and uses the points
    // themselves as controls, which keeps the joins smooth. The remainder closes the loop: step 11
    // gives the midpoint of points 11 and 0, where the path both starts and ends.
    const middle = (step: number) => {
      const [a, b] = [points[step % 12]!, points[(step + 1) % 12]!];
      return `${round((a[0] + b[0]) / 2)} ${round((a[1] + b[1]) / 2)}`;
    };
    const data = `M${middle(11)}${points.map(([px, py], step) => `Q${round(px)} ${round(py)} ${middle(step)}`).join('')}Z`;
    const colour = mix(palette.far, palette.near, (index + 1) / 6);
    return (
      path(data, palette.near, { opacity: 0.22, transform: 'translate(5 9)' }) + path(data, colour)
    );
  });
  return (
    shape('rect', { width, height, fill: palette.sky[1] }) +
    layers +
    circle(x + 12, 312, 44, palette.accent)
  );
};

/** A sun that rises in strips. */
export const sunrise: Scene = (sheet) => {
  const { palette, width, height } = sheet;
  const x = sheet.across(0.58);
  // Rays start 20 degrees apart and are 10 degrees wide, so gaps and rays are equal. All go into
  // one path, which gives them a single opacity where they meet at the centre.
  const rays = repeat(18, (index) => {
    const from = (index / 18) * Math.PI * 2;
    const to = from + Math.PI / 18;
    const reach = width + 200;
    return `M${round(x)} 380L${round(x + Math.cos(from) * reach)} ${round(380 + Math.sin(from) * reach)}L${round(x + Math.cos(to) * reach)} ${round(380 + Math.sin(to) * reach)}Z`;
  });
  // Strips start 21.5 apart but grow 2.1 thicker each time, so the sun shows through ever thinner
  // gaps: about 19.5 after the first strip and about 3 between the last, which ends near 563, and
  // the solid ground at 566.
  const strips = repeat(
    9,
    (index) => `M0 ${round(372 + index * 22 - index * 0.5)}H${width}v${round(2 + index * 2.1)}H0Z`,
  );
  return (
    backdrop(sheet) +
    path(rays, palette.light, { opacity: 0.28 }) +
    circle(x, 380, 178, palette.accent) +
    path(strips, palette.near) +
    path(`M0 566H${width}V${height}H0Z`, palette.near)
  );
};

/** Street corners as tiles: quarter rounds, squares and dots. */
export const corners: Scene = (sheet) => {
  const { random, palette, width, height } = sheet;
  const size = 100;
  const colours = [
    palette.near,
    palette.accent,
    palette.far,
    mix(palette.near, palette.far, 0.5),
    palette.light,
  ];
  // Columns are rounded up so that the last may hang over the edge: width 1250 gives 13. The row
  // count is not rounded; a height of 600 gives 6.
  const tiles = repeat(Math.ceil(width / size), (column) =>
    repeat(height / size, (row) => {
      // The two outer columns on the quiet side stay empty for the top four rows, an area 400
      // high. With 13 columns and quiet on the right, these are columns 11 and 12.
      const isQuiet = sheet.quiet === 'left' ? column < 2 : column >= Math.ceil(width / size) - 2;
      if (isQuiet && row < 4) return '';
      const [ground, figure] = [random.pick(colours), random.pick(colours)];
      const drawing = random.pick([
        `M0 0H100A100 100 0 0 1 0 100Z`,
        `M0 0A50 50 0 0 0 100 0ZM0 100A50 50 0 0 1 100 100Z`,
        `M0 0H100L0 100Z`,
        `M20 50a30 30 0 1 1 60 0a30 30 0 1 1 -60 0Z`,
        `M0 0H50V50H100V100H0Z`,
      ]);
      // Quarter turns about 50 50, the middle of the tile, keep each drawing inside its own 100 by
      // 100 square.
      const place = {
        transform: `translate(${column * size} ${row * size}) rotate(${random.whole(0, 3) * 90} 50 50)`,
      };
      // The ground is half a unit larger than the tile, so neighbours overlap and no hairline
      // shows between them. When both colours are the same the figure would be invisible and is
      // left out.
      return shape(
        'g',
        place,
        path('M0 0H100.5V100.5H0Z', ground) + (figure === ground ? '' : path(drawing, figure)),
      );
    }),
  );
  return backdrop(sheet) + tiles;
};

/** A brush drawn once around. */
export const brushCircle: Scene = (sheet) => {
  const { random, palette } = sheet;
  const x = sheet.across(0.6);
  const start = random.between(0, 6);
  const hairs = repeat(17, (index) => {
    const radius = 128 + index * 4.6;
    const from = start + random.between(0, 0.12);
    // The sweep stays between 4.8 and 5.8 radians. Below a full turn of 6.28 it leaves the brush
    // circle open, and above half a turn it agrees with the large-arc flag in the path; a sweep
    // under 3.14 would need that flag to be 0.
    const sweep = 5.5 + random.between(-0.42, 0.3) - Math.abs(index - 8) * 0.035;
    const at = (angle: number) =>
      `${round(x + Math.cos(angle) * radius)} ${round(330 + Math.sin(angle) * radius)}`;
    return line(
      `M${at(from)}A${round(radius)} ${round(radius)} 0 1 1 ${at(from + sweep)}`,
      palette.text,
      random.between(3, 7),
      { opacity: Math.round(random.between(0.72, 1) * 100) / 100 },
    );
  });
  return backdrop(sheet) + hairs + circle(x + 30, 318, 38, palette.accent);
};

/** A record whose grooves carry a pulse. */
export const grooves: Scene = (sheet) => {
  const { random, palette } = sheet;
  const x = sheet.across(0.74);
  const discs = repeat(9, (index) =>
    circle(x, 350, 270 - index * 19, 'none', {
      stroke: mix(palette.near, palette.far, index % 3 ? 0.28 : 0.6),
      'stroke-width': 3,
    }),
  );
  // Points alternate above and below 350 and fade away from the middle: point 30 swings by 30 to
  // 100, the end points by less than 1. The line runs from -10 to width + 10, so its ends lie
  // outside the sheet.
  const pulse: Point[] = Array.from({ length: 61 }, (_, index) => {
    const away = Math.abs(index - 30) / 30;
    return [
      (index / 60) * (sheet.width + 20) - 10,
      350 + (index % 2 ? -1 : 1) * random.between(0.3, 1) * 100 * Math.exp(-away * away * 5),
    ];
  });
  return (
    backdrop(sheet) +
    circle(x, 350, 285, palette.near) +
    discs +
    circle(x, 350, 92, palette.accent) +
    line(curve(pulse), palette.light, 6) +
    circle(x, 350, 9, palette.near)
  );
};

/** The far side of a moon that fills the sky. */
export const bigMoon: Scene = (sheet) => {
  const { random, palette, width } = sheet;
  const x = sheet.across(0.77);
  const moon = sheet.gradient([
    [0, palette.light],
    [1, mix(palette.accent, palette.light, 0.25)],
  ]);
  const craters = repeat(13, () => {
    const angle = random.between(0, Math.PI * 2);
    // The square root spreads craters evenly over the disc instead of crowding them at the centre.
    // For draws up to 1, a crater at the limit of 205 has a size of at most about 20, so it stays
    // within the moon's radius of 250.
    const away = 205 * Math.sqrt(random.next());
    const size = random.between(9, 40) * (1 - away / 420);
    const [cx, cy] = [x + Math.cos(angle) * away, 350 + Math.sin(angle) * away];
    return (
      circle(cx, cy, size, mix(palette.accent, palette.far, 0.35), { opacity: 0.55 }) +
      circle(
        cx + size * 0.14,
        cy + size * 0.16,
        size * 0.82,
        mix(palette.accent, palette.light, 0.5),
        { opacity: 0.7 },
      )
    );
  });
  // The rotation names the ellipse's own centre; without it the orbit would swing around the
  // corner of the sheet.
  const orbit = shape('ellipse', {
    cx: x,
    cy: 350,
    rx: 300,
    ry: 86,
    fill: 'none',
    stroke: palette.accent,
    'stroke-width': 3,
    transform: `rotate(-18 ${round(x)} 350)`,
    opacity: 0.7,
  });
  return (
    backdrop(sheet) +
    stars(sheet, Math.round(width / 13), 590) +
    circle(x, 350, 250, moon) +
    craters +
    orbit +
    circle(sheet.across(0.16), 478, 13, palette.accent)
  );
};

/** A crescent to sleep in, hung among the stars. */
export const cradle: Scene = (sheet) => {
  const { palette, width, height } = sheet;
  const x = sheet.across(0.6);
  // Each part is paired by index with a thread length in the list below, so both need the same
  // number of entries. The star's centre lies 16 below the thread's end and its tip reaches 20 up,
  // which hides the join.
  const threads = [0.3, 0.44, 0.78, 0.92].map((part, index) => {
    const y = [330, 190, 150, 300][index]!;
    const at = sheet.across(part);
    const star = 'M0 -20L5 -6L20 0L5 6L0 20L-5 6L-20 0L-5 -6Z';
    return (
      line(`M${round(at)} 0V${y}`, palette.light, 2, { opacity: 0.5 }) +
      path(star, palette.accent, { transform: `translate(${round(at)} ${y + 16})` })
    );
  });
  const crescent = path(
    'M-150 -70C-128 110 128 110 150 -70C176 40 110 150 0 150C-110 150 -176 40 -150 -70Z',
    palette.accent,
  );
  const hills = path(
    `M0 540Q${round(width * 0.3)} 480 ${round(width * 0.6)} 540T${width} 520V${height}H0Z`,
    palette.near,
  );
  // The crescent is drawn around 0 and moved to 350, which puts its tips at 280. The ropes end at
  // 290 and are painted first, so the crescent covers their ends.
  return (
    backdrop(sheet) +
    stars(sheet, 22, 460) +
    threads.join('') +
    lamp(sheet, x, 360, 60, mix(palette.sky[1], palette.accent, 0.15)) +
    line(`M${x - 150} 290V0M${x + 150} 290V0`, palette.light, 2, { opacity: 0.5 }) +
    `<g transform="translate(${round(x)} 350)">${crescent}</g>` +
    hills
  );
};
