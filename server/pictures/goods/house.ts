import { serif } from '../lettering';
import { mix } from '../palettes';
import { circle, line, path, place, repeat, shape, type Scene, type Sheet } from '../sheet';
import type { Good } from './types';

const upright = (text: string, x: number, top: number, size: number, fill: string) => {
  const signs = [...text];
  return shape(
    'text',
    {
      x: signs.map(() => String(x)).join(' '),
      y: signs.map((_, index) => String(Math.round(top + index * size * 1.15))).join(' '),
      'font-size': size,
      'font-weight': 700,
      'font-family': serif,
      'text-anchor': 'middle',
      fill,
    },
    text,
  );
};

const seal = (x: number, y: number, sign: string) =>
  shape('rect', { x: x - 13, y: y - 13, width: 26, height: 26, rx: 4, fill: '#b23a2b' }) +
  shape(
    'text',
    {
      x,
      y: y + 7,
      'font-size': 19,
      'font-weight': 700,
      'font-family': serif,
      'text-anchor': 'middle',
      fill: '#fff6e6',
    },
    sign,
  );

/** A scene as it hangs in a frame or lies printed on something; its foot stands at 0. */
export function printed(sheet: Sheet, draw: Scene, width: number, height: number) {
  const scale = height / 600;
  const innerWidth = width / scale;
  const picture = draw({
    ...sheet,
    width: innerWidth,
    height: 600,
    across: (part) => (sheet.quiet === 'left' ? part : 1 - part) * innerWidth,
  });
  const window = sheet.clip(shape('rect', { width: innerWidth, height: 600 }));
  const transform = `translate(${-width / 2} ${-height}) scale(${Math.round(scale * 1000) / 1000})`;
  return shape('g', { transform }, shape('g', { 'clip-path': window }, picture));
}

export const teaTin: Good = ({ palette }) => {
  const tin = mix(palette.near, palette.far, 0.12);
  const curved = (y: number, fill: string) =>
    shape('ellipse', { cx: -24, cy: y, rx: 88, ry: 15, fill });
  return (
    curved(-12, mix(tin, '#000000', 0.3)) +
    path('M-112 -230H64V-12H-112Z', tin) +
    path('M-112 -230H-84V-2C-100 -4 -112 -8 -112 -12Z', palette.light, { opacity: 0.18 }) +
    path('M36 -230H64V-12C62 -8 50 -4 36 -2Z', '#000000', { opacity: 0.18 }) +
    path('M-112 -272H64V-222C40 -206 -88 -206 -112 -222Z', mix(tin, palette.accent, 0.75)) +
    curved(-272, mix(palette.accent, palette.light, 0.35)) +
    shape('rect', { x: -62, y: -186, width: 76, height: 148, rx: 3, fill: palette.light }) +
    upright('听茶', -24, -142, 38, palette.near) +
    seal(-24, -66, '岚') +
    path('M74 -6C88 -34 128 -44 160 -30C176 -22 186 -10 188 0H70Z', mix('#46603a', tin, 0.3)) +
    line(
      'M92 -14q10 -16 24 -12M118 -22q14 -12 26 -4M140 -10q12 -12 26 -6M104 -2q12 -12 22 -6',
      mix('#8fae6a', palette.far, 0.2),
      6,
    )
  );
};

/** Records of the four seasons in one case. */
export const albumBox: Good = ({ palette }) => {
  const tones = [0.05, 0.35, 0.62, 0.85].map((part) => mix(palette.accent, palette.near, part));
  return (
    path('M-170 -266L-134 -290H178L146 -266Z', mix(palette.near, palette.light, 0.35)) +
    path('M146 -266L178 -290V-20L146 0Z', mix(palette.near, '#000000', 0.35)) +
    shape('rect', { x: -170, y: -266, width: 316, height: 266, fill: palette.near }) +
    repeat(4, (index) => {
      const x = -156 + index * 73;
      return (
        shape('rect', { x, y: -252, width: 69, height: 242, rx: 3, fill: tones[index]! }) +
        shape('rect', {
          x: x + 4,
          y: -252,
          width: 6,
          height: 242,
          fill: palette.light,
          opacity: 0.25,
        }) +
        upright('春夏秋冬'[index]!, x + 36, -190, 38, palette.light) +
        line(`M${x + 20} -160H${x + 52}M${x + 20} -60H${x + 52}`, palette.light, 3, {
          opacity: 0.7,
        }) +
        circle(x + 36, -110, 19, palette.light, { opacity: 0.9 }) +
        circle(x + 36, -110, 7, tones[index]!)
      );
    })
  );
};

