import { whenTouchEnds } from '../whenTouchEnds';

/**
 * Drives a scroller that holds pages of its own width and snaps to them. `onMove` tells where it
 * is, in pages; `onTurn` tells that the user has turned to a page.
 */
export function turnPages(
  scroller: HTMLElement,
  onMove: (position: number) => void,
  onTurn: (page: number) => void,
) {
  /** The page that should show, for when the size changes or the scroller was hidden. */
  let page = 0;
  /**
   * True while the scroller is moved by the app; the pages that it passes weren't chosen by
   * anybody.
   */
  let isTurning = false;
  let isHeld = false;
  /**
   * True when the listener moves the pages. Otherwise the browser did, to show a field or button of
   * a page that was still on its way in, and nobody chose another page.
   */
  let isByHand = false;
  /** True while a swipe has ended and the browser moves on to a page by itself. */
  let isGliding = false;

  const width = () => scroller.clientWidth;
  const place = () => scroller.scrollLeft / width();
  const isAtPage = () => Math.abs(place() - Math.round(place())) * width() < 1;

  function scrollTo(behavior: ScrollBehavior) {
    isTurning = Math.abs(place() - page) > 0.01;
    // A gliding swipe ignores what the scroller is told, so the turn waits for its end.
    if (isTurning && !isGliding) scroller.scrollTo({ left: page * width(), behavior });
  }

  function endGlide() {
    if (!isGliding) return;
    isGliding = false;
    if (isTurning) scrollTo('instant');
  }

  function readPlace() {
    if (width() === 0) return;
    onMove(place());
    if (isAtPage()) endGlide();
    if (isTurning) {
      isTurning = isGliding || Math.abs(place() - page) > 0.01;
      return;
    }
    const nearest = Math.round(place());
    if (isHeld || nearest === page) return;
    if (!isByHand) {
      scrollTo('instant');
      return;
    }
    page = nearest;
    onTurn(page);
  }

  function letGo() {
    isHeld = false;
    isGliding = !isAtPage();
    readPlace();
  }

  const handlers = {
    scroll: readPlace,
    wheel: () => {
      isTurning = false;
      isByHand = true;
    },
    touchstart: (event: Event) => {
      whenTouchEnds(event, letGo);
      isTurning = false;
      isGliding = false;
      isHeld = true;
      isByHand = !isAtPage();
    },
    touchmove: () => (isByHand = true),
    // When a page's width isn't a whole number, only this event tells the end of a movement.
    scrollend: () => {
      isByHand = isHeld;
      endGlide();
      // A field that got the focus meanwhile has ended the turn on its way.
      if (isTurning && !isHeld) scrollTo('instant');
    },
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
