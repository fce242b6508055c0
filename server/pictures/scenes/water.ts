/*
 * Draws scenes on, in and above water, each as one SVG string layered from back to front. The
 * lighthouse and the island share a helper that paints filled rows of swell, and they use it to
 * hide the foot of what stands in the water. Positions and directions depend on which side of the
 * sheet is kept quiet, so subjects and beams change sides with the title. Scenes that need a
 * gradient or a repeated drawing store it on the sheet and embed only the reference that comes
 * back.
 */
import { mix } from '../palettes';
import {
  backdrop,
  circle,
  line,
  path,
  place,
  repeat,
  round,
  stars,
  type Scene,
  type Sheet,
  shape,
} from '../sheet';

/** A sea of shallow swells below the horizon, lighter far away. */
function sea(sheet: Sheet, horizon: number, rows = 5): string {
  const { random, palette, width, height } = sheet;
  return repeat(rows, (row) => {
    // The power of 1.25 widens the gaps towards the viewer. With horizon 418, height 600 and five
    // rows, the first rows lie at 418 and about 442, and the last at about 556.
    const y = horizon + ((height - horizon) * row ** 1.25) / rows ** 1.25;
    const swell = 3 + row * 3.4;
    const step = 70 + row * 26;
    // Each row starts up to one step left of the sheet, so that crests of different rows do not
    // line up.
    let data = `M${round(-random.between(0, step))} ${round(y)}`;
    // One pass adds a crest and its mirrored trough, one step long in total. Counting from -step
    // to width + step covers the random start and still carries the line past the right edge.
    for (let x = -step; x < width + step; x += step)
      data += `q${round(step / 4)} ${round(-swell)} ${round(step / 2)} 0t${round(step / 2)} 0`;
    // Every row is filled down to the foot and covers the lower part of the row before it, so rows
    // must be painted from the horizon forward. With five rows the mix runs from 0.12 to 0.92.
    return path(`${data}V${height}H-99Z`, mix(palette.far, palette.near, (row + 0.6) / rows));
  });
}

export const lighthouse: Scene = (sheet) => {
  const { palette, width, height } = sheet;
  const x = sheet.across(0.68);
  // Points from the tower towards the quiet side. The long ray goes that way, and the shorter one
  // goes the other way.
  const side = sheet.quiet === 'left' ? -1 : 1;
  const beam = sheet.gradient(
    [
      [0, palette.accent, 0.75],
      [1, palette.accent, 0],
    ],
    'round',
  );
  // Both rays end beyond the sheet. With the left side quiet the tower stands at 0.68 of the
  // width, and the rays reach to -0.22 and 1.18 of it.
  const rays = path(
    `M${round(x)} 188L${round(x + side * width * 0.9)} 60V330ZM${round(x)} 188L${round(x - side * width * 0.5)} 120V262Z`,
    palette.light,
    { opacity: 0.22 },
  );
  // The tower's foot is at y 0. Placed at 410, its lamp window has its middle near 188, the height
  // at which the glow and the rays are centred.
  const tower =
    path('M-24 0L-15 -200H15L24 0Z', palette.light) +
    path('M-22.5 -34L-20.5 -78H20.5L22.5 -34ZM-18.5 -122L-16.5 -166H16.5L18.5 -122Z', '#c8452f') +
    path('M-21 -200H21V-207H-21ZM-12 -207H12V-236H-12ZM-17 -236H17L0 -256Z', palette.near) +
    path('M-8 -210H8V-233H-8Z', palette.accent);
  const rock = path(
    `M${round(x - 150)} ${height}C${round(x - 110)} 440 ${round(x - 60)} 400 ${round(x - 10)} 402C${round(x + 60)} 396 ${round(x + 100)} 460 ${round(x + 160)} ${height}Z`,
    palette.near,
  );
  // The first sea lies behind the rock and the second, starting at 505, in front of it, so the
  // rock rises out of the water.
  return (
    backdrop(sheet) +
    stars(sheet, 26, 300) +
    circle(x, 188, 170, beam) +
    rays +
    sea(sheet, 420, 3) +
    rock +
    place(x, 410, 1, tower) +
    sea(sheet, 505, 3)
  );
};

