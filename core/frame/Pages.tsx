import { useEffect } from 'react';
import { View, type ViewProps } from 'react-native';
import { ReducedMotionFollower } from '@/core/device/reducedMotion';
import { StatusBarHolder } from '@/core/device/statusBar/StatusBarHolder';
import { useBackKey } from '@/core/kit/useBackKey';
import { followPages, isComingBack } from '@/core/navigation/comeBack';
import { useStore } from '@/core/store';

/**
 * All pages and their bars. After a page has closed they take no press until the one below it is at
 * rest, or a double tap would also press what it uncovers.
 */
export function Pages(props: ViewProps) {
  useEffect(followPages, []);
  useBackKey(useStore(isComingBack), () => {});
  // Asked for each touch, as the second one may have begun before anything could be drawn over it.
  return (
    <StatusBarHolder>
      <ReducedMotionFollower />
      <View {...props} onStartShouldSetResponderCapture={isComingBack.get} />
    </StatusBarHolder>
  );
}
