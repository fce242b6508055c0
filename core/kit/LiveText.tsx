import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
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

/** How long a text stands there to be read out, in ms. */
const SAYING_MS = 1000;

/**
 * Has a screen reader say what others see by themselves. Then the text goes, so that nobody comes
 * across it a second time.
 */
export function SpokenText({ children }: Pick<LiveTextProps, 'children'>) {
  const [said, setSaid] = useState<typeof children>();
  useEffect(() => {
    const timer = setTimeout(() => setSaid(children), SAYING_MS);
    return () => clearTimeout(timer);
  }, [children]);
  return (
    <LiveText numberOfLines={1} style={styles.spoken}>
      {children !== said && children}
    </LiveText>
  );
}

const styles = StyleSheet.create({
  // Systems pass over what has no size, or can't be seen at all.
  spoken: {
    position: 'absolute',
    width: 1,
    height: 1,
    color: 'transparent',
    pointerEvents: 'none',
  },
});
