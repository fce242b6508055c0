import { ListPage } from '@/core/kit/page/ListPage';
import { useTexts } from '@/core/state/language';
import { AlbumRow } from './AlbumRow';
import type { AlbumRecord } from './records';
import { listTexts } from './texts';
import { useAlbums } from './useAlbums';

interface AlbumListProps {
  albumType?: number;
  openAlbum: (album: AlbumRecord) => void;
}

/** The albums of one type, or all; in two columns where the window is wide. */
export function AlbumList({ albumType, openAlbum }: AlbumListProps) {
  const { markOpened, ...albums } = useAlbums(albumType);
  const { empty } = useTexts(listTexts);
  return (
    <ListPage
      load={albums}
      idOf={(album) => album.album_id}
      cardWidth={360}
      renderItem={({ item }) => (
        <AlbumRow
          album={item}
          onPress={() => {
            markOpened(item);
            openAlbum(item);
          }}
        />
      )}
      empty={empty}
    />
  );
}
