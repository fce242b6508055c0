import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { sized } from './sized';
import { ToastBubble } from './ToastBubble';

const FADE_MS = 250;

type ScreenToastProps = {
  /** Shows while there is a text; the screen clears it in `onClosed`. */
  text: string;
  ms: number;
  onClosed: () => void;
};

/** A toast that belongs to one screen or menu: it lies over its parent and goes with it. */
export function ScreenToast({ text, ms, onClosed }: ScreenToastProps) {
  return text ? <Shown key={text} text={text} ms={ms} onClosed={onClosed} /> : null;
}

function Shown({ text, ms, onClosed }: ScreenToastProps) {
  const [isLeaving, setIsLeaving] = useState(false);
  const finish = useEffectEvent(onClosed);
  useEffect(() => {
    const leave = setTimeout(() => setIsLeaving(true), ms);
    const close = setTimeout(() => finish(), ms + FADE_MS);
    return () => {
      clearTimeout(leave);
      clearTimeout(close);
    };
  }, [ms]);
  return (
    <View style={styles.place}>
      <ToastBubble text={text} isLeaving={isLeaving} />
    </View>
  );
}

const styles = StyleSheet.create({
  place: {
    ...StyleSheet.absoluteFill,
    zIndex: 10,
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingBottom: sized(130),
    pointerEvents: 'none',
  },
});
