import type { OpenOutput } from './types';

const silence =
  'data:audio/wav;base64,UklGRigAAABXQVZFZm10IBAAAAABAAEAQB8AAEAfAAABAAgAZGF0YQQAAACAgICA';

/**
 * Browsers let a page sound only after a touch, and some only the element that sounded within it.
 * Queues take a moment to build, so the first touch anywhere opens our one element for all later.
 */
function openWithFirstTouch(element: HTMLAudioElement) {
  const touches = ['pointerup', 'touchend', 'keydown'] as const;
  const open = () => {
    for (const touch of touches) document.removeEventListener(touch, open, true);
    if (element.src) return;
    element.src = silence;
    element.play().catch(() => {});
  };
  for (const touch of touches) document.addEventListener(touch, open, true);
}

export const openOutput: OpenOutput = async (listener) => {
  const element = new Audio();
  const session = 'mediaSession' in navigator ? navigator.mediaSession : undefined;
  /** Number of the latest load, so that a file found late doesn't replace a newer sound. */
  let turn = 0;
  /**
   * True from `load` until the sound's length is known; the element's own events mean nothing then.
   */
  let isOpening = true;
  let startAt = 0;
  let mustPlay = false;

  function showPosition() {
    const { duration, currentTime, playbackRate } = element;
    if (!session || !Number.isFinite(duration)) return;
    session.setPositionState({ duration, playbackRate, position: Math.min(currentTime, duration) });
  }

  function start() {
    element.play().catch((error: DOMException) => {
      // The browser wants a touch first. Other failures are reported by the element's error event.
      if (error.name === 'NotAllowedError') listener.report('paused');
    });
  }

  function open(address: string) {
    element.src = address;
    if (mustPlay) start();
  }

  element.preload = 'auto';
  element.addEventListener('loadedmetadata', () => {
    if (element.src === silence) return;
    isOpening = false;
    if (startAt > 0) element.currentTime = startAt;
    showPosition();
    listener.report('loaded');
  });
  element.addEventListener('playing', () => {
    if (isOpening) return;
    if (session) session.playbackState = 'playing';
    showPosition();
    listener.report('playing');
  });
  element.addEventListener('waiting', () => {
    // Each seek makes the element wait for a moment; only longer waits are reported.
    setTimeout(() => {
      const isWaiting = element.readyState < element.HAVE_FUTURE_DATA && !element.paused;
      if (isWaiting && !isOpening) listener.report('buffering');
    }, 300);
  });
  element.addEventListener('pause', () => {
    if (isOpening || element.ended || !element.paused) return;
    if (session) session.playbackState = 'paused';
    listener.report('paused');
  });
  element.addEventListener('seeked', showPosition);
  element.addEventListener('ended', () => {
    if (!isOpening) listener.report('ended');
  });
  element.addEventListener('error', () => {
    if (element.src !== silence) listener.report('error');
  });

  openWithFirstTouch(element);
  const { controls } = listener;
  session?.setActionHandler('play', () => void controls.play());
  session?.setActionHandler('pause', () => void controls.pause());
  session?.setActionHandler('nexttrack', () => void controls.next());
  session?.setActionHandler('previoustrack', () => void controls.previous());
  session?.setActionHandler('seekto', ({ seekTime }) => void controls.seek(seekTime ?? 0));

  return {
    load(url, seconds) {
      turn += 1;
      isOpening = true;
      startAt = seconds;
      mustPlay = false;
      element.pause();
      if (!url.startsWith('file://')) {
        open(url);
        return;
      }
      const mine = turn;
      element.removeAttribute('src');
      import('../files')
        .then(({ files }) => files.toPlayable(url))
        .then(
          (address) => mine === turn && open(address),
          () => mine === turn && listener.report('error'),
        );
    },
    unload() {
      turn += 1;
      isOpening = true;
      startAt = 0;
      mustPlay = false;
      element.pause();
      element.removeAttribute('src');
      element.load();
      if (!session) return;
      session.metadata = null;
      session.playbackState = 'none';
    },
    play() {
      mustPlay = true;
      if (element.src) start();
    },
    pause() {
      mustPlay = false;
      element.pause();
    },
    seek(seconds) {
      startAt = seconds;
      if (!isOpening) element.currentTime = seconds;
    },
    progress() {
      if (isOpening) return { position: startAt, duration: 0, buffered: 0 };
      const { currentTime: position, duration, buffered } = element;
      let bufferedUntil = 0;
      for (let i = 0; i < buffered.length; i += 1) {
        if (buffered.start(i) <= position) bufferedUntil = Math.max(position, buffered.end(i));
      }
      return {
        position,
        duration: Number.isFinite(duration) ? duration : 0,
        buffered: bufferedUntil,
      };
    },
    show({ title, artist, album, artwork }) {
      if (!session) return;
      session.metadata = new MediaMetadata({
        title,
        artist,
        album,
        artwork: artwork ? [{ src: artwork }] : [],
      });
    },
  };
};
