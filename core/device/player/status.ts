import { createEmitter } from '@/core/emitter';
import { interval } from '../interval';
import type { PlaybackState, PlayerEvents, Progress } from './types';

/** How long a sound may keep the listener waiting before the player says so, in ms. */
const waitMs = 700;

interface Player {
  getProgress: () => Progress;
  /** Whether the listener wants to hear something. */
  isWanted: () => boolean;
}

/** What the player tells of itself: its state, how far it is, and whether one waits for the sound. */
export function createStatus({ getProgress, isWanted }: Player) {
  const { emit, listen } = createEmitter<PlayerEvents>('player');
  let state: PlaybackState = 'none';
  let stopTicking = () => {};
  let isWaiting = false;
  let stopCounting = () => {};

  function setWaiting(next: boolean) {
    if (next === isWaiting) return;
    isWaiting = next;
    emit('waiting', next);
  }

  /** Starts the time anew after which a wait is told. */
  function awaitSound() {
    stopCounting();
    setWaiting(false);
    if (state !== 'loading' && state !== 'buffering') return;
    stopCounting = interval.every(waitMs, () => setWaiting(isWanted()));
  }

  return {
    emit,
    listen,
    awaitSound,
    isWaiting: () => isWaiting,
    getState: () => state,
    isUnderWay: () => state === 'playing' || state === 'buffering' || state === 'loading',
    setState(next: PlaybackState) {
      if (next === state) return;
      state = next;
      stopTicking();
      if (next === 'playing') {
        stopTicking = interval.everySecond(() => emit('progress', getProgress()));
      }
      emit('state', next);
      awaitSound();
    },
  };
}
