import { interval } from '../interval';
import type { NetworkService } from '../network';
import { createStatus } from './status';
import type { Player, RepeatMode, OpenOutput, SoundOutput, SoundReport, Track } from './types';

/** How often in a row a track fails though its server answers, until it counts as broken. */
const patience = 5;

/** How many broken tracks in a row are passed over before the music ends. */
const maxPassed = 10;

/** How long a queue waits before it asks a silent server again, in ms. */
const pauseMs = 10_000;

/** How soon the end or the failure of a sound follows the report that it has stopped, in ms. */
const afterStopMs = 1000;

/** The rules of the queue, the same on every device; the output only makes the sound. */
export function createPlayer(
  openOutput: OpenOutput,
  network: Pick<NetworkService, 'listen'>,
  /** The status that an address answers with; undefined if it doesn't answer soon. */
  ask: (url: string) => Promise<number | undefined>,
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
  /**
   * True while the output doesn't hold the active track yet; it will start at `startAt` seconds.
   */
  let mustLoad = false;
  let startAt = 0;
  let mustAnnounce = false;
  /** How often in a row the active track has failed though its server answered. */
  let failures = 0;
  /** How many broken tracks may be passed over: none until a chosen one has sounded. */
  let mayPass = 0;
  /** Undefined unless the queue waits for the active track's server. */
  let stopAsking: (() => void) | undefined;
  let networkType: string | undefined;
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

  function stopWaiting() {
    stopAsking?.();
    stopAsking = undefined;
  }

  /** Brings the output in line with what was asked for last. */
  function catchUp() {
    clearTimeout(catchingUp);
    stopWaiting();
    if (!output || active < 0) return;
    announce();
    // A listener may have paused, skipped or emptied the queue meanwhile.
    const track = queue[active];
    if (mustLoad && track) {
      mustLoad = false;
      setState('loading');
      output.load(track.url, startAt);
      output.show(track);
    }
    if (!wantsToPlay) return;
    if (!isUnderWay()) setState('loading');
    output.play();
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
    failures = 0;
  }

  /** Goes to a track that the listener has chosen, which isn't passed over if it fails. */
  function choose(index: number) {
    mayPass = 0;
    goTo(index);
    awaitSound();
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
    if (goOnByItself()) return;
    wantsToPlay = false;
    setState('ended');
  }

  /** Passes over a broken track. One that was chosen ends the music. */
  function giveUp() {
    if (mayPass > 0) {
      mayPass -= 1;
      if (goOnByItself()) return;
    }
    stopWaiting();
    wantsToPlay = false;
    output?.pause();
    setState('error');
  }

  /**
   * Tries the active track again if its server answers. Until then silence sounds: a pause of it is
   * heard, unlike one of a track that doesn't come. What takes longer than a pause isn't awaited, as
   * the next question comes without it.
   */
  async function askServer(mend?: Promise<unknown>) {
    // The time until the next question begins anew, as a device that wakes up would ask all it missed.
    stopWaiting();
    const waiting = interval.every(pauseMs, () => void askServer());
    stopAsking = waiting;
    output?.rest?.();
    const [status] = await Promise.all([ask(queue[active]!.url), mend]);
    if (waiting !== stopAsking) return;
    if (status === undefined) {
      // The line is to blame.
      failures = 0;
      return;
    }
    // A server in trouble gets time until it is asked again: as long as it needs for a track that has
    // been heard already.
    const isInTrouble = status >= 500 || status === 429;
    if (isInTrouble && startAt === 0) failures += 1;
    if (failures >= patience) giveUp();
    else if (!isInTrouble) catchUp();
  }

  /** The failed track stays the active one. It goes on where it broke off once its server answers. */
  function onError() {
    forgetItsStop();
    const { position } = player.getProgress();
    // What has been heard since the last try was no failure.
    if (Math.abs(position - startAt) > 1) failures = 0;
    failures += 1;
    startAt = position;
    mustLoad = true;
    setState(wantsToPlay ? 'loading' : 'paused');
    if (!wantsToPlay) return;
    let mend: Promise<unknown> | undefined;
    // Offline the music goes on to the next track that is there.
    if (failures > 1 && networkType !== 'none')
      emit('failing', { index: active, waitFor: (mending) => (mend = mending) });
    void askServer(mend);
    output?.show(queue[active]!);
  }

  function onNetwork(type: string) {
    if (type === networkType) return;
    networkType = type;
    if (stopAsking) void askServer();
  }

  function report(what: SoundReport) {
    // The sound that the output still holds is no longer the active track's.
    if (mustLoad || active < 0) return;
    if (what === 'loaded') {
      if (getState() === 'loading' && !wantsToPlay) setState('ready');
    } else if (what === 'playing') {
      wantsToPlay = true;
      stoppedItselfAt = 0;
      mayPass = Math.min(queue.length - 1, maxPassed);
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
      if (!opening) network.listen(onNetwork);
      opening ??= openOutput({ report, controls: player });
      output = await opening;
      catchUp();
    },
    async setQueue(tracks) {
      if (tracks.length === 0) return player.reset();
      queue = [...tracks];
      active = -1;
      choose(0);
      catchUpSoon();
    },
    async exchangeQueue(tracks, index) {
      queue = [...tracks];
      active = index;
    },
    async reset() {
      const wasActive = active >= 0;
      stopWaiting();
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
      failures = 0;
      wantsToPlay = true;
      awaitSound();
      catchUp();
    },
    async pause() {
      stopWaiting();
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
      // It was the former address that failed.
      if (index === active && updated.url !== track.url) failures = 0;
      if (index === active && !mustLoad) output?.show(updated);
    },

    getState,
    isWaiting: status.isWaiting,
    isWanted: () => wantsToPlay,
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
