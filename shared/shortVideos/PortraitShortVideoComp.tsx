import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { info } from '@/core/device/info';
import { useInsets } from '@/core/device/insets';
import { VideoPlayerHandle } from '@/core/device/video';
import { given } from '@/core/kit/given';
import { VerticalPager } from '@/core/kit/pager/VerticalPager';
import { useRecord, type LoadedRecord } from '@/core/loading';
import { usePageParams, useParamChange } from '@/core/navigation';
import { useTexts } from '@/core/state/language';
import { DarkState } from '@/shared/video/DarkState';
import { useFullscreen } from '@/shared/video/useFullscreen';
import { useLightStatusBar } from '@/core/kit/useLightStatusBar';
import { EpisodeList } from './EpisodeList';
import type { ShortVideoCompRecord } from './records';
import { seriesRequest } from './requests';
import { ShortVideo } from './ShortVideo';
import { listTexts } from './texts';
import { placeWithin, readWholeSeries } from './wholeSeries';

/** The page of an upright series, in which one swipes from episode to episode. */
export default function PortraitShortVideoComp() {
  const { id, initPage = 0 } = usePageParams('PortraitShortVideoComp');
  const load = useRecord({ request: seriesRequest(id), read: readWholeSeries, needs: ['is_vip'] });
  const t = useTexts(listTexts);
  useLightStatusBar();
  if (!load.record) return <DarkState load={load} empty={t.empty} />;
  return <Episodes comp={load.record} initPage={initPage} load={load} />;
}

interface EpisodesProps {
  comp: ShortVideoCompRecord;
  initPage: number;
  load: LoadedRecord<ShortVideoCompRecord>;
}

function Episodes({ comp, initPage, load }: EpisodesProps) {
  const episodes = comp.short_videos;
  const changeParams = useParamChange();
  // The page's address names the episode, so that a link to another one turns to that.
  const choose = (place: number) => changeParams({ initPage: place });
  const index = placeWithin(initPage, episodes);
  const [isDragging, setDragging] = useState(false);
  const [isListOpen, setListOpen] = useState(false);
  const { isFullscreen, change } = useFullscreen({
    turns: true,
    leavesPage: info.layout === 'tablet',
    onBack() {
      setListOpen(false);
      VideoPlayerHandle.pause();
    },
  });
  const { left, right } = useInsets();

  return (
    <View style={[styles.page, { paddingLeft: left, paddingRight: right }]}>
      <VerticalPager
        count={episodes.length}
        index={index}
        onIndexChange={choose}
        swipeEnabled={!isDragging}
        load={load}
        renderPage={(place) => {
          const episode = episodes[place];
          return (
            episode && (
              <ShortVideo
                video={episode}
                comp={comp}
                currentIndex={place}
                active={place === index}
                disabled={Math.abs(place - index) > 1}
                messageBoardEnabled={false}
                orientation={isFullscreen ? 'LANDSCAPE' : 'PORTRAIT'}
                loadComp={load.loadNow}
                onTouchCompilation={() => setListOpen(true)}
                onTouchStartProgress={() => setDragging(true)}
                onTouchEndProgress={() => setDragging(false)}
                onVideoRequestFullscreen={() => change(true)}
              />
            )
          );
        }}
      />
      <EpisodeList
        visible={isListOpen}
        comp={comp}
        index={index}
        isLandscape={isFullscreen}
        onChoose={(place) => {
          setListOpen(false);
          choose(place);
        }}
        onClose={() => setListOpen(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: given({ flex: 1, backgroundColor: 'black' }),
});
