export type Point = { x: number; y: number };

type Touch = { pageX?: number; pageY?: number };
/** When it was felt, in ms; devices spell it otherwise than browsers. */
type Felt = { timestamp?: number; timeStamp?: number };
export type PressEvent = Felt & {
  /** A key press in a browser may come as the page's own event, which has no `nativeEvent`. */
  nativeEvent?: Touch &
    Felt & {
      touches?: ArrayLike<Touch>;
      changedTouches?: ArrayLike<Touch>;
      type?: string;
      detail?: unknown;
    };
};

/** Where the finger is; null for presses by keyboard, switch or screen reader. */
export function pointOf({ nativeEvent }: PressEvent): Point | null {
  if (!nativeEvent) return null;
  const isMadeUpClick = nativeEvent.type === 'click' && nativeEvent.detail === 0;
  if (isMadeUpClick) return null;
  const touch = nativeEvent.touches?.[0] ?? nativeEvent.changedTouches?.[0] ?? nativeEvent;
  const { pageX, pageY } = touch;
  return pageX === undefined || pageY === undefined ? null : { x: pageX, y: pageY };
}

export interface Press {
  /** When the touch or key itself was felt, in ms; not every system tells. */
  at?: number;
  /** When the app heard of it, in ms. */
  heardAt: number;
  /** Null for keys and screen readers, which count as near to everything. */
  place: Point | null;
  /** What was pressed, what it said that it does, and the page that showed. */
  control: unknown;
  words?: string;
  page?: string;
}

/** Within this time, in ms, nobody has seen yet what the last press brought up. */
const SOON = 350;
/** How far apart two taps of an impatient finger are at most, in points. */
const NEAR = 24;

/**
 * Whether a press means what it met. A quick second tap meets what has just come up under the
 * finger, but was meant for what lay there before. `last` is the last press that counted.
 */
export function isMeant(press: Press, last: Press | undefined): boolean {
  if (!last) return true;
  const { at, place } = press;
  const passed =
    at !== undefined && last.at !== undefined ? at - last.at : press.heardAt - last.heardAt;
  const isNear =
    !place || !last.place || Math.hypot(place.x - last.place.x, place.y - last.place.y) <= NEAR;
  if (passed >= SOON || !isNear) return true;
  return press.control === last.control && press.words === last.words && press.page === last.page;
}
