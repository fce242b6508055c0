import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { appState } from '@/core/device/appState';
import { player, type Track } from '@/core/device/player';
import { soundEffects, type Effect } from '@/core/device/soundEffects';
import { CARD_SECONDS, dropCardAudio, prepareCardAudio } from './files';
import type { CardTrack } from './tracks';

const VOLUME = 0.85;

const activeTrack = () => player.getTrack(player.getActiveIndex() ?? -1);
/** Its address may change meanwhile, when the track has been downloaded. */
const isSame = (one?: Track, other?: Track) =>
  one !== undefined &&
  one.id === other?.id &&
  one.title === other.title &&
  one.album === other.album;

interface Shown {
  playingId?: string;
  loadingId?: string;
}

/** Plays the beginnings of tracks one at a time, and hands the music back afterwards. */
function createPreview(show: (shown: Shown) => void, onError: () => void) {
  /** Raised by each press; whatever belongs to an older one gives up. */
  let turn = 0;
  let requestedId: string | undefined;
  let sound: Effect | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;
  /** The app's own track that waits for the end of the preview. */
  let paused: Track | undefined;

  function silence() {
    clearTimeout(timer);
    sound?.release();
    sound = undefined;
  }

  async function stop() {
    const mine = ++turn;
    requestedId = undefined;
    silence();
    show({});
    const waiting = paused;
    if (!waiting || mine !== turn) return;
    paused = undefined;
    if (isSame(waiting, activeTrack()) && player.getState() === 'paused') await player.play();
  }

  async function pauseMusic() {
    if (paused && !isSame(paused, activeTrack())) paused = undefined;
    const isPlaying = ['playing', 'buffering'].includes(player.getState());
    if (!isPlaying && !player.isWaiting()) return;
    const track = activeTrack();
    await player.pause();
    paused = track;
  }

  async function sounds(track: CardTrack, path: string) {
    try {
      return await soundEffects.load(path);
    } catch (error) {
      // What came isn't music; the next press asks the server again.
      await dropCardAudio(track);
      throw error;
    }
  }

  async function start(track: CardTrack, mine: number) {
    const loaded = await sounds(track, await prepareCardAudio(track));
    if (mine !== turn) {
      loaded.release();
      return;
    }
    sound = loaded;
    await pauseMusic();
    if (mine !== turn) return;
    await soundEffects.setCategory('Playback', false);
    loaded.seek(0);
    loaded.setVolume(VOLUME);
    show({ playingId: track.id });
    const seconds = Math.min(CARD_SECONDS, loaded.duration || CARD_SECONDS);
    timer = setTimeout(() => mine === turn && void stop(), seconds * 1000);
    const isWhole = await loaded.play();
    if (mine !== turn) return;
    await stop();
    if (!isWhole) onError();
  }

  const listeners = [
    appState.listen((activity) => {
      if (activity !== 'active') void stop();
    }),
    player.listen('activeTrack', () => {
      if (!isSame(paused, activeTrack())) paused = undefined;
    }),
    // The listener wants the music back: the preview gives way.
    player.listen('state', (state) => {
      if (state !== 'playing') return;
      paused = undefined;
      if (sound) void stop();
    }),
  ];

  return {
    stop,
    /** A second press on the same track stops it. */
    async play(track: CardTrack) {
      if (track.id === requestedId) return stop();
      const mine = ++turn;
      requestedId = track.id;
      silence();
      show({ loadingId: track.id });
      try {
        await start(track, mine);
      } catch {
        if (mine !== turn) return;
        await stop();
        onError();
      }
    },
    close() {
      listeners.forEach((end) => end());
      void stop();
    },
  };
}

export function useCardPreview(onError: () => void) {
  const [shown, setShown] = useState<Shown>({});
  const preview = useRef<ReturnType<typeof createPreview>>(null);
  const fail = useEffectEvent(onError);
  useEffect(() => {
    let isOpen = true;
    const created = createPreview(
      (now) => isOpen && setShown(now),
      () => isOpen && fail(),
    );
    preview.current = created;
    return () => {
      isOpen = false;
      created.close();
    };
  }, []);
  return {
    ...shown,
    play: (track: CardTrack) => void preview.current?.play(track),
    stop: async () => preview.current?.stop(),
  };
}
