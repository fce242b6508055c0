import { StyleSheet, View } from 'react-native';
import { useBrandRefresh } from '@/core/kit/brandRefresh';
import { BrandRefreshSlot } from '@/core/kit/BrandRefreshLogo';
import { List } from '@/core/kit/List';
import { PageLoading } from '@/core/kit/PageLoading';
import { scale } from '@/core/kit/scale';
import { Text } from '@/core/kit/Text';
import { colors } from '@/core/kit/theme';
import { openRoute, usePageParams } from '@/core/navigation';
import { useTexts } from '@/core/state/language';
import { AlbumRow } from '@/shared/albums/AlbumRow';
import type { AlbumRecord } from '@/shared/albums/records';
import { Retry } from '@/shared/albums/Retry';
import { listTexts } from '@/shared/albums/texts';
import { useAlbums } from '@/shared/albums/useAlbums';

export default function Albums() {
  const { albumType } = usePageParams<{ albumType: number }>();
  const { items, status, refresh, retry, loadNext, markOpened } = useAlbums(albumType);
  const brand = useBrandRefresh({ load: refresh });
  const { empty } = useTexts(listTexts);
  if (status === 'failed') return <Retry onPress={retry} />;

  const open = (album: AlbumRecord) => {
    markOpened(album);
    openRoute('Album', { id: album.album_id });
  };
  return (
    <View style={styles.page}>
      <List
        {...brand.scrollProps}
        data={items}
        keyExtractor={(album) => String(album.album_id)}
        renderItem={({ item }) => (
          <AlbumRow album={item} onPress={() => open(item)} style={styles.row} />
        )}
        onEndReached={loadNext}
        onEndReachedThreshold={0.3}
        ListHeaderComponent={status === 'loading' ? <PageLoading style={styles.loading} /> : null}
        ListEmptyComponent={status === 'loaded' ? <Text style={styles.empty}>{empty}</Text> : null}
        ListFooterComponent={<View style={styles.end} />}
        contentContainerStyle={styles.content}
      />
      {brand.showRefreshMark && (
        <BrandRefreshSlot
          top={brand.refreshLogoTop}
          refreshing={brand.refreshing}
          pullDistance={brand.pullDistance}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingTop: scale(18) },
  row: { marginHorizontal: scale(20), marginBottom: scale(26) },
  loading: { paddingVertical: scale(24) },
  empty: {
    marginTop: scale(160),
    fontSize: scale(14),
    color: colors.inkFaint,
    textAlign: 'center',
  },
  end: { height: 150 },
});
