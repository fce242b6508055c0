import type { ReactNode } from 'react';
import { info } from '@/core/device/info';
import { useAboveMiniPlayerOffset, useBottomInset } from '@/core/kit/safeArea';
import { ScrollView } from '@/core/kit/ScrollView';

/** The room below the header. Where a window is too low for a game, it scrolls. */
export function Room({ children }: { children: ReactNode }) {
  const abovePlayer = useAboveMiniPlayerOffset();
  const inset = useBottomInset();
  const below = info.layout === 'phone' ? abovePlayer : inset;
  return (
    <ScrollView
      bounces={false}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ flexGrow: 1, paddingBottom: below + 8 }}
    >
      {children}
    </ScrollView>
  );
}
