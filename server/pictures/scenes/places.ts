/*
 * Draws buildings, streets, a train, a room and a road as strings of SVG markup. Parts such as a
 * roof, a pavilion, a lantern or a railway car are drawn around their own zero point and then
 * moved and scaled into place, so one drawing serves several positions. The scenes join their
 * parts from back to front, and many joins rely on this: a later part hides the rough foot or edge
 * of an earlier one. The roof helper is shared by the pavilion and the street houses.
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
  stars,
  type Scene,
  type Sheet,
} from '../sheet';

/** A tiled roof with raised corners, its eaves at 0. */
function roof(width: number, tall: number): string {
  // The shape is centred on x 0 so that callers only translate it. The corners reach 18 beyond
  // each side: a width of 210 gives tips at -123 and 123, and a flat top from about -27 to 27 at
  // height -tall.
  const half = width / 2;
  return `M${-half - 18} -12C${-half * 0.7} -8 ${-half * 0.34} ${-tall * 0.5} ${-half * 0.26} ${-tall}H${half * 0.26}C${half * 0.34} ${-tall * 0.5} ${half * 0.7} -8 ${half + 18} -12C${half + 10} 0 ${half} 4 ${half - 8} 4H${8 - half}C${-half} 4 ${-half - 10} 0 ${-half - 18} -12Z`;
}

function pavilion(sheet: Sheet, roofColour: string): string {
  const { palette } = sheet;
  // A tier's wall hangs from y to y + 62 and its roof rises 46 above y, painted last to cover the
  // top of the wall.
  const tier = (y: number, width: number) =>
    path(
      `M${-width * 0.36} ${y}h${width * 0.72}v62h${-width * 0.72}z`,
      mix(palette.near, palette.accent, 0.35),
    ) +
    path(
      `M${-width * 0.24} ${y + 12}h${width * 0.12}v36h${-width * 0.12}zM${-width * 0.06} ${y + 12}h${width * 0.12}v36h${-width * 0.12}zM${width * 0.12} ${y + 12}h${width * 0.12}v36h${-width * 0.12}z`,
      '#f7d48a',
    ) +
    path(roof(width, 46), roofColour, { transform: `translate(0 ${y})` });
  // Tiers go from the ground up, each standing a little in front of the roof below: the second
  // wall ends at -102, while the first roof reaches -108. The spire starts at -305, just inside
  // the top roof at -308.
  return (
    tier(-62, 210) +
    tier(-164, 164) +
    tier(-262, 120) +
    path('M-4 -305L0 -346L4 -305Z', palette.near)
  );
}

/** Looks through a round gate in a garden wall. */
export const moonGate: Scene = (sheet) => {
  const { random, palette, width, height } = sheet;
  // This is where the gate finally stands; the x below is where it is first drawn. On a width of
  // 1000 that x is held between 185 and 815, so a gate wanted at 900 is drawn at 815 and then
  // moved.
  const at = sheet.across(0.6);
  const y = 325;
  const radius = 205;
  // Drawn at a place where hills fill it, and then moved to its own.
  const x = Math.min(Math.max(at, radius - 20), width - radius + 20);
  const [top, bottom] = palette.sky;
  const wall = sheet.gradient([
    [0, top],
    [1, bottom],
  ]);
  const view = sheet.gradient([
    [0, mix(palette.far, top, 0.35)],
    [1, mix(palette.far, top, 0.75)],
  ]);
  const garden =
    circle(x, y, radius, view) +
    circle(x + 62, y - 88, 42, palette.accent) +
    path(
      ridge(sheet, y + 60, 150, Math.round(3 * (width / height))),
      mix(palette.far, palette.near, 0.35),
    ) +
    path(
      ridge(sheet, y + 130, 90, Math.round(4 * (width / height))),
      mix(palette.far, palette.near, 0.75),
    ) +
    line(
      `M${x - 210} ${y - 110}C${x - 120} ${y - 120} ${x - 90} ${y - 70} ${x - 20} ${y - 84}M${x - 120} ${y - 106}C${x - 90} ${y - 140} ${x - 60} ${y - 150} ${x - 40} ${y - 156}`,
      palette.near,
      8,
    ) +
    repeat(9, (index) =>
      circle(
        x - 165 + index * 18,
        y - 112 + random.between(-26, 34),
        random.between(7, 12),
        palette.accent,
      ),
    );
  // The clip uses the garden's own coordinates and is applied inside the moved group, so hole and
  // garden shift and shrink together. Without it the hills would spill out of the gate.
  const clip = sheet.clip(shape('circle', { cx: x, cy: y, r: radius }));
  // A stroke of 18 centred 9 outside the radius covers exactly the band from 205 to 223, so its
  // inner edge meets the clipped garden.
  const ring = circle(x, y, radius + 9, 'none', { stroke: palette.near, 'stroke-width': 18 });
  const floor = y + radius;
  const ground = path(`M0 ${floor}H${width}V${height}H0Z`, palette.near);
  // A smaller gate on narrow sheets, so that there is wall left for the title.
  const size = Math.min(1, width / 580);
  // The transforms apply from right to left: the foot of the gate goes to zero, is scaled there,
  // and is then moved to its place. This keeps the gate standing on the floor at any size, such as
  // 0.75 on a width of 435. The ground comes last and covers the lower part of the ring.
  return (
    shape('rect', { width, height, fill: wall }) +
    shape(
      'g',
      {
        transform: `translate(${round(at)} ${floor}) scale(${size}) translate(${round(-x)} ${-floor})`,
      },
      shape('g', { 'clip-path': clip }, garden) + ring,
    ) +
    ground
  );
};

