import { useRef, useState } from 'react';
import { Dimensions, type GestureResponderEvent, type ViewProps } from 'react-native';
import { pointOf } from '@/core/kit/press';
import { corners, levels } from '@/core/kit/theme';
import { useMover } from '@/core/kit/moving';
import { isPullingDown, ownPullRules } from './pull';

interface Place {
  x: number;
  y: number;
  time: number;
}
const nowhere: Place = { x: 0, y: 0, time: 0 };
const windowHeight = Dimensions.get('window').height;
const { slack, backMs, isPulledAway } = ownPullRules;

const at = (event: GestureResponderEvent): Place => ({
  ...(pointOf(event) ?? nowhere),
  time: event.timeStamp,
});

interface PullDownOptions {
  mayStart: () => boolean;
  close: () => void;
  /** How far below its place the page starts, in points. */
  start?: number;
}

/** Lets a finger pull the page down, and close it by pulling far or fast enough. */
export function usePullDown({ mayStart, close, start = 0 }: PullDownOptions) {
  const page = useMover('y', start);
  const first = useRef(nowhere);
  /** The last two places of the finger, from which its speed follows. */
  const last = useRef<[Place, Place]>([nowhere, nowhere]);

  const [isPulled, setPulled] = useState(false);

  const travel = () => last.current[1].y - first.current.y;
  const goBack = () => page.settle(0, backMs, () => setPulled(false));

  const handlers: ViewProps = {
    onStartShouldSetResponderCapture(event) {
      first.current = at(event);
      return false;
    },
    onMoveShouldSetResponder(event) {
      const { x, y } = at(event);
      const way = { x: x - first.current.x, y: y - first.current.y };
      return mayStart() && isPullingDown(way, event.nativeEvent.touches.length);
    },
    onResponderGrant(event) {
      setPulled(true);
      last.current = [at(event), at(event)];
    },
    onResponderMove(event) {
      if (event.nativeEvent.touches.length !== 1) return;
      last.current = [last.current[1], at(event)];
      page.set(Math.max(travel() - slack, 0));
    },
    onResponderRelease(event) {
      const [before, now] = last.current;
      const speed = (now.y - before.y) / Math.max(event.timeStamp - before.time, 1);
      if (isPulledAway(travel(), speed, windowHeight)) close();
      else goBack();
    },
    onResponderTerminate: goBack,
    onResponderTerminationRequest: () => false,
  };
  return { page, handlers, isPulled };
}

/** Style of a page while a finger holds it: it looks like a sheet over the one below. */
export const pulledPage = {
  borderTopLeftRadius: corners.sheet,
  borderTopRightRadius: corners.sheet,
  boxShadow: levels.floating.boxShadow,
  overflow: 'hidden',
} as const;
