import { info } from '@/core/device/info';

export interface Way {
  x: number;
  y: number;
}

/** How a layout's player follows a finger that pulls it down. */
interface PullRules {
  /** How far the finger moves before the player follows, in points. */
  slack: number;
  backMs: number;
  /** Whether it closes when it is let go, at `speed` points a millisecond. */
  isPulledAway: (travel: number, speed: number, windowHeight: number) => boolean;
}

export const pullRules: Record<'phone' | 'tablet', PullRules> = {
  phone: {
    slack: 0,
    backMs: 320,
    isPulledAway: (travel, speed, windowHeight) =>
      speed > 1.05 || travel > Math.min(Math.max(150, 0.2 * windowHeight), 170),
  },
  tablet: { slack: 80, backMs: 100, isPulledAway: (travel) => travel >= 180 },
};

export const ownPullRules = pullRules[info.layout];

/** Whether a finger that moved so far means to pull the player down. */
export const isPullingDown = ({ x, y }: Way, fingers: number) =>
  fingers === 1 && y > 6 && y > 1.1 * Math.abs(x);
