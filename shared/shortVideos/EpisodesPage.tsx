import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { listen } from '@/core/events';
import type { LoadedRecord } from '@/core/loading';
import { usePageFocus, useParamChange, usePublish } from '@/core/navigation';
import { useTexts } from '@/core/state/language';
import type { Board } from '@/shared/messages/records';
import { useMessageBoard } from '@/shared/messages/useMessageBoard';
import { unlockTexts } from '@/shared/payments/unlockTexts';
import { lockOf, useCoinUnlock } from '@/shared/payments/useCoinUnlock';
import { FilmPage } from '@/shared/video/FilmPage';
import { HlsVideo } from '@/shared/video/HlsVideo';
import { EpisodeSections } from './EpisodeSections';
import type { ShortVideoCompRecord, ShortVideoRecord } from './records';
import { offerTexts, pageTexts, type OfferTexts } from './texts';
import { UnlockOffer } from './UnlockOffer';
import { placeWithin } from './wholeSeries';

type Whole = Pick<
  ShortVideoCompRecord,
  | 'title'
  | 'title_cht'
  | 'title_eng'
  | 'album'
  | 'related_product'
  | 'product'
  | 'buy_all_purchasable_item'
>;

interface EpisodesPageProps {
  load: Omit<LoadedRecord<Whole>, 'change'>;
  episodes: readonly ShortVideoRecord[];
  /** Index of the episode that is watched; the page's address names it. */
  initPage: number | undefined;
  /** The message board for a single episode. */
  board: Board;
  streamOf: (episode: ShortVideoRecord) => string;
  /** Draws something in place of the player. It gets `offer`, the way to unlock the episode. */
  insteadOf?: (episode: ShortVideoRecord, offer: (texts: OfferTexts) => ReactNode) => ReactNode;
  pausesOnBack?: boolean;
  scrollsAway?: boolean;
  choosesBelow?: boolean;
  /** Event by which a button in the header opens the page's menu. */
  menuEvent: 'showLandscapeShortVideoCompMenu' | 'showZivraMovieDetailMenu';
  menu: (episode: { index: number; onClose: () => void }) => ReactNode;
}

/** A film or a series: the player, and below it what belongs to the episode being watched. */
export function EpisodesPage({
  load,
  episodes,
  initPage = 0,
  board: kind,
  streamOf,
  insteadOf,
  pausesOnBack,
  scrollsAway,
  choosesBelow,
  menuEvent,
  menu,
}: EpisodesPageProps) {
  const { failed } = useTexts(pageTexts);
  const whole = load.record;
  const change = useParamChange();
  const index = placeWithin(initPage, episodes);
  const episode = episodes[index];
  const shortVideoId = episode?.short_video_id;
  const board = useMessageBoard(kind, shortVideoId);
  async function refresh() {
    void board.refresh();
    await load.refresh();
  }
  const { unlock } = useCoinUnlock(unlockTexts.series, refresh);
  const [isSharing, setSharing] = useState(false);

  const publish = usePublish();
  useEffect(() => {
    if (!whole) return;
    const { title, title_cht, title_eng } = whole;
    publish({ title: { title, title_cht, title_eng }, shared: { shortVideoId, initPage: index } });
  }, [publish, whole, shortVideoId, index]);

  const isFocused = usePageFocus();
  const openMenu = useEffectEvent(() => isFocused && setSharing(true));
  useEffect(() => listen(menuEvent, () => openMenu()), [menuEvent]);

  const item = whole?.buy_all_purchasable_item;
  const offer = (texts: OfferTexts) => (
    <UnlockOffer
      mode={episode?.unlock_mode}
      item={item}
      texts={texts}
      onBuy={() => unlock(async () => lockOf(await load.loadNow()))}
    />
  );
  return (
    <>
      <FilmPage
        load={{ ...load, refresh }}
        failed={failed}
        scrollsAway={scrollsAway}
        onEnd={board.loadMore}
        player={(props) =>
          episode &&
          (insteadOf?.(episode, offer) || (
            <HlsVideo
              {...props}
              key={shortVideoId}
              pausesOnBack={pausesOnBack}
              videoUrl={streamOf(episode)}
              fullDuration={episode.duration}
              auditionUrl={episode.audition_url}
              auditionOffset={episode.audition_offset}
              auditionDuration={episode.audition_duration}
              outOfAuditionComponent={offer(offerTexts)}
              renew={load.loadNow}
            />
          ))
        }
      >
        {(toTop) => (
          <EpisodeSections
            series={whole}
            episodes={episodes}
            index={index}
            onChoose={(place) => {
              change({ initPage: place });
              toTop();
            }}
            album={whole?.album}
            related_product={whole?.related_product}
            choosesBelow={choosesBelow}
            board={board}
          />
        )}
      </FilmPage>
      {isSharing && menu({ index, onClose: () => setSharing(false) })}
    </>
  );
}
