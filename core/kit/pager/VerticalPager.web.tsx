import {
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
  type CSSProperties,
  type RefObject,
} from 'react';
import type { ScrollViewInstance } from 'react-native';
import { RefreshSpinner } from '../RefreshSpinner';
import { useTopInset } from '../safeArea';
import { usePull } from '../usePull';
import { whenTouchEnds } from '../whenTouchEnds';
import { NEIGHBOURS, REFRESHES_AT, type VerticalPagerProps } from './VerticalPager.types';

/** For browsers: their own snapping scroller turns the pages. */
export function VerticalPager({
  count,
  index,
  onIndexChange,
  swipeEnabled = true,
  load,
  renderPage,
}: VerticalPagerProps) {
  const scroller = useRef<HTMLDivElement>(null);
  const rested = useRef(0);
  const rest = useEffectEvent((page: number) => {
    if (page !== index) onIndexChange(page);
  });

  const [pulled, setPulled] = useState(0);
  usePull(scroller as unknown as RefObject<ScrollViewInstance | null>, Boolean(load?.refresh), {
    onPull: setPulled,
    onRelease(distance) {
      setPulled(0);
      if (distance >= REFRESHES_AT && !load?.isRefreshing) void load?.refresh?.();
    },
    movesContent: false,
  });
  const top = useTopInset();

  useLayoutEffect(() => {
    const view = scroller.current!;
    if (rested.current === index) return;
    rested.current = index;
    view.scrollTop = index * view.clientHeight;
  }, [index]);

  useEffect(() => {
    const view = scroller.current!;
    let isHeld = false;
    const readPlace = () => {
      const place = view.scrollTop / view.clientHeight;
      const page = Math.round(place);
      const isAtPage = Math.abs(place - page) * view.clientHeight < 1.5;
      if (isHeld || view.clientHeight === 0 || !isAtPage || page === rested.current) return;
      rested.current = page;
      rest(page);
    };
    const hold = (event: TouchEvent) => {
      isHeld = true;
      whenTouchEnds(event, () => {
        isHeld = false;
        readPlace();
      });
    };
    const keys = (event: KeyboardEvent) => {
      const step = { ArrowDown: 1, PageDown: 1, ArrowUp: -1, PageUp: -1 }[event.key];
      if (!step || event.target !== view) return;
      event.preventDefault();
      view.scrollTo({ top: (rested.current + step) * view.clientHeight, behavior: 'smooth' });
    };
    view.addEventListener('scroll', readPlace, { passive: true });
    view.addEventListener('touchstart', hold, { passive: true });
    view.addEventListener('keydown', keys);
    // Keeps the same page in view when the window changes its size.
    const sizes = new ResizeObserver(() => {
      view.scrollTop = rested.current * view.clientHeight;
    });
    sizes.observe(view);
    return () => {
      sizes.disconnect();
      view.removeEventListener('scroll', readPlace);
      view.removeEventListener('touchstart', hold);
      view.removeEventListener('keydown', keys);
    };
  }, []);

  return (
    <>
      <div
        ref={scroller}
        tabIndex={0}
        style={{ ...pagerStyle, overflowY: swipeEnabled ? 'auto' : 'hidden' }}
      >
        {Array.from({ length: count }, (_, page) => (
          <div key={page} style={pageStyle} inert={page !== index} aria-hidden={page !== index}>
            {Math.abs(page - index) <= NEIGHBOURS && renderPage(page)}
          </div>
        ))}
      </div>
      {load && <RefreshSpinner pulled={pulled} refreshing={load.isRefreshing === true} top={top} />}
    </>
  );
}

const pagerStyle: CSSProperties = {
  flex: '1 1 0%',
  minHeight: 0,
  overflowX: 'hidden',
  overscrollBehaviorY: 'contain',
  scrollSnapType: 'y mandatory',
  scrollbarWidth: 'none',
  outline: 'none',
};

const pageStyle: CSSProperties = {
  display: 'flex',
  flexDirection: 'column',
  height: '100%',
  overflow: 'hidden',
  position: 'relative',
  scrollSnapAlign: 'start',
  scrollSnapStop: 'always',
};
