/*
 * Builds still lifes of household objects as SVG strings, each scene reading its colours, size and
 * random source from the sheet. An object is usually drawn around its own origin and then moved,
 * scaled and turned by one call, while tables, shelves and backgrounds use sheet coordinates
 * directly. Strings are joined from back to front, so their order decides what hides what.
 * Horizontal places mostly go through the sheet's own conversion, which mirrors them when the
 * quiet side changes.
 */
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
  round,
  shape,
  type Scene,
} from '../sheet';

/**
 * Each outline is centred on x 0 with its foot near y 0, so one placement serves them all. The
 * keys also form the type that the scene below accepts, so a new vessel needs only a new entry.
 */
const vessels = {
  bowl: 'M-112 -96H112C112 -30 70 0 46 0V12H-46V0C-70 0 -112 -30 -112 -96Z',
  cup: 'M-84 -120H84C84 -60 78 -18 52 0H-52C-78 -18 -84 -60 -84 -120ZM84 -104C140 -108 136 -36 72 -38L76 -54C108 -54 112 -90 83 -88Z',
  pot: 'M-100 -64C-100 -110 -54 -128 0 -128C54 -128 92 -112 98 -72C120 -76 132 -100 160 -104L156 -92C138 -80 124 -40 90 -24C78 -6 50 0 0 0C-60 0 -100 -20 -100 -64ZM-12 -128a12 12 0 1 1 24 0z',
};

/** A warm vessel whose steam draws the picture above it. */
export const steam =
  (vessel: keyof typeof vessels): Scene =>
  (sheet) => {
    const { random, palette, width, height } = sheet;
    const x = sheet.across(0.6);
    // One sway is drawn for all three wisps, between 34 and 44 to the left or right, so that they
    // lean together.
    const sway = random.pick([-1, 1]) * random.between(34, 44);
    const wisps = [-52, 0, 52].map((shift, index) => {
      // The start is shifted against the sway to balance the first swing: a sway of 40 moves it 16
      // the other way.
      const start = x + shift - sway * 0.4;
      const top = [150, 78, 190][index]!;
      // A wisp climbs in three equal parts. For the middle one the reach is (360 - 78) / 3 = 94,
      // so it runs from 362 up to 80.
      const reach = (360 - top) / 3;
      const bend = `q${round(sway)} ${round(-reach / 2)} 0 ${round(-reach)}`;
      // Each t command mirrors the control point before it, so the wisp bends to one side, then
      // the other, then back.
      const data = `M${round(start)} 362${bend}t0 ${round(-reach)}t0 ${round(-reach)}`;
      return line(data, palette.light, index === 1 ? 15 : 10, { opacity: 0.85 });
    });
    const table =
      path(`M0 505H${width}V${height}H0Z`, palette.near) +
      path(`M0 505H${width}V517H0Z`, mix(palette.near, palette.far, 0.4));
    const disc = circle(x, 270, 178, mix(palette.sky[1], palette.far, 0.45));
    const drawing =
      path(vessels[vessel], palette.accent) +
      path('M-86 -62H86V-53H-86Z', palette.light, { opacity: 0.6 });
    // The vessel is painted after the wisps and hides any part of them that reaches into it. For
    // the cup the rim lies at 494 - 120 * 1.1 = 362, exactly where the steam begins.
    return backdrop(sheet) + disc + wisps.join('') + table + place(x, 494, 1.1, drawing);
  };

export const letter: Scene = (sheet) => {
  const { random, palette } = sheet;
  const paper = palette.light;
  const stamp =
    shape('rect', {
      x: 92,
      y: -112,
      width: 76,
      height: 90,
      fill: mix(palette.far, palette.light, 0.2),
      stroke: paper,
      'stroke-width': 5,
      'stroke-dasharray': '5 5',
    }) +
    circle(138, -80, 15, palette.accent) +
    path('M96 -48Q114 -76 132 -48Q146 -66 164 -46V-26H96Z', palette.near);
  // The postmark has rings of radius 42 and 30 and three wavy lines. The waves run from 10 to 10 +
  // 4 * 24 = 106, across the stamp's left edge at 92, so the mark has to be joined after the
  // stamp.
  const mark =
    repeat(2, (index) =>
      circle(72, -62, 42 - index * 12, 'none', {
        stroke: palette.near,
        'stroke-width': 3,
        opacity: 0.6,
      }),
    ) +
    line(
      'M10 -78q12 -8 24 0t24 0t24 0t24 0M10 -62q12 -8 24 0t24 0t24 0t24 0M10 -46q12 -8 24 0t24 0t24 0t24 0',
      palette.near,
      3,
      { opacity: 0.6 },
    );
  // The coloured strip along the foot repeats the paper's corner radius of 8 in its two curves,
  // otherwise it would stick out at the rounded corners.
  const envelope =
    shape('rect', { x: -190, y: -130, width: 380, height: 260, rx: 8, fill: paper }) +
    path('M-190 112V122Q-190 130 -182 130H182Q190 130 190 122V112Z', palette.accent) +
    stamp +
    mark +
    line('M-150 30H20M-150 58H-10M-150 86H-50', palette.far, 5);
  const behind = shape('rect', {
    x: -190,
    y: -130,
    width: 380,
    height: 260,
    rx: 8,
    fill: mix(palette.far, palette.near, 0.25),
  });
  const x = sheet.across(0.54);
  // Smaller on upright sheets, to keep clear of a title.
  const size = Math.min(1.05, sheet.width / 500);
  // Sheets narrower than 600 push the letter down. At width 400 the size is 0.8 and y is 385 + 200
  // * 0.45 = 475; from 600 upwards y stays at 385.
  const y = 385 + Math.max(0, 600 - sheet.width) * 0.45;
  // The two envelopes turn in opposite directions and lie 14 and 15 units apart, so the rear one
  // shows around the front one.
  return (
    backdrop(sheet) +
    path(ridge(sheet, 620, 200, 3), mix(palette.sky[1], palette.far, 0.5)) +
    place(x + 14, y + 15, size, behind, random.between(7, 12)) +
    place(x, y, size, envelope, random.between(-9, -4))
  );
};

