import { albumById, albums, albumOf, musicPackages } from '../content';
import { musicVideos } from '../content/musicVideos';
import { articles, books, inThree } from '../content/reading';
import { albumRecord, audioRecord, musicPackageRecord } from '../content/records';
import { scores } from '../content/scores';
import { audiosOf } from '../content/themes';
import type { Album, Text } from '../content/types';
import { page } from '../http/paging';
import { route, type Call } from '../http/router';
import { videoTitle } from './musicVideos';
import { articleRecord, bookRecord } from './reading';
import { scoreRecord } from './scores';
import { mayView, themesOf } from './themes/board';
import { previewRecord, works } from './themes/records';
import { has, searchAudios } from './works';

/** A search among items whose texts have all its words. */
const search = <Item>(
  kind: string,
  items: (call: Call) => readonly Item[],
  textsOf: (item: Item) => readonly string[],
  draw: (item: Item, call: Call) => object,
) =>
  route('GET', `${kind}/search`, (call) => {
    const words = (call.query.get('q') ?? '').toLowerCase().split(/\s+/).filter(Boolean);
    const found = words.length > 0 ? items(call).filter((item) => has(textsOf(item), words)) : [];
    return page(call, found, (item) => draw(item, call));
  });

const ofTitle = ({ title }: { title: Text }) => title;

const artistsOf = ({ audios }: Album) => audios[0]!.credits;

const visibleThemes = (call: Call) =>
  themesOf(call.state).filter((theme) => theme.isApproved && mayView(theme, call.user));

export const searchRoutes = [
  route('GET', 'album_audio/search', (call) =>
    page(call, searchAudios(call.query.get('q') ?? ''), (audio) => ({
      ...audioRecord(audio, call),
      album: albumRecord(albumOf(audio), call),
    })),
  ),
  search(
    'album',
    () => albums,
    (album) => [...album.title, ...artistsOf(album)],
    albumRecord,
  ),
  search('music_package', () => musicPackages, ofTitle, musicPackageRecord),
  search(
    'music_package_audio',
    () => musicPackages.flatMap((pack) => pack.audios.map((audio) => ({ audio, pack }))),
    ({ audio }) => audio.title,
    ({ audio, pack }, call) => ({
      ...audioRecord(audio, call),
      music_package: musicPackageRecord(pack, call),
    }),
  ),
  search(
    'book_small',
    () => books,
    ({ title }) => inThree(title),
    bookRecord,
  ),
  search(
    'article',
    () => articles,
    ({ title }) => inThree(title),
    articleRecord,
  ),
  search(
    'score',
    () => scores,
    ({ title, tracks }) => [...title, ...tracks[0]!.credits],
    scoreRecord,
  ),
  search(
    'music_video',
    () => musicVideos,
    ({ title, album }) => [...title, ...artistsOf(albumById.get(album)!)],
    videoTitle,
  ),
  search(
    'theme_approved_preview',
    visibleThemes,
    ({ entry, positions }) => [
      ...inThree(entry.title),
      entry.text,
      ...positions.flatMap(({ work }) => works[work]),
    ],
    previewRecord,
  ),
  search(
    'theme_audio',
    (call) =>
      visibleThemes(call).flatMap((theme) =>
        audiosOf(theme.entry).map((audio) => ({ audio, theme })),
      ),
    ({ audio, theme }) => [...audio.title, ...inThree(theme.entry.title)],
    ({ audio, theme }, call) => ({
      ...audioRecord(audio, call),
      theme: { theme_id: theme.id, title: theme.entry.title[0] },
    }),
  ),
];
