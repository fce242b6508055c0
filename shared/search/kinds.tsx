import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { ReloadableImage } from '@/core/kit/ReloadableImage';
import { Text } from '@/core/kit/Text';
import { corners, levels, space } from '@/core/kit/theme';
import { FixedPressable } from '@/core/kit/touchables';
import { id, inLanguages, maybe, needed, number, record, text } from '@/core/loading/read';
import { getLayout } from '@/core/state';
import {
  exactText,
  localized,
  textsFor,
  useLanguage,
  useTexts,
  type TextRow,
  type Titled,
} from '@/core/state/language';
import { AlbumRow } from '@/shared/albums/AlbumRow';
import { albumTitle } from '@/shared/albums/albumTitle';
import { readAlbum } from '@/shared/albums/records';
import { openContent } from '@/shared/content/openContent';
import { readMusicPackage, type MusicPackageRecord } from '@/shared/musicPackages/records';
import { audioFields } from '@/shared/playback/records';
import { BookCover } from '@/shared/reading/BookCover';
import {
  readArticleCard,
  readBookCard,
  readScoreCard,
  type BookCard,
} from '@/shared/reading/records';
import { readThemePreview } from '@/shared/themes/records';
import { ThemePreview } from '@/shared/themes/ThemePreview';
import { TitleRow } from './rows';
import { kind, type FoundKind } from './SearchPage';

/** Names of what a piece of music belongs to. */
const labels = {
  album: ['专辑', '專輯', 'Album'],
  soundtrack: ['原声带', '原聲帶'],
  original: ['个人辑', '個人輯'],
  musicPackage: ['音乐包', '音樂包'],
  theme: ['创作页', '創作頁', 'Workhub'],
} satisfies Record<string, TextRow>;

const foundFields = { ...audioFields, audio_id: maybe(number()) };
const readAlbumAudio = record({ ...foundFields, album: needed(readAlbum) });
const readPackageAudio = record({ ...foundFields, music_package: needed(readMusicPackage) });
const readThemeAudio = record({
  audio_id: maybe(number()),
  filename_without_suffix: text(),
  theme: needed(record({ theme_id: id(), title: text() })),
});

function AlbumAudio({ audio }: { audio: NonNullable<ReturnType<typeof readAlbumAudio>> }) {
  const language = useLanguage();
  const { album } = audio;
  const kindOfAlbum = album.album_type === 0 ? labels.soundtrack : labels.original;
  const label = getLayout() === 'phone' ? labels.album : kindOfAlbum;
  return (
    <TitleRow
      title={localized(audio, 'filename_without_suffix', language)}
      note={`${textsFor({ label }, language).label} - ${albumTitle(album, language)}`}
      onPress={() => openContent('album', album)}
    />
  );
}

function PackageAudio({ audio }: { audio: NonNullable<ReturnType<typeof readPackageAudio>> }) {
  const language = useLanguage();
  const { musicPackage } = textsFor(labels, language);
  return (
    <TitleRow
      title={localized(audio, 'filename_without_suffix', language)}
      note={`${musicPackage} - ${localized(audio.music_package, 'title', language)}`}
      onPress={() => openContent('musicPackage', audio.music_package)}
    />
  );
}

/**
 * A kind of music within something else. The same piece may be found in several of them, so a piece is
 * told apart by both; some have no id, but a name.
 */
const audiosIn = <Audio extends { audio_id?: number; filename_without_suffix: string }>(
  of: Pick<FoundKind<Audio>, 'resource' | 'read'>,
  idOfWhole: (audio: Audio) => number,
  Row: ComponentType<{ audio: Audio }>,
) => {
  const idOf = (audio: Audio) =>
    `${audio.audio_id ?? audio.filename_without_suffix} ${idOfWhole(audio)}`;
  return kind<Audio>({
    ...of,
    idOf,
    draw: (audios) => audios.map((audio) => <Row key={idOf(audio)} audio={audio} />),
  });
};

export const albumAudios = audiosIn(
  { resource: 'album_audio', read: readAlbumAudio },
  ({ album }) => album.album_id,
  AlbumAudio,
);

export const packageAudios = audiosIn(
  { resource: 'music_package_audio', read: readPackageAudio },
  ({ music_package }) => music_package.music_package_id,
  PackageAudio,
);

export const albums = kind({
  resource: 'album',
  read: readAlbum,
  idOf: (album) => album.album_id,
  draw: (found) =>
    found.map((album) => (
      <AlbumRow key={album.album_id} album={album} onPress={() => openContent('album', album)} />
    )),
});

