import type { SkinConfigs } from '@/core/state/records';

export interface Sprite {
  source: string | undefined;
  width: number;
  height: number;
  delayMs: number;
  durationMs: number;
}

export const TURN_MS = 3000;

/** The sprites of a skin for a phone of this width; none when nothing falls. */
export function spritesOf({ components, resources }: SkinConfigs, phoneWidth: number): Sprite[] {
  return (components?.flow_layer?.elements ?? []).map((element) => ({
    source: resources?.[element.resource_id ?? ''],
    width: (element.width ?? 0) * phoneWidth,
    height: (element.height ?? 0) * phoneWidth,
    delayMs: element.delay ?? 0,
    durationMs: element.duration ?? 10_000,
  }));
}

export interface Fall {
  from: { x: number; y: number };
  to: { x: number; y: number };
  /** Duration of one round. For this part of it, the sprite first waits above the window. */
  roundMs: number;
  waits: number;
}

/** The way of a falling sprite, which drifts to the right. All its rounds are the same. */
export function fallOf(
  { height, delayMs, durationMs }: Sprite,
  window: { width: number; height: number },
  random = Math.random,
): Fall {
  const start = random() - 0.3;
  const end = start + 0.3 + 0.5 * random();
  const roundMs = delayMs + durationMs;
  return {
    // Starts above the window by more than its height, as it turns.
    from: { x: start * window.width, y: -Math.max(20, 1.3 * height) },
    to: { x: end * window.width, y: window.height + 80 },
    roundMs,
    waits: roundMs > 0 ? delayMs / roundMs : 0,
  };
}
