import type { ReactNode } from 'react';
import { ReducedMotionFollower } from '@/core/device/reducedMotion';
import { StatusBarHolder } from '@/core/device/statusBar/StatusBarHolder';
import { usePagesBackKey } from '@/core/kit/useBackKey';

/** What listens to the system around the navigators. */
export function AroundPages({ children }: { children: ReactNode }) {
  usePagesBackKey();
  return (
    <StatusBarHolder>
      <ReducedMotionFollower />
      {children}
    </StatusBarHolder>
  );
}
