/*
 * Draws plants as strings of SVG markup, mostly by building one leaf, petal, flower or ear around
 * a zero point and repeating it with a different place, size and turn. Random values vary the
 * copies within limits that keep them attached to their stems and in order. Where a scene has a
 * direction, it takes it from the quiet side of the sheet, so the plant grows from or leans to the
 * matching side. As the strings are painted in turn, pale background plants come first and dark
 * near ones last.
 */
import { mix } from '../palettes';
import {
  backdrop,
  circle,
  curve,
  lamp,
  line,
  path,
  place,
  repeat,
  round,
  type Point,
  type Scene,
} from '../sheet';

export const bamboo: Scene = (sheet) => {
  const { random, palette } = sheet;
  // Each call draws one joint length and one offset for the whole stalk. The first piece starts at
  // or above the top edge because the offset is at most one joint, and seven pieces reach down to
  // at least 630, even with the shortest joint of 105.
  const stalk = (part: number, thick: number, colour: string) => {
    const x = sheet.across(part);
    const joint = random.between(105, 140);
    const offset = random.between(0, joint);
    return repeat(7, (index) => {
      const top = index * joint - offset;
      // Each piece is 5 shorter than the joint, which leaves the gap between pieces. The outline
      // returns by the same amounts with the signs turned, so a change to one side needs the same
      // change on the other.
      return path(
        `M${round(x - thick / 2)} ${round(top + 3)}q${round(thick / 2)} 5 ${round(thick)} 0q-3 ${round(joint / 2)} 0 ${round(joint - 5)}q${round(-thick / 2)} 5 ${round(-thick)} 0q3 ${round(-joint / 2)} 0 ${round(5 - joint)}z`,
        colour,
      );
    });
  };
  const leaf = 'M0 0C16 -12 58 -14 98 6C60 14 20 14 0 0Z';
  // The leaf points right, and turns of 18 to 158 degrees run clockwise, so the leaves hang down
  // from their shared point. The variation of 9 is less than half of the smallest gap of 30, so
  // leaves do not swap places.
  const spray = (part: number, y: number, size: number, colour: string) =>
    place(
      sheet.across(part),
      y,
      size,
      [18, 48, 82, 122, 158]
        .map((turn) =>
          path(leaf, colour, { transform: `rotate(${turn + Math.round(random.between(-9, 9))})` }),
        )
        .join(''),
    );
  const behind = mix(palette.sky[1], palette.far, 0.6);
  return (
    backdrop(sheet) +
    circle(sheet.across(0.58), 210, 96, palette.accent) +
    stalk(0.52, 17, behind) +
    stalk(0.97, 22, behind) +
    spray(0.5, 330, 0.8, behind) +
    stalk(0.68, 25, mix(palette.far, palette.near, 0.4)) +
    stalk(0.85, 34, palette.near) +
    spray(0.67, 110, 1.1, mix(palette.far, palette.near, 0.4)) +
    spray(0.84, 285, 1.4, palette.near) +
    spray(0.6, 430, 1.15, palette.near)
  );
};

