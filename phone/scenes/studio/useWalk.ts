import { useRef, useState } from 'react';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { usePanGesture } from '@/core/kit/moving/usePanGesture';
import { DEAD_ZONE, roomBeside, rooms, type Room } from './rooms';

/** How long a way takes, in ms. */
const THROUGH_DOOR = 300;
const AFTER_DRAG = 150;

interface WalkOptions {
  /** Width of a room, in points. */
  width: number;
  /** Distance between the left edges, and between the upper edges, of neighbouring rooms. */
  step: readonly [across: number, down: number];
  /** Called as a way to another room begins. */
  onLeave: (from: Room, to: Room) => void;
}

/** Moves between the studio's rooms by finger and by door, without work for the script thread. */
export function useWalk({ width, step: [across, down], onLeave }: WalkOptions) {
  const [room, setRoom] = useState<Room>('music');
  const [isMoving, setMoving] = useState(false);
  const goal = useRef(room);
  /** How far the rooms are moved, counted in rooms, so that it holds for any window. */
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  /** Where the finger came down, and where the rooms were when they began to follow it. */
  const finger = useSharedValue(0);
  const start = useSharedValue(0);

  const arrive = (at: Room) => {
    setRoom(at);
    setMoving(false);
  };

  function go(to: Room, duration: number) {
    if (to !== goal.current) onLeave(goal.current, to);
    goal.current = to;
    setMoving(true);
    const [right, below] = rooms[to].at;
    x.set(withTiming(-right, { duration }));
    y.set(
      withTiming(-below, { duration }, (hasArrived) => {
        if (hasArrived) scheduleOnRN(arrive, to);
      }),
    );
  }

  const follow = () => setMoving(true);
  const release = (dragged: number) => go(roomBeside(room, dragged) ?? room, AFTER_DRAG);

  const deadZone = DEAD_ZONE * width;
  const drag = usePanGesture({
    touchAction: 'pan-y',
    enabled: room !== 'shaoXing',
    activeOffsetX: [-deadZone, deadZone],
    failOffsetY: [-deadZone, deadZone],
    onBegin({ absoluteX }) {
      finger.set(absoluteX);
    },
    onActivate() {
      start.set(x.get());
      scheduleOnRN(follow);
    },
    onUpdate({ absoluteX }) {
      const dragged = absoluteX - finger.get();
      const followed = dragged - Math.sign(dragged) * Math.min(Math.abs(dragged), deadZone);
      x.set(Math.max(-1, Math.min(1, start.get() + followed / across)));
    },
    onDeactivate({ absoluteX, canceled }) {
      scheduleOnRN(release, canceled ? 0 : (absoluteX - finger.get()) / width);
    },
  });

  const moved = useAnimatedStyle(() => ({
    transform: [{ translateX: x.get() * across }, { translateY: y.get() * down }],
  }));

  return {
    room,
    /** True while more than one room may be in sight. */
    isMoving,
    enter(to: Room) {
      if (to !== goal.current) go(to, THROUGH_DOOR);
    },
    drag,
    moved,
  };
}
