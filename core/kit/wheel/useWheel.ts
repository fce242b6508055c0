import { useLayoutEffect, useRef, useState } from 'react';
import type { GestureResponderEvent, ViewProps } from 'react-native';
import { now } from '@/core/device/clock';
import { adjustable } from '../adjustable';
import { useMover } from '../moving';
import { pointOf } from '../press';
import { clampOffset, nearestValue, rowOffset, wrapOffset } from './wheel';

interface WheelProps {
  /** Name for screen readers. */
  label: string;
  /** What a screen reader says in place of the number. */
  text?: string;
  /** How many values the wheel has; they count from 0. */
  values: number;
  value: number;
  /** Height of a row, in points. */
  row: number;
  /**
   * True when the first value follows the last one. Other wheels run on for a while when they are
   * let go.
   */
  isRound?: boolean;
  onTouch?: (isTouched: boolean) => void;
  /** Called at every release, also when the value is the same as before. */
  onChoose: (value: number) => void;
}

const SLIDE_MS = 100;
const RUN_MS = 600;
/** A wheel runs on as far as its last speed would take it in this time, in ms. */
const RUN_ON = 260;
/** Longer after the last movement, in ms, the finger was resting when it let go. */
const REST_MS = 60;

/** A column of rows that a finger turns. Draw it with `Moving`, in a view that has the handlers and is `draggable`. */
export function useWheel(props: WheelProps) {
  const { label, text, values, value, row, isRound = false, onTouch, onChoose } = props;
  const column = useMover('y', rowOffset(value) * row);
  const [isHeld, setHeld] = useState(false);
  /**
   * Offset of the column at the start of a drag without the finger's way, and at present, in rows;
   * with its speed in rows for each ms.
   */
  const drag = useRef({ from: 0, offset: rowOffset(value), speed: 0, at: 0 });
  const limit = isRound ? wrapOffset : clampOffset;

  useLayoutEffect(() => {
    const offset = rowOffset(value);
    if (isHeld || drag.current.offset === offset) return;
    drag.current.offset = offset;
    column.glide(offset * row, SLIDE_MS);
  }, [value, isHeld, column, row]);

  const rowsOf = (event: GestureResponderEvent) => (pointOf(event)?.y ?? 0) / row;

  function release() {
    const { offset, speed, at } = drag.current;
    const isRunning = !isRound && speed !== 0 && now() - at < REST_MS;
    const chosen = nearestValue(isRunning ? limit(offset + speed * RUN_ON, values) : offset);
    drag.current.offset = rowOffset(chosen);
    if (isRunning) column.settle(rowOffset(chosen) * row, RUN_MS);
    else column.glide(rowOffset(chosen) * row, SLIDE_MS);
    setHeld(false);
    onTouch?.(false);
    onChoose(chosen);
  }

  const handlers: ViewProps = {
    ...adjustable({
      label,
      text,
      max: values - 1,
      now: value,
      onStep: (steps) => onChoose(Math.min(Math.max(value + steps, 0), values - 1)),
    }),
    onStartShouldSetResponder: () => true,
    onResponderTerminationRequest: () => false,
    onResponderGrant(event) {
      setHeld(true);
      onTouch?.(true);
      const offset = column.stop() / row;
      drag.current = { from: offset - rowsOf(event), offset, speed: 0, at: now() };
    },
    onResponderMove(event) {
      const { from, offset: before, at } = drag.current;
      const offset = limit(from + rowsOf(event), values);
      const time = now();
      const speed = (offset - before) / Math.max(time - at, 1);
      drag.current = { from, offset, speed, at: time };
      column.set(offset * row);
    },
    onResponderRelease: release,
    onResponderTerminate: release,
  };
  return { column, isHeld, handlers };
}
