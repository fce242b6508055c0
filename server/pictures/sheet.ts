import type { Random } from '@/server/random';

import type { Palette } from './palettes';

export type Point = readonly [x: number, y: number];

type Stop = readonly [offset: number, colour: string, opacity?: number];

/** The sheet on which a scene is drawn. It is 600 units high. */
export interface Sheet {
  random: Random;
  palette: Palette;
  width: number;
  height: number;
  /** The side that is kept quiet for a title. */
  quiet: 'left' | 'right';
  /**
   * Converts a part of the sheet's width into a place: 0 is the edge of the quiet side, 1 the other
   * one.
   */
  across(part: number): number;
  /** Makes a gradient and gives the fill that uses it. */
  gradient(stops: readonly Stop[], direction?: 'down' | 'across' | 'round'): string;
  /** Stores a drawing that shows at several places; returns the code that shows it. */
  reuse(drawing: string): string;
  /** Returns the attribute that shows only the part of a shape inside the outline. */
  clip(outline: string): string;
}

export type Scene = (sheet: Sheet) => string;

/** A sheet with the gradients and shapes that its drawing refers to, which fill up as it is drawn. */
export function newSheet(
  given: Pick<Sheet, 'random' | 'palette' | 'width' | 'height' | 'quiet'>,
): Sheet & { definitions: string[] } {
  const definitions: string[] = [];
  const define = (tag: string, attributes: Record<string, string | number>, content: string) => {
    const id = `d${definitions.length}`;
    definitions.push(shape(tag, { id, ...attributes }, content));
    return id;
  };
  return {
    ...given,
    definitions,
    across: (part) => (given.quiet === 'left' ? part : 1 - part) * given.width,
    gradient(stops, direction = 'down') {
      const written = stops.map(([offset, colour, opacity = 1]) =>
        shape('stop', {
          offset: String(offset),
          'stop-color': colour,
          ...(opacity < 1 && { 'stop-opacity': String(opacity) }),
        }),
      );
      const tag = direction === 'round' ? 'radialGradient' : 'linearGradient';
      return `url(#${define(tag, direction === 'down' ? { x2: 0, y2: 1 } : {}, written.join(''))})`;
    },
    reuse: (drawing) => shape('use', { href: `#${define('g', {}, drawing)}` }),
    clip: (outline) => `url(#${define('clipPath', {}, outline)})`,
  };
}

export const round = (value: number) => String(Math.round(value * 10) / 10);

export function shape(
  tag: string,
  attributes: Record<string, string | number>,
  content = '',
): string {
  const written = Object.entries(attributes).map(
    ([name, value]) => ` ${name}="${typeof value === 'number' ? round(value) : value}"`,
  );
  return `<${tag}${written.join('')}${content ? `>${content}</${tag}>` : '/>'}`;
}

export const circle = (
  x: number,
  y: number,
  radius: number,
  fill: string,
  more: Record<string, string | number> = {},
) => shape('circle', { cx: x, cy: y, r: radius, fill, ...more });

export const path = (d: string, fill: string, more: Record<string, string | number> = {}) =>
  shape('path', { d, fill, ...more });

export const line = (
  d: string,
  colour: string,
  width: number,
  more: Record<string, string | number> = {},
) => path(d, 'none', { stroke: colour, 'stroke-width': width, 'stroke-linecap': 'round', ...more });

/** Path data for a soft curve that passes near the points. */
export function curve(points: readonly Point[]): string {
  const [first, ...rest] = points;
  let data = `M${round(first![0])} ${round(first![1])}`;
  rest.forEach(([x, y], index) => {
    const next = rest[index + 1];
    data += next
      ? `Q${round(x)} ${round(y)} ${round((x + next[0]) / 2)} ${round((y + next[1]) / 2)}`
      : `L${round(x)} ${round(y)}`;
  });
  return data;
}

export function backdrop(sheet: Sheet): string {
  const [top, bottom] = sheet.palette.sky;
  return shape('rect', {
    width: sheet.width,
    height: sheet.height,
    fill: sheet.gradient([
      [0, top],
      [1, bottom],
    ]),
  });
}

/** The outline of a range of hills, closed along the foot of the sheet. */
export function ridge(sheet: Sheet, base: number, rise: number, peaks: number): string {
  const { random, width, height } = sheet;
  const hills = Array.from({ length: peaks }, (_, index) => ({
    at: ((index + random.between(0.1, 0.9)) / peaks) * width,
    high: rise * random.between(0.35, 1),
    wide: (width / peaks) * random.between(0.45, 0.8),
  }));
  const count = 14 + peaks * 5;
  const points = Array.from({ length: count + 1 }, (_, index): Point => {
    const x = (index / count) * (width + 40) - 20;
    const lift = Math.max(
      ...hills.map(({ at, high, wide }) => high * Math.exp(-(Math.abs((x - at) / wide) ** 1.7))),
    );
    return [x, base - lift - random.between(0, rise * 0.05)];
  });
  return `${curve(points)}V${round(height)}H-20Z`;
}

/** Moves a drawing made around 0, 0 to its place. */
export function place(x: number, y: number, size: number, drawing: string, turn = 0): string {
  const turned = turn ? ` rotate(${round(turn)})` : '';
  const transform = `translate(${round(x)} ${round(y)})${turned} scale(${Math.round(size * 100) / 100})`;
  return shape('g', { transform }, drawing);
}

export function repeat(count: number, draw: (index: number) => string): string {
  return Array.from({ length: count }, (_, index) => draw(index)).join('');
}

/** A disc in the sky with a soft light around it. */
export function lamp(sheet: Sheet, x: number, y: number, radius: number, colour: string): string {
  const glow = sheet.gradient(
    [
      [0.3, colour, 0.45],
      [1, colour, 0],
    ],
    'round',
  );
  return circle(x, y, radius * 2.3, glow) + circle(x, y, radius, colour);
}

/** Stars as one path, so that many cost little. */
export function stars({ random, palette, width }: Sheet, count: number, depth: number): string {
  const dots = repeat(
    count,
    () => `M${round(random.between(8, width - 8))} ${round(random.between(8, depth))}h0`,
  );
  return line(dots, palette.light, 3, { opacity: 0.75 });
}
