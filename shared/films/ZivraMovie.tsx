import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { orientation } from '@/core/device/orientation';
import { useTopTabBarInset } from '@/core/kit/glass/TopTabBarInset';
import { IconButton } from '@/core/kit/IconButton';
import { useTopInset } from '@/core/kit/safeArea';
import { sized } from '@/core/kit/sized';
import { PageTitle } from '@/core/kit/PageTitle';
import { colors, space, TOUCH } from '@/core/kit/theme';
import { back, useHandedOver, usePageParams } from '@/core/navigation';
import { useOwnPageShows } from '@/core/navigation/belonging';
import { getLayout } from '@/core/state';
import { useTexts } from '@/core/state/language';
import { PosterTile } from '@/shared/shortVideos/PosterTile';
import { UnlockOffer } from '@/shared/shortVideos/UnlockOffer';
import { TheatreFrame } from '@/shared/theatre/TheatreFrame';
import { HlsVideo } from '@/shared/video/HlsVideo';
import { EpisodeCard } from './EpisodeCard';
import type { ZivraMovieScheduleRecord } from './records';
import { isSameEpisode, type SeriesItem } from './rules';
import { gridTexts, offerTexts, texts } from './texts';
import { useFilms } from './useFilms';

type Handed = { initialScheduleContent?: ZivraMovieScheduleRecord };

/** A cinema with all films of the platform; one chooses a film, then its episode. */
export default function ZivraMovie() {
  const { id, initPage } = usePageParams('ZivraMovie');
  const { initialScheduleContent } = useHandedOver<Handed>() ?? {};
  const films = useFilms({ id, initPage, initialScheduleContent });
  const { list, episode, play, unlock } = films;
  const [series, setSeries] = useState<SeriesItem>();
  const [isFullscreen, setFullscreen] = useState(false);
  useTabletTurned(isFullscreen);
  const video = episode?.short_video;
  const close = () => setSeries(undefined);
  return (
    <>
      <TheatreFrame
        header={<Heading />}
        isFullscreen={isFullscreen}
        load={list}
        idOf={(item) => item.key}
        screen={
          video &&
          ((place) => (
            <HlsVideo
              key={episode.zivra_movie_schedule_id}
              pausesOnBack
              style={!isFullscreen && place}
              videoUrl={video.video_url}
              fullDuration={video.duration}
              auditionUrl={video.audition_url}
              auditionOffset={video.audition_offset}
              auditionDuration={video.audition_duration}
              renew={films.renew}
              onVideoRequestFullscreen={() => setFullscreen(true)}
              onVideoRequestExitFullscreen={() => setFullscreen(false)}
              outOfAuditionComponent={
                <UnlockOffer
                  mode={episode.unlock_mode}
                  item={episode.purchasable_item}
                  texts={offerTexts}
                  onBuy={unlock}
                />
              }
            />
          ))
        }
        renderItem={({ item }) => (
          <PosterTile
            cover={item.cover}
            title={item.title}
            note={gridTexts.count(item.episodes.length)}
            ratio={400 / 566}
            ink="onNight"
            isChosen={item.episodes.some(({ content }) => isSameEpisode(content, episode))}
            onPress={() => setSeries(item)}
          />
        )}
      />
      <EpisodeCard
        series={isFullscreen ? undefined : series}
        episode={episode}
        onClose={close}
        onPlay={(chosen) => {
          play(chosen);
          close();
        }}
      />
    </>
  );
}

/** Locks a tablet on its side while the film fills the window; phones are turned by the player. */
function useTabletTurned(isFullscreen: boolean) {
  const isTurned = useOwnPageShows() && isFullscreen && getLayout() === 'tablet';
  useEffect(() => {
    if (!isTurned) return;
    void orientation.lock('LANDSCAPE');
    return () => void orientation.unlock();
  }, [isTurned]);
}

function Heading() {
  const t = useTexts(texts);
  const above = useTopInset();
  const bar = useTopTabBarInset();
  const isPhone = getLayout() === 'phone';
  return (
    <View style={[styles.header, { marginTop: isPhone ? above : bar + space[12] }]}>
      <PageTitle look="title" ink="onNight" numberOfLines={1} style={styles.heading}>
        {t.heading}
      </PageTitle>
      {isPhone && (
        <IconButton
          icon="close"
          label={t.close}
          size={20}
          color={colors.onNight}
          onPress={back}
          style={styles.close}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    height: sized(TOUCH),
    paddingLeft: space.edge,
    paddingRight: space[8],
  },
  heading: { flex: 1 },
  close: { width: TOUCH, height: TOUCH },
});
