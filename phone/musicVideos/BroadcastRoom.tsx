import { StyleSheet, useWindowDimensions } from 'react-native';
import { Image } from '@/core/kit/Image';
import { List } from '@/core/kit/List';
import { End, InPlaceOfRows } from '@/core/kit/page/listStates';
import { useRefresh } from '@/core/kit/page/useRefresh';
import { useContentBottomPad } from '@/core/kit/safeArea';
import { partOfWidth } from '@/core/kit/scale';
import { colors } from '@/core/kit/theme';
import { FixedPressableWithAnimated } from '@/core/kit/touchables';
import { useList } from '@/core/loading';
import { localized, useLanguage } from '@/core/state/language';
import { openContent } from '@/shared/content/openContent';
import { idOf, readMusicVideo } from '@/shared/musicVideos/records';
import { broadcastRequest } from '@/shared/musicVideos/requests';

const COLUMNS = 3;

/** A grid with the covers of the upright videos, without gaps. */
export default function BroadcastRoom() {
  const videos = useList({ request: broadcastRequest, read: readMusicVideo, idOf });
  const language = useLanguage();
  const { scrollProps, mark } = useRefresh(videos, 0);
  const paddingBottom = useContentBottomPad();
  const window = Math.min(useWindowDimensions().width, partOfWidth(1));
  const gap = window * 0.002;
  const width = (window - (COLUMNS - 1) * gap) / COLUMNS;
  return (
    <>
      <List
        {...scrollProps}
        data={videos.items}
        keyExtractor={(video) => String(idOf(video))}
        numColumns={COLUMNS}
        columnWrapperStyle={{ gap }}
        renderItem={({ item }) => (
          <FixedPressableWithAnimated
            aria-label={localized(item, 'title', language)}
            onPress={() => openContent('portraitMusicVideo', item)}
            style={{ width, height: width * 1.333, marginBottom: gap }}
          >
            <Image source={item.cover} style={[styles.cover, { width, height: width * 1.333 }]} />
          </FixedPressableWithAnimated>
        )}
        onEndReached={() => videos.more === 'waiting' && videos.loadMore()}
        onEndReachedThreshold={0.5}
        ListEmptyComponent={<InPlaceOfRows load={videos} />}
        ListFooterComponent={videos.items.length > 0 ? <End load={videos} /> : undefined}
        contentContainerStyle={[styles.content, { paddingBottom }]}
      />
      {mark}
    </>
  );
}

const styles = StyleSheet.create({
  cover: { backgroundColor: colors.mist },
  content: { flexGrow: 1, width: '100%', maxWidth: partOfWidth(1), alignSelf: 'center' },
});
