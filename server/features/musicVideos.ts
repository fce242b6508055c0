import { profileRecord } from '../accounts/users';
import { albumById } from '../content';
import { albumRecord, membershipFields, named } from '../content/records';
import { musicVideos, type MusicVideo } from '../content/musicVideos';
import type { Text } from '../content/types';
import { page } from '../http/paging';
import { json } from '../http/reply';
import { route, type Call } from '../http/router';
import { pictureUrl } from '../media';
import type { User } from '../state';
import { films, videoUrl } from '../videos';
import { isFavorite } from './favorites';
import { scoresOf } from '../content/scores';

const director: Text = ['导演 / 绘制', '導演 / 繪製', 'Director, artist'];
const musician: Text = ['作曲 / 演奏', '作曲 / 演奏', 'Music'];

const maySee = ({ unlockMode }: MusicVideo, user: User | null) =>
  unlockMode === 0 || (unlockMode === 1 && Boolean(user?.is_vip));

/** Cover of a video: for upright ones their first picture, for others one that fits the title. */
function coverOf(
  { id, film, title, videoClass }: MusicVideo,
  origin: string,
  size: `${number}x${number}`,
) {
  const about = videoClass === 6 ? films[film].about : title[0];
  return pictureUrl(origin, 'video', id, { about, size });
}

/** A video as other pages name it. */
export const videoTitle = ({ id, title }: MusicVideo) => ({
  music_video_id: id,
  ...named('title', title),
});

/** Other content that goes with it. */
function relatedFields({ id, album }: MusicVideo) {
  const score = scoresOf(album)[0];
  const next = musicVideos.find((other) => other.id !== id && other.album === album);
  return {
    ...(score && { related_score: { score_id: score.id, ...named('title', score.title) } }),
    ...(next && { related_music_video: videoTitle(next) }),
  };
}

export function musicVideoRecord(video: MusicVideo, call: Call) {
  const { state, user, origin } = call;
  const { id, film, album, videoClass, likes, unlockMode } = video;
  const isTall = videoClass === 6;
  const isOpen = maySee(video, user);
  const isLiked = isFavorite(call, 'musicvideo', id);
  return {
    music_video_id: id,
    ...named('title', video.title),
    ...named('subject', video.subject),
    ...named('description', video.description),
    music_video_class: videoClass,
    cover: coverOf(video, origin, isTall ? '600x800' : '960x540'),
    square_cover: coverOf(video, origin, '600x600'),
    fullscreen_orientation: isTall ? 1 : 0,
    video: { video_url: isOpen ? videoUrl(origin, film) : '', video_url_for_pad: '' },
    can_view: isOpen,
    unlock_mode: unlockMode,
    ost: albumRecord(albumById.get(album)!, call),
    ...named('custom_album_label', ['', '', '']),
    authors: video.by.flatMap((authorId, index) => {
      const author = state.users.find((one) => one.id === authorId);
      const role = index === 0 ? director : musician;
      return author ? [{ ...profileRecord(author, user, origin), ...named('identity', role) }] : [];
    }),
    is_new: video.isNew,
    creation_time: video.published,
    in_favorites: isLiked,
    favorite_count: likes + (isLiked ? 1 : 0),
    message_count: id % 5,
    ...relatedFields(video),
    ...membershipFields(user),
  };
}

/**
 * The videos of the classes that are asked for. The new ones come first when the request wishes so.
 */
function listed({ query }: Call) {
  const classes = [...query.getAll('music_video_class'), ...query.getAll('music_video_class__in')];
  const found = musicVideos.filter(
    ({ videoClass }) => classes.length === 0 || classes.includes(String(videoClass)),
  );
  const fresh = query.get('has_new') === 'true' ? found.filter(({ isNew }) => isNew) : [];
  return [...fresh, ...found.filter((video) => !fresh.includes(video))];
}

const missing = json({ error_message: 'No such video' }, 404);
const find = ({ params }: Call) => musicVideos.find(({ id }) => id === Number(params.id));

const list = (call: Call) => page(call, listed(call), (video) => musicVideoRecord(video, call));

export const musicVideoRoutes = [
  route('GET', 'music_video', list),
  route('GET', 'music_video_flat', list),
  route('GET', 'music_video/:id', (call) => {
    const video = find(call);
    return video ? musicVideoRecord(video, call) : missing;
  }),
  route('PATCH', 'music_video/add_view_count/:id', (call) =>
    find(call) ? { success: true } : missing,
  ),
];