export const radio: Scene = (sheet) => {
  const { palette, width, height } = sheet;
  const x = sheet.across(0.58);
  // Rings grow from radius 46 to 306 while their stroke thins from 9 to 4 and they fade from 0.85
  // to 0.3. Their centre is close to the aerial's tip, which lands at x + 128, 190.
  const arcs = repeat(6, (index) =>
    circle(x + 120, 175, 46 + index * 52, 'none', {
      stroke: palette.far,
      'stroke-width': 9 - index,
      opacity: 0.85 - index * 0.11,
    }),
  );
  // Each h0 is a stroke of no length, which the round line caps turn into a dot as wide as the
  // stroke. Five rows of six give 30 speaker holes in a single path.
  const dots = repeat(5, (row) =>
    repeat(6, (column) => `M${-138 + column * 23} ${-46 + row * 23}h0`),
  );
  const set =
    line('M120 -100L128 -214', palette.near, 5) +
    circle(128, -218, 8, palette.accent) +
    shape('rect', { x: -190, y: -105, width: 380, height: 210, rx: 30, fill: palette.near }) +
    shape('rect', {
      x: -172,
      y: -87,
      width: 344,
      height: 174,
      rx: 18,
      fill: mix(palette.accent, palette.near, 0.1),
    }) +
    line(dots, palette.near, 12) +
    shape('rect', { x: 18, y: -62, width: 136, height: 52, rx: 8, fill: palette.light }) +
    line(
      'M32 -24V-36M50 -24V-42M68 -24V-36M86 -24V-42M104 -24V-36M122 -24V-42M140 -24V-36',
      palette.near,
      3,
    ) +
    line('M94 -56V-16', '#d3382a', 4) +
    circle(48, 38, 23, palette.near) +
    circle(122, 38, 23, palette.near) +
    line('M48 38V22M122 38L134 28', palette.light, 4);
  // The table begins at 512 and the radio's foot lies at 408 + 105 = 513, so the set overlaps it
  // slightly and no background shows between them.
  return (
    backdrop(sheet) +
    arcs +
    path(`M0 512H${width}V${height}H0Z`, mix(palette.near, palette.far, 0.35)) +
    place(x, 408, 1, set)
  );
};

export const books: Scene = (sheet) => {
  const { random, palette, width } = sheet;
  const colours = [
    palette.near,
    palette.accent,
    palette.far,
    mix(palette.near, palette.far, 0.5),
    mix(palette.accent, palette.near, 0.4),
    palette.light,
  ];
  let x = 0;
  let spines = '';
  let index = 0;
  // Books are added until the row reaches the right edge, and the last one may run past it. Each
  // width is at least 26, so the loop is sure to end.
  while (x < width) {
    const wide = Math.round(random.between(26, 62));
    // Books that start on the quiet side stay short to leave room for a title. On a sheet 1000
    // wide with the left side quiet, a book starting at 279 is short and one at 280 is tall.
    const isQuiet = sheet.quiet === 'left' ? x < width * 0.28 : x > width * 0.66;
    const tall = Math.round(isQuiet ? random.between(120, 165) : random.between(190, 300));
    const colour = colours[index % colours.length]!;
    const label = colour === palette.light ? palette.near : palette.light;
    // The spine is 3 units narrower than its slot, which leaves a gap before the next book.
    spines +=
      path(`M${x} 540v${-tall}h${wide - 3}v${tall}z`, colour) +
      path(
        `M${x + wide * 0.3} ${540 - tall + 32}h${wide * 0.35}v${random.pick([54, 76, 96])}h${-wide * 0.35}zM${x} ${500}h${wide - 3}v6h${3 - wide}z`,
        label,
        { opacity: 0.8 },
      );
    x += wide;
    // Steps of one or two through six colours mean that neighbours never use the same entry.
    index += random.pick([1, 2]);
  }
  // The shelf is painted last because a label can pass the foot of a short book: with height 120
  // and label 96 it ends at 540 - 120 + 32 + 96 = 548.
  return (
    backdrop(sheet) +
    lamp(sheet, sheet.across(0.66), 150, 62, palette.accent) +
    spines +
    path(`M0 540H${width}V600H0Z`, palette.near)
  );
};

