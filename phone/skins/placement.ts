import { given } from '@/core/kit/given';
import type { SkinConfigs, SkinPlace } from '@/core/state/records';

/** The sizes that placing depends on, in points. */
export interface Room {
  width: number;
  topInset: number;
  /** Height of the status bar and the header. */
  header: number;
  /** Height that the tab bar and the mini player cover at the page's foot. */
  bars: number;
  os: 'android' | 'ios';
}

export interface PlacedPicture {
  source: string | undefined;
  frame: {
    width: number;
    height: number;
    top?: number;
    bottom?: number;
    left?: number;
    right?: number;
  };
}

type Placing = (place: SkinPlace, room: Room) => Omit<PlacedPicture['frame'], 'width' | 'height'>;

interface Layer {
  /** Order of drawing: below 0 it lies beneath the page's content, above 0 over it. */
  order: -2 | -1 | 2;
  place: Placing;
  /** True when the slot holds a list of pictures. */
  isList?: boolean;
  /** True when its colour is also that of an Android phone's status bar. */
  coloursStatusBar?: boolean;
  /** Shows the whole picture within its frame; the others fill it. */
  fits?: boolean;
  /** As high as the screen between its bars; the others fill the page that they lie in. */
  isRoomHigh?: boolean;
}

/**
 * Places a picture so many headers below the page's top; `content` counts for skins that measure
 * from the content.
 */
const below =
  (plain: number, content: number): Placing =>
  ({ offsetBase }, { header }) => ({
    left: 0,
    top: (offsetBase === 'content' ? content : plain) * header,
  });

const hanging: Placing = ({ offsetBase, top = 0 }, { header, topInset, width }) => {
  const start = { content: header, top: topInset }[offsetBase ?? ''] ?? 0;
  return { left: 0, top: start + top * width };
};

const scattered: Placing = ({ left = 0, top, bottom, offsetBase }, { width, header, bars }) => {
  if (bottom !== undefined) return { left: left * width, bottom: bottom * width + bars };
  const start = top !== undefined && offsetBase === 'content' ? header : 0;
  return { left: left * width, top: start + (top ?? 0) * width };
};

const inRooms: Placing = ({ left = 0, top = 0, bottom }, { width }) => ({
  left: left * width,
  ...(bottom === undefined ? { top: top * width } : { bottom: bottom * width }),
});

/** Places a picture by the edges that the skin names. */
const byEdges =
  (reach: (room: Room) => number): Placing =>
  ({ top, bottom, left, right, topOffsetBase }, room) => ({
    ...(top !== undefined && {
      top: top * room.width + (topOffsetBase === 'content' ? room.header : 0),
    }),
    ...(bottom !== undefined && { bottom: bottom * room.width + reach(room) }),
    ...(left !== undefined && { left: left * room.width }),
    ...(right !== undefined && { right: right * room.width }),
  });

const MINI_PLAYER = 48;

export const layers = {
  home_elements: { order: -1, isList: true, place: scattered },
  shop_elements: { order: -1, isList: true, place: scattered },
  space_on_rooms: { order: 2, isList: true, place: inRooms, isRoomHigh: true },
  space_under_rooms: { order: -2, isList: true, place: inRooms, isRoomHigh: true },
  ip_background: { order: -1, place: below(0, 1), coloursStatusBar: true },
  shop_background: { order: -2, place: below(0, 1), coloursStatusBar: true },
  space_background: { order: -1, place: below(0, 1), coloursStatusBar: true },
  products_background: { order: -1, place: below(1, 2), coloursStatusBar: true },
  shop_foreground: { order: 2, place: hanging },
  space_foreground: { order: 2, place: below(0, 1) },
  products_foreground: { order: 2, place: below(0, 2) },
  smartlist_background: { order: -1, place: byEdges(({ bars }) => bars), coloursStatusBar: true },
  updates_background: { order: -1, place: byEdges(() => MINI_PLAYER) },
  workhub_decoration: {
    order: 2,
    fits: true,
    place: ({ left = 0, bottom = 0 }, { width, os }) => ({
      left: left * width,
      bottom: bottom * width + (os === 'android' ? 48 : 14),
    }),
  },
} satisfies Record<string, Layer>;

export type LayerName = keyof typeof layers;

/** The pictures of a layer with their places; none when the skin has nothing for it. */
export function placeLayer(name: LayerName, configs: SkinConfigs, room: Room) {
  const slot = configs.components?.[name];
  if (!slot) return undefined;
  const { isList, place, coloursStatusBar }: Layer = layers[name];
  const places = isList ? (slot.elements ?? []) : [slot];
  return {
    pictures: places.map((one): PlacedPicture => ({
      source: configs.resources?.[one.resource_id ?? ''],
      frame: {
        width: (one.width ?? 0) * room.width,
        height: (one.height ?? 0) * room.width,
        ...place(one, room),
      },
    })),
    statusBarColor: coloursStatusBar ? (slot.statusBarColor ?? given('white')) : undefined,
  };
}
