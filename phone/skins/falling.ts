import type { SkinConfigs } from '@/core/state/records';

export interface Sprite {
  source: string | undefined;
  width: number;
  height: number;
  delayMs: number;
  durationMs: number;
}

export const TURN_MS = 3000;

/** What falls, on a phone so wide; nothing when the skin lets nothing fall. */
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
  /** One round: the sprite waits above the window first, for this part of it. */
  roundMs: number;
  waits: number;
}

/** A way down that drifts to the right, the same in every round until it is drawn anew. */
export function fallOf(
  { height, delayMs, durationMs }: Sprite,
  window: { width: number; height: number },
  random = Math.random,
): Fall {
  const start = random() - 0.3;
  const end = start + 0.3 + 0.5 * random();
  const roundMs = delayMs + durationMs;
  return {
    // Turning, it needs more room than its height to stay out of sight.
    from: { x: start * window.width, y: -Math.max(20, 1.3 * height) },
    to: { x: end * window.width, y: window.height + 80 },
    roundMs,
    waits: roundMs > 0 ? delayMs / roundMs : 0,
  };
}
