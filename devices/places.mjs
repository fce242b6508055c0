import { Errata } from 'yoga-layout';
import { clips, createLayout, isScroller } from './layout.mjs';

const none = { x: 0, y: 0 };
const moveBy = (box, { x, y }) => ({ ...box, x: box.x + x, y: box.y + y });

/** The part of a box that lies within a view of this size. */
function cut({ x, y, width, height }, frame) {
  const [left, top] = [Math.max(0, x), Math.max(0, y)];
  const [right, bottom] = [Math.min(frame.width, x + width), Math.min(frame.height, y + height)];
  return { x: left, y: top, width: Math.max(0, right - left), height: Math.max(0, bottom - top) };
}

/** Moves and enlarges a box as a view's transforms do with all that lies in it. */
function transform(box, { transform: steps = [] }, { width, height }) {
  let { x, y } = moveBy(box, { x: -width / 2, y: -height / 2 });
  let across = 1;
  let down = 1;
  for (const step of [...steps].reverse()) {
    const { scale = 1, scaleX = scale, scaleY = scale, translateX = 0, translateY = 0 } = step;
    x = x * scaleX + translateX;
    y = y * scaleY + translateY;
    across *= scaleX;
    down *= scaleY;
  }
  const moved = { x, y, width: box.width * across, height: box.height * down };
  return moveBy(moved, { x: width / 2, y: height / 2 });
}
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
  /** The same views as browsers place them, once somebody has asked. */
  let browser;
  function restyle(node) {
    layout.restyle(node);
    browser?.restyle(node);
  }

  /** Lays the views out, and tells those that have another place now. */
  function settle(drawn = roots) {
    roots = drawn;
    layout.layOut(roots, (node, box) => {
      if (node.props.onLayout) setTimeout(() => fire(node, 'topLayout', { layout: box }));
    });
  }

  const wholeOf = (scroller) => scroller.children.map(boxOf).at(-1) ?? boxOf(scroller);

  /** The offset nearest to the present one at which a scroller shows this box of its content. */
  function offsetToShow(scroller, box) {
    const [frame, whole, now] = [boxOf(scroller), wholeOf(scroller), offsetOf(scroller)];
    const along = (start, size) => {
      const least = Math.max(now[start], box[start] + box[size] - frame[size]);
      return Math.max(0, Math.min(least, box[start], whole[size] - frame[size]));
    };
    return { x: along('x', 'width'), y: along('y', 'height') };
  }

  /** How far a pager's pages lie from the one that it shows. */
  function distanceOf(page, pager) {
    const ahead = pager.children.findIndex(({ tag }) => tag === page.tag) - pageOf(pager);
    const { width, height } = boxOf(pager);
    return pager.props.orientation === 'vertical'
      ? { x: 0, y: ahead * height }
      : { x: ahead * width, y: 0 };
  }

  /**
   * A view's place in the window, and what the window and the parents that clip it leave of it; as
   * it is now, or else as it could be scrolled to.
   */
  function trace(node, { isScrolledTo = false } = {}) {
    let place = { ...boxOf(node), ...none };
    let shown = place;
    for (let part = node; part; part = layout.parentOf(part)) {
      if (part !== node && clips(part, propsOf(part))) shown = cut(shown, boxOf(part));
      const own = propsOf(part);
      const box = boxOf(part);
      [place, shown] = [place, shown].map((one) => moveBy(transform(one, own, box), box));
      const parent = layout.parentOf(part);
      let shift = none;
      if (parent && isScroller(parent)) {
        const { x, y } = isScrolledTo ? offsetToShow(parent, place) : offsetOf(parent);
        shift = { x: -x, y: -y };
      } else if (parent?.view === 'RNCViewPager' && !isScrolledTo) {
        shift = distanceOf(part, parent);
      }
      [place, shown] = [place, shown].map((one) => moveBy(one, shift));
    }
    return { place, shown: cut(shown, size) };
  }
  const placeOf = (node) => trace(node).place;
  const numbers = ({ x, y, width, height }) => [x, y, width, height];

  /** Scrolls on the app's order, or under a finger. */
  function scroll(node, to, { isDragged = false } = {}) {
    const [{ width, height }, whole] = [boxOf(node), wholeOf(node)];
    const within = (offset, room) => Math.max(0, Math.min(offset, room));
    const contentOffset = {
      x: within(to.x, whole.width - width),
      y: within(to.y, whole.height - height),
    };
    const tell = (event) =>
      fire(node, event, {
        contentOffset: offsetOf(node),
        contentSize: { width: whole.width, height: whole.height },
        layoutMeasurement: { width, height },
        contentInset: { top: 0, left: 0, bottom: 0, right: 0 },
        zoomScale: 1,
      });
    if (isDragged) tell('topScrollBeginDrag');
    offsets.set(node.tag, contentOffset);
    tell('topScroll');
    if (isDragged) tell('topScrollEndDrag');
  }

  /** Pagers tell which page they show once they rest; a later order takes the place of this one. */
  function turn(node, position, { isDragged = false } = {}) {
    const before = pageOf(node);
    const tellState = (pageScrollState) =>
      fire(node, 'topPageScrollStateChanged', { pageScrollState });
    if (isDragged) tellState('dragging');
    pages.set(node.tag, position);
    tellState('settling');
    fire(node, 'topPageScroll', { position, offset: 0 });
    setTimeout(() => {
      if (pageOf(node) !== position) return;
      // Nobody promises an order: iOS may be at rest before it tells the page.
      if (os === 'ios') tellState('idle');
      if (position !== before) fire(node, 'topPageSelected', { position });
      if (os === 'android') tellState('idle');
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
    layOutAsBrowsers() {
      const options = { os, size, fontScale, propsOf, errata: Errata.None, cutsTexts: false };
      browser ??= createLayout(options);
      browser.layOut(roots, () => {});
      return browser;
    },
    trace,
    scroll,
    turn,
    offsetToShow,
    propsOf,
    placeOf,
    offsetOf,
    pageOf,
    /** Takes what an animation changes about a view. */
    move(node, props) {
      moved.set(node.tag, { ...moved.get(node.tag), ...props });
      restyle(node);
      settle();
    },
    /** What the app can ask and order. */
    manager: {
      measure: (node, answer) =>
        setTimeout(() => {
          const { x, y } = placeOf(node);
          answer(...numbers(boxOf(node)), x, y);
        }),
      measureInWindow: (node, answer) => answer(...numbers(placeOf(node))),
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
        restyle(node);
        settle();
      },
    },
  };
}
