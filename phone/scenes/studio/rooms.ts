import { given } from '@/core/kit/given';

/**
 * The studio's rooms lie in a cross around the music room. `at` counts rooms to the right and down
 * from there.
 */
export const rooms = {
  music: { at: [0, 0], band: given('#e6dfc9'), ground: given('#e7e4d0') },
  product: { at: [1, 0], band: given('#f7f6f3'), ground: given('#f7f6f3') },
  shaoXing: { at: [0, -1], band: given('#ecfcfd'), ground: given('#e5e1cc') },
  hangZhou: { at: [-1, 0], band: given('#f9f5f3'), ground: given('#f9f5f3') },
} as const;

export type Room = keyof typeof rooms;

export const roomNames = Object.keys(rooms) as Room[];

/** How far a finger moves before the rooms follow, as a part of their width. */
export const DEAD_ZONE = 0.1;

const FAR_ENOUGH = 0.25;

/**
 * The room to which a sideways drag leads, if any. `dragged` is the finger's way as a part of the
 * rooms' width, and negative to the left. Only a door leads to the room above and back.
 */
export function roomBeside(room: Room, dragged: number): Room | undefined {
  if (Math.abs(dragged) < FAR_ENOUGH) return undefined;
  const [across, down] = rooms[room].at;
  const beside = across - Math.sign(dragged);
  return down === 0
    ? roomNames.find((name) => rooms[name].at[0] === beside && rooms[name].at[1] === 0)
    : undefined;
}
