/** Where a moving view is: all parts optional, at rest by default. */
export type Pose = { opacity?: number; x?: number; y?: number; scale?: number };

export const toStyle = ({ opacity = 1, x = 0, y = 0, scale = 1 }: Pose) => ({
  opacity,
  transform: [{ translateX: x }, { translateY: y }, { scale }],
});

/** The pose on the way from one to another: 0 gives the first, 1 the second. */
export function between(from: Pose, to: Pose, position: number): Required<Pose> {
  const mix = (a: number, b: number) => a + (b - a) * position;
  return {
    opacity: mix(from.opacity ?? 1, to.opacity ?? 1),
    x: mix(from.x ?? 0, to.x ?? 0),
    y: mix(from.y ?? 0, to.y ?? 0),
    scale: mix(from.scale ?? 1, to.scale ?? 1),
  };
}
