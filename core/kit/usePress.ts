import { isValidElement, useId, type ReactNode } from 'react';
import { navigationRef } from '@/core/navigation/open';
import { isMeant, pointOf, type Press, type PressEvent } from './press';

/** The last press that counted, of all the app. */
let last: Press | undefined;

/** Whether a press may act; all that can be pressed asks here, once for each press. */
export function takePress(event: PressEvent, control: unknown, words?: string): boolean {
  const { timestamp, timeStamp } = event.nativeEvent ?? event;
  const route = navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined;
  const press = {
    at: timestamp ?? timeStamp,
    heardAt: performance.now(),
    place: pointOf(event),
    control,
    words,
    page: (route as { key: string } | undefined)?.key,
  };
  if (!isMeant(press, last)) return false;
  last = press;
  return true;
}

/** Has the next press count, whatever it meets. */
export const forgetPress = () => void (last = undefined);

function textIn(part: ReactNode): string {
  if (typeof part === 'string') return part;
  if (Array.isArray(part)) return part.map(textIn).join('');
  return isValidElement<{ children?: ReactNode }>(part) ? textIn(part.props.children) : '';
}

export interface Switch {
  /**
   * For buttons whose words change with what they switch, such as play and pause, so that each press
   * of several quick ones counts; those with `aria-pressed` need no other sign.
   */
  isSwitch?: boolean;
}

interface Pressed<Event> extends Switch {
  onPress?: ((event: Event) => void) | null;
  'aria-label'?: string;
  'aria-pressed'?: unknown;
  children?: unknown;
}

/**
 * Lets only those presses through that mean this control. A button that is reused in place for
 * another deed is told by its words; counts in them change with each press, and a switch stays the
 * same whatever it says.
 */
export function usePress<Event extends PressEvent>(props: Pressed<Event>) {
  'use no memo'; // Its properties are new each time.
  const control = useId();
  const { onPress, children } = props;
  if (!onPress) return undefined;
  return (event: Event) => {
    const isSwitch = props.isSwitch || props['aria-pressed'] !== undefined;
    const words = isSwitch ? '' : (props['aria-label'] ?? textIn(children as ReactNode));
    if (takePress(event, control, words.replace(/\d/g, ''))) onPress(event);
  };
}
