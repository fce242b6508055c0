import { useEffect, useRef, useState, useSyncExternalStore } from 'react';
import {
  StyleSheet,
  View,
  type GestureResponderEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { info } from '@/core/device/info';
import { adjustable } from '@/core/kit/adjustable';
import { formatDuration } from '@/core/kit/formatters';
import { given } from '@/core/kit/given';
import { pointOf } from '@/core/kit/press';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { space } from '@/core/kit/theme';
import { useTexts, type Texts } from '@/core/state/language';
import { Moving, useMover, type Mover } from '@/core/kit/moving';
import { draggable } from '@/core/kit/moving/draggable';
import type { PlayerTimeline, Timeline } from './timeline';

const texts = {
  progress: ['播放进度', '播放進度', 'Playback position'],
} satisfies Texts;

/** Picks a value from the timeline. The caller is drawn again only when that value changes. */
function useTimeline<Value extends string | number>(
  timeline: PlayerTimeline,
  pick: (now: Timeline) => Value,
): Value {
  const read = () => pick(timeline.read());
  return useSyncExternalStore(timeline.listen, read, read);
}

interface ProgressBarProps {
  timeline: PlayerTimeline;
  /** Called when the listener lets go at a place that only members can hear. */
  onRefused: () => void;
  style?: StyleProp<ViewStyle>;
}

const KEY_SECONDS = 5;

/** Position, progress bar and length. A preview shows at its place within the full track. */
export function ProgressBar({ timeline, onRefused, style }: ProgressBarProps) {
  const position = useTimeline(timeline, (now) => Math.floor(now.position));
  const duration = useTimeline(timeline, (now) => Math.floor(now.duration));
  const { progress } = useTexts(texts);
  const [width, setWidth] = useState(0);
  const [left, setLeft] = useState(0);
  const [isHeld, setHeld] = useState(false);

  const judge = (outcome: string) => {
    if (outcome === 'refuse') onRefused();
  };
  const drag = (event: GestureResponderEvent, edge: number) => {
    const x = pointOf(event)?.x;
    if (x !== undefined && width > 0) timeline.drag((x - edge) / width);
  };
  const letGo = () => {
    setHeld(false);
    timeline.letGo();
  };

  return (
    <View style={[styles.row, style]}>
      <Time seconds={position} style={styles.elapsed} />
      <View
        {...adjustable({
          label: progress,
          max: duration,
          now: position,
          text: `${formatDuration(position)} / ${formatDuration(duration)}`,
          onStep: (steps) => judge(timeline.step(steps * KEY_SECONDS)),
        })}
        onStartShouldSetResponder={() => true}
        onResponderTerminationRequest={() => false}
        onResponderGrant={(event) => {
          const { changedTouches, locationX, pageX } = event.nativeEvent;
          const touch = changedTouches[0] ?? { locationX, pageX };
          const edge = touch.pageX - touch.locationX;
          setLeft(edge);
          setHeld(true);
          drag(event, edge);
        }}
        onResponderMove={(event) => drag(event, left)}
        onResponderRelease={() => {
          setHeld(false);
          judge(timeline.release());
        }}
        onResponderTerminate={letGo}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        style={styles.touchable}
      >
        <Track timeline={timeline} width={width} isHeld={isHeld} />
      </View>
      <Time seconds={duration} />
    </View>
  );
}

function Time({ seconds, style }: { seconds: number; style?: object }) {
  const text = formatDuration(Math.max(seconds, 0));
  return (
    <Text style={[styles.time, text.length > 5 && styles.longTime, style]} aria-hidden>
      {text}
    </Text>
  );
}

interface TrackProps {
  timeline: PlayerTimeline;
  width: number;
  isHeld: boolean;
}

/**
 * Duration of each movement of the knob, in ms: a little longer than the time between two readings,
 * so that it never stands still.
 */
const FOLLOW_MS = 300;
const JUMP = 12;
/** Moves shorter than this, in points, aren't animated: music mostly takes the bar on by less. */
const STEP = 1;

/**
 * Moves the knob: with a finger at once, with the music evenly, and to a new place in a swift
 * glide.
 */
function useFollower() {
  const mover = useMover('x');
  const place = useRef(NaN);
  const follow = (x: number, isTouched: boolean) => {
    if (x === place.current) return;
    const distance = Math.abs(x - place.current);
    place.current = x;
    if (isTouched || !(distance >= STEP)) mover.set(x);
    else if (distance > JUMP) mover.settle(x, 220);
    else mover.glide(x, FOLLOW_MS);
  };
  return [mover, follow] as const;
}

/** The bar's moving parts. They are moved without being drawn anew. */
function Track({ timeline, width, isHeld }: TrackProps) {
  const [played, movePlayed] = useFollower();
  const [buffered, moveBuffered] = useFollower();
  const [knob, moveKnob] = useFollower();
  const start = useTimeline(timeline, (now) => (now.window?.start ?? 0) / now.duration);
  const end = useTimeline(timeline, (now) => (now.window ? now.window.end / now.duration : -1));

  useEffect(() => {
    // Without the bar's width all would stand at its start first, and then glide to its place.
    if (width === 0) return;
    const follow = () => {
      const { position, buffered: loaded, duration, isTouched } = timeline.read();
      const toX = (seconds: number) => (Math.min(seconds, duration) / duration) * width;
      const x = toX(position);
      movePlayed(x, isTouched);
      moveKnob(x, isTouched);
      moveBuffered(toX(loaded), false);
    };
    follow();
    return timeline.listen(follow);
  });

  const from = Math.min(start, 1) * width;
  return (
    <View style={styles.track}>
      <View style={styles.groove}>
        <View style={[styles.part, { left: from }]}>
          <Part mover={buffered} left={-width - from} width={width} color={paint.buffered} />
          <Part mover={played} left={-width - from} width={width} color={paint.played} />
        </View>
      </View>
      {start > 0 && end >= 0 && width > 0 && (
        <View style={[styles.mark, { left: from - MARK / 2 }]} />
      )}
      {end >= 0 && width > 0 && (
        <View style={[styles.mark, { left: Math.min(end, 1) * width - MARK / 2 }]} />
      )}
      {width > 0 && (
        <Moving mover={knob} style={styles.knobPlace}>
          <View style={[styles.knob, isHeld && styles.heldKnob]} />
        </Moving>
      )}
    </View>
  );
}

interface PartProps {
  mover: Mover & Parameters<typeof Moving>[0]['mover'];
  left: number;
  width: number;
  color: string;
}

const Part = ({ mover, left, width, color }: PartProps) => (
  <Moving mover={mover} style={[styles.fill, { left, width, backgroundColor: color }]} />
);

const paint = given({
  groove: '#ddd',
  buffered: '#cfcfcf',
  played: '#555',
  mark: '#777',
  shadow: '0 1px 4px rgba(0,0,0,0.25)',
});

const isPhone = info.layout === 'phone';
const MARK = sized(4);
const KNOB = sized(12);
const HEIGHT = sized(5);
const REACH = sized(30);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  time: {
    width: isPhone ? sized(52) : 40,
    ...given({ fontSize: sized(isPhone ? 14 : 13) }),
    color: paint.played,
    fontVariant: ['tabular-nums'],
  },
  longTime: given({ fontSize: sized(isPhone ? 12 : 9.5) }),
  elapsed: { textAlign: 'right' },
  touchable: {
    flex: 1,
    marginHorizontal: space[12],
    paddingVertical: REACH,
    cursor: 'pointer',
    ...draggable,
  },
  track: { height: HEIGHT, pointerEvents: 'none' },
  groove: {
    ...StyleSheet.absoluteFill,
    borderRadius: 3,
    overflow: 'hidden',
    backgroundColor: paint.groove,
  },
  part: { position: 'absolute', top: 0, bottom: 0, right: 0, overflow: 'hidden' },
  fill: { position: 'absolute', top: 0, bottom: 0 },
  mark: {
    position: 'absolute',
    top: -sized(1.8),
    width: MARK,
    height: sized(9),
    borderRadius: 1,
    backgroundColor: paint.mark,
  },
  knobPlace: { position: 'absolute', left: -KNOB / 2, top: (HEIGHT - KNOB) / 2 },
  knob: {
    width: KNOB,
    height: KNOB,
    borderRadius: KNOB / 2,
    backgroundColor: paint.played,
    boxShadow: paint.shadow,
    transitionProperty: 'transform',
    transitionDuration: '140ms',
  } as ViewStyle,
  heldKnob: { transform: [{ scale: 1.35 }] },
});
