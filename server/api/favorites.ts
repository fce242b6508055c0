/*
 * Serves two separate kinds of favourites. Content such as albums is kept per user as a Set of
 * "kind/id" keys in `state.favorites`, in the order it was added, and reversed when read. Single
 * tracks are kept in `state.favoriteMusic` as a list with the newest first, which the user can
 * reorder. The lists can be read for another user by `username`, while changes always go to the
 * signed-in one.
 */
import { albumById, albumOf, albumOrOriginal, albums, audioById, musicPackages } from '../content';
import { page } from '../http/paging';
import { json, noContent } from '../http/reply';
import { route, type Call } from '../http/router';
import { pictureUrl } from '../media';
import { userNamed, type FavoriteMusic } from '../state';
import { albumRecord, audioRecord, musicPackageRecord, named, type Reader } from './records';

/** Content that can be a favourite; the kinds without content here take any id. */
const KINDS: Record<string, ((id: number) => boolean) | null> = {
  album: (id) => albumOrOriginal(id) !== undefined,
  musicpackage: (id) => musicPackages.some((pack) => pack.id === id),
  musicvideo: null,
  animation: null,
  score: null,
  book: null,
};

/**
 * Looks for a key such as "album/12"; signed out, nothing is a favourite.
 */
export function isFavorite(
  { state, user }: Pick<Call, 'state' | 'user'>,
  kind: string,
  id: number,
) {
  return user !== null && (state.favorites.get(user.id)?.has(`${kind}/${id}`) ?? false);
}

const signedOut = () => json({ code: 81105, message: 'Not signed in' }, 401);

/**
 * Adds or removes one key, and answers 404 for unknown content or for removing what isn't a
 * favourite.
 */
function changeFavorite({ state, user, params }: Call, add: boolean) {
  const kind = params.kind ?? '';
  const id = Number(params.id);
  if (!user) return signedOut();
  // `undefined` means an unknown kind and is refused; `null` means a kind whose ids can't be
  // checked, so any whole number passes.
  const exists = KINDS[kind];
  if (exists === undefined || !Number.isInteger(id) || (exists && !exists(id))) {
    return json({ error_message: 'No such content' }, 404);
  }
  const favorites = state.favorites.get(user.id) ?? new Set();
  state.favorites.set(user.id, favorites);
  const key = `${kind}/${id}`;
  if (!add && !favorites.has(key)) return json({ error_message: 'Not a favourite' }, 404);
  // A Set leaves a key that it already has in place. Deleting it first moves it to the end: with
  // albums 1 and 2 stored, adding 1 again lists 1 before 2.
  favorites.delete(key);
  if (add) favorites.add(key);
  return { success: true, in_favorites: add };
}

/** A user's favourites of one kind, the latest first. */
function favoriteIds({ state, user, query }: Call, kind: string) {
  const owner = query.has('username') ? userNamed(state, query.get('username')) : user;
  // No user has the id -1, so a missing owner gives an empty list.
  const keys = [...(state.favorites.get(owner?.id ?? -1) ?? [])].reverse();
  return keys.flatMap((key) =>
    key.startsWith(`${kind}/`) ? [Number(key.slice(kind.length + 1))] : [],
  );
}

/**
 * Shows the album that the track was added from, or the track's own album if that one isn't found.
 */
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
      cover_image_url: pictureUrl(reader.origin, 'album', album.id),
    },
  };
}

/**
 * Each missing or wrong field has its own code, checked in this order. The list is touched only
 * once track and album are both known to exist.
 */
function addMusic(call: Call) {
  const { state, user, body } = call;
  const { audio_id: audioId, audio_source_type: sourceType, audio_source_id: sourceId } = body;
  if (!user) return { code: 15101 };
  if (audioId === undefined) return { code: 10004 };
  if (sourceType === undefined) return { code: 10007 };
  if (sourceId === undefined) return { code: 10008 };
  const audio = audioById.get(Number(audioId));
  if (!audio) return { code: 10005 };
  if (sourceType !== 'album') return { code: 67001 };
  const album = albums.find(({ id }) => id === Number(sourceId));
  if (!album) return { code: 67002 };
  const list = state.favoriteMusic.get(user.id) ?? [];
  // A track is in the list once, whichever album it came from; a second try returns the id of the
  // entry that is there.
  const known = list.find((favorite) => favorite.audioId === audio.id);
  if (known) return { code: 10006, favorite_music_id: known.id };
  const favorite = { id: state.nextId++, audioId: audio.id, albumId: album.id };
  // Put in front, because this list is stored in the order in which it is shown.
  state.favoriteMusic.set(user.id, [favorite, ...list]);
  return json(musicRecord(favorite, call), 201);
}

