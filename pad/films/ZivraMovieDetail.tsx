import { StyleSheet, View } from 'react-native';
import { useOrientation } from '@/core/device/orientation/useOrientation';
import { useRecord } from '@/core/loading';
import { usePageParams } from '@/core/navigation';
import ZivraMovieDetailShareMenu from '@/pad/sharing/ZivraMovieDetailShareMenu';
import { readFilm } from '@/shared/films/records';
import { filmRequest } from '@/shared/films/requests';
import { boards } from '@/shared/messages/records';
import { EpisodesPage } from '@/shared/shortVideos/EpisodesPage';
import { customStatusBarHeight } from '@/shared/video/CustomStatusBar';

/** The page of a film: its episodes, related content, and the messages on each episode. */
export default function ZivraMovieDetail() {
  const { id, initPage } = usePageParams('ZivraMovieDetail');
  const load = useRecord({
    request: filmRequest(id),
    read: readFilm,
    needs: ['is_vip'],
  });
  const isLandscape = useOrientation() === 'LANDSCAPE';
  return (
    // Its menu hangs from the page's edge, below the header.
    <View style={styles.page}>
      <EpisodesPage
        load={load}
        episodes={load.record?.videos ?? []}
        initPage={initPage}
        board={boards.shortVideo}
        streamOf={({ video_url }) => video_url}
        pausesOnBack
        scrollsAway
        choosesBelow
        menuEvent="showZivraMovieDetailMenu"
        menu={({ index, onClose }) => (
          <ZivraMovieDetailShareMenu
            zivraMovie={load.record}
            videoIndex={index}
            menuTop={isLandscape ? customStatusBarHeight + 39 : 3}
            menuRight={isLandscape ? 6 : 8}
            onClose={onClose}
          />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
