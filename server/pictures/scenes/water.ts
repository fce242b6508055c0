import { mix } from '../palettes';
import {
  backdrop,
  circle,
  curve,
  line,
  path,
  place,
  repeat,
  ridge,
  round,
  stars,
  type Point,
  type Scene,
  type Sheet,
} from '../sheet';

/** A sea of shallow swells below the horizon, lighter far away. */
function sea(sheet: Sheet, horizon: number, rows = 5): string {
  const { random, palette, width, height } = sheet;
  return repeat(rows, (row) => {
    const y = horizon + ((height - horizon) * row ** 1.25) / rows ** 1.25;
    const swell = 3 + row * 3.4;
    const step = 70 + row * 26;
    let data = `M${round(-random.between(0, step))} ${round(y)}`;
    for (let x = -step; x < width + step; x += step)
      data += `q${round(step / 4)} ${round(-swell)} ${round(step / 2)} 0t${round(step / 2)} 0`;
    return path(`${data}V${height}H-99Z`, mix(palette.far, palette.near, (row + 0.6) / rows));
  });
}

export const lighthouse: Scene = (sheet) => {
  const { palette, width, height } = sheet;
  const x = sheet.across(0.68);
  const side = sheet.quiet === 'left' ? -1 : 1;
  const beam = sheet.gradient(
    [
      [0, palette.accent, 0.75],
      [1, palette.accent, 0],
    ],
    'round',
  );
  const rays = path(
    `M${round(x)} 188L${round(x + side * width * 0.9)} 60V330ZM${round(x)} 188L${round(x - side * width * 0.5)} 120V262Z`,
    palette.light,
    { opacity: 0.22 },
  );
  const tower =
    path('M-24 0L-15 -200H15L24 0Z', palette.light) +
    path('M-22.5 -34L-20.5 -78H20.5L22.5 -34ZM-18.5 -122L-16.5 -166H16.5L18.5 -122Z', '#c8452f') +
    path('M-21 -200H21V-207H-21ZM-12 -207H12V-236H-12ZM-17 -236H17L0 -256Z', palette.near) +
    path('M-8 -210H8V-233H-8Z', palette.accent);
  const rock = path(
    `M${round(x - 150)} ${height}C${round(x - 110)} 440 ${round(x - 60)} 400 ${round(x - 10)} 402C${round(x + 60)} 396 ${round(x + 100)} 460 ${round(x + 160)} ${height}Z`,
    palette.near,
  );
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
    const top = 240 + index * 42;
    return line(`M${round(left)} ${top}h${round(random.between(90, 190))}`, palette.light, 13, {
      opacity: 0.55,
    });
  });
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
  const towers = repeat(Math.round(width / 34), (index) => {
    const tall = random.between(20, 88);
    return path(
      `M${index * 34} ${height}v${round(-tall)}h${round(random.between(17, 30))}V${height}Z`,
      palette.near,
      { opacity: 0.75 },
    );
  });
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
  const pads = [
    [0.9, 90, 84],
    [0.2, 520, 96],
    [0.42, 575, 52],
  ].map(([at, y, size]) => {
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
  const { palette, width, height } = sheet;
  const size = 75;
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
  const id = 'w';
  const rows = repeat(9, (row) => {
    const y = 300 + row * 36;
    return repeat(
      Math.ceil(width / size / 2) + 2,
      (column) =>
        `<use href="#${id}" x="${round((column - (row % 2) / 2) * size * 2)}" y="${y + size}"/>`,
    );
  });
  return `<defs><g id="${id}">${scale}</g></defs>${backdrop(sheet)}${circle(sheet.across(0.64), 250, 130, palette.accent)}${rows}${path(`M0 ${height}h1v1z`, palette.near)}`;
};

/** A slow boat seen from high above, with the wake that it draws. */
export const wake: Scene = (sheet) => {
  const { palette, width, height } = sheet;
  const x = sheet.across(0.6);
  const trails = repeat(7, (index) => {
    const wide = 16 + index * 30;
    const points = (side: number): Point[] => [
      [x + side * 6, 250],
      [x + side * wide * 0.5, 330],
      [x + side * wide, 450],
      [x + side * wide * 1.5, height + 20],
    ];
    return line(curve(points(-1)) + curve(points(1)), palette.light, 3.4, {
      opacity: 0.7 - index * 0.085,
    });
  });
  const boat =
    path('M0 -74C20 -46 24 10 15 62H-15C-24 10 -20 -46 0 -74Z', palette.near) +
    path('M-14 -14Q0 -24 14 -14L13 34Q0 42 -13 34Z', palette.accent) +
    line('M-13 -2H13M-13 10H13M-13 22H13', palette.near, 2);
  const shores =
    path(
      `M0 0H${round(width)}V70${`C${round(width * 0.8)} 20 ${round(width * 0.6)} 110 ${round(width * 0.36)} 60`}S60 90 0 40Z`,
      palette.far,
      { opacity: 0 },
    ) + path(ridge(sheet, height + 10, 70, 4), palette.near, { opacity: 0 });
  return backdrop(sheet) + shores + trails + place(x, 230, 1.1, boat);
};
