import { whileLoading } from '@/core/acting/whileLoading';
import { showToast } from '@/core/kit/overlay';
import { loadPage } from '@/core/loading/ask';
import { id, list, record, text } from '@/core/loading/read';
import { textsNow, type Texts } from '@/core/state/language';
import { openContent } from './openContent';

const texts = {
  failed: [
    '网络有误，请稍后重试',
    '網路有誤，請稍後重試',
    'Network error, please try again later.',
  ],
} satisfies Texts;

const readDrama = record({
  audio_drama_comp_id: id(),
  audio_dramas: list(record({ audio_drama_id: id(), title: text() })),
});

interface Season {
  id: number;
  title: string;
  title_cht?: string;
  title_eng?: string;
}

/** On a bad line, how long the listener waits for the drama to be found, in ms. */
const PATIENCE_MS = 10_000;

/**
 * Opens the audio drama of a season, for those who know the season alone. An id that belongs to no
 * season of this title is the drama's own.
 */
export async function openSeason({ id: seasonId, ...titles }: Season) {
  const request = { path: ['audio_drama_comp'], query: { limit: 100 }, patience: PATIENCE_MS };
  const dramas = await whileLoading('', () => loadPage(request, readDrama));
  if (!dramas) {
    // The season's number may be that of another drama.
    showToast(textsNow(texts).failed);
    return;
  }
  const drama = dramas.items.find(({ audio_dramas }) =>
    audio_dramas.some((one) => one.audio_drama_id === seasonId && one.title === titles.title),
  );
  openContent('audioDrama', {
    ...titles,
    audio_drama_comp_id: drama?.audio_drama_comp_id ?? seasonId,
  });
}
