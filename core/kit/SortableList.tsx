import {
  createContext,
  use,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
  type ReactElement,
  type ReactNode,
} from 'react';
import { StyleSheet, View, type ViewInstance, type ViewProps } from 'react-native';
import { GestureDetector, GestureStateManager } from 'react-native-gesture-handler';
import Animated, {
  useAnimatedStyle,
  useFrameCallback,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { adjustable } from './adjustable';
import { List } from './List';
import { drawPart, type ListHandle, type ListProps } from './lists';
import { usePanGesture } from './moving/usePanGesture';
import { makesWay, scrollSpeed, type Way } from './sorting';
import { FixedPressable } from './touchables';

const WAY_MS = 180;
/** How long a dropped row waits for the list's new order before it goes back, in ms. */
const PATIENCE_MS = 500;

interface SortableListProps<Item> extends Omit<ListProps<Item>, 'renderItem' | 'ref'> {
  rowHeight: number;
  /** Width of the `SortHandle` at the right end of each row, by which it is dragged. */
  handleWidth: number;
  renderItem: (row: { item: Item; index: number; isHeld: boolean }) => ReactElement | null;
  /**
   * Called when an item was put at another place, or back at its own; the list's data should
   * follow.
   */
  onMove: (item: Item, to: number) => void;
}

interface Drag {
  key: string;
  to: number;
  /** The data at the moment of the drop; the next data has the item in its new place. */
  droppedOn?: readonly unknown[];
}

/**
 * What the list is doing: nothing, a finger lies on a handle, a row is dragged, or it moves into
 * its place.
 */
type Phase = 'free' | 'touched' | 'dragging' | 'landing';

const WayContext = createContext<Way | undefined>(undefined);

interface Steps {
  count: number;
  step: (index: number, by: number) => void;
  /** Key of the row that was moved with the arrow keys, until it has the focus again. */
  movedRef: { current?: string };
}
const StepsContext = createContext<Steps>({ count: 0, step: () => {}, movedRef: {} });
const RowContext = createContext({ index: 0, key: '' });

/**
 * A long list whose rows, all equally high, are put in order by dragging them by their handles. The
 * dragged row floats above the list and follows the finger by itself, so the list may scroll, load
 * and change beneath it.
 */
export function SortableList<Item>({
  data,
  rowHeight,
  handleWidth,
  renderItem,
  keyExtractor,
  onMove,
  onScroll,
  ListHeaderComponent,
  style,
  ...list
}: SortableListProps<Item>) {
  const [drag, setDrag] = useState<Drag>();
  const handle = useRef<ListHandle>(null);
  const movedRef = useRef<string>(undefined);
  const count = data.length;

  const scrolled = useSharedValue(0);
  /** The farthest offset that the list was known to scroll to. */
  const end = useSharedValue(0);
  const isPushing = useSharedValue(false);
  const lastFrame = useSharedValue(0);
  const headerHeight = useSharedValue(0);
  const frame = useSharedValue({ width: 0, height: 0 });
  /** Distance of the dragged row from the top of the frame, and from the finger that holds it. */
  const top = useSharedValue(0);
  const grip = useSharedValue(0);
  const target = useSharedValue(0);
  const phase = useSharedValue<Phase>('free');

  const isOver = drag?.droppedOn !== undefined && drag.droppedOn !== data;
  const from =
    drag && !isOver ? data.findIndex((item, at) => keyExtractor(item, at) === drag.key) : -1;
  const to = Math.min(drag?.to ?? 0, count - 1);
  const way = from < 0 ? undefined : { from, to };
  const held = data[from];

  const letGo = () => {
    phase.set('free');
    setDrag(undefined);
  };
  const latest = useRef({ data, onMove });
  useEffect(() => {
    latest.current = { data, onMove };
  });
  useEffect(() => {
    if (isOver) phase.set('free');
  }, [isOver, phase]);
  const giveUp = useEffectEvent(letGo);
  useEffect(() => {
    if (!drag?.droppedOn) return;
    const timer = setTimeout(() => giveUp(), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [drag]);

  const pick = (index: number) => {
    const item = data[index];
    if (item) setDrag({ key: keyExtractor(item, index), to: index });
  };
  const aim = (index: number) => setDrag((now) => now && { ...now, to: index });
  const scrollTo = (offset: number) => handle.current?.scrollToOffset({ offset, animated: false });
  const drop = (key: string, index: number) => {
    const { data: now, onMove: move } = latest.current;
    const item = now.find((other, at) => keyExtractor(other, at) === key);
    if (!item) {
      letGo();
      return;
    }
    setDrag({ key, to: index, droppedOn: now });
    move(item, index);
  };
  const release = (wasDragged: boolean) => {
    follower.setActive(false);
    isPushing.set(false);
    if (!wasDragged || !drag) {
      letGo();
      return;
    }
    const { key } = drag;
    const index = target.get();
    const place = headerHeight.get() + index * rowHeight - scrolled.get();
    top.set(withTiming(place, { duration: WAY_MS }, () => scheduleOnRN(drop, key, index)));
  };

  /** Every frame of a drag: scrolls at the edges and finds the place under the row. */
  const follower = useFrameCallback(({ timestamp }) => {
    const { height } = frame.get();
    // Limited, so that the list doesn't jump on the first frame or after a pause.
    const passed = Math.min(timestamp - lastFrame.get(), 32);
    lastFrame.set(timestamp);
    const speed = scrollSpeed(top.get(), rowHeight, height);
    isPushing.set(speed !== 0);
    if (speed !== 0) {
      const offset = scrolled.get() + (speed * passed) / 1000;
      const last = end.get() || headerHeight.get() + count * rowHeight - height;
      scrolled.set(Math.max(Math.min(offset, last), 0));
      scheduleOnRN(scrollTo, scrolled.get());
    }
    const place = Math.round((top.get() + scrolled.get() - headerHeight.get()) / rowHeight);
    const next = Math.min(Math.max(place, 0), count - 1);
    if (next === target.get()) return;
    target.set(next);
    scheduleOnRN(aim, next);
  }, false);
  // The gesture gets this function alone: whatever else it reads is frozen in development builds.
  const startFollowing = () => follower.setActive(true);

  const dragging = usePanGesture({
    touchAction: 'pan-y',
    minDistance: 3,
    onBegin({ x, y, handlerTag }) {
      const row = Math.floor((y + scrolled.get() - headerHeight.get()) / rowHeight);
      const isOnHandle = x >= frame.get().width - handleWidth && row >= 0 && row < count;
      if (!isOnHandle || phase.get() !== 'free') {
        GestureStateManager.fail(handlerTag);
        return;
      }
      phase.set('touched');
      target.set(row);
      top.set(headerHeight.get() + row * rowHeight - scrolled.get());
      grip.set(top.get() - y);
      scheduleOnRN(pick, row);
    },
    onActivate() {
      phase.set('dragging');
      scheduleOnRN(startFollowing);
    },
    onUpdate({ y }) {
      // The dragged row stays within the list, even when the finger has left it.
      const lowest = Math.max(frame.get().height - rowHeight, 0);
      top.set(Math.min(Math.max(grip.get() + y, 0), lowest));
    },
    onFinalize() {
      const last = phase.get();
      if (last !== 'touched' && last !== 'dragging') return;
      phase.set('landing');
      scheduleOnRN(release, last === 'dragging');
    },
  });

  const steps: Steps = {
    count,
    movedRef,
    step(index, by) {
      const next = Math.min(Math.max(index + by, 0), count - 1);
      const item = data[index];
      if (!item || next === index) return;
      movedRef.current = keyExtractor(item, index);
      onMove(item, next);
      const place = headerHeight.get() + next * rowHeight;
      const lowest = place + rowHeight - frame.get().height;
      if (scrolled.get() > place) scrollTo(place);
      else if (scrolled.get() < lowest) scrollTo(lowest);
    },
  };

  const floating = useAnimatedStyle(() => ({ transform: [{ translateY: top.get() }] }));

  return (
    <StepsContext value={steps}>
      <WayContext value={way}>
        <GestureDetector gesture={dragging} userSelect="auto">
          <View
            style={[styles.frame, style]}
            onLayout={({ nativeEvent: { layout } }) => frame.set(layout)}
          >
            <List
              {...list}
              ref={handle}
              data={data}
              rowHeight={rowHeight}
              keptRow={from < 0 ? undefined : from}
              keyExtractor={keyExtractor}
              onScroll={(event) => {
                const { contentOffset, contentSize, layoutMeasurement } = event.nativeEvent;
                end.set(contentSize.height - layoutMeasurement.height);
                if (!isPushing.get()) scrolled.set(contentOffset.y);
                onScroll?.(event);
              }}
              ListHeaderComponent={
                <View onLayout={({ nativeEvent }) => headerHeight.set(nativeEvent.layout.height)}>
                  {drawPart(ListHeaderComponent)}
                </View>
              }
              renderItem={({ item, index }) => (
                <Slot index={index} rowKey={keyExtractor(item, index)} height={rowHeight}>
                  {renderItem({ item, index, isHeld: false })}
                </Slot>
              )}
            />
            {held && (
              <Animated.View style={[styles.floating, { height: rowHeight }, floating]}>
                {renderItem({ item: held, index: from, isHeld: true })}
              </Animated.View>
            )}
          </View>
        </GestureDetector>
      </WayContext>
    </StepsContext>
  );
}

interface SlotProps {
  index: number;
  rowKey: string;
  height: number;
  children: ReactNode;
}

/** A row's place in the list, which makes way for the dragged one. */
function Slot({ index, rowKey, height, children }: SlotProps) {
  const way = use(WayContext);
  return (
    <RowContext value={{ index, key: rowKey }}>
      <Animated.View
        style={{
          height,
          opacity: index === way?.from ? 0 : 1,
          transform: [{ translateY: way ? makesWay(index, way) * height : 0 }],
          transitionProperty: 'transform',
          // No transition once the list has its new order, as it already looks that way.
          transitionDuration: way ? WAY_MS : 0,
        }}
      >
        {children}
      </Animated.View>
    </RowContext>
  );
}

interface SortHandleProps extends Pick<ViewProps, 'style'> {
  /** The row's name for screen readers. */
  label: string;
  onPress?: () => void;
  children?: ReactNode;
}

/** The part of a row by which it is dragged, or moved with the arrow keys. A tap only presses it. */
export function SortHandle({ label, onPress, style, children }: SortHandleProps) {
  const { count, step, movedRef } = use(StepsContext);
  const { index, key } = use(RowContext);
  const view = useRef<ViewInstance>(null);
  useEffect(() => {
    if (movedRef.current !== key) return;
    movedRef.current = undefined;
    view.current?.focus();
  }, [movedRef, key, index]);
  return (
    <FixedPressable
      ref={view}
      {...adjustable({
        label,
        min: 1,
        max: count,
        now: index + 1,
        growsDown: true,
        onStep: (steps) => step(index, steps),
      })}
      onPress={onPress}
      style={[styles.handle, style]}
    >
      {children}
    </FixedPressable>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden' },
  floating: { position: 'absolute', left: 0, right: 0, top: 0, pointerEvents: 'none' },
  handle: { touchAction: 'none', cursor: 'grab' } as object,
});
