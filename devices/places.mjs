import { createLayout } from './layout.mjs';

const none = { x: 0, y: 0 };
/** How long a pager takes to turn a page; on devices, several times as long. */
const TURNING_MS = 50;

/**
 * Where the app's views are: as the engine lays them out, and as scrolling, turning pages and
 * animations leave them. `fire` tells the app of an event.
 */
export function createPlaces({ os, size, fontScale, fire, keyboard }) {
  /** What animations have changed about views, by their tags. */
  const moved = new Map();
  /** How far views are scrolled, and which of its pages a pager shows, by their tags. */
  const offsets = new Map();
  const pages = new Map();
  let roots = [];

  const propsOf = (node) =>
    moved.has(node.tag) ? { ...node.props, ...moved.get(node.tag) } : node.props;
  const offsetOf = (node) => offsets.get(node.tag) ?? node.props.contentOffset ?? none;
  const pageOf = (node) => pages.get(node.tag) ?? node.props.initialPage ?? 0;
  const layout = createLayout({ os, size, fontScale, propsOf });
  const { boxOf } = layout;

  /** Lays the views out, and tells those that have another place now. */
  function settle(drawn = roots) {
    roots = drawn;
    layout.layOut(roots, (node, box) => {
      if (node.props.onLayout) setTimeout(() => fire(node, 'topLayout', { layout: box }));
    });
  }

  /** A view's place in the window. */
  function placeOf(node) {
    const place = { ...boxOf(node), ...none };
    for (let part = node; part; part = layout.parentOf(part)) {
      const offset = part === node ? none : offsetOf(part);
      const { x, y } = boxOf(part);
      place.x += x - offset.x;
      place.y += y - offset.y;
      for (const { translateX = 0, translateY = 0 } of propsOf(part).transform ?? []) {
        place.x += Number(translateX) || 0;
        place.y += Number(translateY) || 0;
      }
    }
    return place;
  }
  const numbers = ({ x, y, width, height }) => [x, y, width, height];

  function scroll(node, to) {
    const { width, height } = boxOf(node);
    const whole = node.children.map(boxOf).at(-1) ?? { width, height };
    const within = (offset, room) => Math.max(0, Math.min(offset, room));
    const contentOffset = {
      x: within(to.x, whole.width - width),
      y: within(to.y, whole.height - height),
    };
    offsets.set(node.tag, contentOffset);
    fire(node, 'topScroll', {
      contentOffset,
      contentSize: { width: whole.width, height: whole.height },
      layoutMeasurement: { width, height },
      contentInset: { top: 0, left: 0, bottom: 0, right: 0 },
      zoomScale: 1,
    });
  }

  /** Pagers tell which page they show once they rest; a later order takes the place of this one. */
  function turn(node, position) {
    const before = pageOf(node);
    pages.set(node.tag, position);
    fire(node, 'topPageScroll', { position, offset: 0 });
    setTimeout(() => {
      const isAtRest = pageOf(node) === position && position !== before;
      if (isAtRest) fire(node, 'topPageSelected', { position });
    }, TURNING_MS);
  }

  const commands = {
    ...keyboard.commands,
    scrollTo: (node, [x = 0, y = 0]) => scroll(node, { x, y }),
    scrollToEnd: (node) => scroll(node, { x: Infinity, y: Infinity }),
    setPage: (node, [position]) => turn(node, position),
    setPageWithoutAnimation: (node, [position]) => turn(node, position),
  };

  return {
    layout,
    settle,
    propsOf,
    placeOf,
    offsetOf,
    pageOf,
    /** Takes what an animation changes about a view. */
    move(node, props) {
      moved.set(node.tag, { ...moved.get(node.tag), ...props });
      layout.restyle(node);
      settle();
    },
    /** What the app can ask and order. */
    manager: {
      measure: (node, answer) =>
        setTimeout(() => {
          const { x, y } = placeOf(node);
          answer(...numbers(boxOf(node)), x, y);
        }),
      measureInWindow: (node, answer) => setTimeout(() => answer(...numbers(placeOf(node)))),
      measureLayout: (node, relative, _fail, answer) =>
        setTimeout(() => {
          const place = placeOf(node);
          const from = placeOf(relative);
          answer(place.x - from.x, place.y - from.y, place.width, place.height);
        }),
      getBoundingClientRect: (node) => numbers(placeOf(node)),
      dispatchCommand: (node, command, values) =>
        setTimeout(() => commands[command]?.(node, values)),
      setNativeProps(node, props) {
        Object.assign(node.props, props);
        layout.restyle(node);
        settle();
      },
    },
  };
}
