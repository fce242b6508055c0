import { StyleSheet, View } from 'react-native';
import { scale } from '@/core/kit/scale';
import { openRoute, usePageExtras } from '@/core/navigation';
import { useTexts } from '@/core/state/language';
import { PagedRows } from '@/phone/PagedRows';
import { AlbumRow } from '@/shared/albums/AlbumRow';
import type { AlbumRecord } from '@/shared/albums/records';
import { listTexts } from '@/shared/albums/texts';
import { useAlbums } from '@/shared/albums/useAlbums';

export default function Albums() {
  const { albumType } = usePageExtras<{ albumType: number }>();
  const { items, markOpened, ...list } = useAlbums(albumType);
  const { empty } = useTexts(listTexts);

  const open = (album: AlbumRecord) => {
    markOpened(album);
    openRoute('Album', { id: album.album_id });
  };
  return (
    <View style={styles.page}>
      <PagedRows
        list={list}
        data={items}
        keyExtractor={(album) => String(album.album_id)}
        renderItem={({ item }) => (
          <AlbumRow album={item} onPress={() => open(item)} style={styles.row} />
        )}
        emptyText={empty}
        contentContainerStyle={styles.content}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingTop: scale(18), paddingBottom: 150 },
  row: { marginHorizontal: scale(20), marginBottom: scale(26) },
});
