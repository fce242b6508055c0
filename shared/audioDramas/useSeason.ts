import { showAlert } from '@/core/kit/overlay';
import { isSignedIn } from '@/core/session';
import { useTexts } from '@/core/state/language';
import { offerMembership } from '@/shared/membership/offerMembership';
import { unlockTexts } from '@/shared/payments/unlockTexts';
import { lockOf, useCoinUnlock } from '@/shared/payments/useCoinUnlock';
import { playAudioWithAudioDrama } from './play';
import type { AudioDramaCompRecord, AudioDramaRecord } from './records';
import { pressOn, wayToUnlockSeason, type UnlockWay } from './rules';
import { alertTexts } from './texts';

interface SeasonOptions {
  audioDrama: AudioDramaRecord;
  audioDramaCompId: number;
  hasTabBar: boolean;
  loadDrama: () => Promise<AudioDramaCompRecord | undefined>;
  onUnlockedCallback: () => Promise<void>;
}

/** What can be done with a season: hearing it, and unlocking the rest of it. */
export function useSeason(options: SeasonOptions) {
  const { audioDrama, audioDramaCompId, hasTabBar, loadDrama, onUnlockedCallback } = options;
  const { title, ok, ...alerts } = useTexts(alertTexts);
  const words = unlockTexts[hasTabBar ? 'season' : 'onlySeason'];
  const { unlock, askToSignIn } = useCoinUnlock(words, onUnlockedCallback);

  const say = (message: string) =>
    void showAlert({ title, message, buttons: [{ text: ok, bold: true }] });

  function open(way: UnlockWay) {
    if (way === 'signIn') askToSignIn();
    else if (way === 'vip') offerMembership();
    else if (way === 'coins')
      unlock(async () => {
        const drama = await loadDrama();
        const isThis = (season: AudioDramaRecord) =>
          season.audio_drama_id === audioDrama.audio_drama_id;
        return lockOf(drama?.audio_dramas.find(isThis));
      });
    else say(alerts.unsupported);
  }

  return {
    playAudio(position: number) {
      const press = pressOn(audioDrama.audios[position]!, !isSignedIn());
      if (press === 'play') void playAudioWithAudioDrama(audioDrama, audioDramaCompId, position);
      else if (press === 'limited') say(alerts.limited);
      else if (press !== 'nothing') open(press);
    },
    showUnlockSeasonTip: () => open(wayToUnlockSeason(audioDrama, !isSignedIn())),
  };
}
