import { useEffect, useEffectEvent, useState } from 'react';
import type { VideoViewProps } from '@/core/device/video';
import { dispatch, getState, subscribe } from '@/core/state';
import {
  setAudioTrackSelectedIndex,
  setLangHlsSelectedIndex,
  setVideoTrackSelectedIndex,
} from '@/core/state/actions';
import { offerMembership } from '@/shared/membership/offerMembership';
import { readStream } from './readStream';
import { languages, marked, type TrackOption } from './tracks';
import {
  begin,
  beginAgain,
  change,
  clarityOptions,
  isSwitching,
  nameOfSound,
  soundOptions,
  takeBack,
  takeSounds,
  takeStreams,
  type Choices,
} from './trackSteps';
import type { Video } from './useVideo';

/** A choice about the stream: its clarity, language or sound. */
export interface Choice {
  index: number;
  options: TrackOption[];
  /**
   * Selects an option; true when the panel can close. Options for members lead to the membership
   * instead. In another clarity or language a paused video plays on, unless it wasn't a press that
   * chose.
   */
  select(index: number, isPressed?: boolean): boolean;
}

interface Wish {
  of: 'clarity' | 'sound';
  index: number;
}

const isVip = () => getState().my_profile.is_vip === true;

/** Calls back when the listener has become a member, until the returned function is called. */
function onMembership(begun: () => void) {
  let wasVip = isVip();
  return subscribe(() => {
    const hasBegun = isVip() && !wasVip;
    wasVip = isVip();
    if (hasBegun) begun();
  });
}

const getStored = (): Choices => {
  const state = getState();
  return {
    clarity: state.video_track_selected_index,
    language: state.lang_hls_selected_index,
    sound: state.audio_track_selected_index,
  };
};

const beginWithStored = (video: Video) => begin(video, getStored());

function store({ clarity, language }: Pick<Choices, 'clarity' | 'language'>) {
  const stored = getStored();
  if (clarity !== stored.clarity) dispatch(setVideoTrackSelectedIndex(clarity));
  if (language !== stored.language) dispatch(setLangHlsSelectedIndex(language));
}

/** Calls back when other choices are stored, until the returned function is called. */
function onStored(changed: () => void) {
  let last = getStored();
  return subscribe(() => {
    const { clarity, language, sound } = last;
    last = getStored();
    if (clarity !== last.clarity || language !== last.language || sound !== last.sound) changed();
  });
}

/**
 * The clarities, languages and sounds of a video. Its addresses are master playlists in the order of
 * the languages, '' where there is none. A change keeps the place, and one that fails is taken back.
 *
 *     const addresses = [episode.video_url, episode.video_url_eng];
 *     const video = useVideo({ subject: episode.id, addresses, renew: load.loadNow });
 *     const tracks = useTracks(video);
 *     <VideoView {...tracks.view} style={styles.video} />
 *
 * A video that `isOver` stays at its end, whatever is chosen.
 */
export function useTracks(video: Video, isOver = false) {
  const { film, attempt, addresses: playlists, renewal } = video;
  const [held, setHeld] = useState(() => beginWithStored(video));
  let state = held;
  if (held.film !== film) state = beginWithStored(video);
  else if (held.attempt !== attempt) state = beginAgain(held, video);
  if (state !== held) setHeld(state);
  const { played, before } = state;

  const playlist = playlists[played.language] ?? '';
  const isRead = played.playlist === playlist;
  useEffect(() => {
    if (!playlist || isRead || renewal) return;
    const reading = new AbortController();
    void readStream(playlist, reading.signal).then((streams) => {
      if (reading.signal.aborted) return;
      const stored = getStored();
      const isMember = isVip();
      setHeld((now) => takeStreams(now, { playlist, streams }, stored, isMember));
    });
    return () => reading.abort();
  }, [playlist, isRead, film, attempt, renewal]);

  /** What was chosen without the membership that it takes. */
  const [wish, setWish] = useState<Wish>();
  /** Whether the user may have this option. If not, the way to unlock it is shown. */
  function isOpen({ isVipUnlock }: TrackOption, wanted: Wish) {
    const isFree = !isVipUnlock || isVip();
    setWish(isFree ? undefined : wanted);
    if (!isFree) offerMembership();
    return isFree;
  }

  function changeStream(
    to: { clarity: number; source: string } | { language: number },
    isPressed: boolean,
  ) {
    const stored = getStored();
    // Stored first, as a video that stands at its start begins anew with whatever is stored.
    store({ ...stored, ...to });
    setHeld(change(state, { ...to, startAt: video.position.get() }, stored, playlist));
    if (isPressed && !isOver) video.view.onPlayingChange(true);
  }
  // Only when the view has the new stream, as the paused one would be heard again until then.
  const { playOn } = video;
  useEffect(() => {
    if (isRead) playOn();
  }, [playOn, isRead, played.source, played.clarity, played.language]);

  const clarity: Choice = {
    index: played.clarity,
    options: clarityOptions(played.streams),
    select(index, isPressed = true) {
      const option = clarity.options[index];
      if (!option?.isExists) return false;
      if (!isOpen(option, { of: 'clarity', index })) return false;
      if (index === played.clarity) return true;
      changeStream({ clarity: index, source: played.streams[index]! }, isPressed);
      return true;
    },
  };

  const language: Choice = {
    index: played.language,
    options: marked(languages, (index) => Boolean(playlists[index])),
    select(index) {
      if (!playlists[index]) return false;
      if (index === played.language) return true;
      changeStream({ language: index }, true);
      return true;
    },
  };

  const sound: Choice = {
    index: played.sound,
    options: soundOptions(played.sounds),
    select(index) {
      const option = sound.options[index];
      if (!option?.isExists) return false;
      if (!isOpen(option, { of: 'sound', index })) return false;
      // Stored first, as above.
      dispatch(setAudioTrackSelectedIndex(index));
      setHeld({ ...state, played: { ...played, sound: index } });
      return true;
    },
  };

  // The next episode waits beside the one for which something is chosen, and begins with that too.
  const followChoice = useEffectEvent(() => {
    if (!video.isPlaying && video.position.get() === 0) setHeld(beginWithStored(video));
  });
  useEffect(() => onStored(() => followChoice()), []);

  const followMembership = useEffectEvent(() => {
    const stored = getStored();
    if (wish) (wish.of === 'clarity' ? clarity : sound).select(wish.index, false);
    else if (played.clarity === stored.clarity) sound.select(stored.sound);
    else clarity.select(stored.clarity, false);
  });
  useEffect(() => onMembership(() => followMembership()), []);

  const view = {
    ...video.view,
    source: played.source,
    startAt: played.startAt,
    sound: nameOfSound(played.sounds, played.sound),
    onLoad(loaded) {
      setHeld(takeSounds(state, loaded.sounds, getStored(), isVip()));
      video.view.onLoad(loaded);
    },
    onError() {
      if (!before || !isSwitching(state, playlist)) {
        video.view.onError();
        return;
      }
      store(before.stored);
      setHeld(takeBack(state));
    },
  } satisfies VideoViewProps;

  return {
    /** Properties for the `VideoView`. */
    view,
    clarity,
    language,
    soundEffect: sound,
    /** True while another clarity or language is loading and has no picture yet. */
    isSwitching: isSwitching(state, playlist),
  };
}

export type Tracks = ReturnType<typeof useTracks>;
