import type { Language } from '@/core/state/records';
import { isPlayable } from '@/shared/playback/entries';
import type {
  AudioDramaCard,
  AudioDramaCompRecord,
  AudioDramaRecord,
  EpisodeRecord,
} from './records';

/** How many episodes show while a season's list is folded. */
export const FOLDED_AUDIO_COUNT = 8;

/** Angle of the dial, whose pointer stands at 76 MHz when it isn't turned. */
export const dialAngle = (fmValue: number) => 8.125 * (fmValue / 100 - 76);

export const joinAuthors = ({ authors }: AudioDramaCard, language: Language) =>
  authors.map(({ nickname }) => nickname).join(language === 'ENG' ? ', ' : '、');

export const hasTabs = ({ audio_dramas, show_bar_when_one_season }: AudioDramaCompRecord) =>
  audio_dramas.length > (show_bar_when_one_season ? 0 : 1);

export function isUnlocked(season: AudioDramaRecord, isVip: boolean) {
  const { unlock_mode_tag, is_unlocked_all_by_buy } = season;
  if (unlock_mode_tag === 0) return true;
  if (unlock_mode_tag === 1) return isVip || is_unlocked_all_by_buy;
  return unlock_mode_tag === 2 && is_unlocked_all_by_buy;
}

/** What the listener has to do to hear more. Later versions may know further ways. */
export type UnlockWay = 'signIn' | 'vip' | 'coins' | 'unsupported';

function wayToUnlock(mode: number, isGuest: boolean): UnlockWay {
  if (isGuest) return 'signIn';
  if (mode === 1) return 'vip';
  return mode === 2 || mode === 3 ? 'coins' : 'unsupported';
}

/** How a whole season is unlocked; a season is never sold by the episode. */
export const wayToUnlockSeason = ({ unlock_mode_tag: tag }: AudioDramaRecord, isGuest: boolean) =>
  wayToUnlock(tag === 3 ? -1 : tag, isGuest);

/** What a press on an episode does. */
export function pressOn(
  episode: EpisodeRecord,
  isGuest: boolean,
): UnlockWay | 'play' | 'limited' | 'nothing' {
  if (isPlayable(episode)) return 'play';
  if (episode.is_limited) return 'limited';
  return episode.is_unlocked ? 'nothing' : wayToUnlock(episode.unlock_mode, isGuest);
}
