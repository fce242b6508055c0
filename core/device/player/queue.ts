import { interval } from '../interval';
import type { NetworkService } from '../network';
import { createStatus } from './status';
import type { Player, RepeatMode, OpenOutput, SoundOutput, SoundReport, Track } from './types';

/** How many tracks in a row may be passed over before their failing is put down to the line. */
const patience = 3;

/** How long a queue waits before it tries a dead line again, in seconds; the last one repeats. */
const pauses = [5, 10, 20, 30];

/** How soon the end or the failure of a sound follows the report that it has stopped, in ms. */
const afterStopMs = 1000;

/** The rules of the queue, the same on every device; the output only makes the sound. */
export function createPlayer(
  openOutput: OpenOutput,
  network: Pick<NetworkService, 'type' | 'listen'>,
  /** Whether the server that holds an address can be reached. */
  answers: (url: string) => Promise<boolean>,
): Player {
  let queue: Track[] = [];
  let active = -1;
  let repeat: RepeatMode = 'queue';
  let opening: Promise<SoundOutput> | undefined;
  /** Undefined until `setUp`. */
  let output: SoundOutput | undefined;
  let wantsToPlay = false;
  /**
   * When the sound stopped without having been asked to, which may mean that it is about to end.
   */
  let stoppedItselfAt = 0;
  /** Whether the queue has sounded. From then on it waits for the line instead of giving up. */
  let hasSounded = false;
  let isOffline = false;
  /** Where the active track broke off last, in seconds. */
  let brokeOffAt = 0;
  /**
   * True while the output doesn't hold the active track yet; it will start at `startAt` seconds.
   */
  let mustLoad = false;
  let startAt = 0;
  let mustAnnounce = false;
  let mayFail = 0;
  /**
   * The track that sounded last, or should have come after it. Tracks that fail behind it leave it
   * due. Undefined while one that was chosen hasn't sounded.
   */
  let due: number | undefined;
  /** How often a dead line has been tried again. */
  let tries = 0;
  let stopTrying = () => {};
  let catchingUp: ReturnType<typeof setTimeout> | undefined;
  const status = createStatus({
    getProgress: () => player.getProgress(),
    isWanted: () => wantsToPlay,
  });
  const { emit, getState, setState, isUnderWay, awaitSound } = status;

  function announce() {
    if (!mustAnnounce) return;
    mustAnnounce = false;
    emit('activeTrack', { index: active });
  }

  /** Brings the output in line with what was asked for last. */
  function catchUp() {
    clearTimeout(catchingUp);
    stopTrying();
    if (!output || active < 0) return;
    announce();
    // A listener may have paused, skipped or emptied the queue meanwhile.
    const track = queue[active];
    if (mustLoad && track) {
      mustLoad = false;
      // A failure that was told stands until the track sounds after all, or is asked for again.
      if (tries === 0 || getState() !== 'error') setState('loading');
      if (tries === 0) awaitSound();
      output.load(track.url, startAt);
      output.show(track);
    }
    if (wantsToPlay) output.play();
  }

  /**
   * Screens replace the queue, skip and then play. Catching up after that chain spares the
   * listener the beginnings of the tracks passed on the way.
   */
  function catchUpSoon() {
    clearTimeout(catchingUp);
    catchingUp = setTimeout(catchUp, 0);
  }

  function goTo(index: number) {
    if (index === active && !mustLoad) {
      output?.seek(0);
      return;
    }
    if (index !== active) mustAnnounce = true;
    active = index;
    mustLoad = true;
    startAt = 0;
    brokeOffAt = 0;
  }

  /** Goes to a track that the listener has chosen, which isn't passed over if it fails. */
  function choose(index: number) {
    mayFail = 0;
    tries = 0;
    due = undefined;
    goTo(index);
  }

  /** The place before or after the active one; undefined past the ends of a queue that ends. */
  function neighbour(by: 1 | -1): number | undefined {
    const index = repeat === 'off' ? active + by : (active + by + queue.length) % queue.length;
    return queue[index] && index;
  }

  function move(by: 1 | -1) {
    const index = neighbour(by);
    if (index === undefined) return;
    choose(index);
    wantsToPlay = true;
    catchUp();
  }

  function goOnByItself(): boolean {
    const index = neighbour(1);
    if (index === undefined) return false;
    goTo(index);
    catchUp();
    return true;
  }

  /** Takes back the pause that a sound reports just before it ends or fails. */
  function forgetItsStop() {
    if (Date.now() - stoppedItselfAt < afterStopMs) wantsToPlay = true;
    stoppedItselfAt = 0;
  }

  function onEnded() {
    forgetItsStop();
    if (repeat === 'track') {
      output?.seek(0);
      output?.play();
      return;
    }
    mayFail = patience;
    due = neighbour(1) ?? active;
    if (goOnByItself()) return;
    wantsToPlay = false;
    setState('ended');
  }

  /**
   * Gives up a track that has failed for half a minute though its server answers: it is broken, and
   * would fail for ever. One that was chosen ends the music, any other is passed over.
   */
  async function giveUpIfBroken() {
    const track = queue[active]!;
    const turn = tries;
    const isBroken = await answers(track.url);
    const isStillDue = mustLoad && wantsToPlay && tries === turn && queue[active] === track;
    if (!isBroken || !isStillDue) return;
    tries = 0;
    if (due !== undefined) {
      due = undefined;
      mayFail = patience;
      if (goOnByItself()) return;
    }
    stopTrying();
    wantsToPlay = false;
    output?.pause();
    setState('error');
  }

  /** Tries the active track again after a while, for as long as the listener wants music. */
  function tryLater() {
    if (!wantsToPlay) return;
    mayFail = 0;
    stopTrying = interval.every(pauses[Math.min(tries, pauses.length - 1)]! * 1000, catchUp);
    tries += 1;
    output?.rest?.();
    output?.show(queue[active]!);
    announce();
    if (tries >= pauses.length) void giveUpIfBroken();
  }

  function awaitLine() {
    setState(wantsToPlay ? 'loading' : 'paused');
    tryLater();
  }

  /** The failed track stays the active one, so that play tries it again where it broke off. */
  function onError() {
    forgetItsStop();
    startAt = player.getProgress().position;
    mustLoad = true;
    if (isOffline && hasSounded) return awaitLine();
    // A change between two networks breaks a sound off that the new one can go on with.
    if (wantsToPlay && startAt > brokeOffAt) {
      brokeOffAt = startAt;
      catchUp();
      return;
    }
    emit('error', { index: active });
    if (mayFail > 0) {
      mayFail -= 1;
      if (goOnByItself()) return;
    }
    if (due === undefined) {
      setState('error');
      wantsToPlay &&= hasSounded;
      tryLater();
      return;
    }
    if (active !== due) goTo(due);
    awaitLine();
  }

  function onNetwork(type: string) {
    isOffline = type === 'none';
    if (!isOffline && mustLoad && wantsToPlay) catchUp();
  }

  function report(what: SoundReport) {
    // The sound that the output still holds is no longer the active track's.
    if (mustLoad || active < 0) return;
    if (what === 'loaded') {
      if (getState() === 'loading' && !wantsToPlay) setState('ready');
    } else if (what === 'playing') {
      wantsToPlay = true;
      stoppedItselfAt = 0;
      hasSounded = true;
      mayFail = 0;
      tries = 0;
      due = active;
      setState('playing');
    } else if (what === 'buffering') {
      if (getState() === 'playing') setState('buffering');
    } else if (what === 'paused') {
      stoppedItselfAt = wantsToPlay ? Date.now() : 0;
      wantsToPlay = false;
      if (isUnderWay()) setState('paused');
    } else if (what === 'ended') {
      onEnded();
    } else {
      onError();
    }
  }

  const player: Player = {
    async setUp() {
      if (!opening) {
        network.listen(onNetwork);
        network.type().then(onNetwork, () => {});
      }
      opening ??= openOutput({ report, controls: player });
      output = await opening;
      catchUp();
    },
    async setQueue(tracks) {
      if (tracks.length === 0) return player.reset();
      queue = [...tracks];
      active = -1;
      hasSounded = false;
      choose(0);
      catchUpSoon();
    },
    async exchangeQueue(tracks, index) {
      queue = [...tracks];
      active = index;
      if (due !== undefined) due = index;
    },
    async reset() {
      const wasActive = active >= 0;
      stopTrying();
      queue = [];
      active = -1;
      mustLoad = false;
      startAt = 0;
      mustAnnounce = false;
      wantsToPlay = false;
      output?.unload();
      setState('none');
      if (wasActive) emit('activeTrack', {});
    },
    async skip(index) {
      if (!queue[index]) return;
      choose(index);
      catchUpSoon();
    },
    next: async () => move(1),
    previous: async () => move(-1),
    async play() {
      if (active < 0) return;
      if (getState() === 'ended') output?.seek(0);
      tries = 0;
      wantsToPlay = true;
      catchUp();
    },
    async pause() {
      stopTrying();
      wantsToPlay = false;
      stoppedItselfAt = 0;
      output?.pause();
      if (isUnderWay()) setState('paused');
    },
    async stop() {
      if (active < 0) return;
      await player.pause();
      await player.seek(0);
      setState('stopped');
    },
    async seek(seconds) {
      const position = Math.max(0, seconds);
      if (mustLoad) startAt = position;
      else if (active >= 0) output?.seek(position);
      emit('progress', player.getProgress());
    },
    async setRepeatMode(mode) {
      repeat = mode;
    },
    async updateTrack(index, changes) {
      const track = queue[index];
      if (!track) return;
      const updated = { ...track, ...changes };
      queue[index] = updated;
      if (index === active && !mustLoad) output?.show(updated);
    },

    getState,
    isWaiting: status.isWaiting,
    getQueue: () => queue,
    getTrack: (index) => queue[index],
    getActiveIndex: () => (active < 0 ? undefined : active),
    getProgress() {
      if (output && active >= 0 && !mustLoad) return output.progress();
      return { position: startAt, duration: 0, buffered: 0 };
    },
    listen: status.listen,
  };
  return player;
}
