import { dispatch, getState, useAppState } from '@/core/state';
import {
  setChatYinyinVisible,
  setMessagePartVisible,
  setZivraAnimeVisible,
  setZivraBaziVisible,
  setZivraGameVisible,
  setZivraMovieVisible,
} from '@/core/state/actions';
import { createStore, useStore } from '@/core/store';
import type { VersionCheckReply } from './records';

const switches = {
  message_part_visible: setMessagePartVisible,
  zivra_anime_visible: setZivraAnimeVisible,
  zivra_game_visible: setZivraGameVisible,
  zivra_movie_visible: setZivraMovieVisible,
  zivra_bazi_visible: setZivraBaziVisible,
  chat_yinyin_visible: setChatYinyinVisible,
};

const hasAnswered = createStore(false);

/**
 * Whether a page of this feature may stay open. A link can open one on a new device before the
 * server has said what it offers.
 */
export function useOffered(name: keyof typeof switches) {
  const isOn = useAppState((state) => state[name]);
  return !useStore(hasAnswered) || isOn;
}

/** Switches features as the server says; those that it doesn't name stay as they were. */
export function switchFeatures(reply: VersionCheckReply) {
  for (const name of Object.keys(switches) as (keyof typeof switches)[]) {
    const isVisible = reply[name];
    if (isVisible === undefined || isVisible === getState()[name]) continue;
    dispatch(switches[name](isVisible));
  }
  hasAnswered.set(true);
}
