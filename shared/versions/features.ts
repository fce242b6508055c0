import { dispatch, getState } from '@/core/state';
import {
  setChatYinyinVisible,
  setMessagePartVisible,
  setZivraAnimeVisible,
  setZivraBaziVisible,
  setZivraGameVisible,
  setZivraMovieVisible,
} from '@/core/state/actions';
import type { VersionCheckReply } from './records';

const switches = {
  message_part_visible: setMessagePartVisible,
  zivra_anime_visible: setZivraAnimeVisible,
  zivra_game_visible: setZivraGameVisible,
  zivra_movie_visible: setZivraMovieVisible,
  zivra_bazi_visible: setZivraBaziVisible,
  chat_yinyin_visible: setChatYinyinVisible,
};

/** Switches features as the server says; those that it doesn't name stay as they were. */
export function switchFeatures(reply: VersionCheckReply) {
  for (const name of Object.keys(switches) as (keyof typeof switches)[]) {
    const isVisible = reply[name];
    if (isVisible === undefined || isVisible === getState()[name]) continue;
    dispatch(switches[name](isVisible));
  }
}