export const incense: Good = ({ palette }) => {
  const stone = mix(palette.near, palette.far, 0.4);
  return (
    line('M6 -214C-30 -250 40 -276 4 -312C-20 -336 20 -350 8 -372', palette.light, 7, {
      opacity: 0.75,
    }) +
    path(
      'M-176 0C-160 -64 -112 -60 -88 -96C-62 -138 -26 -118 -4 -84C24 -104 64 -96 84 -56C120 -60 160 -34 172 0Z',
      stone,
    ) +
    path(
      'M-88 -96C-62 -138 -26 -118 -4 -84C-34 -94 -60 -84 -76 -52C-92 -66 -96 -82 -88 -96Z',
      palette.light,
      { opacity: 0.28 },
    ) +
    path('M-176 0C-140 -30 -60 -18 0 -26C70 -34 130 -24 172 0Z', mix(stone, '#000000', 0.22)) +
    line('M6 -84V-206', mix('#8a5a3a', palette.near, 0.3), 6) +
    circle(6, -210, 5, '#f08a4a') +
    shape('rect', { x: 104, y: -150, width: 42, height: 150, rx: 5, fill: palette.accent }) +
    shape('rect', { x: 104, y: -150, width: 42, height: 22, rx: 5, fill: palette.light }) +
    upright('半山', 125, -92, 25, palette.light)
  );
};

/** A paper lantern on a small table. */
export const lantern: Good = (sheet) => {
  const { palette } = sheet;
  const glow = sheet.gradient(
    [
      [0, '#fff3cf'],
      [0.6, '#f9d58d'],
      [1, '#e9a95c'],
    ],
    'round',
  );
  return (
    circle(0, -176, 176, '#fbdc97', { opacity: 0.22 }) +
    path('M-60 0L-44 -30H44L60 0Z', palette.near) +
    path('M-58 -58C-128 -110 -128 -242 -58 -294H58C128 -242 128 -110 58 -58Z', glow) +
    line('M-84 -86H84M-104 -126H104M-110 -168H110M-106 -212H106M-88 -256H88', '#c98a43', 2.5, {
      opacity: 0.55,
    }) +
    path('M-58 -58H58L50 -30H-50ZM-58 -294H58L50 -312H-50Z', palette.near) +
    path(
      'M-84 -150C-50 -196 -30 -140 0 -166C34 -194 60 -150 96 -158C92 -126 76 -88 58 -66H-58C-76 -88 -88 -118 -84 -150Z',
      palette.near,
      { opacity: 0.35 },
    ) +
    circle(34, -222, 20, palette.accent, { opacity: 0.85 })
  );
};

const framed =
  (draw: Scene): Good =>
  (sheet) => {
    const { palette } = sheet;
    return (
      shape('rect', { x: -142, y: -344, width: 284, height: 344, rx: 4, fill: palette.near }) +
      shape('rect', { x: -131, y: -333, width: 262, height: 322, fill: '#fbf8f0' }) +
      place(0, -50, 1, printed(sheet, draw, 196, 244)) +
      line('M-60 -30H-12', palette.near, 3, { opacity: 0.5 }) +
      circle(58, -30, 6, palette.accent)
    );
  };

const fanned =
  (scenes: readonly Scene[]): Good =>
  (sheet) =>
    place(
      0,
      0,
      0.8,
      scenes
        .map((draw, index) => {
          const turn = -20 + index * 20;
          return place(
            (index - 1) * 92,
            -26 - (index === 1 ? 22 : 0),
            1,
            shape('rect', { x: -94, y: -262, width: 188, height: 262, rx: 5, fill: '#fbf8f0' }) +
              place(0, -44, 1, printed(sheet, draw, 168, 206)) +
              line('M-74 -22H-10', sheet.palette.near, 3, { opacity: 0.45 }),
            turn,
          );
        })
        .join(''),
    );

export const print = framed;
export const postcards = fanned;

/** A book of music, open on its stand. */
export const scoreBook: Good = ({ palette }) => {
  const page = (side: 1 | -1) =>
    path(
      `M0 -232C${side * 50} -262 ${side * 130} -254 ${side * 176} -240V-36C${side * 130} -50 ${side * 50} -56 0 -28Z`,
      side === 1 ? '#fffdf6' : '#f6f1e3',
    ) +
    line(
      repeat(3, (staff) =>
        repeat(5, (index) => {
          const y = -214 + staff * 56 + index * 7;
          return `M${side * 18} ${y}C${side * 60} ${y - 16} ${side * 120} ${y - 14} ${side * 160} ${y - 6}`;
        }),
      ),
      palette.near,
      1.4,
      { opacity: 0.6 },
    ) +
    line(
      repeat(3, (staff) => {
        const y = -206 + staff * 56;
        return `M${side * 44} ${y}h0M${side * 72} ${y - 10}h0M${side * 100} ${y + 2}h0M${side * 130} ${y - 8}h0`;
      }),
      palette.near,
      10,
    );
  return (
    path('M-190 -28H190L176 0H-176Z', mix(palette.near, '#7a5233', 0.4)) +
    path('M-184 -244L-8 -238V-24L-184 -30ZM184 -244L8 -238V-24L184 -30Z', palette.accent) +
    page(-1) +
    page(1) +
    line('M0 -230V-30', palette.near, 2, { opacity: 0.3 }) +
    path('M24 -246H42V-80L33 -94L24 -80Z', palette.accent)
  );
};