export const lotus: Scene = (sheet) => {
  const { random, palette, width } = sheet;
  const petal = 'M0 0C-42 -40 -40 -104 0 -150C40 -104 42 -40 0 0Z';
  const pink = mix(palette.accent, palette.light, 0.5);
  // Petals are listed in pairs from the outside in, because each covers the one before; the
  // upright petal comes last and lies on top. The second colour gains from 0 to 0.75, so the inner
  // petals are the palest.
  const flower = [-74, 74, -48, 48, -23, 23, 0]
    .map((turn, index) =>
      path(petal, mix(pink, palette.light, index / 8), {
        transform: `rotate(${turn})`,
        stroke: mix(palette.accent, pink, 0.35),
        'stroke-width': 2,
      }),
    )
    .join('');
  // Width 600 gives 5 leaves and 1200 gives 10. They are placed every 150 while each is about 256
  // wide before scaling, so they overlap into a cover, in two alternating rows 68 apart.
  const leaves = repeat(Math.round(5 * (width / 600)), (index) => {
    const x = sheet.across(0.08) + (sheet.quiet === 'left' ? 1 : -1) * index * 150;
    const y = 470 + (index % 2) * 68 + random.between(-14, 14);
    const colour = mix(palette.far, palette.near, 0.35 + (index % 3) * 0.28);
    return place(
      x,
      y,
      random.between(0.95, 1.3),
      path('M-128 0C-110 -40 100 -46 128 -4C110 36 -100 44 -128 0Z', colour) +
        line(
          'M0 -12L-96 -8M0 -12L-50 20M0 -12L34 24M0 -12L98 2M0 -12L46 -28M0 -12L-44 -28',
          mix(colour, palette.light, 0.25),
          2.5,
        ),
    );
  });
  const x = sheet.across(0.62);
  const stems = line(
    `M${round(x)} 330C${round(x + 12)} 420 ${round(x - 14)} 500 ${round(x)} 620M${round(sheet.across(0.86))} 250C${round(sheet.across(0.84))} 400 ${round(sheet.across(0.88))} 500 ${round(sheet.across(0.85))} 620`,
    palette.near,
    7,
  );
  const bud = path('M0 0C-26 -26 -22 -70 0 -96C22 -70 26 -26 0 0Z', pink);
  // Leaves follow the stems to hide them where they pass behind, and the flower follows both: it
  // is placed at 345, so it covers the stem's top at 330.
  return (
    backdrop(sheet) +
    circle(x, 235, 190, mix(palette.sky[0], palette.far, 0.35)) +
    stems +
    leaves +
    place(x, 345, 1.25, flower) +
    place(sheet.across(0.86), 255, 0.9, bud, 8)
  );
};

export const blossom: Scene = (sheet) => {
  const { random, palette } = sheet;
  const side = sheet.quiet === 'left' ? 1 : -1;
  const edge = sheet.across(1);
  // Converts from the branch's own coordinates, where x is the distance inwards from the edge it
  // grows from. The side turns the whole drawing round without a second set of points. A negative
  // x lies outside the sheet: -20 is about 17 beyond the edge, which hides the cut end.
  const at = (x: number, y: number): Point => [edge - side * x * 0.86, 60 + y * 0.94];
  // The first branch is the main one. The others start within a few units of it, so that its
  // thicker line covers or touches their ends; moving its points means moving those starts too.
  // The stroke widths below are matched by index.
  const branches: Point[][] = [
    [at(-20, 470), at(90, 400), at(150, 340), at(260, 300), at(330, 220), at(430, 190)],
    [at(150, 345), at(170, 250), at(240, 160), at(250, 80)],
    [at(250, 305), at(340, 340), at(430, 330), at(500, 380)],
    [at(60, 425), at(150, 470), at(240, 480)],
  ];
  const wood = branches
    .map((points, index) => line(curve(points), palette.near, [17, 10, 8, 8][index]!))
    .join('');
  // Petals repeat every 72 degrees, so the random turn from 0 to 72 given to each flower later
  // covers all the positions that look different.
  const flower =
    repeat(5, (index) =>
      circle(0, -15, 13, palette.accent, { transform: `rotate(${index * 72})` }),
    ) + circle(0, 0, 6, palette.light);
  // These points use the same conversion as the branches and lie on or near them, so the flowers
  // stay on the wood whichever side it grows from.
  const spots: Point[] = [
    at(430, 190),
    at(330, 222),
    at(250, 82),
    at(222, 172),
    at(176, 240),
    at(500, 380),
    at(425, 326),
    at(340, 345),
    at(240, 482),
    at(150, 462),
    at(262, 290),
    at(95, 395),
  ];
  const flowers = spots
    .map(([x, y]) =>
      place(
        x + random.between(-10, 10),
        y + random.between(-10, 10),
        random.between(0.85, 1.6),
        flower,
        random.between(0, 72),
      ),
    )
    .join('');
  const falling = repeat(7, () =>
    path('M0 0q9 -9 18 0q-9 8 -18 0z', palette.accent, {
      transform: `translate(${round(sheet.across(random.between(0.1, 0.6)))} ${round(random.between(400, 570))}) rotate(${random.whole(0, 180)})`,
      opacity: 0.8,
    }),
  );
  return (
    backdrop(sheet) +
    circle(sheet.across(0.6), 250, 175, palette.light, { opacity: 0.7 }) +
    wood +
    flowers +
    falling
  );
};

