import { useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import { useList, useRecord } from '@/core/loading';
import { loadRecord } from '@/core/loading/ask';
import { useAppState } from '@/core/state';
import { useLanguage } from '@/core/state/language';
import { unlockTexts } from '@/shared/payments/unlockTexts';
import { useCoinUnlock } from '@/shared/payments/useCoinUnlock';
import { placeWithin } from '@/shared/shortVideos/wholeSeries';
import {
  readEntry,
  readFilm,
  readSchedule,
  type FilmEntry,
  type ZivraMovieScheduleRecord,
} from './records';
import { buildEpisodeContent, buildSeriesItems, isFilm } from './rules';

const idOf = ({ zivra_movie_id, zivra_movie_schedule_id }: FilmEntry) =>
  zivra_movie_id ?? (zivra_movie_schedule_id || undefined);

async function loadEpisode({ zivra_movie_schedule_id }: ZivraMovieScheduleRecord) {
  const path = ['zivra_movie_schedule', zivra_movie_schedule_id];
  const loaded = await loadRecord({ path }, readSchedule);
  // The server may answer with a number of its own, which the player would take for another film.
  return loaded && { ...loaded, zivra_movie_schedule_id };
}

interface Asked {
  id?: number;
  initPage?: number;
  /** The episode that another page has chosen. */
  initialScheduleContent?: ZivraMovieScheduleRecord;
}

/** The films' page: what there is to see, and what is seen. A link may name an episode to begin with. */
export function useFilms({ id, initPage = 0, initialScheduleContent: given }: Asked) {
  const list = useList({
    request: { path: ['zivra_movie'] },
    read: readEntry,
    idOf,
    needs: ['is_vip'],
  });
  const language = useLanguage();
  const items = useMemo(() => buildSeriesItems(list.items, language), [list.items, language]);

  const linked = useRecord({
    request: id === undefined ? undefined : { path: ['zivra_movie', id] },
    read: readFilm,
    needs: ['is_vip'],
  });
  const hasFailed = linked.status === 'failed';
  const film = hasFailed
    ? list.items.filter(isFilm).find(({ zivra_movie_id }) => zivra_movie_id === id)
    : linked.record;
  const first = film?.videos?.[placeWithin(initPage, film.videos)];
  // Identifies what the page was opened for; the listener's own choice stays until that changes.
  const wanted = given ?? `${id}-${initPage}`;
  const [chosen, choose] = useState<{ wanted: unknown; episode: ZivraMovieScheduleRecord }>();
  const episode =
    chosen?.wanted === wanted
      ? chosen.episode
      : (given ?? (film && first && buildEpisodeContent(film, first)));
  const play = (next: ZivraMovieScheduleRecord) => choose({ wanted, episode: next });

  async function reload() {
    const loaded = episode && (await loadEpisode(episode));
    // Another episode may have been chosen meanwhile.
    if (loaded) choose((latest) => (latest === chosen ? { wanted, episode: loaded } : latest));
  }
  /** Coins buy the whole film, so all that shows its other episodes is loaded again too. */
  const reloadAll = () =>
    Promise.all([reload(), list.loadNow(), id !== undefined && linked.loadNow()]);
  const { unlock } = useCoinUnlock(unlockTexts.film, reloadAll);

  // Lists and records follow the user by themselves, but an episode that was chosen is held here.
  const viewer = useAppState(({ my_profile: { id, is_vip } }) => `${id} ${is_vip === true}`);
  const lastViewer = useRef(viewer);
  const follow = useEffectEvent(() => {
    if (given || chosen?.wanted === wanted) void reload();
  });
  useEffect(() => {
    if (lastViewer.current !== viewer) follow();
    lastViewer.current = viewer;
  }, [viewer]);

  return {
    list: {
      ...list,
      items,
      refresh() {
        if (hasFailed) linked.retry();
        return list.refresh();
      },
      retry() {
        if (hasFailed) linked.retry();
        list.retry();
      },
    },
    episode,
    play,
    /** Loads the episode anew. */
    renew: reload,
    unlock: () =>
      episode &&
      unlock(async () => {
        const latest = await loadEpisode(episode);
        return latest && { item: latest.purchasable_item, productId: latest.product?.product_id };
      }),
  };
}
