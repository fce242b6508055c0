/**
 * Drives a scroller that holds pages of its own width and snaps to them. `onMove` tells where it
 * is, in pages; `onTurn` tells that the user has turned to a page.
 */
export function turnPages(
  scroller: HTMLElement,
  onMove: (position: number) => void,
  onTurn: (page: number) => void,
) {
  /** Where the scroller belongs, for when its size changes or it comes back from being hidden. */
  let page = 0;
  /** Set while the scroller moves by itself; the pages that it passes are nobody's choice. */
  let isTurning = false;
  let isHeld = false;

  const width = () => scroller.clientWidth;
  const place = () => scroller.scrollLeft / width();

  function scrollTo(behavior: ScrollBehavior) {
    isTurning = Math.abs(place() - page) > 0.01;
    if (isTurning) scroller.scrollTo({ left: page * width(), behavior });
  }

  function readPlace() {
    if (width() === 0) return;
    onMove(place());
    if (isTurning) {
      isTurning = Math.abs(place() - page) > 0.01;
      return;
    }
    const nearest = Math.round(place());
    if (isHeld || nearest === page) return;
    page = nearest;
    onTurn(page);
  }

  const handlers = {
    scroll: readPlace,
    wheel: () => (isTurning = false),
    touchstart: () => {
      isTurning = false;
      isHeld = true;
    },
    touchend: () => {
      isHeld = false;
      readPlace();
    },
    touchcancel: () => (isHeld = false),
  };
  const events = Object.entries(handlers);
  for (const [name, handler] of events) {
    scroller.addEventListener(name, handler, { passive: true });
  }
  const sizes = new ResizeObserver(() => width() > 0 && scrollTo('instant'));
  sizes.observe(scroller);

  return {
    turnTo(next: number, behavior: ScrollBehavior) {
      if (next === page) return;
      page = next;
      if (width() > 0) scrollTo(behavior);
    },
    stop() {
      for (const [name, handler] of events) scroller.removeEventListener(name, handler);
      sizes.disconnect();
    },
  };
}