/** A page of a herbal: stems side by side, each with leaves of its own kind. */
export const herbal: Scene = (sheet) => {
  const { random, palette, width } = sheet;
  const leaves = [
    'M0 0C20 -30 60 -34 84 -22C66 6 26 14 0 0Z',
    'M0 0C8 -24 34 -40 58 -38C60 -14 34 6 0 0Z',
    'M0 0C30 -12 70 -14 104 -40C90 -2 40 14 0 0Z',
  ];
  // At least three stems are drawn, even on a sheet of width 250, where the division gives 2.
  const count = Math.max(3, Math.round(width / 125));
  const stems = repeat(count, (index) => {
    const part = (index + 0.6) / count;
    // Stems grow taller along the row. With 8 stems, part goes from 0.075 to 0.95, so the height
    // goes from about 208 to 418 before the random change of up to 30.
    const tall = 190 + 240 * part + random.between(-30, 30);
    const leaf = leaves[(index + random.whole(0, 1)) % leaves.length]!;
    const colour = [palette.near, mix(palette.near, palette.far, 0.5), palette.accent][index % 3]!;
    // Pairs are 52 apart, but 54 of height is needed for each, so the upper leaf of the last pair
    // stays below the tip. A stem of 216 gets 4 pairs, and its highest leaf sits at 210.
    const pairs = Math.floor(tall / 54);
    const lean = random.between(-5, 5);
    const drawing =
      line(`M0 0V${round(-tall)}`, colour, 5) +
      repeat(pairs, (pair) => {
        const size = round((1 - (pair / pairs) * 0.55) * 0.9);
        const y = -36 - pair * 52;
        // The negative horizontal scale mirrors the leaf to the left of the stem, and it sits 18
        // higher so that the two do not meet at one point.
        return (
          path(leaf, colour, { transform: `translate(0 ${y}) scale(${size})` }) +
          path(leaf, colour, { transform: `translate(0 ${y - 18}) scale(-${size} ${size})` })
        );
      }) +
      circle(0, -tall - 8, index % 3 === 1 ? 17 : 8, index % 3 === 1 ? palette.accent : colour);
    return place(sheet.across(part), 612, 1, drawing, lean);
  });
  return (
    backdrop(sheet) + circle(sheet.across(0.7), 190, 110, palette.light, { opacity: 0.65 }) + stems
  );
};

/** Plants that came by post and went on growing. */
export const posy: Scene = (sheet) => {
  const { palette } = sheet;
  const leaf = 'M0 0C12 -22 36 -30 58 -24C48 0 22 12 0 0Z';
  const colours = [palette.near, palette.accent, mix(palette.near, palette.far, 0.45)];
  // The most slanted stems come first and are the shortest; the nearly upright one comes last, in
  // front, at a height of 350.
  const stems = [-40, 36, -20, 18, -1].map((lean, index) => {
    const tall = 262 + index * 22;
    const colour = colours[index % 3]!;
    const leaves = repeat(3, (pair) => {
      const size = round(1 - pair * 0.2);
      // With the stem's foot at 60 in the envelope, the first leaf at -136 comes out around -76,
      // just above the corners of the pocket at -70. The highest leaf, at -240, stays below the
      // shortest stem's bloom at -262.
      const y = -136 - pair * 44;
      return (
        path(leaf, colour, { transform: `translate(0 ${y}) scale(${size})` }) +
        path(leaf, colour, { transform: `translate(0 ${y - 16}) scale(-${size} ${size})` })
      );
    });
    const bloom =
      index % 2
        ? circle(0, -tall, 21, palette.accent) + circle(0, -tall, 7, palette.light)
        : circle(0, -tall, 9, colour);
    return place(0, 60, 1, line(`M0 0V${-tall}`, colour, 5) + leaves + bloom, lean);
  });
  const paper = palette.light;
  // The order makes the stems look tucked in: back and open flap, then stems, then the front
  // pocket. The pocket's notch reaches down to 50 and so hides the feet of the stems at 60.
  const envelope =
    path('M-170 -70L0 -190L170 -70V120H-170Z', mix(paper, palette.far, 0.45)) +
    stems.join('') +
    path('M-170 -70L0 50L170 -70V112Q170 120 162 120H-162Q-170 120 -170 112Z', paper) +
    path('M-166 118L-14 0Q0 -10 14 0L166 118Z', mix(paper, palette.far, 0.18)) +
    circle(0, 28, 23, palette.accent);
  return (
    backdrop(sheet) +
    circle(sheet.across(0.6), 225, 165, paper, { opacity: 0.6 }) +
    place(sheet.across(0.58), 446, 1, envelope, sheet.quiet === 'left' ? 4 : -4)
  );
};

