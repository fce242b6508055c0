import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { View, type ViewInstance } from 'react-native';
import { TAP_SLOP, type DraggableProps, type Offset } from './types';

export type * from './types';

const HOME: Offset = { x: 0, y: 0 };
const draw = ({ x, y }: Offset) => `translate(${x}px, ${y}px)`;
const QUADRATIC_EASE_OUT = 'cubic-bezier(0.25, 0.46, 0.45, 0.94)';

/** A view that follows the finger, and can go by itself. It stays where it was left. */
export function Draggable({
  ref,
  label,
  disabled = false,
  onGrab,
  onDrag,
  onRelease,
  onTap,
  style,
  children,
}: DraggableProps) {
  const view = useRef<ViewInstance>(null);
  const offset = useRef(HOME);
  const movement = useRef<Animation>(null);

  const place = (to: Offset) => {
    offset.current = to;
    elementOf(view.current).style.transform = draw(to);
  };

  /** Ends a movement where it is. */
  const stop = () => {
    const running = movement.current;
    if (!running) return;
    const { m41: x, m42: y } = new DOMMatrix(getComputedStyle(elementOf(view.current)).transform);
    movement.current = null;
    running.cancel();
    place({ x, y });
  };

  const go = (to: Offset, ms: number, easing: string, onArrival?: () => void) => {
    stop();
    if (ms === 0 || (to.x === offset.current.x && to.y === offset.current.y)) {
      place(to);
      onArrival?.();
      return;
    }
    const frames = [{ transform: draw(offset.current) }, { transform: draw(to) }];
    const started = elementOf(view.current).animate(frames, { duration: ms, easing });
    place(to);
    movement.current = started;
    started.onfinish = () => {
      movement.current = null;
      onArrival?.();
    };
  };

  useImperativeHandle(ref, () => ({
    glide: (to, ms, onArrival) => go(to, ms, 'linear', onArrival),
    goHome: (ms = 0) => go(HOME, ms, QUADRATIC_EASE_OUT),
  }));

  const grab = useEffectEvent(() => {
    stop();
    onGrab?.();
    return offset.current;
  });
  const drag = useEffectEvent((to: Offset) => {
    place(to);
    onDrag?.(to);
  });
  const release = useEffectEvent((hasMoved: boolean, isCancelled: boolean) => {
    onRelease?.();
    if (!hasMoved && !isCancelled) onTap?.(offset.current);
  });

  useEffect(() => {
    const element = elementOf(view.current);
    let finger: { id: number; x: number; y: number; from: Offset; hasMoved: boolean } | undefined;
    const listeners = new AbortController();
    const listen = <Name extends keyof HTMLElementEventMap>(
      name: Name,
      react: (event: HTMLElementEventMap[Name]) => void,
    ) => element.addEventListener(name, react, { signal: listeners.signal });

    listen('pointerdown', ({ pointerId: id, clientX: x, clientY: y, button }) => {
      if (finger || button !== 0) return;
      element.setPointerCapture(id);
      finger = { id, x, y, from: grab(), hasMoved: false };
    });
    listen('pointermove', (event) => {
      if (finger?.id !== event.pointerId) return;
      const x = event.clientX - finger.x;
      const y = event.clientY - finger.y;
      finger.hasMoved ||= Math.hypot(x, y) > TAP_SLOP;
      drag({ x: finger.from.x + x, y: finger.from.y + y });
    });
    const end = ({ type, pointerId }: PointerEvent) => {
      if (finger?.id !== pointerId) return;
      const { hasMoved } = finger;
      finger = undefined;
      release(hasMoved, type === 'pointercancel');
    };
    listen('pointerup', end);
    listen('pointercancel', end);
    // The page around it must not take the finger for pulling or scrolling.
    for (const name of [
      'touchstart',
      'touchmove',
      'touchend',
      'touchcancel',
      'mousedown',
      'mouseup',
    ] as const) {
      listen(name, (event) => event.stopPropagation());
    }
    listen('keydown', (event) => {
      if (event.key !== 'Enter' && event.key !== ' ') return;
      event.preventDefault();
      release(false, false);
    });
    // Screen readers click without a finger.
    listen('click', ({ detail }) => detail === 0 && release(false, false));
    return () => listeners.abort();
  }, []);

  // The keyboard must not stay at a button that lets everything through.
  useEffect(() => {
    if (disabled) elementOf(view.current).blur();
  }, [disabled]);

  return (
    <View
      ref={view}
      role="button"
      aria-label={label}
      aria-hidden={disabled}
      tabIndex={disabled ? -1 : 0}
      style={[style, styles.view, disabled && styles.disabled]}
    >
      {children}
    </View>
  );
}

const elementOf = (view: unknown) => view as HTMLElement;

const styles = {
  view: { touchAction: 'none', userSelect: 'none', cursor: 'grab', outlineOffset: 2 } as object,
  disabled: { pointerEvents: 'none' } as const,
};
