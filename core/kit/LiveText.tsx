import { useEffect, useEffectEvent } from 'react';
import { screenReader } from '@/core/device/screenReader';
import { useOwnPageShows } from '@/core/navigation/belonging';
import { Text, type TextProps } from './Text';

/** Has a screen reader read a text as it comes and whenever it changes, while its page shows. */
export function useReadOut(text?: string | false) {
  const isShown = useOwnPageShows();
  const read = useEffectEvent(() => {
    if (text && isShown) screenReader.read(text);
  });
  useEffect(() => read(), [text]);
}

interface LiveTextProps extends TextProps {
  children?: string | false;
}

/** A notice: a text that is read out by itself. */
export function LiveText({ children, ...props }: LiveTextProps) {
  useReadOut(children);
  return (
    // Texts on Android don't know `aria-live`.
    <Text accessibilityLiveRegion={props.role === 'alert' ? 'assertive' : 'polite'} {...props}>
      {children}
    </Text>
  );
}