const readPackage = record({
  ...inLanguages('description', maybe(text())),
  ...inLanguages('copyright_information', maybe(text())),
});

function PackageRow({ pack }: { pack: MusicPackageRecord }) {
  const language = useLanguage();
  const more = readPackage(pack);
  return (
    <FixedPressable
      onPress={() => openContent('musicPackage', pack)}
      style={({ pressed }) => [styles.package, pressed && styles.pressed]}
    >
      <View>
        <View style={levels.picture}>
          <ReloadableImage source={pack.tolvane_image_url} style={styles.picture} />
        </View>
        <Text look="caption" ink="faint" numberOfLines={1} style={styles.rights}>
          © {exactText(more, 'copyright_information', language)}
        </Text>
      </View>
      <View style={styles.words}>
        <Text look="heading">{localized(pack, 'title', language)}</Text>
        <Text look="note" ink="soft">
          {exactText(more, 'description', language)}
        </Text>
      </View>
    </FixedPressable>
  );
}

export const musicPackages = kind({
  resource: 'music_package',
  read: readMusicPackage,
  idOf: (pack) => pack.music_package_id,
  draw: (packs) => packs.map((pack) => <PackageRow key={pack.music_package_id} pack={pack} />),
});

function Book({ book }: { book: BookCard }) {
  const language = useLanguage();
  return (
    <FixedPressable
      onPress={() => openContent('book', book)}
      style={({ pressed }) => [styles.book, pressed && styles.pressed]}
    >
      <BookCover source={book.cover_image_url} width={WIDTH} height={WIDTH * 1.48} />
      <Text look="note" numberOfLines={2} style={styles.title}>
        {localized(book, 'title', language)}
      </Text>
    </FixedPressable>
  );
}

export const books = kind({
  resource: 'book_small',
  read: readBookCard,
  idOf: (book) => book.book_id,
  draw: (found) => (
    <View style={styles.books}>
      {found.map((book) => (
        <Book key={book.book_id} book={book} />
      ))}
    </View>
  ),
});

function Titled({ item, onPress }: { item: Titled; onPress: () => void }) {
  return <TitleRow title={localized(item, 'title', useLanguage())} onPress={onPress} />;
}

/** A kind whose works are listed by their titles alone. */
const titled = <Item extends Titled>(
  of: Omit<FoundKind<Item>, 'draw'>,
  open: (item: Item) => void,
) =>
  kind<Item>({
    ...of,
    draw: (items) =>
      items.map((item) => <Titled key={of.idOf(item)} item={item} onPress={() => open(item)} />),
  });

export const articles = titled(
  { resource: 'article', read: readArticleCard, idOf: (article) => article.article_id },
  (article) => openContent('article', article),
);

export const scores = titled(
  { resource: 'score', read: readScoreCard, idOf: (score) => score.score_id },
  (score) => openContent('score', score),
);

const readMusicVideo = record({ music_video_id: id(), ...inLanguages('title') });

export const musicVideos = titled<NonNullable<ReturnType<typeof readMusicVideo>>>(
  {
    resource: 'music_video',
    read: readMusicVideo,
    idOf: (video) => video.music_video_id,
  },
  (video) => openContent('musicVideo', video),
);

function ThemeAudio({ audio }: { audio: NonNullable<ReturnType<typeof readThemeAudio>> }) {
  const { filename_without_suffix: title, theme } = audio;
  return (
    <TitleRow
      title={title}
      note={`${useTexts(labels).theme} - ${theme.title}`}
      onPress={() => openContent('theme', theme)}
    />
  );
}

export const themeAudios = audiosIn(
  { resource: 'theme_audio', read: readThemeAudio },
  ({ theme }) => theme.theme_id,
  ThemeAudio,
);

export const themes = kind({
  resource: 'theme_approved_preview',
  read: readThemePreview,
  idOf: (theme) => theme.theme_id,
  draw: (found) => found.map((theme) => <ThemePreview key={theme.theme_id} theme={theme} />),
});

/** Width of a book's cover. */
const WIDTH = 150;

const styles = StyleSheet.create({
  package: { flexDirection: 'row', gap: space[16] },
  picture: { width: 188, height: 120, borderRadius: corners.small },
  rights: { width: 188, marginTop: space[8] },
  words: { flex: 1, gap: space[4] },
  pressed: { opacity: 0.7 },
  books: { flexDirection: 'row', flexWrap: 'wrap', gap: space[24] },
  book: { width: WIDTH, gap: space[8] },
  title: { textAlign: 'center' },
});