export const snowHouse: Scene = (sheet) => {
  const { random, palette, width, height } = sheet;
  const snow = mix(palette.light, palette.far, 0.12);
  // Each flake is a stroke of no length. SVG shows such a stroke as a dot only when line caps are
  // round or square, so the flakes depend on the caps that the line helper sets.
  const flakes = repeat(
    46,
    () => `M${round(random.between(0, width))} ${round(random.between(0, height))}h0`,
  );
  // The two snowy ridges come after the pavilion so that they can cover its foot, and the flakes
  // come last to fall in front of everything.
  return (
    backdrop(sheet) +
    path(ridge(sheet, 440, 190, 3), mix(palette.sky[1], palette.far, 0.5)) +
    place(sheet.across(0.66), 486, 1.12, pavilion(sheet, snow)) +
    path(ridge(sheet, 520, 50, 2), snow) +
    path(ridge(sheet, 585, 45, 3), palette.light) +
    line(flakes, '#ffffff', 6, { opacity: 0.85 })
  );
};

export const lanternStreet: Scene = (sheet) => {
  const { random, palette, width, height } = sheet;
  const lantern = sheet.reuse(
    path('M-30 0C-30 -46 30 -46 30 0C30 46 -30 46 -30 0Z', '#d93f2a') +
      line('M-12 -34C-20 -12 -20 12 -12 34M12 -34C20 -12 20 12 12 34M0 -35V35', '#f5a04e', 2.5) +
      path('M-13 -39H13V-32H-13ZM-13 32H13V39H-13ZM-2 39H2V66H-2Z', '#f3c169'),
  );
  const glow = sheet.gradient(
    [
      [0, '#ffae57', 0.55],
      [1, '#ffae57', 0],
    ],
    'round',
  );
  // Each entry holds a part of the width, a height and a size.
  const lanterns = [
    [0.4, 300, 0.75],
    [0.56, 150, 1.15],
    [0.73, 285, 1.7],
    [0.92, 130, 1.3],
  ].map(([part, y, size]) => {
    const x = sheet.across(part!);
    // The thread stops at -36 in the lantern's own units, inside the cap that spans -39 to -32.
    // Multiplying by the size keeps that join: at height 285 and size 1.7 the thread ends near
    // 224.
    const thread = line(`M${round(x)} 0V${round(y! - 36 * size!)}`, palette.near, 2.5);
    return thread + circle(x, y!, 85 * size!, glow) + place(x, y!, size!, lantern);
  });
  // Each house stands near the middle of an equal slot. At width 1200 and 8 houses a slot is 150
  // and a house 129 wide; the roof adds 18 on each side, so neighbouring eaves can overlap.
  const houses = (count: number, y: number, colour: string) =>
    repeat(count, (index) => {
      const x = ((index + 0.5) / count) * width + random.between(-12, 12);
      const wide = (width / count) * 0.86;
      const top = y + random.between(-18, 18);
      const windows = [-0.24, -0.04, 0.16].map(
        (at) =>
          `M${round(x + at * wide)} ${round(top + 26)}h${round(wide * 0.1)}v26h${round(-wide * 0.1)}z`,
      );
      return (
        path(
          `M${round(x - wide * 0.42)} ${round(top)}h${round(wide * 0.84)}V${height}h${round(-wide * 0.84)}z`,
          colour,
        ) +
        path(roof(wide, 52), colour, { transform: `translate(${round(x)} ${round(top + 4)})` }) +
        path(windows.join(''), '#ffc670')
      );
    });
  // The front row has one house fewer, so its houses do not line up with those behind.
  const far = Math.round(width / 150);
  return (
    backdrop(sheet) +
    stars(sheet, 22, 400) +
    houses(far, 462, mix(palette.near, palette.far, 0.5)) +
    houses(far - 1, 530, palette.near) +
    lanterns.join('')
  );
};

