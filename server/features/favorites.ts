import { albumById, albumOf, albumOrOriginal, albums, audioById, musicPackages } from '../content';
import {
  albumCover,
  albumRecord,
  audioRecord,
  musicPackageRecord,
  named,
  type Reader,
} from '../content/records';
import { musicVideos } from '../content/musicVideos';
import { books } from '../content/reading';
import { scores } from '../content/scores';
import { selectionFrom } from '../content/selection';
import { updates } from '../content/updates';
import { page } from '../http/paging';
import { json, noContent } from '../http/reply';
import { forUser, route, type Call } from '../http/router';
import { countIds, keep, userNamed, type State, type User } from '../state';

type FavoriteMusic = { id: number; audioId: number; albumId: number };

/**
 * What the known users have starred at first: a number of tracks, and albums with the latest first.
 */
const firstFavorites: Record<string, { tracks: number; albums: readonly number[] }> = {
  listener: { tracks: 26, albums: [13, 29, 2, 11, 5, 22, 30, 1, 27, 18, 4] },
  musicvip: { tracks: 8, albums: [7, 3, 19, 24] },
  vip: { tracks: 130, albums: albums.map(({ id }) => id).filter((id) => id !== 12) },
  musician: { tracks: 3, albums: [21] },
};

/** Favourite content as "<kind>/<id>", the latest last. */
const favorites = keep(
  ({ username }: User) =>
    new Set((firstFavorites[username]?.albums ?? []).map((id) => `album/${id}`).reverse()),
);

const chooseTracks = selectionFrom(albums.filter(({ id }) => id !== 12));

const nextMusicId = countIds();

const favoriteMusic = keep(({ username }: User, state: State): { list: FavoriteMusic[] } => ({
  list: chooseTracks(`favourites of ${username}`, firstFavorites[username]?.tracks ?? 0).map(
    (audio) => ({ id: nextMusicId(state), audioId: audio.id, albumId: albumOf(audio).id }),
  ),
}));

/** Content that can be a favourite; the kinds without content here take any id. */
const KINDS: Record<string, ((id: number) => boolean) | null> = {
  album: (id) => albumOrOriginal(id) !== undefined,
  musicpackage: (id) => musicPackages.some((pack) => pack.id === id),
  musicvideo: (id) => musicVideos.some((video) => video.id === id),
  animation: null,
  score: (id) => scores.some((score) => score.id === id),
  book: (id) => books.some((book) => book.id === id),
  update: (id) => updates.some((update) => update.id === id),
};

export function isFavorite({ user }: Pick<Call, 'user'>, kind: string, id: number) {
  return user !== null && favorites(user).has(`${kind}/${id}`);
}

const changeFavorite = (add: boolean) =>
  forUser(json({ code: 81105, message: 'Not signed in' }, 401), ({ user, params }) => {
    const kind = params.kind ?? '';
    const id = Number(params.id);
    const exists = KINDS[kind];
    if (exists === undefined || !Number.isInteger(id) || (exists && !exists(id))) {
      return json({ error_message: 'No such content' }, 404);
    }
    const key = `${kind}/${id}`;
    const wasThere = favorites(user).delete(key);
    if (add) favorites(user).add(key);
    return add || wasThere
      ? { success: true, in_favorites: add }
      : json({ error_message: 'Not a favourite' }, 404);
  });

/** The user whose favourites are asked for: the named one, or else the reader. */
function ownerOf({ state, user, query }: Call) {
  return query.has('username') ? userNamed(state, query.get('username')) : user;
}

/** A user's favourites of one kind, the latest first. */
function favoriteIds(owner: User | null, kind: string) {
  const keys = owner ? [...favorites(owner)].reverse() : [];
  return keys.flatMap((key) =>
    key.startsWith(`${kind}/`) ? [Number(key.slice(kind.length + 1))] : [],
  );
}

function musicRecord({ id, audioId, albumId }: FavoriteMusic, reader: Reader) {
  const audio = audioById.get(audioId)!;
  const album = albumById.get(albumId) ?? albumOf(audio);
  return {
    favorite_music_id: id,
    audio: audioRecord(audio, reader),
    audio_source: {
      source_type: 'Album',
      object_id: album.id,
      ...named('title', album.title),
      cover_image_url: albumCover(album, reader.origin),
    },
  };
}

