import { useEffect, useEffectEvent, useImperativeHandle, useRef, type CSSProperties } from 'react';
import { StyleSheet, View } from 'react-native';
import { encrypted } from '../encrypted';
import { openSource, type OpenSource } from './openSource.web';
import type { VideoControls, VideoViewProps } from './types';

export type * from './types';
export { VideoPlayerHandle } from './VideoPlayerHandle';

/** How long a video may wait without any data coming in before it counts as broken, in ms. */
const PATIENCE = 30_000;

/** A video without any rule about who may play when; pages use `useVideo`, which has them. */
export function VideoView(props: VideoViewProps) {
  const { ref, source, startAt = 0, sound, fit = 'contain', loops, hasControls, style } = props;
  const element = useRef<HTMLVideoElement>(null);
  const opened = useRef<OpenSource>(null);
  const isLoaded = useRef(false);
  const mustPlay = useRef(false);
  const wanted = useRef<number>(undefined);

  const tell = useEffectEvent(<Name extends keyof VideoViewProps>(name: Name, value?: unknown) =>
    (props[name] as ((value?: unknown) => void) | undefined)?.(value),
  );
  const place = useEffectEvent(() => startAt);
  const chosenSound = useEffectEvent(() => sound);

  const start = () => {
    element.current?.play().catch((error: DOMException) => {
      // The browser wants a touch first. Other failures are reported by the element's error event.
      if (error.name !== 'NotAllowedError') return;
      mustPlay.current = false;
      props.onPlayingChange?.(false);
    });
  };

  useImperativeHandle(
    ref,
    (): VideoControls => ({
      play() {
        mustPlay.current = true;
        if (isLoaded.current) start();
      },
      pause() {
        mustPlay.current = false;
        element.current?.pause();
      },
      seek(seconds) {
        wanted.current = seconds;
        if (isLoaded.current && element.current) element.current.currentTime = seconds;
      },
    }),
    // eslint-disable-next-line react-hooks/exhaustive-deps -- `start` reads what is current then
    [],
  );

  useEffect(() => {
    const video = element.current;
    if (!video || !source) return;
    let isClosed = false;
    isLoaded.current = false;
    wanted.current = undefined;
    tell('onOpen', place());
    const fail = () => !isClosed && tell('onError');
    const whenOpen = (found: OpenSource) => {
      if (isClosed) found.close();
      else opened.current = found;
    };
    openSource(video, encrypted(source), fail).then(whenOpen, fail);
    return () => {
      isClosed = true;
      isLoaded.current = false;
      opened.current?.close();
      opened.current = null;
      // Gives back the memory at once, not whenever the element is collected.
      video.removeAttribute('src');
      video.load();
    };
  }, [source]);

  useEffect(() => {
    if (sound !== undefined && isLoaded.current) opened.current?.choose(sound);
  }, [sound]);

  useEffect(() => {
    const video = element.current!;
    const finishLoading = () => {
      isLoaded.current = true;
      const name = chosenSound();
      if (name !== undefined) opened.current?.choose(name);
      tell('onLoad', {
        duration: video.duration,
        sounds: opened.current?.sounds() ?? [],
        picture: { width: video.videoWidth, height: video.videoHeight },
      });
      if (mustPlay.current) start();
    };
    let patience: ReturnType<typeof setTimeout>;
    function giveUp() {
      const isWanted = !isLoaded.current || video.seeking || !video.paused;
      if (!video.getAttribute('src') || video.readyState > video.HAVE_CURRENT_DATA || !isWanted)
        return;
      isLoaded.current = false;
      opened.current?.close();
      tell('onError');
    }
    const wait = () => {
      clearTimeout(patience);
      patience = setTimeout(giveUp, PATIENCE);
    };
    const handlers = {
      loadstart: wait,
      progress: wait,
      seeking: wait,
      loadedmetadata() {
        const from = wanted.current ?? place();
        wanted.current = undefined;
        if (from > 0) video.currentTime = from;
      },
      // The first picture can be seen now, also after a start from the middle.
      loadeddata: () => !isLoaded.current && finishLoading(),
      timeupdate: () => isLoaded.current && tell('onProgress', video.currentTime),
      seeked() {
        if (!isLoaded.current || wanted.current === undefined) return;
        wanted.current = undefined;
        tell('onSeek');
      },
      play: () => isLoaded.current && tell('onPlayingChange', true),
      pause: () => isLoaded.current && tell('onPlayingChange', false),
      waiting() {
        wait();
        if (isLoaded.current) tell('onWaitingChange', true);
      },
      playing: () => tell('onWaitingChange', false),
      ended() {
        mustPlay.current = false;
        tell('onEnd');
      },
      error: () => video.getAttribute('src') && tell('onError'),
      fullscreenchange: () => tell('onFullscreenChange', document.fullscreenElement === video),
    };
    const events = Object.entries(handlers);
    for (const [name, handler] of events) video.addEventListener(name, handler);
    return () => {
      clearTimeout(patience);
      for (const [name, handler] of events) video.removeEventListener(name, handler);
    };
    // eslint-disable-next-line react-hooks/exhaustive-deps -- once for each element
  }, []);

  return (
    <View style={[styles.view, style]}>
      <video
        ref={element}
        playsInline
        loop={loops}
        controls={hasControls}
        controlsList="nodownload noplaybackrate"
        disablePictureInPicture
        style={{ ...filling, objectFit: fit }}
      />
    </View>
  );
}

const filling: CSSProperties = { position: 'absolute', inset: 0, width: '100%', height: '100%' };

const styles = StyleSheet.create({ view: { overflow: 'hidden' } });
