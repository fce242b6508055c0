import { interval } from '@/core/device/interval';
import { emit } from '@/core/events';

/**
 * Seconds left on the app's only sleep timer, which runs on in the background; -1 when it is off.
 */
let countDown = -1;
let stop: (() => void) | undefined;

export const getCountDown = () => countDown;

function cancel() {
  stop?.();
  stop = undefined;
  countDown = 0;
}

function startCountDown(seconds: number) {
  cancel();
  countDown = seconds;
  stop = interval.everySecond(() => {
    if (countDown > 0) {
      countDown -= 1;
      emit('timerRun', { countDown });
    } else {
      cancel();
      emit('timerReach', { countDownInitValue: seconds });
    }
  });
}

/** Starts the timer anew with the time on the wheels; with nothing on them it is off. */
export function chooseTime(changeType: 'hour' | 'minute', hour: number, minute: number) {
  const time = (hour * 60 + minute) * 60;
  if (time > 0) startCountDown(time);
  else cancel();
  emit('changedTimer', { changeType, hour, minute, time });
}

/** The time left in started minutes, which is what the wheels show. */
export const minutesShown = (seconds: number) => Math.ceil(Math.max(seconds, 0) / 60);
