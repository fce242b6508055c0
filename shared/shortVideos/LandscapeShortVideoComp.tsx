import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { info } from '@/core/device/info';
import { useOrientation } from '@/core/device/orientation/useOrientation';
import { given } from '@/core/kit/given';
import { ReloadableImage } from '@/core/kit/ReloadableImage';
import { useAboveMiniPlayerOffset } from '@/core/kit/safeArea';
import { sized } from '@/core/kit/sized';
import { useLightStatusBar } from '@/core/kit/useLightStatusBar';
import { useRecord } from '@/core/loading';
import { usePageParams } from '@/core/navigation';
import { boards } from '@/shared/messages/records';
import { musicVideoRequest } from '@/shared/musicVideos/requests';
import ShortVideoCompShareMenu from '@/shared/sharing/ShortVideoCompShareMenu';
import { usePlayerHeight } from '@/shared/video/usePlayerHeight';
import { EpisodesPage } from './EpisodesPage';
import { seriesRequest } from './requests';
import { closedTexts } from './texts';
import { readMusicVideoAsSeries, readWholeSeries, streamsOf } from './wholeSeries';

/** What the page can show: a series, or on tablets also a single music video. */
const sources = {
  series: { request: seriesRequest, read: readWholeSeries, board: boards.shortVideo },
  musicVideo: {
    request: musicVideoRequest,
    read: readMusicVideoAsSeries,
    board: { ...boards.musicVideo, isPaged: true, removesAtOnce: true },
  },
};

/** The page of a landscape series: the player, and below it all that belongs to the series. */
export default function LandscapeShortVideoComp() {
  const { id, initPage, sourceType } = usePageParams('LandscapeShortVideoComp');
  const { request, read, board } = sources[sourceType === 'musicvideo' ? 'musicVideo' : 'series'];
  const load = useRecord({ request: request(id), read, needs: ['is_vip'] });
  const barsHeight = useAboveMiniPlayerOffset();
  const isLandscape = useOrientation() === 'LANDSCAPE';
  useLightStatusBar();
  return (
    <EpisodesPage
      load={load}
      episodes={load.record?.short_videos ?? []}
      initPage={initPage}
      board={board}
      streamOf={(episode) => streamsOf(episode)[0]}
      insteadOf={({ can_view, cover }, offer) =>
        info.layout === 'tablet' &&
        can_view === false && <ClosedPicture cover={cover}>{offer(closedTexts)}</ClosedPicture>
      }
      menuEvent="showLandscapeShortVideoCompMenu"
      menu={({ index, onClose }) => (
        <ShortVideoCompShareMenu
          shortVideoComp={load.record}
          shortVideoIndex={index}
          menuRight={sized(isLandscape ? 6 : 8)}
          barsHeight={barsHeight}
          onClose={onClose}
        />
      )}
    />
  );
}

/** A dark cover in place of the player. */
function ClosedPicture({ cover, children }: { cover: string; children: ReactNode }) {
  return (
    <View style={[styles.closed, { height: usePlayerHeight() }]}>
      <ReloadableImage source={cover} style={styles.cover} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  closed: given({ alignItems: 'center', justifyContent: 'center', backgroundColor: 'black' }),
  cover: { position: 'absolute', width: '100%', height: '100%', opacity: 0.35 },
});
