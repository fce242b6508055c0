import { useEffect, type ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Moving, useMover } from '@/core/kit/moving';

interface TurningProps {
  /** Duration of one turn, in ms. */
  ms: number;
  isTurning: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A wheel that turns; when it stops, it goes back to its upright place. */
export function Turning({ ms, isTurning, style, children }: TurningProps) {
  const turn = useMover('turn');
  useEffect(() => {
    if (!isTurning) return;
    turn.goRound(0, ms);
    return () => {
      turn.stop();
      turn.set(0);
    };
  }, [turn, isTurning, ms]);
  return (
    <Moving mover={turn} style={style}>
      {children}
    </Moving>
  );
}
