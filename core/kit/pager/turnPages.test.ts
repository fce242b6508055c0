import { beforeEach, expect, test, vi } from 'vitest';

import { turnPages } from './turnPages';

class Scroller extends EventTarget {
  clientWidth = 100;
  scrollLeft = 0;
  /** Where the scroller was last told to go; `moveTo` plays its way there. */
  sentTo: number | undefined;

  scrollTo({ left }: { left: number }) {
    this.sentTo = left;
  }

  moveTo(...lefts: number[]) {
    for (const left of lefts) {
      this.scrollLeft = left;
      this.dispatchEvent(new Event('scroll'));
    }
  }
}

let resize: () => void;
let scroller: Scroller;
let turned: number[];
let pages: ReturnType<typeof turnPages>;

beforeEach(() => {
  vi.stubGlobal(
    'ResizeObserver',
    class {
      constructor(onResize: () => void) {
        resize = onResize;
      }
      observe() {}
    },
  );
  scroller = new Scroller();
  turned = [];
  const element = scroller as unknown as HTMLElement;
  pages = turnPages(
    element,
    () => {},
    (page) => turned.push(page),
  );
  return () => vi.unstubAllGlobals();
});

test('a swipe chooses a page only when the finger has let go', () => {
  scroller.dispatchEvent(new Event('touchstart'));
  scroller.dispatchEvent(new Event('touchmove'));
  scroller.moveTo(30, 70);
  expect(turned).toEqual([]);
  scroller.dispatchEvent(new Event('touchend'));
  scroller.moveTo(90, 100);
  expect(turned).toEqual([1]);
});

test('a swipe counts although what the finger touched has gone meanwhile', () => {
  const part = new EventTarget();
  scroller.dispatchEvent(Object.defineProperty(new Event('touchstart'), 'target', { value: part }));
  scroller.dispatchEvent(new Event('touchmove'));
  scroller.moveTo(70);
  part.dispatchEvent(new Event('touchend'));
  expect(turned).toEqual([1]);
});

test('turning to a far page chooses none of those on the way', () => {
  pages.turnTo(3, 'smooth');
  expect(scroller.sentTo).toBe(300);
  scroller.moveTo(90, 200, 300);
  expect(turned).toEqual([]);
});

test('what the browser scrolls by itself turns no page', () => {
  scroller.moveTo(100);
  expect(turned).toEqual([]);
  expect(scroller.sentTo).toBe(0);
  scroller.moveTo(0);
  scroller.dispatchEvent(new Event('wheel'));
  scroller.moveTo(60, 100);
  expect(turned).toEqual([1]);
});

test('a finger stops the turning and takes over', () => {
  pages.turnTo(3, 'smooth');
  scroller.moveTo(110);
  scroller.dispatchEvent(new Event('touchstart'));
  scroller.dispatchEvent(new Event('touchend'));
  expect(turned).toEqual([1]);
});

test('what is chosen while a swipe still glides comes after it', () => {
  scroller.dispatchEvent(new Event('touchstart'));
  scroller.dispatchEvent(new Event('touchmove'));
  scroller.moveTo(60);
  scroller.dispatchEvent(new Event('touchend'));
  expect(turned).toEqual([1]);
  pages.turnTo(3, 'instant');
  expect(scroller.sentTo).toBeUndefined();
  scroller.moveTo(80, 100);
  expect(scroller.sentTo).toBe(300);
  expect(turned).toEqual([1]);
});

test('the page stays when the window changes or hides the scroller', () => {
  pages.turnTo(2, 'instant');
  scroller.moveTo(200);
  scroller.clientWidth = 0;
  scroller.moveTo(0);
  scroller.clientWidth = 150;
  resize();
  expect(scroller.sentTo).toBe(300);
  expect(turned).toEqual([]);
});
