/*
 * Draws a clock face with two hands and keeps them at the current time. A check each second puts
 * the whole minute into state, and the hands' angles are worked out from it on each render.
 */
import { useEffect, useState } from 'react';
import body from '@/assets/pictures/scenes/kennel/clockBody.svg';
import hourHand from '@/assets/pictures/scenes/kennel/clockHourHand.svg';
import minuteHand from '@/assets/pictures/scenes/kennel/clockMinuteHand.svg';
import { now } from '@/core/device/clock';
import { interval } from '@/core/device/interval';
import { useMeasure } from '../measure';
import { ScenePicture } from '../ScenePicture';
import { handsAt } from './rules';

const place = { at: [0.72, 0.28], size: [0.16, 0.16] } as const;

/**
 * Whole minutes since the epoch: the number stays equal within a minute, so React has nothing to
 * redraw for most of the checks.
 */
const minuteNow = () => Math.floor(now() / 60_000);

/** Shows the time of the place where the listener is. */
export function WallClock() {
  const [minute, setMinute] = useState(minuteNow);
  useEffect(() => interval.everySecond(() => setMinute(minuteNow())), []);
  const hands = handsAt(new Date(minute * 60_000));
  const measure = useMeasure();
  const box = measure.place(place);
  // The hands share the box of the face and turn about its centre.
  const turned = (degrees: number) => [box, { transform: [{ rotate: `${degrees}deg` }] }];
  return (
    <>
      <ScenePicture source={body} style={box} />
      <ScenePicture source={hourHand} style={turned(hands.hour)} />
      <ScenePicture source={minuteHand} style={turned(hands.minute)} />
    </>
  );
}
