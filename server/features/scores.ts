import { albumById, albumOf } from '../content';
import { videosOf } from '../content/musicVideos';
import { audioRecord, membershipFields, named } from '../content/records';
import { scores, type Score } from '../content/scores';
import { engrave } from '../engraving';
import { page } from '../http/paging';
import { json, svg, text } from '../http/reply';
import { route, type Call } from '../http/router';
import { pictureUrl } from '../media';
import { isFavorite } from './favorites';
import { videoTitle } from './musicVideos';

/** Drawn pages of the scores that were opened so far. */
const sheets = new Map<number, Promise<string[]>>();

async function setPages({ title, players, tracks, setting }: Score) {
  const pages: string[] = [];
  for (const track of tracks) {
    const { id, seconds, character } = track;
    const composer = track.credits[0].split(' / ')[0];
    const heading = {
      title: tracks.length > 1 ? track.title : title,
      players: players[0],
      composer: `${composer} 曲`,
    };
    pages.push(...(await engrave({ key: `audio-${id}`, seconds, character }, setting, heading)));
  }
  return pages;
}

function pagesOf(score: Score) {
  const pages = sheets.get(score.id) ?? setPages(score);
  sheets.set(score.id, pages);
  return pages;
}

/** A score as lists show it. */
export function scoreRecord({ id, title, tracks, isNew, unlockMode }: Score, { origin }: Call) {
  const cover = (size: `${number}x${number}`) =>
    pictureUrl(origin, 'article', `score${id}`, { size, title: tracks[0]!.title[0] });
  return {
    score_id: id,
    ...named('title', title),
    cover: cover('600x774'),
    square_cover: cover('600x600'),
    is_new: isNew,
    unlock_mode: unlockMode,
  };
}

async function scoreDetail(score: Score, call: Call) {
  const { id, tracks, isFree } = score;
  const pages = await pagesOf(score);
  const [audio, second] = tracks;
  return {
    ...scoreRecord(score, call),
    ...named('description', albumById.get(albumOf(audio!).id)!.introduction),
    score_images: pages.map((_, index) => ({
      image_url: `${call.origin}/media/scores/${id}/${index + 1}.svg`,
    })),
    score_page_count: pages.length,
    free: isFree,
    audio: audioRecord(audio!, call),
    ...(second && { score_audio: audioRecord(second, call) }),
    music_videos: videosOf(albumOf(audio!).id).map(videoTitle),
    in_favorites: isFavorite(call, 'score', id),
    ...membershipFields(call.user),
  };
}

const missing = json({ error_message: 'No such score' }, 404);
const find = ({ params }: Call) => scores.find(({ id }) => id === Number(params.id));

export const scoreRoutes = [
  route('GET', 'score', (call) => page(call, scores, (score) => scoreRecord(score, call))),
  route('GET', 'score/:id', (call) => {
    const score = find(call);
    return score ? scoreDetail(score, call) : missing;
  }),
  route('PATCH', 'score/add_view_count/:id', (call) => (find(call) ? { success: true } : missing)),
  route('GET', '/media/scores/:id/:file', async (call) => {
    const score = find(call);
    const sheet = score && (await pagesOf(score))[Number.parseInt(call.params.file ?? '') - 1];
    return sheet ? svg(sheet) : text('Not found', 404);
  }),
];