export const city: Scene = (sheet) => {
  const { random, palette, width, height } = sheet;
  const rows = repeat(3, (row) => {
    const colour = mix(palette.far, palette.near, 0.2 + row * 0.4);
    // Starting at -20 and going on until x passes the width leaves no bare strip at either edge.
    // Each house moves x on by at least 46, so the loop ends.
    let x = -20;
    let houses = '';
    let windows = '';
    while (x < width) {
      const wide = random.between(46, 92);
      const top = 250 + row * 95 + random.between(-75, 75);
      houses += `M${round(x)} ${height}V${round(top)}h${round(wide)}V${height}Z`;
      // Windows keep 10 clear on the left and more than 6 on the right. A house 46 wide has room
      // for two columns, at 10 and 28. The chance of a lit window rises from 0.11 in the back row
      // to 0.29 in front.
      for (let y = top + 18; y < height; y += 27) {
        for (let at = x + 10; at < x + wide - 14; at += 18) {
          if (random.chance(0.11 + row * 0.09))
            windows += `M${Math.round(at)} ${Math.round(y)}h8v12h-8z`;
        }
      }
      x += wide + random.between(0, 16);
    }
    return path(houses, colour) + path(windows, palette.accent, { opacity: 0.55 + row * 0.2 });
  });
  return backdrop(sheet) + lamp(sheet, sheet.across(0.68), 150, 58, palette.light) + rows;
};

export const train: Scene = (sheet) => {
  const { palette, width, height } = sheet;
  const y = 412;
  const car =
    path('M4 -52H146Q152 -52 152 -46V0H-2V-46Q-2 -52 4 -52Z', palette.near) +
    path('M10 -40h22v18h-22zM42 -40h22v18h-22zM74 -40h22v18h-22zM106 -40h22v18h-22z', '#ffd888') +
    path('M-2 -12H152V-7H-2Z', palette.accent);
  const head = sheet.across(0.86);
  // A car is 154 wide and the step is 158, which leaves 4 between cars. They are laid backwards
  // from the head, and rounding the count up makes the row at least as long as the sheet is wide.
  const cars = repeat(Math.ceil(width / 158), (index) =>
    place(head - 158 * (index + 1) + (sheet.quiet === 'right' ? width * 0.72 : 0), y, 1, car),
  );
  // Openings are 92 wide every 118, leaving piers of 26. The first starts at -40, so one extra
  // arch is added to reach the right edge.
  const arches = repeat(
    Math.ceil(width / 118) + 1,
    (index) => `M${index * 118 - 40} ${height}V${y + 62}a46 46 0 0 1 92 0V${height}Z`,
  );
  // The arches are part of the same path as the bridge, and the even-odd rule turns them into
  // holes through which the hills show. With the default rule they could be filled in.
  const bridge = path(
    `M0 ${y + 1}H${width}V${height}H0Z${arches}`,
    mix(palette.near, palette.far, 0.3),
    { 'fill-rule': 'evenodd' },
  );
  return (
    backdrop(sheet) +
    circle(sheet.across(0.62), 190, 80, palette.accent) +
    path(ridge(sheet, 400, 190, Math.round(3 * (width / height))), palette.far) +
    path(
      ridge(sheet, 470, 110, Math.round(4 * (width / height))),
      mix(palette.far, palette.near, 0.3),
    ) +
    path(ridge(sheet, 590, 60, 3), mix(palette.far, palette.near, 0.55)) +
    bridge +
    cars
  );
};

