import { useEffectEvent, useLayoutEffect, useRef, type ReactNode } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';
import { colors } from '@/core/kit/theme';
import { wantsRest } from '@/core/kit/wantsRest.web';
import { getRouteTable } from '@/core/navigation/open';
import type { Presentation } from '@/core/navigation/table';

interface CardProps {
  presentation?: Presentation;
  phase: 'entering' | 'resting' | 'leaving';
  /** True when other pages hide it completely. */
  isCovered: boolean;
  /** True when another page lies on it, or is moving there. */
  isBelow: boolean;
  onRest: () => void;
  children: ReactNode;
}

const fromRight = 'translateX(100%)';
const fromBottom = 'translateY(100%)';
const away: Record<Presentation, string | undefined> = {
  none: undefined,
  push: fromRight,
  pushFromEdge: fromRight,
  modal: fromBottom,
  exploreApp: fromBottom,
  overlay: fromBottom,
};

/** One page of a stack. Covered pages stay as they were, without being drawn. */
export function Card(props: CardProps) {
  const { presentation = 'push', phase, isCovered, isBelow, onRest, children } = props;
  const view = useRef<ViewInstance>(null);
  const rest = useEffectEvent(onRest);
  const distant = away[presentation];
  const { BackKey } = getRouteTable();

  // Keys and screen readers stay on the page that shows on top. Back on this one, they go on where
  // they left it.
  const lastFocus = useRef<HTMLElement>(null);
  useLayoutEffect(() => {
    const page = view.current as unknown as HTMLElement;
    const focused = document.activeElement as HTMLElement | null;
    if (isBelow) lastFocus.current = page.contains(focused) ? focused : null;
    page.inert = isBelow;
    const isFree = focused === document.body || focused?.closest('[aria-hidden="true"]');
    if (!isBelow && isFree) lastFocus.current?.focus({ preventScroll: true });
  }, [isBelow]);

  // Runs before the first painting, or the page would flash in its final place before it moves in.
  useLayoutEffect(() => {
    if (phase === 'resting') return;
    if (!distant || wantsRest()) {
      rest();
      return;
    }
    const places = [{ transform: distant }, { transform: 'none' }];
    const movement = (view.current as unknown as HTMLElement).animate(
      phase === 'entering' ? places : places.toReversed(),
      { duration: 340, easing: 'cubic-bezier(0.22, 0.9, 0.28, 1)', fill: 'forwards' },
    );
    movement.onfinish = () => {
      rest();
      if (phase === 'entering') movement.cancel();
    };
    return () => movement.cancel();
  }, [phase, distant]);

  return (
    <View
      ref={view}
      aria-hidden={phase === 'leaving'}
      style={[
        StyleSheet.absoluteFill,
        presentation !== 'overlay' && styles.ground,
        isCovered && styles.covered,
        phase === 'leaving' && styles.leaving,
      ]}
    >
      {children}
      {BackKey && presentation === 'overlay' && !isBelow && <BackKey />}
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { backgroundColor: colors.page },
  covered: { display: 'none' },
  /** Leaves touches to the page that comes back. */
  leaving: { pointerEvents: 'none' },
});
