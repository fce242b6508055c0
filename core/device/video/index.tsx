import { useVideoPlayer, VideoView as PlatformView, type VideoPlayerEvents } from 'expo-video';
import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { encrypted } from '../encrypted';
import type { VideoControls, VideoViewProps } from './types';

export type * from './types';
export { VideoPlayerHandle } from './VideoPlayerHandle';

type Player = ReturnType<typeof useVideoPlayer>;

function chooseSound(player: Player, sound: string | undefined) {
  const track = player.availableAudioTracks.find(({ name, label }) => (name ?? label) === sound);
  if (track) player.audioTrack = track;
}

function setLoop(player: Player, loops: boolean) {
  player.loop = loops;
}

function moveTo(player: Player, seconds: number) {
  player.currentTime = seconds;
}

/** A video without any rule about who may play when; pages use `useVideo`, which has them. */
export function VideoView(props: VideoViewProps) {
  const { ref, source, startAt = 0, sound, loops = false, hasControls = false } = props;
  const player = useVideoPlayer(null, (created) => {
    created.timeUpdateEventInterval = 0.25;
  });
  const isLoaded = useRef(false);
  const mustPlay = useRef(false);
  const seekingTo = useRef<number>(undefined);

  const open = useEffectEvent(() => props.onOpen?.(startAt));

  useImperativeHandle(
    ref,
    (): VideoControls => ({
      play() {
        mustPlay.current = true;
        if (!isLoaded.current) return;
        if (player.duration > 0 && player.currentTime >= player.duration) player.replay();
        player.play();
      },
      pause() {
        mustPlay.current = false;
        player.pause();
      },
      seek(seconds) {
        seekingTo.current = seconds;
        if (isLoaded.current) moveTo(player, seconds);
      },
    }),
    [player],
  );

  useEffect(() => {
    isLoaded.current = false;
    seekingTo.current = undefined;
    if (source) open();
    // `statusChange` reports the failures.
    player.replaceAsync(encrypted(source) || null).catch(() => {});
  }, [player, source]);

  useEffect(() => setLoop(player, loops), [player, loops]);
  useEffect(() => {
    if (isLoaded.current) chooseSound(player, sound);
  }, [player, sound]);

  const handlers: Partial<VideoPlayerEvents> = {
    sourceLoad({ videoSource, duration, availableAudioTracks, availableVideoTracks }) {
      // iOS also reports sources that it couldn't load; these have no length.
      if (!videoSource || Number.isNaN(duration)) return;
      // After a while in the background the system may load the same source anew: it goes on where
      // it was.
      const from = seekingTo.current ?? (isLoaded.current ? 0 : startAt);
      seekingTo.current = undefined;
      if (from > 0) moveTo(player, from);
      isLoaded.current = true;
      chooseSound(player, sound);
      props.onLoad?.({
        duration,
        sounds: availableAudioTracks.map(({ name, label }) => name ?? label),
        picture: availableVideoTracks.map(({ size }) => size).find((size) => size?.width > 0),
      });
      if (mustPlay.current) player.play();
    },
    timeUpdate({ currentTime }) {
      if (!isLoaded.current) return;
      const target = seekingTo.current;
      if (target !== undefined && Math.abs(currentTime - target) < 1.5) {
        seekingTo.current = undefined;
        props.onSeek?.();
      }
      props.onProgress?.(currentTime);
    },
    playingChange({ isPlaying }) {
      if (!isLoaded.current) return;
      // A stream that waits for more data was not paused.
      if (!isPlaying && player.status === 'loading') return;
      mustPlay.current = isPlaying;
      props.onPlayingChange?.(isPlaying);
    },
    statusChange({ status }) {
      if (status === 'error') props.onError?.();
      else props.onWaitingChange?.(status === 'loading' && isLoaded.current);
    },
    playToEnd() {
      // Android also tells it for an empty player, and both systems for each round of a loop.
      if (!isLoaded.current || loops) return;
      // Android's player would start the next source by itself.
      player.pause();
      props.onEnd?.();
    },
  };
  const tell = useEffectEvent((name: keyof VideoPlayerEvents, event: unknown) =>
    (handlers[name] as ((event: unknown) => void) | undefined)?.(event),
  );
  useEffect(() => {
    const names = [
      'sourceLoad',
      'timeUpdate',
      'playingChange',
      'statusChange',
      'playToEnd',
    ] as const;
    const subscriptions = names.map((name) =>
      player.addListener(name, (event?: unknown) => tell(name, event)),
    );
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, [player]);

  return (
    <PlatformView
      player={player}
      style={props.style}
      contentFit={props.fit ?? 'contain'}
      nativeControls={hasControls}
      fullscreenOptions={{ enable: hasControls, orientation: props.fullscreen ?? 'default' }}
      allowsPictureInPicture={false}
      useExoShutter={false}
      onFullscreenEnter={() => props.onFullscreenChange?.(true)}
      onFullscreenExit={() => props.onFullscreenChange?.(false)}
    />
  );
}
