import { useEffect, useRef, useState } from 'react';
import { announcer } from '@/core/kit/announcer';
import { askForLogin } from '@/core/kit/LoginPrompt';
import { showToast } from '@/core/kit/overlay';
import { getState, useAppState } from '@/core/state';
import { createHeart } from './heart';
import { heartTexts } from './texts';

const { words, say } = announcer(heartTexts);

function showLoginAlert(beforeOpening?: () => void) {
  const t = words();
  void askForLogin(
    { title: t.title, message: t.notLogin, notNow: t.nextTime, signIn: t.loginText },
    beforeOpening,
  );
}

export interface FavoriteMusic {
  isFavorite: boolean;
  /** Adds or removes the track. `beforeLogin` closes what would cover the sign-in. */
  toggle: (beforeLogin?: () => void) => void;
}

/** Whether the current track is a favourite of the user, and the way to change that. */
export function useFavoriteMusic(): FavoriteMusic {
  const entry = useAppState((state) => state.playlist[state.playlist_index]);
  const userId = useAppState((state) => state.my_profile.id);
  const heart = useRef<ReturnType<typeof createHeart>>(undefined);
  const closeCover = useRef<() => void>(undefined);
  /** Key of the track and user whose heart is set. */
  const [favorite, setFavorite] = useState<string>();

  const { audio_id, music_source, music_source_id } = entry ?? {};
  const key = `${userId}/${music_source}/${music_source_id}/${audio_id}`;
  useEffect(() => {
    heart.current = undefined;
    if (audio_id === undefined || music_source === undefined || music_source_id === undefined) {
      return;
    }
    let isShown = true;
    const shown = createHeart(
      { audio_id, music_source, music_source_id },
      userId,
      (isOn) => isShown && setFavorite(isOn ? key : undefined),
      (reason) => {
        if (getState().my_profile.id !== userId) return;
        if (reason === 'notLogin') showLoginAlert(closeCover.current);
        else void say(words()[reason]);
      },
    );
    heart.current = shown;
    void shown.load();
    return () => {
      isShown = false;
    };
  }, [audio_id, music_source, music_source_id, userId, key]);

  return {
    isFavorite: favorite === key,
    toggle(beforeLogin) {
      closeCover.current = beforeLogin;
      if (userId === -1) showLoginAlert(beforeLogin);
      else if (heart.current?.toggle() === false)
        showToast(words().onlySupportAlbumSource, 1200, { place: 'middle' });
    },
  };
}