const addMusic = forUser({ code: 15101 }, (call) => {
  const { state, user, body } = call;
  const { audio_id: audioId, audio_source_type: sourceType, audio_source_id: sourceId } = body;
  if (audioId === undefined) return { code: 10004 };
  if (sourceType === undefined) return { code: 10007 };
  if (sourceId === undefined) return { code: 10008 };
  const audio = audioById.get(Number(audioId));
  if (!audio) return { code: 10005 };
  if (sourceType !== 'album') return { code: 67001 };
  const album = albumById.get(Number(sourceId));
  if (!album) return { code: 67002 };
  const { list } = favoriteMusic(user, state);
  const known = list.find((favorite) => favorite.audioId === audio.id);
  if (known) return { code: 10006, favorite_music_id: known.id };
  const favorite = { id: nextMusicId(state), audioId: audio.id, albumId: album.id };
  list.unshift(favorite);
  return json(musicRecord(favorite, call), 201);
});

const noFavorite = json({ error_message: 'No such favourite or place' }, 404);

/**
 * Removes a favourite from its user's list and returns it, so that it can be put back at another
 * place.
 */
function takeOut({ state, user, params }: Call & { user: User }) {
  const { list } = favoriteMusic(user, state);
  const index = list.findIndex((favorite) => favorite.id === Number(params.id));
  return index < 0 ? undefined : list.splice(index, 1)[0];
}

const moveMusic = forUser(json({ code: 15101 }, 401), (call) => {
  const to = Number(call.body.to);
  const favorite = Number.isInteger(to) && takeOut(call);
  if (!favorite) return noFavorite;
  favoriteMusic(call.user, call.state).list.splice(Math.max(0, to), 0, favorite);
  return { success: true };
});

const removeMusic = forUser(json({ code: 15101 }, 401), (call) =>
  takeOut(call) ? noContent : noFavorite,
);

export const favoriteRoutes = [
  route('GET', 'favorite/album', (call) =>
    page(call, favoriteIds(ownerOf(call), 'album'), (id) => ({
      content_object: albumRecord({ ...albumOrOriginal(id)!, id }, call),
    })),
  ),
  route(
    'GET',
    'favorite/album_audios',
    forUser({ code: 40001 }, (call) => {
      const ids = favoriteIds(call.user, 'album');
      const tracks = ids.flatMap((id) => albumOrOriginal(id)!.audios);
      return {
        code: 200,
        meta: {
          total_count: tracks.length,
          has_audition_audio_count: tracks.filter(({ preview }) => preview).length,
        },
        data: tracks.map((audio) => {
          const album = albumOf(audio);
          return {
            ...audioRecord(audio, call),
            source_type: 'Album',
            object_id: album.id,
            ...named('album_title', album.title),
            cover_image_url: albumCover(album, call.origin),
          };
        }),
      };
    }),
  ),
  route('GET', 'favorite/musicpackage', (call) =>
    page(call, favoriteIds(ownerOf(call), 'musicpackage'), (id) => ({
      content_object: musicPackageRecord(
        musicPackages.find((pack) => pack.id === id)!,
        call,
      ),
    })),
  ),
  route('POST', 'favorite/:kind/:id', changeFavorite(true)),
  route('DELETE', 'favorite/:kind/:id', changeFavorite(false)),

  route(
    'GET',
    'favorite_music/favorite_status',
    forUser({ code: 15101 }, ({ state, user, query }) => {
      const audioId = Number(query.get('audio_id'));
      const favorite = favoriteMusic(user, state).list.find((one) => one.audioId === audioId);
      return {
        code: 200,
        favorited: favorite !== undefined,
        favorite_music_id: favorite?.id ?? -1,
      };
    }),
  ),
  route('GET', 'favorite_music', (call) => {
    const owner = ownerOf(call);
    return page(call, owner ? favoriteMusic(owner, call.state).list : [], (one) =>
      musicRecord(one, call),
    );
  }),
  route('POST', 'favorite_music', addMusic),
  route('POST', 'favorite_music/:id/order', moveMusic),
  route('DELETE', 'favorite_music/:id', removeMusic),
];
