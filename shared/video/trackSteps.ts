import { chooseTrack, clarities, marked, soundEffects } from './tracks';
import type { Video } from './useVideo';

/** What a listener has chosen, by index. Later videos begin with it. */
export interface Choices {
  clarity: number;
  language: number;
  sound: number;
}

/** What is playing or loading. */
interface Played extends Choices {
  /** The language's master playlist, once it has been read; '' before. */
  playlist: string;
  /** Address of the stream of each clarity, '' for a missing one. */
  streams: string[];
  source: string;
  startAt: number;
  /** Names of the video's sounds, once it has loaded. */
  sounds: string[];
}

export interface TrackState extends Pick<Video, 'film' | 'attempt'> {
  played: Played;
  /** What was played and stored before; both come back if the new choice can't be played. */
  before?: { played: Played; stored: Choices };
}

export const clarityOptions = (streams: readonly string[]) =>
  marked(clarities, (index) => Boolean(streams[index]));

/** What the video calls a sound effect, if it has that. */
export const nameOfSound = (sounds: readonly string[], index: number) =>
  sounds.find((name) => name.toLowerCase() === soundEffects[index]?.value);

export const soundOptions = (sounds: readonly string[]) =>
  marked(soundEffects, (index) => nameOfSound(sounds, index) !== undefined);

/** A video begins with what is stored. */
export const begin = (
  { film, attempt, addresses }: Pick<Video, 'film' | 'attempt' | 'addresses'>,
  stored: Choices,
): TrackState => ({
  film,
  attempt,
  played: {
    ...stored,
    // Plays the first language when the chosen one is missing; the stored choice stays.
    language: addresses[stored.language] ? stored.language : 0,
    playlist: '',
    streams: [],
    source: '',
    startAt: 0,
    sounds: [],
  },
});

/** The same video begins once more, with its playlist read anew. */
export const beginAgain = (
  { played, ...state }: TrackState,
  { attempt, startAt }: Pick<Video, 'attempt' | 'startAt'>,
): TrackState => ({ ...state, attempt, played: { ...played, playlist: '', source: '', startAt } });

/** The playlist of the chosen language has been read. */
export function takeStreams(
  { played, ...state }: TrackState,
  { playlist, streams }: Pick<Played, 'playlist' | 'streams'>,
  stored: Choices,
  isVip: boolean,
): TrackState {
  const chosen = chooseTrack(clarityOptions(streams), stored.clarity, isVip);
  const clarity = chosen >= 0 ? chosen : streams.findIndex(Boolean);
  const source = streams[clarity] ?? '';
  return { ...state, played: { ...played, playlist, streams, clarity, source } };
}

/** Whether another clarity or language is on its way. One with the same stream simply plays on. */
export const isSwitching = ({ played, before }: TrackState, playlist: string) =>
  before !== undefined && !(played.playlist === playlist && played.source === before.played.source);

/** Another clarity or language has been chosen. Until it plays, what played last can come back. */
export const change = (
  state: TrackState,
  to: Partial<Played>,
  stored: Choices,
  playlist: string,
): TrackState => ({
  ...state,
  played: { ...state.played, ...to },
  before: isSwitching(state, playlist) ? state.before : { played: state.played, stored },
});

/** The video has loaded, and has these sounds. */
export function takeSounds(
  { played, ...state }: TrackState,
  sounds: string[],
  stored: Choices,
  isVip: boolean,
): TrackState {
  const chosen = chooseTrack(soundOptions(sounds), stored.sound, isVip);
  const sound = chosen >= 0 ? chosen : played.sound;
  return { ...state, played: { ...played, sounds, sound }, before: undefined };
}

/** The new choice can't be played, so what played before goes on, from the present place. */
export const takeBack = ({ played, before, ...state }: TrackState): TrackState => ({
  ...state,
  played: { ...(before?.played ?? played), startAt: played.startAt },
});
