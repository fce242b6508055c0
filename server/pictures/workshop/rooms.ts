import { mix } from '../palettes';
import { circle, line, path, shape, type Sheet } from '../sheet';

/** A wall with light on it and a table, as the background of a photo. */
export function room({ width, height }: Sheet, wall: string, table: string, edge = 430) {
  return (
    shape('rect', { width, height, fill: wall }) +
    path(`M${width * 0.3} 0H${width * 0.62}L${width * 0.2} ${edge}H${-width * 0.12}Z`, '#ffffff', {
      opacity: 0.16,
    }) +
    path(`M0 ${edge}H${width}V${height}H0Z`, table) +
    path(`M0 ${edge}H${width}v9H0Z`, mix(table, '#ffffff', 0.35)) +
    line(
      `M${width * 0.06} ${edge + 62}H${width * 0.46}M${width * 0.52} ${edge + 108}H${width * 0.95}`,
      mix(table, '#3a2a1a', 0.35),
      3,
      { opacity: 0.35 },
    )
  );
}

/** The shadow below something that stands on the table. */
export const under = (x: number, y: number, width: number) =>
  shape('ellipse', { cx: x, cy: y, rx: width, ry: width * 0.12, fill: '#2a2118', opacity: 0.24 });

/** Light that falls from a lamp at night. */
export function lampLight(sheet: Sheet, x: number, y: number, reach: number) {
  const glow = sheet.gradient(
    [
      [0, '#ffe2a0', 0.75],
      [1, '#ffe2a0', 0],
    ],
    'round',
  );
  return circle(x, y, reach, glow);
}
