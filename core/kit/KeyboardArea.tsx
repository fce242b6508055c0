import { useEffect, useEffectEvent } from 'react';
import { View, type FocusEvent, type ViewProps } from 'react-native';

interface KeyboardAreaProps extends Omit<ViewProps, 'onFocus' | 'onBlur'> {
  /** Tells whether a keyboard is on something inside. */
  onKeyboard: (isInside: boolean) => void;
}

/** Holds controls that must not disappear while a keyboard is on them. */
export function KeyboardArea({ onKeyboard, ...rest }: KeyboardAreaProps) {
  const leave = useEffectEvent(() => onKeyboard(false));
  // What is taken away never tells that it has lost the focus.
  useEffect(() => () => leave(), []);
  return (
    <View
      {...rest}
      onFocus={(event) => onKeyboard(showsFocus(event))}
      onBlur={() => onKeyboard(false)}
    />
  );
}

/** Browsers give the focus to what is clicked too, but frame it only for keyboards. */
const showsFocus = ({ target }: FocusEvent) =>
  (target as Partial<HTMLElement> | null)?.matches?.(':focus-visible') ?? false;