export const island: Scene = (sheet) => {
  const { random, palette } = sheet;
  const x = sheet.across(0.62);
  const land =
    path(
      'M-170 0C-130 -20 -112 -74 -60 -92C-20 -128 40 -112 64 -70C104 -50 130 -10 176 0Z',
      palette.near,
    ) +
    path(
      'M-60 -92C-20 -128 40 -112 64 -70C40 -80 30 -58 8 -70C-10 -52 -34 -84 -60 -92Z',
      mix(palette.near, palette.far, 0.55),
    );
  // Foliage alternates from left to right of the trunk and shrinks as it climbs: the first tier
  // sits at -26, -48 in full size, the fourth at 11, -105 with scale 0.61.
  const pine =
    line('M0 0C-4 -40 10 -60 4 -100', palette.near, 7) +
    repeat(4, (index) => {
      const side = index % 2 ? 1 : -1;
      return path('M-44 0C-34 -18 30 -20 44 0C20 6 -22 6 -44 0Z', palette.near, {
        transform: `translate(${side * (26 - index * 5)} ${-48 - index * 19}) scale(${1 - index * 0.13})`,
      });
    });
  const clouds = repeat(3, (index) => {
    const left = sheet.across(0.5) + random.between(-190, 120);
    const top = 120 + index * 46;
    return line(`M${round(left)} ${top}h${round(random.between(90, 190))}`, palette.light, 13, {
      opacity: 0.55,
    });
  });
  // The pine's foot at 315 lies a little below the hill's crest, so the trunk looks rooted. The
  // sea comes last and starts at 418, which hides the flat base of the land at 428.
  return (
    backdrop(sheet) +
    circle(sheet.across(0.7), 200, 82, palette.accent) +
    clouds +
    place(x, 428, 1.15, land) +
    place(x - 12, 315, 0.95, pine) +
    sea(sheet, 418, 5)
  );
};

export const whale: Scene = (sheet) => {
  const { random, palette, width, height } = sheet;
  // The whale is drawn with its head to the left. A negative factor mirrors it when the left side
  // is quiet, so it faces away from the title in both cases.
  const turn = sheet.quiet === 'left' ? -1 : 1;
  const body = path(
    'M-190 6C-184 -58 -96 -92 6 -72C84 -58 128 -24 168 -10C182 -40 210 -58 244 -60C236 -34 222 -14 204 -2C222 10 236 26 240 50C212 46 186 30 168 12C112 52 20 78 -66 70C-140 64 -192 46 -190 6Z',
    palette.near,
  );
  const belly = path(
    'M-188 16C-130 34 -40 34 44 62C6 72 -30 74 -66 70C-134 64 -182 48 -188 16Z',
    mix(palette.far, palette.light, 0.45),
  );
  const folds = line(
    'M-160 34C-110 48 -50 52 10 66M-142 48C-100 60 -60 62 -24 70',
    palette.near,
    2.5,
    { opacity: 0.5 },
  );
  const fin = path(
    'M-40 40C-30 78 -6 108 34 122C36 92 24 60 8 42Z',
    mix(palette.near, palette.far, 0.3),
  );
  const drawing = body + belly + folds + fin + circle(-142, 2, 5, palette.light);
  // Shafts of light widen from 40 to 70 units at the top to 120 at the foot, and lean by a
  // different amount each.
  const light = repeat(4, (index) =>
    path(
      `M${round(width * (0.2 + index * 0.2))} 0h${40 + index * 10}L${round(width * (0.1 + index * 0.26))} ${height}h-120Z`,
      palette.light,
      { opacity: 0.06 },
    ),
  );
  const bubbles = repeat(12, () =>
    circle(
      sheet.across(random.between(0.3, 0.95)),
      random.between(60, 520),
      random.between(2, 7),
      palette.light,
      { opacity: 0.5 },
    ),
  );
  // Blocks start every 34 units and are at most 30 wide, so a gap of at least about 4 remains
  // between them.
  const towers = repeat(Math.round(width / 34), (index) => {
    const tall = random.between(20, 88);
    return path(
      `M${index * 34} ${height}v${round(-tall)}h${round(random.between(17, 30))}V${height}Z`,
      palette.near,
      { opacity: 0.75 },
    );
  });
  // The group is written by hand because the usual placing helper scales both axes alike and
  // cannot mirror. The tilt is applied before the mirroring, so the head dips in both directions.
  return (
    backdrop(sheet) +
    light +
    bubbles +
    towers +
    `<g transform="translate(${round(sheet.across(0.56))} 330) scale(${turn * 0.95} .95) rotate(-9)">${drawing}</g>`
  );
};