/** Light from a lattice window falls into a quiet room. */
export const room: Scene = (sheet) => {
  const { palette, width, height } = sheet;
  const x = sheet.across(0.62) - 130;
  const lean = sheet.quiet === 'left' ? -1 : 1;
  const [top, bottom] = palette.sky;
  const wall = mix(top, palette.far, 0.3);
  const floor = path(`M0 465H${width}V${height}H0Z`, mix(palette.near, palette.far, 0.3));
  const pane = sheet.gradient([
    [0, palette.light],
    [1, palette.accent],
  ]);
  // The uprights divide the 260 wide window into quarters. The middle crossbar runs only between
  // the outer two uprights.
  const bars = line(
    `M${x + 65} 95V375M${x + 130} 95V375M${x + 195} 95V375M${x} 165H${x + 260}M${x} 305H${x + 260}M${x + 65} 235H${x + 195}`,
    palette.near,
    8,
  );
  // The patch of light starts as wide as the window and slides 120 towards the side given by lean,
  // ending 30 wider at the bottom of the sheet.
  const light = path(
    `M${x} 480H${x + 260}L${x + 260 + lean * 120} ${height}H${x + lean * 120 - 30}Z`,
    palette.accent,
    { opacity: 0.6 },
  );
  const vase =
    path(
      'M-17 -92H17C12 -70 38 -58 38 -28C38 -8 26 0 16 0H-16C-26 0 -38 -8 -38 -28C-38 -58 -12 -70 -17 -92Z',
      palette.near,
    ) +
    line('M0 -90C4 -140 -14 -170 -36 -206M2 -130C20 -160 34 -166 44 -196', palette.near, 5) +
    [
      [-36, -208],
      [-22, -178],
      [44, -198],
      [26, -168],
      [-4, -148],
    ]
      .map(([cx, cy]) => circle(cx!, cy!, 11, mix(palette.accent, '#d8432b', 0.5)))
      .join('');
  return (
    shape('rect', {
      width,
      height,
      fill: sheet.gradient([
        [0, wall],
        [1, mix(wall, bottom, 0.5)],
      ]),
    }) +
    floor +
    path(`M${x} 95h260v280h-260z`, pane, { stroke: palette.near, 'stroke-width': 16 }) +
    circle(x + 175, 178, 30, palette.light) +
    bars +
    light +
    place(sheet.across(0.27), 508, 1, vase)
  );
};

/** A road that winds over the hills towards the sun. */
export const road: Scene = (sheet) => {
  const { palette, width, height } = sheet;
  const x = sheet.across(0.62);
  // The road is a closed outline that goes down one side, along the bottom and back up the other.
  // Its width grows from 8 at the top to 250 at the bottom, which gives the depth. Both sides must
  // be changed together to keep the road from pinching.
  const way = path(
    `M${x - 4} 318C${x + 70} 340 ${x + 60} 356 ${x - 20} 376C${x - 150} 408 ${x - 120} 440 ${x + 20} 470C${x + 130} 498 ${x + 70} 560 ${x - 60} ${height}H${x + 190}C${x + 250} 540 ${x + 190} 470 ${x + 80} 448C${x - 40} 424 ${x - 60} 410 ${x + 20} 386C${x + 110} 358 ${x + 100} 334 ${x + 4} 318Z`,
    palette.light,
  );
  // The middle hill's curve passes about 318 halfway along, the same height at which the road
  // begins, so the road seems to come over its top.
  return (
    backdrop(sheet) +
    circle(x, 262, 118, palette.accent) +
    path(ridge(sheet, 380, 60, 3), palette.far) +
    path(`M0 336Q${round(x)} 296 ${width} 342V${height}H0Z`, mix(palette.far, palette.near, 0.5)) +
    path(
      `M0 440Q${round(width * 0.3)} 380 ${width} 470V${height}H0Z`,
      mix(palette.far, palette.near, 0.75),
    ) +
    way
  );
};