/** Ears of grain that bend in front of a low sun. */
export const harvest: Scene = (sheet) => {
  const { random, palette, width } = sheet;
  // One shape, so that no grain shines through another in the pale row.
  const grains = repeat(7, (index) => {
    // The power bends the row of grains along the stem, from 1 at height -160 to about 22 at -250,
    // close to the stem's end at 26.
    const start = `M${round(1 + index ** 1.7)} ${-160 - index * 15}`;
    return (
      `${start}c0 -14.1 11.8 -26.6 22.3 -29.2c0 14.2 -7.9 27.2 -22.3 29.2Z` +
      `${start}c-12.9 -6.8 -15.8 -21.8 -11 -35c9 6 15.9 21.7 11 35Z`
    );
  });
  const ear = sheet.reuse(
    line('M0 0C4 -90 -2 -170 26 -250', palette.near, 4) + path(grains, palette.near),
  );
  // The opacity sits on a group around the whole ear, so its stem and grains fade as one shape
  // instead of showing through each other. Each ear keeps to its own slot, between 0.2 and 0.8 of
  // the slot's width.
  const row = (count: number, y: number, size: number, opacity: number) =>
    repeat(
      count,
      (index) =>
        `<g opacity="${opacity}">${place(((index + random.between(0.2, 0.8)) / count) * width, y, size * random.between(0.85, 1.15), ear, random.between(-7, 12))}</g>`,
    );
  return (
    backdrop(sheet) +
    lamp(sheet, sheet.across(0.62), 300, 105, palette.accent) +
    row(Math.round(width / 75), 640, 0.85, 0.35) +
    row(Math.round(width / 100), 660, 1.2, 1)
  );
};

/** The rings of a felled tree. */
export const rings: Scene = (sheet) => {
  const { random, palette } = sheet;
  const x = sheet.across(0.76);
  const y = 360;
  // All loops use the same two phases. Their outlines therefore bulge in the same directions and,
  // with radii at least 12 apart, lie inside one another without crossing.
  const phases = [random.between(0, 6), random.between(0, 6)] as const;
  const loops = repeat(15, (index) => {
    const radius = 330 - index * 22 + random.between(-5, 5);
    const count = 14;
    // The remainder makes the extra last point equal to the first, so that the midpoint after step
    // 13 has a neighbour to use and the ring closes.
    const points = Array.from({ length: count + 1 }, (_, step): Point => {
      const angle = ((step % count) / count) * Math.PI * 2;
      const wobble =
        1 + 0.05 * Math.sin(angle * 2 + phases[0]) + 0.035 * Math.sin(angle * 3 + phases[1]);
      return [x + Math.cos(angle) * radius * wobble, y + Math.sin(angle) * radius * wobble * 0.96];
    });
    const middles = points
      .slice(0, count)
      .map((point, step): Point => [
        (point[0] + points[step + 1]![0]) / 2,
        (point[1] + points[step + 1]![1]) / 2,
      ]);
    // The path starts at the last midpoint and ends there again. The points only steer the curve,
    // which passes through the midpoints and so has no corners.
    const data = `M${round(middles[count - 1]![0])} ${round(middles[count - 1]![1])}${middles.map((middle, step) => `Q${round(points[step]![0])} ${round(points[step]![1])} ${round(middle[0])} ${round(middle[1])}`).join('')}Z`;
    // Loops are filled, from large to small, so each leaves a ring of the one before in view. The
    // largest is overridden below with the darkest role, near, as bark, and the smallest, index
    // 14, forms the centre.
    const colour =
      index === 14
        ? palette.accent
        : mix(palette.near, index % 2 ? palette.far : palette.sky[1], index % 2 ? 0.75 : 0.85);
    return path(data, index === 0 ? palette.near : colour);
  });
  return backdrop(sheet) + loops;
};
