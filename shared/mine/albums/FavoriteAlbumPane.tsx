import { StyleSheet, View } from 'react-native';
import peek from '@/assets/pictures/peek.svg';
import { useAct, whileLoading } from '@/core/acting';
import { info } from '@/core/device/info';
import { useOrientation } from '@/core/device/orientation/useOrientation';
import { Artwork } from '@/core/kit/Artwork';
import { given } from '@/core/kit/given';
import { showAlert } from '@/core/kit/overlay';
import { Quiet } from '@/core/kit/page/Quiet';
import { Pressable } from '@/core/kit/Pressable';
import { partOfWidth, scale } from '@/core/kit/scale';
import { Text } from '@/core/kit/Text';
import { levels } from '@/core/kit/theme';
import type { LoadedList } from '@/core/loading';
import { openRoute } from '@/core/navigation';
import { useLanguage, useTexts } from '@/core/state/language';
import { albumTitle } from '@/shared/albums/albumTitle';
import { openContent } from '@/shared/content/openContent';
import { Empty } from '../pane/Empty';
import { getCompactFavoriteAlbumColumns } from '../pane/metrics';
import { Pane } from '../pane/Pane';
import { albumGrid, albumsHeight, compactBodyHeight } from '../pane/thisTablet';
import { playAllAlbums } from './play';
import type { FavoriteAlbumRecord } from './records';
import { playTexts, texts } from './texts';

const isPhone = info.layout === 'phone';

interface AlbumPaneProps {
  load: LoadedList<FavoriteAlbumRecord>;
  /** On tablets: whether it stands beside the favourite music, and is as high. */
  compact?: boolean;
  /** On tablets: the columns of a pane that has the page's width to itself. */
  albumColumns?: number;
}

export function FavoriteAlbumPane({ load, compact = false, albumColumns = 4 }: AlbumPaneProps) {
  const t = useTexts(texts);
  const compactColumns = getCompactFavoriteAlbumColumns(useOrientation());
  const columns = isPhone ? 3 : compact ? compactColumns : albumColumns;
  const onPlayAll = usePlayAll();
  const width = columns * (size.cover + size.gap) - size.gap;
  const grid = [styles.grid, { width }, !isPhone && !compact && styles.wide];
  return (
    <Pane
      words={t}
      load={load}
      preview={2 * columns}
      previewHeight={isPhone ? undefined : compact ? compactBodyHeight : albumsHeight}
      // A phone's list has no room of its own, which would jump when there are no albums.
      quiet={
        !isPhone && (
          <View style={grid}>
            {Array.from({ length: 2 * columns }, (_, position) => (
              <Quiet
                key={position}
                style={styles.cell}
                picture={styles.cover}
                words={size.title}
                lines={1}
              />
            ))}
          </View>
        )
      }
      onPlayAll={() => void onPlayAll()}
      empty={
        <Empty
          picture={peek}
          text={t.empty}
          link={t.toWorks}
          onPress={() =>
            isPhone ? openRoute('WorkTopTabs', { screen: 'OSTAlbums' }) : openRoute('WorksAlbums')
          }
        />
      }
    >
      {(albums) => (
        <View style={grid}>
          {albums.map(({ content_object: album }) => (
            <Cell key={album.album_id} album={album} />
          ))}
        </View>
      )}
    </Pane>
  );
}

/** Plays all albums, and says why when it can't. */
function usePlayAll() {
  const t = useTexts(playTexts);
  const { run } = useAct();
  return async () => {
    const played = await run(() =>
      whileLoading(t.getAllAudios, (setText) => playAllAlbums(() => setText(t.loadingAudios))),
    );
    if (!played || played.outcome === 'playing') return;
    const message = t[played.outcome] + (played.details ?? '');
    void showAlert({ title: t.alert, message, buttons: [t.ok] });
  };
}

function Cell({ album }: { album: FavoriteAlbumRecord['content_object'] }) {
  const language = useLanguage();
  return (
    <Pressable
      role="button"
      onPress={() => openContent('album', album)}
      style={({ pressed }) => [styles.cell, pressed && styles.pressed]}
    >
      <View style={styles.frame}>
        <Artwork
          source={album.album_image_url}
          resizeMode={isPhone ? 'cover' : 'contain'}
          style={styles.cover}
        />
      </View>
      <Text look="note" numberOfLines={2} style={styles.title}>
        {albumTitle(album, language)}
      </Text>
    </Pressable>
  );
}

const size = given(
  isPhone
    ? {
        cover: partOfWidth(0.278),
        gap: partOfWidth(0.03),
        row: scale(15),
        corner: levels.picture.borderRadius,
        title: { width: partOfWidth(0.24), marginTop: scale(8) },
      }
    : {
        cover: albumGrid.coverSize,
        gap: albumGrid.gap,
        row: albumGrid.gap,
        corner: albumGrid.coverRadius,
        title: {
          width: albumGrid.titleWidth,
          height: albumGrid.titleHeight,
          marginTop: albumGrid.titleMarginTop,
          fontSize: albumGrid.titleFontSize,
          lineHeight: albumGrid.titleLineHeight,
        },
      },
);

const styles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignSelf: 'center',
    columnGap: size.gap,
    rowGap: size.row,
    paddingBottom: size.row,
  },
  wide: given({ columnGap: 0, marginHorizontal: 20 }),
  cell: { width: size.cover, alignItems: 'center' },
  pressed: { opacity: 0.84 },
  frame: { ...levels.picture, borderRadius: size.corner },
  cover: { width: size.cover, height: size.cover, borderRadius: size.corner },
  title: { ...size.title, textAlign: 'center' },
});
