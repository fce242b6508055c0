import northernIcon from '@/assets/pictures/scenes/gardenPanels/beijing_icon.svg';
import gardenIcon from '@/assets/pictures/scenes/gardenPanels/default_icon.svg';
import garden from '@/assets/pictures/scenes/garden/background.webp';
import northernTown from '@/assets/pictures/scenes/northernTown/background.webp';
import type { ImageSource } from '@/core/kit/images';

/** What one can do in the garden itself; all other spots lead to pages. */
export const activities = ['flowers', 'fishing', 'wishes', 'places'] as const;
export type Activity = (typeof activities)[number];
export const isActivity = (id: string): id is Activity => activities.some((one) => one === id);

/** The pages that spots lead to. */
export type Destination = 'Temple' | 'Theatre' | 'MyRoom' | 'MyPet' | 'MyWorldShop';

interface Spot {
  id: Activity | Destination;
  x: number;
  y: number;
  width: number;
  height: number;
  signOffsetX?: number;
}

/** A map's places and sizes are counted in the pixels of its picture. */
export interface GardenMapRecord {
  width: number;
  height: number;
  /** The place across that is in the middle when the map opens. */
  initialFocusX?: number;
  image: ImageSource;
  icon: ImageSource;
  spots: readonly Spot[];
}

const spot = (
  id: Spot['id'],
  x: number,
  y: number,
  width: number,
  height: number,
  signOffsetX?: number,
): Spot => ({ id, x, y, width, height, signOffsetX });

export const GARDEN_MAPS = {
  default: {
    width: 1200,
    height: 1668,
    initialFocusX: 620,
    image: garden,
    icon: gardenIcon,
    spots: [
      spot('wishes', 45, 32, 356, 251, 58),
      spot('Temple', 560, 86, 335, 225),
      spot('Theatre', 230, 395, 190, 199),
      spot('fishing', 764, 516, 201, 136),
      spot('MyRoom', 560, 690, 137, 149),
      spot('MyPet', 817, 731, 112, 112),
      spot('MyWorldShop', 240, 899, 176, 130),
      spot('flowers', 520, 916, 194, 119),
      spot('places', 110, 1270, 370, 169),
    ],
  },
  beijing: {
    width: 1200,
    height: 2140,
    image: northernTown,
    icon: northernIcon,
    spots: [
      spot('flowers', 73, 575, 337, 375),
      spot('wishes', 517, 1070, 256, 67),
      spot('fishing', 590, 1490, 365, 139),
      spot('places', 217, 1700, 243, 249),
    ],
  },
} satisfies Record<string, GardenMapRecord>;

export type MapName = keyof typeof GARDEN_MAPS;

interface Size {
  width: number;
  height: number;
}

const clamp = (value: number, least: number, most: number) =>
  Math.min(Math.max(value, least), most);

/** Size of the whole map in points, which covers all that can be seen. */
export function mapCanvasSize(map: GardenMapRecord, viewport: Size): Size {
  const scale = Math.max(viewport.width / map.width, viewport.height / map.height);
  return { width: map.width * scale, height: map.height * scale };
}

/** How far the map is moved to the left when it opens. */
export function initialMapOffset(map: GardenMapRecord, viewport: Size): number {
  const { width } = mapCanvasSize(map, viewport);
  const focus = ((map.initialFocusX ?? 0) * width) / map.width;
  return clamp(focus - viewport.width / 2, 0, width - viewport.width);
}

/** The area of a spot that takes touches, in points on the whole map. */
export function mapSpotFrame({ id, ...spot }: Spot, scale: number, canvasWidth: number) {
  const least = isActivity(id) ? 76 : 44;
  const width = Math.min(canvasWidth, Math.max(least, spot.width * scale));
  return {
    left: clamp((spot.x + spot.width / 2) * scale - width / 2, 0, canvasWidth - width),
    top: spot.y * scale,
    width,
    height: Math.max(44, spot.height * scale + 16),
  };
}

/** Half the width that a sign may need with its longest text, and a little room beside it. */
const signReach = (id: string) => (isActivity(id) ? 68 : 36);

/** How far a spot's sign stands right of its middle. It never leaves what can be seen. */
export function signShift(spot: Spot, map: GardenMapRecord, viewport: Size): number {
  const canvas = mapCanvasSize(map, viewport);
  const scale = canvas.width / map.width;
  const frame = mapSpotFrame(spot, scale, canvas.width);
  const middle = frame.left + frame.width / 2 - initialMapOffset(map, viewport);
  const reach = signReach(spot.id);
  const wanted = middle + (spot.signOffsetX ?? 0) * scale;
  return clamp(wanted, reach, viewport.width - reach) - middle;
}
