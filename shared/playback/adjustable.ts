import type { AccessibilityActionEvent, ViewProps } from 'react-native';

interface Adjustable {
  label: string;
  max: number;
  now: number;
  /** What a screen reader says in place of the bare number. */
  text?: string;
  /** Called for one step up (1) or down (-1), or for a jump to an end (±Infinity). */
  onStep: (steps: number) => void;
}

const keys: Record<string, number> = {
  ArrowLeft: -1,
  ArrowDown: -1,
  ArrowRight: 1,
  ArrowUp: 1,
  Home: -Infinity,
  End: Infinity,
};

/** Lets keyboards and screen readers change a value that fingers drag. */
export const adjustable = ({ label, max, now, text, onStep }: Adjustable): ViewProps => ({
  role: 'slider',
  accessible: true,
  tabIndex: 0,
  'aria-label': label,
  'aria-valuemin': 0,
  'aria-valuemax': max,
  'aria-valuenow': now,
  'aria-valuetext': text,
  accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
  onAccessibilityAction: ({ nativeEvent: { actionName } }: AccessibilityActionEvent) =>
    onStep(actionName === 'increment' ? 1 : -1),
  onKeyDown(event) {
    const steps = keys[event.nativeEvent.key];
    if (steps === undefined) return;
    event.preventDefault();
    onStep(steps);
  },
});
