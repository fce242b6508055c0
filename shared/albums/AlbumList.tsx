import { ListPage } from '@/core/kit/page/ListPage';
import { useTexts } from '@/core/state/language';
import { openContent } from '@/shared/content/openContent';
import { AlbumRow, QuietAlbum } from './AlbumRow';
import { listTexts } from './texts';
import { useAlbums } from './useAlbums';

interface AlbumListProps {
  albumType?: number;
  endThreshold?: number;
}

/** The albums of one type, or all; in two columns where the window is wide. */
export function AlbumList({ albumType, endThreshold }: AlbumListProps) {
  const { markOpened, ...albums } = useAlbums(albumType);
  const { empty } = useTexts(listTexts);
  return (
    <ListPage
      load={albums}
      idOf={(album) => album.album_id}
      cardWidth={360}
      endThreshold={endThreshold}
      quiet={<QuietAlbum />}
      renderItem={({ item }) => (
        <AlbumRow
          album={item}
          onPress={() => {
            markOpened(item);
            openContent('album', item);
          }}
        />
      )}
      empty={empty}
    />
  );
}
