import type { ReactNode } from 'react';
import { info } from '@/core/device/info';
import { useAboveMiniPlayerOffset, useBottomInset } from '@/core/kit/safeArea';
import { ScrollView } from '@/core/kit/ScrollView';
import { useScrolledTo } from '@/core/kit/useScrolledTo';

interface RoomProps {
  /** How much may lie above the window as the game opens, in points, if it doesn't fit. */
  above?: number;
  children: ReactNode;
}

/** The room below the header. Where a window is too low for a game, it scrolls. */
export function Room({ above = 0, children }: RoomProps) {
  const scroller = useScrolledTo(above);
  const abovePlayer = useAboveMiniPlayerOffset();
  const inset = useBottomInset();
  const below = info.layout === 'phone' ? abovePlayer : inset;
  return (
    <ScrollView
      ref={scroller}
      bounces={false}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ flexGrow: 1, paddingBottom: below + 8 }}
    >
      {children}
    </ScrollView>
  );
}
