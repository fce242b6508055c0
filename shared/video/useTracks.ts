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
import {
  chooseTrack,
  clarities,
  languages,
  marked,
  soundEffects,
  type TrackOption,
} from './tracks';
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

/** What is playing or loading. */
interface Played {
  language: number;
  /** Address of the stream of each clarity, '' for a missing one. */
  stream: string;
  addresses: string[];
  clarity: number;
  source: string;
  startAt: number;
  sounds: string[];
  sound: number;
}

/** The choices that later videos begin with. */
type Stored = Pick<Played, 'clarity' | 'language'>;

interface State extends Pick<Video, 'film' | 'attempt'> {
  played: Played;
  /**
   * What was played and stored before; both come back if the new choice can't be played.
   */
  before?: Played & { stored: Stored };
}

interface Wish {
  of: 'clarity' | 'sound';
  index: number;
}

function fresh({ film, attempt, addresses: streams }: Video): State {
  const stored = getState();
  const language = stored.lang_hls_selected_index;
  const played = {
    // Plays the first language when the chosen one is missing; the stored choice stays.
    language: streams[language] ? language : 0,
    stream: '',
    addresses: [],
    clarity: stored.video_track_selected_index,
    source: '',
    startAt: 0,
    sounds: [],
    sound: stored.audio_track_selected_index,
  };
  return { film, attempt, played };
}

/** The same once more, with its playlist read anew. */
const again = ({ played, ...state }: State, { attempt, startAt }: Video): State => ({
  ...state,
  attempt,
  played: { ...played, stream: '', source: '', startAt },
});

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

const getStored = (): Stored => ({
  clarity: getState().video_track_selected_index,
  language: getState().lang_hls_selected_index,
});

function store({ clarity, language }: Stored) {
  const stored = getStored();
  if (clarity !== stored.clarity) dispatch(setVideoTrackSelectedIndex(clarity));
  if (language !== stored.language) dispatch(setLangHlsSelectedIndex(language));
}

/** Calls back when other choices are stored, until the returned function is called. */
function onStored(changed: () => void) {
  const read = () => ({ ...getStored(), sound: getState().audio_track_selected_index });
  let last = read();
  return subscribe(() => {
    const { clarity, language, sound } = last;
    last = read();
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
  const { film, attempt, addresses: streams, renewal } = video;
  const [held, setHeld] = useState(() => fresh(video));
  const isAgain = held.attempt !== attempt;
  const state = held.film !== film ? fresh(video) : isAgain ? again(held, video) : held;
  if (state !== held) setHeld(state);
  const { played, before } = state;

  const stream = streams[played.language] ?? '';
  const isRead = played.stream === stream;
  // When two choices have the same stream, it simply plays on.
  const isSwitching = before !== undefined && !(isRead && played.source === before.source);
  useEffect(() => {
    if (!stream || isRead || renewal) return;
    const reading = new AbortController();
    void readStream(stream, reading.signal).then((addresses) => {
      if (reading.signal.aborted) return;
      const options = marked(clarities, (index) => addresses[index] !== '');
      const chosen = chooseTrack(options, getState().video_track_selected_index, isVip());
      const clarity = chosen >= 0 ? chosen : addresses.findIndex(Boolean);
      const source = addresses[clarity] ?? '';
      setHeld((now) => ({
        ...now,
        played: { ...now.played, stream, addresses, clarity, source },
      }));
    });
    return () => reading.abort();
  }, [stream, isRead, film, attempt, renewal]);

  /** What was chosen without the membership that it takes. */
  const [wish, setWish] = useState<Wish>();
  /** Whether the user may have this option. If not, the way to unlock it is shown. */
  function isOpen({ isVipUnlock }: TrackOption, wanted: Wish) {
    const isFree = !isVipUnlock || isVip();
    setWish(isFree ? undefined : wanted);
    if (!isFree) offerMembership();
    return isFree;
  }

  const change = (choice: Partial<Stored>, isPressed: boolean, source = played.source) => {
    const stored = getStored();
    // Stored first, as a video that stands at its start begins anew with whatever is stored.
    store({ ...stored, ...choice });
    const next = { ...played, ...choice, source, startAt: video.position.get() };
    setHeld({
      ...state,
      played: next,
      before: isSwitching ? before : { ...played, stored },
    });
    if (isPressed && !isOver) video.view.onPlayingChange(true);
  };
  // Only when the view has the new stream, as the paused one would be heard again until then.
  const { playOn } = video;
  useEffect(() => {
    if (isRead) playOn();
  }, [playOn, isRead, played.source, played.clarity, played.language]);

  const clarity: Choice = {
    index: played.clarity,
    options: marked(clarities, (index) => Boolean(played.addresses[index])),
    select(index, isPressed = true) {
      const option = clarity.options[index];
      if (!option?.isExists) return false;
      if (!isOpen(option, { of: 'clarity', index })) return false;
      if (index === played.clarity) return true;
      change({ clarity: index }, isPressed, played.addresses[index]);
      return true;
    },
  };

  const language: Choice = {
    index: played.language,
    options: marked(languages, (index) => Boolean(streams[index])),
    select(index) {
      if (!streams[index]) return false;
      if (index === played.language) return true;
      change({ language: index }, true);
      return true;
    },
  };

  const nameOfSound = (index: number, names = played.sounds) =>
    names.find((name) => name.toLowerCase() === soundEffects[index]?.value);
  const sound: Choice = {
    index: played.sound,
    options: marked(soundEffects, (index) => nameOfSound(index) !== undefined),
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
    if (!video.isPlaying && video.position.get() === 0) setHeld(fresh(video));
  });
  useEffect(() => onStored(() => followChoice()), []);

  const followMembership = useEffectEvent(() => {
    const stored = getState();
    const isClear = played.clarity === stored.video_track_selected_index;
    if (wish) (wish.of === 'clarity' ? clarity : sound).select(wish.index, false);
    else if (isClear) sound.select(stored.audio_track_selected_index);
    else clarity.select(stored.video_track_selected_index, false);
  });
  useEffect(() => onMembership(() => followMembership()), []);

  const view = {
    ...video.view,
    source: played.source,
    startAt: played.startAt,
    sound: nameOfSound(played.sound),
    onLoad(loaded) {
      const { sounds } = loaded;
      const options = marked(soundEffects, (index) => nameOfSound(index, sounds) !== undefined);
      const chosen = chooseTrack(options, getState().audio_track_selected_index, isVip());
      const heard = { ...played, sounds, sound: chosen >= 0 ? chosen : played.sound };
      setHeld({ ...state, before: undefined, played: heard });
      video.view.onLoad(loaded);
    },
    onError() {
      if (!before || !isSwitching) {
        video.view.onError();
        return;
      }
      const { stored, ...last } = before;
      store(stored);
      const { startAt } = played;
      setHeld({ ...state, played: { ...last, startAt }, before: undefined });
    },
  } satisfies VideoViewProps;

  return {
    /** Properties for the `VideoView`. */
    view,
    clarity,
    language,
    soundEffect: sound,
    /** True while another clarity or language is loading and has no picture yet. */
    isSwitching,
  };
}

export type Tracks = ReturnType<typeof useTracks>;
