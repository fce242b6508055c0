import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { info } from '@/core/device/info';
import { listen } from '@/core/events';
import { given } from '@/core/kit/given';
import { Image } from '@/core/kit/Image';
import { sized } from '@/core/kit/sized';
import { useRecord } from '@/core/loading';
import { usePageFocus, usePageParams, usePublish } from '@/core/navigation';
import { boards } from '@/shared/messages/records';
import { useMessageBoard } from '@/shared/messages/useMessageBoard';
import { unlockTexts } from '@/shared/payments/unlockTexts';
import { useCoinUnlock } from '@/shared/payments/useCoinUnlock';
import ShortVideoCompShareMenu from '@/shared/sharing/ShortVideoCompShareMenu';
import { FilmPage } from '@/shared/video/FilmPage';
import { HlsVideo } from '@/shared/video/HlsVideo';
import { EpisodeSections } from './EpisodeSections';
import { seriesRequest } from './requests';
import { closedTexts, offerTexts } from './texts';
import { UnlockOffer } from './UnlockOffer';
import { placeWithin, readWholeSeries, streamsOf } from './wholeSeries';

/** A series that was filmed on its side: the player, and below it all that belongs to the series. */
export default function LandscapeShortVideoComp() {
  const { id, initPage = 0 } = usePageParams('LandscapeShortVideoComp');
  const load = useRecord({ request: seriesRequest(id), read: readWholeSeries, needs: ['is_vip'] });
  const series = load.record;
  const episodes = series?.short_videos ?? [];
  const [chosen, choose] = useState(initPage);
  const index = placeWithin(chosen, episodes);
  const episode = episodes[index];
  const board = useMessageBoard(boards.shortVideo, episode?.short_video_id);
  const { unlock } = useCoinUnlock(unlockTexts.series, load.refresh);
  const [isSharing, setSharing] = useState(false);

  const publish = usePublish();
  const shortVideoId = episode?.short_video_id;
  useEffect(() => {
    if (!series) return;
    const { title, title_cht, title_eng } = series;
    publish({ title: { title, title_cht, title_eng }, shared: { id, shortVideoId } });
  }, [publish, series, id, shortVideoId]);

  const isFocused = usePageFocus();
  const openMenu = useEffectEvent(() => isFocused && setSharing(true));
  useEffect(() => listen('showLandscapeShortVideoCompMenu', () => openMenu()), []);

  const item = series?.buy_all_purchasable_item;
  const offer = (texts: typeof offerTexts) => (
    <UnlockOffer
      mode={episode?.unlock_mode}
      item={item}
      texts={texts}
      onBuy={() => unlock({ item, productId: series?.product?.product_id })}
    />
  );
  const isClosed = info.layout === 'tablet' && episode?.can_view === false;
  return (
    <>
      <FilmPage
        load={load}
        onEnd={board.loadMore}
        player={(props) =>
          isClosed ? (
            <ClosedPicture cover={episode.cover}>{offer(closedTexts)}</ClosedPicture>
          ) : (
            <HlsVideo
              {...props}
              key={index}
              videoUrl={episode && streamsOf(episode)[0]}
              fullDuration={episode?.duration}
              auditionUrl={episode?.audition_url}
              auditionOffset={episode?.audition_offset}
              auditionDuration={episode?.audition_duration}
              outOfAuditionComponent={offer(offerTexts)}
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
            album={series?.album}
            related_product={series?.related_product}
            board={board}
          />
        )}
      </FilmPage>
      {isSharing && (
        <ShortVideoCompShareMenu
          shortVideoComp={series}
          shortVideoIndex={index}
          menuRight={sized(8)}
          onClose={() => setSharing(false)}
        />
      )}
    </>
  );
}

/** Stands where the player would. */
function ClosedPicture({ cover, children }: { cover: string; children: ReactNode }) {
  const { width, height } = useWindowDimensions();
  return (
    <View style={[styles.closed, { height: (Math.min(width, height) * 9) / 16 }]}>
      <Image source={cover} style={styles.cover} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  closed: given({ alignItems: 'center', justifyContent: 'center', backgroundColor: 'black' }),
  cover: { position: 'absolute', width: '100%', height: '100%', opacity: 0.35 },
});
