import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { List } from '@/core/kit/List';
import { PageLoading } from '@/core/kit/PageLoading';
import { openRoute } from '@/core/navigation';
import { AlbumRow } from '@/shared/albums/AlbumRow';
import type { AlbumRecord } from '@/shared/albums/records';
import { useAlbums } from '@/shared/albums/useAlbums';
import { Empty } from '@/shared/shell/Empty';
import { Retry } from '@/shared/shell/Retry';

/** A list of albums, in two columns where the window is wide. */
export function Albums({ albumType }: { albumType?: number }) {
  const { items, status, refreshing, refresh, retry, loadNext, markOpened } = useAlbums(albumType);
  const columns = useWindowDimensions().width >= 1000 ? 2 : 1;
  if (status === 'failed') return <Retry onPress={retry} />;

  const open = (album: AlbumRecord) => {
    markOpened(album);
    const { album_id: id, album_type } = album;
    openRoute('Album', { id, albumType: album_type, immersiveTopBar: true });
  };
  return (
    <List
      // The platform's list can't change its columns.
      key={columns}
      numColumns={columns}
      data={items}
      keyExtractor={(album) => String(album.album_id)}
      renderItem={({ item }) => (
        <AlbumRow album={item} onPress={() => open(item)} style={styles.cell} />
      )}
      onEndReached={loadNext}
      onEndReachedThreshold={0.5}
      refreshing={refreshing}
      onRefresh={refresh}
      ListHeaderComponent={
        status === 'loading' ? <PageLoading style={styles.loading} /> : undefined
      }
      ListEmptyComponent={status === 'loaded' ? <Empty /> : undefined}
      ListFooterComponent={<View style={styles.end} />}
      contentContainerStyle={styles.content}
    />
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: 20, paddingHorizontal: 40 },
  cell: { flex: 1, marginRight: 24, marginBottom: 36 },
  loading: { paddingVertical: 24 },
  end: { height: 150 },
});
