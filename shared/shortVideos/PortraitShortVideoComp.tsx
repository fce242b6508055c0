import { useState, type ReactNode } from 'react';
import { RefreshControl, StyleSheet, View } from 'react-native';
import { info } from '@/core/device/info';
import { useInsets } from '@/core/device/insets';
import { VideoPlayerHandle } from '@/core/device/video';
import { given } from '@/core/kit/given';
import { IconButton } from '@/core/kit/IconButton';
import { FrameContext } from '@/core/kit/page/frame';
import { Failed, Missing, Waiting } from '@/core/kit/page/states';
import { VerticalPager } from '@/core/kit/pager/VerticalPager';
import { useTopInset } from '@/core/kit/safeArea';
import { ScrollView } from '@/core/kit/ScrollView';
import { sized } from '@/core/kit/sized';
import { colors, space, TOUCH } from '@/core/kit/theme';
import { useRecord, type LoadedRecord, type Loading } from '@/core/loading';
import { back, usePageParams } from '@/core/navigation';
import { useTexts } from '@/core/state/language';
import { useFullscreen } from '@/shared/video/useFullscreen';
import { EpisodeList } from './EpisodeList';
import type { ShortVideoCompRecord } from './records';
import { seriesRequest } from './requests';
import { ShortVideo } from './ShortVideo';
import { playerTexts } from './texts';
import { placeWithin, readWholeSeries } from './wholeSeries';

/** A series that was filmed upright: one swipes from episode to episode. */
export default function PortraitShortVideoComp() {
  const { id, initPage = 0 } = usePageParams('PortraitShortVideoComp');
  const load = useRecord({ request: seriesRequest(id), read: readWholeSeries, needs: ['is_vip'] });
  return load.record ? (
    <Episodes comp={load.record} initPage={initPage} load={load} />
  ) : (
    <BeforeEpisodes load={load} />
  );
}

interface EpisodesProps {
  comp: ShortVideoCompRecord;
  initPage: number;
  load: LoadedRecord<ShortVideoCompRecord>;
}

function Episodes({ comp, initPage, load }: EpisodesProps) {
  const episodes = comp.short_videos;
  const [chosen, choose] = useState(initPage);
  const index = placeWithin(chosen, episodes);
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
        renderPage={(place) => {
          const episode = episodes[place];
          return (
            episode && (
              <Refreshable isFirst={place === 0} load={load} isEnabled={!isDragging}>
                <ShortVideo
                  video={episode}
                  comp={comp}
                  currentIndex={place}
                  active={place === index}
                  disabled={Math.abs(place - index) > 1}
                  orientation={isFullscreen ? 'LANDSCAPE' : 'PORTRAIT'}
                  loadVideos={load.refresh}
                  onTouchCompilation={() => setListOpen(true)}
                  onTouchStartProgress={() => setDragging(true)}
                  onTouchEndProgress={() => setDragging(false)}
                  onVideoRequestFullscreen={() => change(true)}
                />
              </Refreshable>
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

interface RefreshableProps {
  isFirst: boolean;
  isEnabled: boolean;
  load: LoadedRecord<ShortVideoCompRecord>;
  children: ReactNode;
}

/** Above the first episode there is nothing, so that pulling it down asks for the series anew. */
function Refreshable({ isFirst, isEnabled, load, children }: RefreshableProps) {
  const top = useTopInset();
  if (!isFirst) return children;
  return (
    <ScrollView
      contentContainerStyle={styles.whole}
      refreshControl={
        <RefreshControl
          enabled={isEnabled}
          refreshing={load.isRefreshing}
          onRefresh={() => void load.refresh()}
          progressViewOffset={top}
        />
      }
    >
      {children}
    </ScrollView>
  );
}

/** What the page says while it has no episode to show, with the way back. */
export function BeforeEpisodes({ load }: { load: Loading }) {
  const t = useTexts(playerTexts);
  const top = useTopInset();
  return (
    <FrameContext value={{ ground: colors.night, isNight: true }}>
      <View style={styles.page}>
        {load.status === 'loading' && <Waiting />}
        {load.status === 'failed' && <Failed isList retry={load.retry} />}
        {load.status === 'missing' && <Missing />}
        <IconButton
          icon="back"
          label={t.back}
          color={colors.paper}
          onPress={back}
          style={[styles.back, { top: top + space[4] }]}
        />
      </View>
    </FrameContext>
  );
}

const styles = StyleSheet.create({
  page: given({ flex: 1, backgroundColor: 'black' }),
  whole: { flex: 1 },
  back: { position: 'absolute', left: space[4], width: sized(TOUCH), height: sized(TOUCH) },
});
