import { isScroller } from './layout.mjs';

/** How far a finger moves between two events, in points. */
const STEP = 20;

/** What fingers do to the app's views: they reach only what really shows. */
export function createTouches({ places, parentOf, fire }) {
  const { layout, trace, scroll, turn, offsetOf, offsetToShow, pageOf } = places;

  function* parentsOf(node) {
    for (let part = layout.parentOf(node); part; part = layout.parentOf(part)) yield part;
  }

  /** Scrolls to a view, if it lies further down. */
  function reveal(node) {
    for (const scroller of [...parentsOf(node)].filter(isScroller)) {
      const [{ place }, { place: frame }] = [trace(node), trace(scroller)];
      const offset = offsetOf(scroller);
      const inside = { ...place, x: place.x - frame.x + offset.x, y: place.y - frame.y + offset.y };
      const to = offsetToShow(scroller, inside);
      if (to.x !== offset.x || to.y !== offset.y) scroll(scroller, to, { isDragged: true });
    }
  }

  /** The middle of what shows of a view, after scrolling to it; undefined where nothing shows. */
  function pointOn(node) {
    let part = node;
    // Words within a text and shapes within a drawing have no place of their own.
    while (!layout.has(part)) part = parentOf(part);
    reveal(part);
    const { x, y, width, height } = trace(part).shown;
    if (width < 1 || height < 1) return undefined;
    return { pageX: x + width / 2, pageY: y + height / 2 };
  }

  function touch(node, finger) {
    const point = finger ?? pointOn(node);
    if (!point) {
      const name = node.props.accessibilityLabel ?? node.view;
      throw new Error(`"${name}" lies outside the window, or outside a parent that clips it.`);
    }
    const tell = (event, { x = 0, y = 0 } = {}) => {
      const { pageX, pageY } = point;
      const now = { identifier: 1, target: node.tag, pageX: pageX + x, pageY: pageY + y };
      now.timestamp = point.timestamp ?? Date.now();
      const touches = /Start|Move/.test(event) ? [now] : [];
      fire(node, event, { ...now, touches, changedTouches: [now] });
    };
    tell('topTouchStart');
    return tell;
  }

  /** The nearest view around this one that a finger moves in this direction. */
  function moverOf(node, { x = 0, y = 0 }) {
    const isAcross = Math.abs(x) > Math.abs(y);
    return [...parentsOf(node)].find((part) => {
      if (part.props.scrollEnabled === false) return false;
      if (part.view === 'RNCViewPager') return isAcross === (part.props.orientation !== 'vertical');
      return isScroller(part) && isAcross === Boolean(part.props.horizontal);
    });
  }

  return {
    pointOn,
    /** Puts a finger on a view, and returns what tells of its further moves. */
    touch,
    /** Presses a view in its middle, or where and when this finger does. */
    press(node, finger) {
      const tell = touch(node, finger);
      setTimeout(() => tell('topTouchEnd'), 40);
    },
    /** Moves a finger from the middle of a view; what scrolls or turns there takes the touch over. */
    drag(node, by) {
      const tell = touch(node);
      const mover = moverOf(node, by);
      if (!mover) {
        const { x = 0, y = 0 } = by;
        const steps = Math.ceil(Math.hypot(x, y) / STEP);
        for (let step = 1; step <= steps; step += 1) {
          tell('topTouchMove', { x: (x * step) / steps, y: (y * step) / steps });
        }
        tell('topTouchEnd', by);
        return;
      }
      tell('topTouchCancel');
      if (isScroller(mover)) {
        const { x, y } = offsetOf(mover);
        const to = { x: x - (by.x ?? 0), y: y - (by.y ?? 0) };
        scroll(mover, to, { isDragged: true });
        return;
      }
      const page = pageOf(mover) - Math.sign(by.x || by.y);
      if (mover.children[page]) turn(mover, page, { isDragged: true });
    },
  };
}
