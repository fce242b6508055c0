import type { AccessibilityActionEvent, ViewProps } from 'react-native';
import { info } from '@/core/device/info';

interface Adjustable {
  label: string;
  /** Least value; 0 when left out. */
  min?: number;
  max: number;
  now: number;
  /** What a screen reader says in place of the bare number, of which iOS would make a percentage. */
  text?: string;
  /** Called for one step up (1) or down (-1), or for a jump to an end (±Infinity). */
  onStep: (steps: number) => void;
  /** True when the value grows from top to bottom, as the numbers of rows do. */
  growsDown?: boolean;
}

const stepsOf = (up: number): Record<string, number> => ({
  ArrowLeft: -1,
  ArrowDown: -up,
  ArrowRight: 1,
  ArrowUp: up,
  Home: -Infinity,
  End: Infinity,
});

/** Lets keyboards and screen readers change a value that fingers drag. */
export function adjustable({
  label,
  min = 0,
  max,
  now,
  text = String(now),
  onStep,
  growsDown,
}: Adjustable) {
  const up = growsDown ? -1 : 1;
  return {
    // Of the names of this role, iOS knows only the older one.
    accessibilityRole: 'adjustable',
    accessible: true,
    tabIndex: 0,
    'aria-label': label,
    'aria-valuemin': min,
    'aria-valuemax': max,
    'aria-valuenow': now,
    'aria-valuetext': text,
    // iOS has both by itself, and would offer them a second time by these English names.
    accessibilityActions:
      info.os === 'ios' ? undefined : [{ name: 'increment' }, { name: 'decrement' }],
    onAccessibilityAction: ({ nativeEvent: { actionName } }: AccessibilityActionEvent) =>
      onStep(actionName === 'increment' ? up : -up),
    onKeyDown(event) {
      const steps = stepsOf(up)[event.nativeEvent.key];
      if (steps === undefined) return;
      event.preventDefault();
      onStep(steps);
    },
  } satisfies ViewProps;
}