/**
 * Moves an entry to the place `to`, counted from 0.
 */
function moveMusic({ state, user, params, body }: Call) {
  const list = state.favoriteMusic.get(user?.id ?? -1) ?? [];
  const favorite = list.find(({ id }) => id === Number(params.id));
  const to = Number(body.to);
  if (!user) return json({ code: 15101 }, 401);
  if (!favorite || !Number.isInteger(to))
    return json({ error_message: 'No such favourite or place' }, 404);
  // The entry is taken out first, so `to` is its place in the finished list: moving A to 1 in A,
  // B, C gives B, A, C. A negative place becomes 0, and one past the end puts it last.
  const others = list.filter((other) => other !== favorite);
  others.splice(Math.max(0, to), 0, favorite);
  state.favoriteMusic.set(user.id, others);
  return { success: true };
}

/**
 * The lookups marked with `!` rely on `changeFavorite` having checked the id before it stored the
 * key.
 */
export const favoriteRoutes = [
  route('GET', 'favorite/album', (call) =>
    page(call, favoriteIds(call, 'album'), (id) => ({
      content_object: albumRecord({ ...albumOrOriginal(id)!, id }, call),
    })),
  ),
  route('GET', 'favorite/album_audios', (call) => {
    if (!call.user) return { code: 40001 };
    // An empty query drops any `username`, so these are the tracks of the reader's own favourite
    // albums.
    const own = { ...call, query: new URLSearchParams() };
    const tracks = favoriteIds(own, 'album').flatMap((id) => albumOrOriginal(id)!.audios);
    return {
      code: 200,
      meta: {
        total_count: tracks.length,
        has_audition_audio_count: tracks.filter(({ preview }) => preview).length,
      },
      data: tracks.map((audio) => {
        // The album shown is the track's own, which can differ from the favourite that brought it
        // here.
        const album = albumOf(audio);
        return {
          ...audioRecord(audio, call),
          source_type: 'Album',
          object_id: album.id,
          ...named('album_title', album.title),
          cover_image_url: pictureUrl(call.origin, 'album', album.id),
        };
      }),
    };
  }),
  route('GET', 'favorite/musicpackage', (call) =>
    page(call, favoriteIds(call, 'musicpackage'), (id) => ({
      content_object: musicPackageRecord(
        musicPackages.find((pack) => pack.id === id)!,
        call,
      ),
    })),
  ),
  route('POST', 'favorite/:kind/:id', (call) => changeFavorite(call, true)),
  route('DELETE', 'favorite/:kind/:id', (call) => changeFavorite(call, false)),

  route('GET', 'favorite_music/favorite_status', ({ state, user, query }) => {
    if (!user) return { code: 15101 };
    const list = state.favoriteMusic.get(user.id) ?? [];
    const favorite = list.find(({ audioId }) => audioId === Number(query.get('audio_id')));
    // -1 stands for a track that isn't a favourite.
    return { code: 200, favorited: favorite !== undefined, favorite_music_id: favorite?.id ?? -1 };
  }),
  route('GET', 'favorite_music', (call) => {
    const { state, user, query } = call;
    const owner = query.has('username') ? userNamed(state, query.get('username')) : user;
    return page(call, state.favoriteMusic.get(owner?.id ?? -1) ?? [], (one) =>
      musicRecord(one, call),
    );
  }),
  route('POST', 'favorite_music', addMusic),
  route('POST', 'favorite_music/:id/order', moveMusic),
  route('DELETE', 'favorite_music/:id', ({ state, user, params }) => {
    if (!user) return json({ code: 15101 }, 401);
    const list = state.favoriteMusic.get(user.id) ?? [];
    const rest = list.filter(({ id }) => id !== Number(params.id));
    // An equal length means that no entry had this id.
    if (rest.length === list.length) return json({ error_message: 'No such favourite' }, 404);
    state.favoriteMusic.set(user.id, rest);
    return noContent;
  }),
];
