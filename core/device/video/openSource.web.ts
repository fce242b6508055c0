import type Hls from 'hls.js';

/** What plays an address in a video element, until it is closed. */
export interface OpenSource {
  sounds(): string[];
  choose(sound: string): void;
  close(): void;
}

const isStream = (address: string) => /\.m3u8($|[?#])/i.test(address);

/** Browsers that play streams themselves also offer the stream's sounds. */
const playsStreams = (element: HTMLVideoElement) =>
  'audioTracks' in element && element.canPlayType('application/vnd.apple.mpegurl') !== '';

function openFile(element: HTMLVideoElement, address: string): OpenSource {
  type Tracks = ArrayLike<{ label: string; enabled: boolean }>;
  const tracks = () =>
    Array.from((element as { audioTracks?: Tracks }).audioTracks ?? ({ length: 0 } as Tracks));
  element.src = address;
  return {
    sounds: () => tracks().map(({ label }) => label),
    choose(sound) {
      for (const track of tracks()) track.enabled = track.label === sound;
    },
    close() {},
  };
}

/** How often a missing part of a stream is asked for again: for some ten seconds in all. */
const again = { retryDelayMs: 1000, maxRetryDelayMs: 4000 };
const patience = {
  maxTimeToFirstByteMs: 10_000,
  maxLoadTimeMs: 60_000,
  timeoutRetry: { ...again, maxNumRetry: 1 },
};

async function openStream(
  element: HTMLVideoElement,
  address: string,
  onError: () => void,
): Promise<OpenSource> {
  // Version 1.7 can load the same part for ever after an early jump, so it stays at 1.6 for now.
  const { default: Library } = await import('hls.js');
  // Several videos may be loaded side by side, so each loads only a little ahead.
  const hls: Hls = new Library({
    maxBufferLength: 12,
    backBufferLength: 20,
    fragLoadPolicy: { default: { ...patience, errorRetry: { ...again, maxNumRetry: 3 } } },
  });
  let repairs = 0;
  const closing = new AbortController();
  const goOn = () => hls.startLoad();
  const once = { once: true, signal: closing.signal };
  hls.on(Library.Events.ERROR, (_, { fatal, type }) => {
    if (!fatal) return;
    if (
      type === Library.ErrorTypes.NETWORK_ERROR &&
      element.readyState > element.HAVE_CURRENT_DATA
    ) {
      // What has been loaded already can still be watched; the rest is tried again when it is
      // needed.
      element.addEventListener('waiting', goOn, once);
      element.addEventListener('seeking', goOn, once);
      return;
    }
    if (type === Library.ErrorTypes.MEDIA_ERROR && repairs < 2) {
      repairs += 1;
      hls.recoverMediaError();
    } else onError();
  });
  hls.loadSource(address);
  hls.attachMedia(element);
  return {
    sounds: () => hls.audioTracks.map(({ name }) => name),
    choose(sound) {
      const track = hls.audioTracks.findIndex(({ name }) => name === sound);
      if (track >= 0) hls.audioTrack = track;
    },
    close() {
      closing.abort();
      hls.destroy();
    },
  };
}

export const openSource = async (
  element: HTMLVideoElement,
  address: string,
  onError: () => void,
): Promise<OpenSource> =>
  isStream(address) && !playsStreams(element)
    ? openStream(element, address, onError)
    : openFile(element, address);
