import { useEffect, useEffectEvent, useState } from 'react';
import { listen } from '@/core/events';
import { useRecord } from '@/core/loading';
import { usePageFocus, usePageParams, usePublish } from '@/core/navigation';
import ZivraMovieDetailShareMenu from '@/pad/sharing/ZivraMovieDetailShareMenu';
import { readFilm } from '@/shared/films/records';
import { boards } from '@/shared/messages/records';
import { useMessageBoard } from '@/shared/messages/useMessageBoard';
import { unlockTexts } from '@/shared/payments/unlockTexts';
import { useCoinUnlock } from '@/shared/payments/useCoinUnlock';
import { EpisodeSections } from '@/shared/shortVideos/EpisodeSections';
import { offerTexts } from '@/shared/shortVideos/texts';
import { UnlockOffer } from '@/shared/shortVideos/UnlockOffer';
import { placeWithin } from '@/shared/shortVideos/wholeSeries';
import { FilmPage } from '@/shared/video/FilmPage';
import { HlsVideo } from '@/shared/video/HlsVideo';

/** One film: its episodes, all that belongs to it, and what is said of each episode. */
export default function ZivraMovieDetail() {
  const { id, initPage = 0 } = usePageParams('ZivraMovieDetail');
  const load = useRecord({
    request: { path: ['zivra_movie', id] },
    read: readFilm,
    needs: ['is_vip'],
  });
  const film = load.record;
  const episodes = film?.videos ?? [];
  const [chosen, choose] = useState(initPage);
  const index = placeWithin(chosen, episodes);
  const episode = episodes[index];
  const board = useMessageBoard(boards.shortVideo, episode?.short_video_id);
  const { unlock } = useCoinUnlock(unlockTexts.series, load.refresh);
  const [isSharing, setSharing] = useState(false);

  const publish = usePublish();
  useEffect(() => {
    if (!film) return;
    const { title, title_cht, title_eng } = film;
    publish({ title: { title, title_cht, title_eng }, shared: { id, initPage: index } });
  }, [publish, film, id, index]);

  const isFocused = usePageFocus();
  const openMenu = useEffectEvent(() => isFocused && setSharing(true));
  useEffect(() => listen('showZivraMovieDetailMenu', () => openMenu()), []);

  const item = film?.buy_all_purchasable_item;
  return (
    <>
      <FilmPage
        load={load}
        onEnd={board.loadMore}
        player={(props) =>
          episode && (
            <HlsVideo
              {...props}
              key={episode.short_video_id}
              pausesOnBack
              videoUrl={episode.video_url}
              fullDuration={episode.duration}
              auditionUrl={episode.audition_url}
              auditionOffset={episode.audition_offset}
              auditionDuration={episode.audition_duration}
              outOfAuditionComponent={
                <UnlockOffer
                  mode={episode.unlock_mode}
                  item={item}
                  texts={offerTexts}
                  onBuy={() => unlock({ item, productId: film?.product?.product_id })}
                />
              }
            />
          )
        }
      >
        {(toTop) => (
          <EpisodeSections
            episodes={episodes}
            index={index}
            onChoose={(place) => {
              choose(place);
              toTop();
            }}
            album={film?.album}
            related_product={film?.related_product}
            board={board}
          />
        )}
      </FilmPage>
      {isSharing && (
        <ZivraMovieDetailShareMenu
          zivraMovie={film}
          videoIndex={index}
          menuTop={3}
          menuRight={8}
          onClose={() => setSharing(false)}
        />
      )}
    </>
  );
}
