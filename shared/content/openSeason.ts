import { whileLoading } from '@/core/acting/whileLoading';
import { loadPage } from '@/core/loading/ask';
import { id, list, record, text } from '@/core/loading/read';
import { openContent } from './openContent';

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
const PATIENCE_MS = 5000;

/**
 * Opens the audio drama of a season, for those who know the season alone. An id that belongs to no
 * season of this title is the drama's own.
 */
export async function openSeason({ id: seasonId, ...titles }: Season) {
  const request = { path: ['audio_drama_comp'], query: { limit: 100 }, patience: PATIENCE_MS };
  const dramas = await whileLoading('', () => loadPage(request, readDrama));
  const drama = dramas?.items.find(({ audio_dramas }) =>
    audio_dramas.some((one) => one.audio_drama_id === seasonId && one.title === titles.title),
  );
  openContent('audioDrama', {
    ...titles,
    audio_drama_comp_id: drama?.audio_drama_comp_id ?? seasonId,
  });
}