export const koi: Scene = (sheet) => {
  const { random, palette } = sheet;
  // The fish is drawn with its head up, at y -96, and its tail at 140, so a turn of 0 means
  // swimming towards the top.
  const fish = (colour: string, spots: string) =>
    path(
      'M0 -96C30 -84 36 -34 24 14C18 40 8 62 3 84C22 96 32 118 30 140C16 130 6 124 0 112C-6 124 -16 130 -30 140C-32 118 -22 96 -3 84C-8 62 -18 40 -24 14C-36 -34 -30 -84 0 -96Z',
      colour,
    ) +
    path(
      'M26 -40C50 -34 62 -14 60 4C44 0 32 -8 26 -18ZM-26 -40C-50 -34 -62 -14 -60 4C-44 0 -32 -8 -26 -18Z',
      colour,
      { opacity: 0.75 },
    ) +
    path(
      'M-14 -66C4 -78 24 -64 20 -42C12 -26 -16 -34 -14 -66ZM-20 -4C-8 -18 14 -8 14 12C6 30 -14 24 -20 -4ZM-4 52C4 46 10 54 6 66C0 72 -6 62 -4 52Z',
      spots,
    );
  const ripples = repeat(3, (index) =>
    circle(sheet.across(0.58), 310, 120 + index * 78, 'none', {
      stroke: palette.light,
      'stroke-width': 3,
      opacity: 0.42 - index * 0.1,
    }),
  );
  // Each entry holds a part of the width, a y position and a size in percent of a leaf of radius
  // 100, so 84 becomes a scale of 0.84.
  const pads = [
    [0.9, 90, 84],
    [0.2, 520, 96],
    [0.42, 575, 52],
  ].map(([at, y, size]) => {
    // The large arc stops short of a full circle and leaves the notch of a lily pad. The random
    // turn then points each notch elsewhere.
    const leaf =
      path('M0 0L26 -96A100 100 0 1 1 -14 -99Z', palette.near) +
      line(
        'M0 0L-70 -50M0 0L-92 22M0 0L-40 86M0 0L36 88M0 0L92 16M0 0L72 -60',
        mix(palette.near, palette.far, 0.5),
        3,
      );
    return place(sheet.across(at!), y!, size! / 100, leaf, random.between(0, 360));
  });
  const red = mix(palette.accent, '#d8432b', 0.5);
  // Turns of 38 and 214 degrees set the fish almost head to tail, with their two colours
  // exchanged. The pads come last because they float above the fish.
  return (
    backdrop(sheet) +
    ripples +
    place(sheet.across(0.68), 250, 1.25, fish(palette.light, red), 38) +
    place(sheet.across(0.44), 390, 0.95, fish(red, palette.light), 214) +
    pads.join('')
  );
};

/** Rows of round waves, as on old cloth, with a sun that sets behind them. */
export const waves: Scene = (sheet) => {
  const { palette, width } = sheet;
  const size = 75;
  // Discs are painted from the largest down, with radii 75, 58.5, 42 and 25.5, so each leaves a
  // ring of the previous one visible.
  const scale = [1, 0.78, 0.56, 0.34]
    .map((part, ring) =>
      circle(
        0,
        0,
        size * part,
        ring % 2 ? palette.light : mix(palette.near, palette.far, ring * 0.25),
      ),
    )
    .join('');
  // The rings are stored once and each wave is only a reference to them, which keeps the output
  // small.
  const wave = sheet.reuse(scale);
  // Waves are 150 apart and odd rows move left by 75, half a wave. Two extra columns keep the
  // right edge covered despite that shift. Rows only 36 apart let each one hide the lower part of
  // the row before.
  const rows = repeat(9, (row) =>
    repeat(Math.ceil(width / size / 2) + 2, (column) =>
      place((column - (row % 2) / 2) * size * 2, 375 + row * 36, 1, wave),
    ),
  );
  // The sun's lower edge is at 380 and the first row of waves rises to 300, so the waves must
  // follow it to make it set.
  return backdrop(sheet) + circle(sheet.across(0.64), 250, 130, palette.accent) + rows;
};

/** A slow boat seen from high above, with the wake that it draws. */
export const wake: Scene = (sheet) => {
  const { random, palette, width, height } = sheet;
  const water = sheet.gradient([
    [0, mix(palette.sky[1], palette.far, 0.55)],
    [1, mix(palette.far, palette.near, 0.35)],
  ]);
  const glints = repeat(
    Math.round(width / 11),
    () => `M${round(random.between(0, width))} ${round(random.between(0, height))}q9 -5 18 0t18 0`,
  );
  // Five pairs of lines spread out behind the boat. Their ends widen from 90 to 462 on either side
  // while the strokes get thinner and fainter.
  const trail = repeat(5, (index) => {
    const wide = 60 + index * 62;
    return line(
      `M-13 ${50 + index * 5}C-30 150 ${-wide * 0.7} 290 ${-wide * 1.5} 560M13 ${50 + index * 5}C30 150 ${wide * 0.7} 290 ${wide * 1.5} 560`,
      palette.light,
      6 - index * 0.8,
      { opacity: 0.8 - index * 0.14 },
    );
  });
  const boat =
    path('M0 -92C27 -56 31 18 19 78H-19C-31 18 -27 -56 0 -92Z', palette.near) +
    path(
      'M0 -76C20 -46 23 14 14 68H-14C-23 14 -20 -46 0 -76Z',
      mix(palette.light, palette.accent, 0.35),
    ) +
    path('M-24 -22Q0 -34 24 -22L22 34Q0 46 -22 34Z', palette.accent) +
    line('M-22 -8Q0 -18 22 -8M-22 8Q0 -2 22 8M-22 24Q0 14 22 24', palette.near, 2.5) +
    line('M-6 58L-74 104', palette.near, 5) +
    circle(0, 56, 11, palette.near);
  // The bow tilts away from the quiet side and the wake runs down towards it.
  const turn = sheet.quiet === 'left' ? 24 : -24;
  // Trail and boat are turned as one drawing, so the wake stays attached, and the hull covers the
  // points where its lines begin.
  return (
    shape('rect', { width, height, fill: water }) +
    line(glints, palette.light, 2.5, { opacity: 0.4 }) +
    place(sheet.across(0.64), 235, 1.25, trail + boat, turn)
  );
};
