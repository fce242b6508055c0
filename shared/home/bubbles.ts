import type { OperatingSystem } from '@/core/device/info/types';

/*
 * Where the bubbles of the labels float around the figure. All lengths are design points on a stage
 * 390 wide; positions are those of upper left corners.
 */

export interface Point {
  x: number;
  y: number;
}

export const STAGE_WIDTH = 390;
export const BUBBLES = 4;

const places: Record<OperatingSystem, readonly Point[]> = {
  ios: [
    { x: 0.08, y: 105 },
    { x: 0.685, y: 85 },
    { x: 0.037, y: 235 },
    { x: 0.748, y: 225 },
  ],
  android: [
    { x: 0.0808, y: 108.5 },
    { x: 0.6838, y: 88.5 },
    { x: 0.0378, y: 238.5 },
    { x: 0.7468, y: 228.5 },
  ],
};

export const bubbleSize = (os: OperatingSystem) => (os === 'ios' ? 0.215 : 0.212) * STAGE_WIDTH;

export function bubblePlace(os: OperatingSystem, index: number): Point {
  const { x, y } = places[os][index]!;
  return { x: x * STAGE_WIDTH, y };
}

/** Whether a bubble touches the figure, which then takes it in. */
export const isInFigure = ({ x, y }: Point) =>
  x >= 0.33 * STAGE_WIDTH && x <= 0.46 * STAGE_WIDTH && y >= 145 && y <= 200;

const HALF_BUBBLE = 0.1075 * STAGE_WIDTH;
const HEART = { x: 0.5 * STAGE_WIDTH - HALF_BUBBLE, y: 195 - HALF_BUBBLE };
const STEPS = 18;
const STEP_MS = 10;

/**
 * Way and duration of a tapped bubble, which moves straight towards the figure's heart until it
 * touches the figure.
 */
export function glideIntoFigure(from: Point): { by: Point; ms: number } {
  const after = (steps: number): Point => ({
    x: ((HEART.x - from.x) * steps) / STEPS,
    y: ((HEART.y - from.y) * steps) / STEPS,
  });
  let steps = 1;
  while (steps < STEPS) {
    const by = after(steps);
    if (isInFigure({ x: from.x + by.x, y: from.y + by.y })) break;
    steps += 1;
  }
  return { by: after(steps), ms: steps * STEP_MS };
}
