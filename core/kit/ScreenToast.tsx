import { useEffect, useEffectEvent, useState } from 'react';

import { ToastBubble } from './ToastBubble';
import { ToastPlace } from './ToastPlace';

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
    <ToastPlace>
      <ToastBubble text={text} isLeaving={isLeaving} />
    </ToastPlace>
  );
}