/** A long zither from above: strings, bridges and studs. */
export const zither: Scene = (sheet) => {
  const { palette } = sheet;
  const strings = repeat(7, (index) => `M${-54 + index * 18} -330V330`);
  // Thirteen studs run from -250 to 230, 40 apart, and the seventh, at -10, is larger to mark the
  // middle.
  const studs = repeat(13, (index) => {
    const y = -250 + index * 40;
    return circle(-78, y, index === 6 ? 9 : 6, palette.light);
  });
  const body = path(
    'M-100 -350C-104 -366 104 -366 100 -350C92 -250 92 -220 78 -200C70 -186 70 -170 84 -154C98 -40 92 90 84 200C76 220 76 236 86 250C90 290 92 330 88 356C60 370 -60 370 -88 356C-92 330 -90 290 -98 250C-88 236 -88 220 -96 200C-104 90 -110 -40 -96 -154C-84 -170 -84 -186 -92 -200C-104 -220 -104 -250 -100 -350Z',
    palette.near,
  );
  const tassels = line(
    'M-40 350C-60 420 -30 440 -50 500M0 355C-10 420 16 440 0 510M40 350C50 420 26 450 50 500',
    palette.accent,
    6,
  );
  // Tassels go under the body so that its lower end covers their tops. The disc has the same
  // centre as the placed instrument, so the turn of 28 degrees keeps both aligned.
  return (
    backdrop(sheet) +
    circle(sheet.across(0.64), 300, 218, palette.accent) +
    place(
      sheet.across(0.64),
      300,
      0.92,
      tassels +
        body +
        line(strings, mix(palette.light, palette.far, 0.3), 2.5) +
        line('M-62 -296H62M-70 286H70', palette.accent, 9) +
        studs,
      28,
    )
  );
};

/** An oiled-paper umbrella in the rain, seen from above. */
export const umbrella: Scene = (sheet) => {
  const { random, palette, width } = sheet;
  const rain = repeat(
    Math.round(width / 13),
    () => `M${round(random.between(0, width + 90))} ${round(random.between(-20, 590))}l-13 46`,
  );
  const open = (size: number, colour: string, turn: number) => {
    const ribs = 16;
    // Gives a point on a circle around the origin as path text. The index counts ribs and may be
    // fractional: 0.5 lies midway between the first two.
    const at = (index: number, radius: number) => {
      const angle = (index / ribs) * Math.PI * 2;
      return `${round(Math.cos(angle) * radius)} ${round(Math.sin(angle) * radius)}`;
    };
    // Rib tips lie at radius 150 and the control points between them at 140, which pulls the rim
    // inwards between the ribs.
    const edge = `M${at(0, 150)}${repeat(ribs, (index) => `Q${at(index + 0.5, 140)} ${at(index + 1, 150)}`)}Z`;
    // Shades every second panel: wedge 0 spans ribs 0 to 1, wedge 1 spans ribs 2 to 3, and so on.
    // The curves repeat those of the rim so that the edges match.
    const shades = repeat(
      ribs / 2,
      (index) =>
        `M0 0L${at(index * 2, 150)}Q${at(index * 2 + 0.5, 140)} ${at(index * 2 + 1, 150)}Z`,
    );
    return [
      path(edge, colour) +
        path(shades, palette.near, { opacity: 0.16 }) +
        circle(0, 0, 96, 'none', { stroke: palette.light, 'stroke-width': 5, opacity: 0.7 }) +
        circle(0, 0, 15, palette.near),
      size,
      turn,
    ] as const;
  };
  const [large, size, turn] = open(1.15, palette.accent, 12);
  const [small] = open(0.6, palette.far, 0);
  // Rain lies beneath both umbrellas, so no drop crosses them, and the large one covers the small
  // one wherever they meet.
  return (
    backdrop(sheet) +
    line(rain, mix(palette.far, palette.near, 0.3), 2.5, { opacity: 0.6 }) +
    place(sheet.across(0.24), 505, 0.5, small) +
    place(sheet.across(0.62), 320, size, large, turn)
  );
};
